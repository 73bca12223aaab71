/*
 * Turns the outcome of a request into an event on the emitter that the client configuration holds.
 * A failure, which may carry a `response`, a list of `errors` or nothing at all, is first
 * flattened to one message and one code; a success passes its data on as it is. The two action
 * creators stand apart from this and carry a type alone.
 */
import { ClientConfiguration } from './config';
import type { ServerError } from './http';
import type { EventKey } from './state/event-names';

export { SharedEmitter, type DeviceEvents } from './emitter';

interface Failure {
  message?: string;
  errorCode?: number;
  errors?: ServerError[];
  response?: { status?: number; data?: { errors?: ServerError[] } };
}

export interface FailPayload {
  message: string;
  errorCode: number;
}

/** The number in "ERROR_410", the form in which the server names its errors; 0 without one. */
export const readErrorCode = (error?: ServerError) =>
  Number(String(error?.name ?? '').replace('ERROR_', '')) || 0;

function describeFailure(failure: Failure | null | undefined, key: string): FailPayload {
  const body = failure?.response?.data;
  const first = Array.isArray(failure?.errors) ? failure.errors[0] : undefined;
  // The first source that isn't empty wins, so a thrown error's own message comes before the
  // server's. `{errors: [{message: 'too_late', name: 'ERROR_400'}]}` gives 'too_late' and 400.
  return {
    message:
      failure?.message ||
      (body && (body.errors?.[0]?.message || `catch_error_${key}`)) ||
      first?.message ||
      '',
    errorCode: failure?.errorCode || failure?.response?.status || readErrorCode(first),
  };
}

/** Sends `<key>Success` with the answer, or `<key>Fail` with a message and a code. */
export function globalFireEvent(data: unknown, key: EventKey, failed: boolean) {
  const emitter = ClientConfiguration.getInstance().getStoreEmitter();
  if (failed) emitter?.fireEvent(`${key}Fail`, describeFailure(data as Failure, key));
  else emitter?.fireEvent(`${key}Success`, data);
}

export const CatchErrorTypes = {
  CATCH_ERROR: 'CATCH_ERROR',
  ACKNOWLEDGE_ERROR: 'ACKNOWLEDGE_ERROR',
} as const;

export const catchError = () => ({ type: CatchErrorTypes.CATCH_ERROR });
export const acknowledgeError = () => ({ type: CatchErrorTypes.ACKNOWLEDGE_ERROR });
