import type { SagaIterator } from 'redux-saga';
import { call, delay, put } from 'redux-saga/effects';

import { sendCatchError, updateApiError } from './error-actions';
import { catchError, globalFireEvent } from './events';
import type { Failure } from './factory';
import type { ApiResponse, ServerError } from './http';
import { tellOutcome, TRY_AGAIN } from './outcome';
import type { EventKey } from './state/event-names';
import type { WorkerStep } from './state/worker-step';
import { readStored } from './stored-session';
import { tellFailure } from './tell-failure';
import { displaySuccess } from './toast-actions';

interface Action {
  type: string;
}

/** Which of the server's messages the member sees at once. */
type Toasts = 'all' | 'errors' | 'none';

interface Task<Handled extends Action, Reply> {
  /** Tells `<event>Success` and `<event>Fail`. */
  event?: EventKey;
  attempt?: (isFetching: boolean, action: Handled) => Action;
  /** Gives nothing when the answer is empty. */
  ask: (action: Handled) => Promise<Reply | Failure | null> | WorkerStep<Reply | Failure | null>;
  /** Gives the action that stores the answer, or puts it itself among others. */
  success: (reply: Reply, action: Handled) => Action | WorkerStep<Action | void>;
  /** `reply` is the server's, where there is one. */
  failure?: (error: string, reply?: ApiResponse) => Action;
  /** The error of a failure for which the server has no words. */
  trouble?: string;
  toasts?: Toasts | ((action: Handled) => Toasts);
  /** Milliseconds before the member sees an error. */
  toastDelay?: () => number;
}

/** A failure that the app itself finds, in the form of the server's. */
export const refusal = (message: string, name?: string): Failure => ({
  errors: [{ message, name }],
});

const errorsOf = (reply: unknown): ServerError[] | undefined => (reply as ApiResponse)?.errors;

/**
 * Makes the worker of one request: it asks the server and tells the store, the member and the
 * screens how it went. It gives the reply, also one that refuses; nothing if there was none. `name`
 * stands in error reports.
 */
export function serverWorker<Handled extends Action, Reply>(
  name: string,
  task: Task<Handled, Reply>,
) {
  const { event, toasts = 'none', trouble = '' } = task;
  return function* (action: Handled): SagaIterator {
    const shown = typeof toasts === 'function' ? toasts(action) : toasts;
    try {
      if (task.attempt) yield put(task.attempt(true, action));
      const reply: Reply | Failure | null = yield call(task.ask, action);
      const errors = errorsOf(reply);
      if (!reply || errors) {
        const message = errors?.[0]?.message;
        if (task.failure) yield put(task.failure(message || trouble, reply ?? undefined));
        tellOutcome(action, message || TRY_AGAIN);
        if (message && shown !== 'none') {
          if (task.toastDelay) yield delay(task.toastDelay());
          yield call(tellFailure, message);
        }
        if (event) globalFireEvent(reply ?? { message: 'Response empty data' }, event, true);
        return reply;
      }
      const stored: Action | undefined = yield call(task.success, reply as Reply, action);
      if (stored) yield put(stored);
      tellOutcome(action, '');
      const message = (reply as ApiResponse).success?.message;
      if (message && shown === 'all') yield put(displaySuccess(message));
      if (event) globalFireEvent(reply, event, false);
      return reply;
    } catch (exception) {
      if (task.failure) yield put(task.failure(trouble));
      tellOutcome(action, TRY_AGAIN);
      yield call(reportException, name, exception, event);
    }
  };
}

interface LostResponse {
  status: number;
  statusText?: string;
  data?: ApiResponse;
}

/** Requests that find the session lost reject with the response itself. */
const isResponse = (exception: unknown): exception is LostResponse =>
  !(exception instanceof Error) && Boolean((exception as LostResponse)?.status);

export function* reportException(name: string, exception: unknown, event?: EventKey): SagaIterator {
  if (isResponse(exception)) {
    const { status: error, statusText, data } = exception;
    const message = data?.errors?.[0]?.message || statusText;
    // Without a session there is none to lose.
    if (yield call(readStored, 'token')) yield put(updateApiError({ error, message }));
  } else {
    yield put(sendCatchError(exception, `saga ${name}`));
  }
  yield put(catchError());
  if (event) {
    globalFireEvent(isResponse(exception) ? { response: exception } : exception, event, true);
  }
}
