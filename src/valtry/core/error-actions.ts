import { select } from 'redux-saga/effects';

import type { ApplicationState } from '../vindara/root-reducer';
import { ClientConfiguration } from './config';
import { getData, type RequestApiAction } from './request-actions';
import { action, actionsOf, nameTable, type Action } from './state/action';
import type { WorkerStep } from './state/worker-step';

export { acknowledgeError, catchError, CatchErrorTypes } from './events';

export const SystemErrorTypes = nameTable(
  'UPDATE_API_ERROR',
  'UPDATE_RNSCREEN_STATE',
  'CLEAR_RNSCREEN_MODAL',
);

const systemAction = actionsOf(SystemErrorTypes);

export interface ApiError {
  error?: number;
  message?: string;
}

/** A condition that concerns the whole app: maintenance, a session that has to end. */
export const updateApiError = systemAction('UPDATE_API_ERROR', (data: ApiError | null) => ({
  data,
}));
export const clearApiError = () => updateApiError(null);

export interface ScreenChange {
  screen?: string;
  modal?: string;
  isHideModal?: boolean;
}

export const setRNScreenState = systemAction('UPDATE_RNSCREEN_STATE', (data: ScreenChange) => ({
  data,
}));
export const clearRNScreenModals = systemAction('CLEAR_RNSCREEN_MODAL');

const noAction = action('NO_ACTION');

/** What only says that the network failed, or that the member has left, tells the developers nothing. */
const UNREPORTED =
  /network (error|request failed)|failed to fetch|load failed|request aborted|timeout (of \d+ms )?exceeded|session was over/i;

const REPORTED_USER_KEYS = [
  'uuid',
  'entity',
  'email',
  'name',
  'phoneNumber',
  'premium',
  'isElite',
  'language',
] as const;

/** An address may hold a key, and what isn't JSON may be anybody's words. */
function withoutContent(text: string) {
  const told = text.replace(/(\w+:\/\/[^/?#\s]+)[/?#]\S*/g, '$1/…');
  return /JSON/.test(told) ? told.replace(/"[^]*"(\.\.\.)?/, '…') : told;
}

/** Only these leave the device: an HTTP error also holds headers and bodies. */
function describeError(error: unknown): unknown {
  if (typeof error === 'string') return withoutContent(error);
  if (typeof error !== 'object' || error === null) return error;
  const { name, message: said, stack, code } = error as Partial<Error> & { code?: unknown };
  if (typeof said !== 'string') return { name, message: said, stack, code };
  const message = withoutContent(said);
  return { name, message, stack: stack?.replace(said, () => message), code };
}

function* addContext(payload: object): WorkerStep<object> {
  const screenState: ApplicationState['rnscreenState'] = yield select(
    (state: ApplicationState) => state.rnscreenState,
  );
  const configuration = ClientConfiguration.getInstance();
  const storage = configuration.getStorage();
  const user: Record<string, string> = {};
  for (const key of REPORTED_USER_KEYS) {
    const value: string | null = yield storage.getItem(key);
    if (value !== null) user[key] = value;
  }
  return { ...payload, user, configs: configuration.getConfigs(), screenState };
}

/** A failed report must not start the next one. */
export const isReport = (failed: object) =>
  (failed as Partial<RequestApiAction>).ptype === 'errorTracking';

/** Reports an unexpected failure to the developers; never throws, whatever it is given. */
export function sendCatchError(
  error: unknown,
  actionName = 'Saga catch error',
): RequestApiAction | Action<'NO_ACTION'> {
  try {
    const { status, message } = error as { status?: number; message?: unknown };
    if (status || (typeof message === 'string' && UNREPORTED.test(message))) return noAction();
    return getData('errorTracking', {
      payload: { error: JSON.stringify(describeError(error), null, 2), actionName },
      dontAtempt: true,
      dontShowSucess: true,
      // The member has done nothing that could fail.
      dontShowError: true,
      onPreparePayload: addContext,
      *onSuccessHook() {},
    });
  } catch {
    return noAction();
  }
}
