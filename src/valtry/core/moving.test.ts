/*
 * Runs `whileMoving` on a fake clock against an upload that reports its progress in steps, and
 * checks to the second when it ends and with what. The limit of 60 seconds is the default timeout
 * of `http` and starts anew with each report.
 */
import type { AxiosProgressEvent } from 'axios';

import { whileMoving } from './moving';

const SECOND = 1_000;
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** A line that carries a tenth of the file every 50 seconds, up to `share`, and may then answer. */
const upload = (share: number, hasAnswer: boolean) =>
  whileMoving(
    ({ onUploadProgress, signal }) =>
      new Promise<string>((resolve, reject) => {
        // Without this the promise would stay pending after an abort, and `whileMoving` could not
        // put its own error in place of this one.
        signal!.addEventListener!('abort', () => reject(new Error('canceled')));
        for (let part = 1; part <= share * 10; part++)
          setTimeout(
            () => onUploadProgress!({ progress: part / 10 } as AxiosProgressEvent),
            part * 50 * SECOND,
          );
        if (hasAnswer) setTimeout(() => resolve('stored'), (share * 500 + 50) * SECOND);
      }),
  ).catch(({ message }: Error) => message);

// Three tenths have arrived at 150 seconds, and 60 of silence make 210. A whole file is there at
// 500 and times out at 560.
test.each([
  ['goes on for as long as its bytes move', 1, true, 550, 'stored'],
  ['ends once nothing has moved for a minute', 0.3, false, 210, 'Network Error'],
  ['that has arrived may still be at work on the server', 1, false, 560, 'timeout exceeded'],
])('an upload %s', async (_case, share, hasAnswer, seconds, outcome) => {
  const onEnd = jest.fn();
  void upload(share, hasAnswer).then(onEnd);
  await jest.advanceTimersByTimeAsync((seconds - 1) * SECOND);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(SECOND);
  expect(onEnd).toHaveBeenCalledWith(outcome);
  expect(jest.getTimerCount()).toBe(0);
});
