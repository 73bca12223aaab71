import type { SagaIterator } from 'redux-saga';
import { call, fork, put, select } from 'redux-saga/effects';

import type { Failure } from '../core/factory';
import { everyAction, latestAction } from '../core/listeners';
import { serverWorker } from '../core/server-worker';
import type { ApplicationState } from '../vindara/root-reducer';
import type { WorkerStep } from '../core/state/worker-step';
import { renewToken } from '../session/actions';
import { readStored } from '../core/stored-session';
import * as actions from './actions';
import { buildCanSend } from './chat-rights';
import { passGifDataToMessage } from './gif-worker';
import { compareLastMessage } from './last-message';
import { MessageParams, type MessagesThread, type PrecacheMessageDetail } from './records';
import { getCanSendMessage, getMessageDetail, getMessages } from './requests';

const askForThreads = serverWorker('getMessages', {
  event: 'messages',
  attempt: (isFetching, { filter }) => actions.getMessagesAttempt(isFetching, filter),
  ask: ({ start = 0, filter }: ReturnType<typeof actions.getMessages>) =>
    getMessages({ start, filter }),
  success: (page, { start }) => actions.getMessagesSuccess(page, start),
  failure: actions.getMessagesError,
  trouble: 'Error ocured while fetching list threads',
});

function* loadThreads(action: ReturnType<typeof actions.getMessages>): SagaIterator {
  if (yield call(readStored, 'token')) yield* askForThreads(action);
}

/** Messages that came in real time have pushed the older ones back by as many places. */
const isHeld = ({ messages, numberOfNewMessage }: PrecacheMessageDetail, start: number) =>
  start < messages.length - numberOfNewMessage;

function takePage(held: PrecacheMessageDetail, start: number): MessagesThread {
  const { id, me, you, messages, numberOfNewMessage } = held;
  const end = start + new MessageParams().size + numberOfNewMessage;
  return { id, me, you, messages: messages.slice(start, end) };
}

type ConversationAction = ReturnType<typeof actions.getMessageDetail>;

function* findPage({
  threadId,
  uuid,
  start = 0,
  fromApp,
}: ConversationAction): WorkerStep<MessagesThread | Failure> {
  const { cache, messages }: ApplicationState = yield select();
  const held = cache.precacheMessageDetail[String(uuid)];
  const isCurrent = held && compareLastMessage(messages.data, held.messages[0], uuid);
  if (!fromApp && isCurrent && isHeld(held, start)) {
    yield put(actions.getMessageDetailFromStore());
    return takePage(held, start);
  }
  return yield call(getMessageDetail, threadId, uuid, { start });
}

/** The GIFs that a page shows or quotes, each once. */
const gifsOf = ({ messages }: MessagesThread): string[] => {
  const ids = messages.flatMap(({ options, parentMessage }) => [
    options?.giphy || [],
    parentMessage?.giphy || [],
  ]);
  return [...new Set(ids.flat())];
};

const loadConversation = serverWorker('getMessageDetail', {
  event: 'messageDetail',
  attempt: actions.getMessageDetailAttempt,
  ask: findPage,
  *success(page: MessagesThread, { uuid }): WorkerStep {
    const gifs = gifsOf(page);
    if (!gifs.length) {
      yield put(actions.getMessageDetailSuccess(page));
      if (page.messages.length) yield put(actions.syncMessageDetailIntoStore(Number(uuid), page));
      return;
    }
    // The page enters the chat cache once it has its images.
    yield put(actions.getMessageDetailAttemptSuccess(page));
    const { gifsById }: ApplicationState = yield select();
    const known = new Set(gifsById.data.map(({ id }) => id));
    const missing = gifs.filter((id) => !known.has(id));
    if (missing.length) yield put(actions.getGifsById(missing));
    else yield fork(passGifDataToMessage, gifsById.data);
  },
  failure: actions.getMessageDetailError,
  trouble: 'error_try_again',
  toasts: 'errors',
});

const loadRights = serverWorker('getCanSendMessage', {
  event: 'canChat',
  ask: ({ uuid }: ReturnType<typeof actions.getCanSendMessage>) => getCanSendMessage(uuid),
  *success(reply, { uuid }): WorkerStep {
    if (!reply.xmpp) return;
    yield put(actions.setCanSendMessage(buildCanSend(reply), uuid));
    if (reply.should_reset_token) yield put(renewToken());
  },
});

export function* threadSaga(): SagaIterator {
  yield latestAction(actions.getMessages.type, loadThreads);
  yield latestAction(actions.getMessageDetail.type, loadConversation);
  yield everyAction(actions.getCanSendMessage.type, loadRights);
}
