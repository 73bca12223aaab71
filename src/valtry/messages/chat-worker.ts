import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select, spawn, take } from 'redux-saga/effects';

import { foldRetriable, type Failure } from '../core/factory';
import { latestAction } from '../core/listeners';
import { pauseAfter } from '../core/pauses';
import { serverWorker } from '../core/server-worker';
import { sameId } from '../core/state/ids';
import type { WorkerStep } from '../core/state/worker-step';
import { updateStatistic } from '../notifications/statistic-actions';
import { connectToRealTime } from '../session/actions';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { completeGifs } from './gif-worker';
import { compareLastMessage } from './last-message';
import { isPaged } from './merge-page';
import { loadNewest, loadOlder, loadUnheard } from './pages';
import { MessageParams, type MessagesThread, type PrecacheMessageDetail } from './records';

type Wish = ReturnType<typeof actions.getMessageDetail> & { isQuiet?: boolean };
type Page = MessagesThread & { source: 'cache' | 'newest' | 'older' };

const selectHeld = ({ cache }: ApplicationState, uuid: number | string) =>
  cache.precacheMessageDetail[String(uuid)] as PrecacheMessageDetail | undefined;

/** Messages that came in real time have pushed the older ones back by as many places. */
function takePage(held: PrecacheMessageDetail, start: number): Page | undefined {
  const { id, me, you, messages, numberOfNewMessage, isWhole } = held;
  if (!isWhole || start >= messages.length - numberOfNewMessage) return undefined;
  const end = start + new MessageParams().size + numberOfNewMessage;
  return { id, me, you, messages: messages.slice(start, end), source: 'cache' };
}

function* findPage(wish: Wish): WorkerStep<Page | Failure> {
  const { uuid, start = 0, fromApp } = wish;
  const state: ApplicationState = yield select();
  const held = selectHeld(state, uuid);
  const messages = held?.messages ?? [];
  const mayBeHeld = held && !fromApp && compareLastMessage(state.messages.data, messages[0], uuid);
  const cached = mayBeHeld && takePage(held, start);
  if (cached) {
    yield put(actions.getMessageDetailFromStore());
    return cached;
  }
  const source = start > 0 && messages.some(isPaged) ? 'older' : 'newest';
  const load = source === 'older' ? loadOlder : loadNewest;
  return yield call(() =>
    load(wish, messages).then((page) => ({ ...page, source }), foldRetriable),
  );
}

const loadConversation = serverWorker('getMessageDetail', {
  event: 'messageDetail',
  attempt: actions.getMessageDetailAttempt,
  ask: findPage,
  *success({ source, ...page }: Page, { uuid }): WorkerStep {
    if (source === 'newest') yield put(updateStatistic('message', false, page.id));
    if (source !== 'cache') {
      yield put(actions.syncMessageDetailIntoStore(uuid, page, source === 'older'));
      yield* completeGifs(page.messages);
    }
    yield put(actions.getMessageDetailSuccess(page));
  },
  failure: actions.getMessageDetailError,
  trouble: 'error_try_again',
  toasts: ({ isQuiet }) => (isQuiet ? 'none' : 'errors'),
});

/** Shows no sign of loading, and doesn't count as reading. */
function* lookAgain(
  uuid: number | string,
  { id, messages }: PrecacheMessageDetail,
): SagaIterator<MessagesThread | Failure> {
  const page: MessagesThread | Failure = yield call(() =>
    loadUnheard({ threadId: id, uuid }, messages).catch(foldRetriable),
  );
  if ('errors' in page) return page;
  yield put(actions.syncMessageDetailIntoStore(uuid, page, false, false));
  yield* completeGifs(page.messages);
  const [newest] = selectHeld(yield select(), uuid)?.messages ?? [];
  if (newest?.id !== messages[0].id) yield put(actions.renewThreads());
  return page;
}

/** What begins anew to load back in the open chat, or ends it. */
const TURNS = [actions.enterChat.type, actions.leaveChat.type, connectToRealTime.type];

/** Whoever comes down to the newest message reads it. */
function* awaitComingDown(chat: { threadId: number; uuid: number | string }): SagaIterator {
  const { type } = yield take([...TURNS, actions.noteFarUp.type]);
  if (type === actions.noteFarUp.type) yield put(actions.enterChat(chat.threadId, chat.uuid));
}

/**
 * Loads back in the chat that is open, until that succeeds or the server says no. Any other waits
 * until it is opened, because the server takes the request as reading; so does the newest message as
 * long as the member reads far above it. Each new connection begins it anew.
 */
function* keepOpenChatWhole(): SagaIterator {
  const state: ApplicationState = yield select();
  const { open, farUpWith } = state.messageDetail;
  if (!open) return;
  const held = selectHeld(state, open.uuid);
  const isKept = held?.isWhole && state.signin.isConnectedInRealTime;
  // An empty page may have been asked for before the invitation was accepted, words included.
  const hasPage = Boolean(held?.messages.some(isPaged));
  const isLook = held && hasPage && (isKept || sameId(farUpWith, open.uuid));
  if (isLook && !isKept) yield spawn(awaitComingDown, open);
  const wish = actions.getMessageDetail(open.threadId, open.uuid, 0, true);
  for (let failures = 0; ; failures++) {
    const isQuiet = failures > 0 || Boolean(held?.messages.length);
    const reply: MessagesThread | Failure | undefined = isLook
      ? yield call(lookAgain, open.uuid, held)
      : yield call(loadConversation, { ...wish, isQuiet });
    if (reply && !('errors' in reply)) break;
    if (!reply?.canRetry) return;
    yield delay(pauseAfter(failures));
  }
  if (!isLook) yield put(actions.chatLoadedBack(open.uuid));
}

export function* chatSaga(): SagaIterator {
  yield latestAction(actions.getMessageDetail.type, loadConversation);
  yield latestAction(TURNS, keepOpenChatWhole);
}
