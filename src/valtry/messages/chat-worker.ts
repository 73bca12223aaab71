import { buffers, type Channel, type SagaIterator } from 'redux-saga';
import { actionChannel, call, delay, flush, put, select, take } from 'redux-saga/effects';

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
import { bringUpToDate, isChange } from './chat-cache';
import { completeGifs } from './gif-worker';
import { compareLastMessage } from './last-message';
import { isPaged } from './merge-page';
import { loadNewest, loadOlder } from './pages';
import { MessageParams, type MessagesThread, type PrecacheMessageDetail } from './records';

type Wish = ReturnType<typeof actions.getMessageDetail> & { isQuiet?: boolean };
type Page = MessagesThread & { source: 'cache' | 'newest' | 'beneath' | 'older' };

const selectHeld = ({ cache }: ApplicationState, uuid: number | string) =>
  cache.precacheMessageDetail[String(uuid)] as PrecacheMessageDetail | undefined;

/** Messages that came in real time have pushed the older ones back by as many places. */
function takePage(held: PrecacheMessageDetail, start: number): Page | undefined {
  const { id, me, you, messages, numberOfNewMessage, isWhole } = held;
  if (!isWhole || start >= messages.length - numberOfNewMessage) return undefined;
  const end = start + new MessageParams().size + numberOfNewMessage;
  return { id, me, you, messages: messages.slice(start, end), source: 'cache' };
}

const isReadFarUp = ({ messageDetail }: ApplicationState, uuid: number | string) =>
  sameId(messageDetail.farUpWith, uuid);

/** What changes while the page is on its way may be missing from it. */
function* askFor(
  source: Page['source'],
  { uuid }: Wish,
  load: () => Promise<MessagesThread>,
): SagaIterator<Page | Failure> {
  const changes: Channel<{ type: string }> = yield actionChannel(isChange, buffers.expanding());
  try {
    const page: MessagesThread | Failure = yield call(() => load().catch(foldRetriable));
    if ('errors' in page) return page;
    return { ...bringUpToDate(page, uuid, yield flush(changes)), source };
  } finally {
    changes.close();
  }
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
  if (start > 0 && messages.some(isPaged))
    return yield* askFor('older', wish, () => loadOlder(wish, messages));
  // The server takes the very newest message as read once it is asked for.
  return isReadFarUp(state, uuid)
    ? yield* askFor('beneath', wish, () => loadNewest(wish, messages, 1))
    : yield* askFor('newest', wish, () => loadNewest(wish, messages));
}

const loadConversation = serverWorker('getMessageDetail', {
  event: 'messageDetail',
  attempt: (isFetching, { isQuiet }) => actions.getMessageDetailAttempt(isFetching && !isQuiet),
  ask: findPage,
  *success({ source, ...page }: Page, { uuid }): WorkerStep {
    const isRead = source === 'newest';
    if (isRead) yield put(updateStatistic('message', false, page.id));
    if (source !== 'cache') {
      yield put(actions.syncMessageDetailIntoStore(uuid, page, source === 'older', isRead));
      yield* completeGifs(page.messages);
    }
    yield put(actions.getMessageDetailSuccess(page));
  },
  failure: actions.getMessageDetailError,
  trouble: 'error_try_again',
  toasts: ({ isQuiet }) => (isQuiet ? 'none' : 'errors'),
});

/**
 * Loads the newest messages of the chat that is open, until that succeeds or the server says no. Any
 * other waits until it is opened, because the server takes the request as reading; so does the very
 * newest as long as the member reads far above it. Each new connection begins it anew.
 */
function* keepOpenChatWhole(): SagaIterator {
  for (let failures = 0; ;) {
    const state: ApplicationState = yield select();
    const { open } = state.messageDetail;
    if (!open) return;
    const [before] = selectHeld(state, open.uuid)?.messages ?? [];
    const wish = actions.getMessageDetail(open.threadId, open.uuid, 0, true);
    const isQuiet = failures > 0 || Boolean(before);
    const reply: Page | Failure | undefined = yield call(loadConversation, { ...wish, isQuiet });
    if (!reply || 'errors' in reply) {
      if (!reply?.canRetry) return;
      yield delay(pauseAfter(failures++));
      continue;
    }
    const [newest] = selectHeld(yield select(), open.uuid)?.messages ?? [];
    if (before && newest?.id !== before.id) yield put(actions.renewThreads());
    if (reply.source === 'newest') return yield put(actions.chatLoadedBack(open.uuid));
    while (isReadFarUp(yield select(), open.uuid)) yield take(actions.noteFarUp.type);
  }
}

export function* chatSaga(): SagaIterator {
  yield latestAction(actions.getMessageDetail.type, loadConversation);
  yield latestAction(
    [actions.enterChat.type, actions.leaveChat.type, connectToRealTime.type],
    keepOpenChatWhole,
  );
}
