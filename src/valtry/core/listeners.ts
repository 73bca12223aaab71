import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, race, take, takeEvery, takeLatest } from 'redux-saga/effects';

import { forgets } from './state/member-data';

type Worker<Handled extends Action> = (action: Handled) => SagaIterator;

/** Names the slice that an action fills; without it everything is the member's. */
type SliceOf<Handled> = (action: Handled) => string;

/**
 * A worker that throws logs it; its listener and all others go on. A worker ends when its slice is
 * emptied: an answer that comes after its member has left is for nobody.
 */
function guard<Handled extends Action>(worker: Worker<Handled>, sliceOf?: SliceOf<Handled>) {
  return function* (action: Handled): SagaIterator {
    try {
      yield race([call(worker, action), take(forgets(sliceOf?.(action) ?? ''))]);
    } catch (error) {
      console.warn(`Worker of ${action.type} failed:`, error instanceof Error ? error.message : '');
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
