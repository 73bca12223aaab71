import { AxiosError, type AxiosProgressEvent, type AxiosRequestConfig } from 'axios';

import { http } from './http';

type Watch = Pick<AxiosRequestConfig, 'timeout' | 'signal' | 'onUploadProgress'>;

/**
 * Sends a file. It may take as long as its bytes move, and ends once nothing has moved for the time
 * that other requests have in all.
 */
export async function whileMoving<Answer>(send: (watch: Watch) => Promise<Answer>) {
  const stalled = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  let hasArrived = false;
  function wait({ progress }: Partial<AxiosProgressEvent> = {}) {
    hasArrived = progress === 1;
    clearTimeout(timer);
    timer = setTimeout(() => stalled.abort(), http.defaults.timeout);
  }
  wait();
  try {
    return await send({ timeout: 0, signal: stalled.signal, onUploadProgress: wait });
  } catch (failure) {
    if (!stalled.signal.aborted) throw failure;
    // Callers read from a time-out that the server has the file and still works on it.
    throw hasArrived
      ? new AxiosError('timeout exceeded', AxiosError.ETIMEDOUT)
      : new AxiosError('Network Error', AxiosError.ERR_NETWORK);
  } finally {
    clearTimeout(timer!);
  }
}
