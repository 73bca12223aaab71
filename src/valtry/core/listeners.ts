import type { Action } from 'redux';
import type { SagaIterator, Task } from 'redux-saga';
import {
  call,
  cancel,
  fork,
  join,
  put,
  race,
  take,
  takeEvery,
  takeLatest,
} from 'redux-saga/effects';

import { isReport, sendCatchError } from './error-actions';
import { tellOutcome, TRY_AGAIN } from './outcome';
import { forgets } from './state/member-data';
import { noteStart } from './under-way';

type Worker<Handled extends Action> = (action: Handled) => SagaIterator;

/** Names the slice that an action fills; without it everything is the member's. */
type SliceOf<Handled> = (action: Handled) => string;

/**
 * A worker that throws reports it; its listener and all others go on. A worker ends when its slice is
 * emptied: an answer that comes after its member has left is for nobody.
 */
function guard<Handled extends Action>(worker: Worker<Handled>, sliceOf?: SliceOf<Handled>) {
  return function* (action: Handled): SagaIterator {
    let isDone = false;
    const noteEnd = noteStart();
    try {
      const [, leaving] = yield race([
        call(worker, action),
        take(forgets(sliceOf?.(action) ?? '')),
      ]);
      isDone = !leaving;
    } catch (error) {
      console.warn(`Worker of ${action.type} failed:`, error instanceof Error ? error.message : '');
      if (!isReport(action)) yield put(sendCatchError(error, `Worker of ${action.type}`));
    } finally {
      noteEnd();
      tellOutcome(action, isDone ? undefined : TRY_AGAIN);
    }
  };
}

/** For what must all arrive, such as an accepted invitation. */
export const everyAction = <Handled extends Action>(
  type: string,
  worker: Worker<Handled>,
  sliceOf?: SliceOf<Handled>,
) => takeEvery(type, guard(worker, sliceOf));

/** For what makes an older answer worthless, such as a search. */
export const latestAction = <Handled extends Action>(
  type: string | string[],
  worker: Worker<Handled>,
  sliceOf?: SliceOf<Handled>,
) => takeLatest(type, guard(worker, sliceOf));

interface Order<Handled> {
  /** Actions of different lines don't wait for each other; without it there is one line. */
  lineOf?: (action: Handled) => string;
  /** Whether an action ends those before it in its line, in place of waiting for them. */
  supersedes?: (action: Handled) => boolean;
  sliceOf?: SliceOf<Handled>;
}

/** For what must all arrive in its order, such as saves: each waits for the verdict before it. */
export function orderedAction<Handled extends Action>(
  type: string,
  worker: Worker<Handled>,
  { lineOf, supersedes, sliceOf }: Order<Handled> = {},
) {
  let waiting: { line: string; task: Task }[] = [];
  return takeEvery(type, function* (action: Handled): SagaIterator {
    const line = lineOf?.(action) ?? '';
    waiting = waiting.filter(({ task }) => task.isRunning());
    const running = waiting.filter((one) => one.line === line).map(({ task }) => task);
    const superseded = supersedes?.(action) ? running.splice(0) : [];
    yield cancel(superseded);
    const inTurn = function* (): SagaIterator {
      yield join(running);
      yield call(worker, action);
    };
    const task: Task = yield fork(guard(inTurn, sliceOf), action);
    waiting.push({ line, task });
  });
}
