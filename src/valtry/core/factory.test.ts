/*
 * Checks what each rule for `catch` makes of a failed request: a reply with `errors`, or a
 * rejection with the server's response. The failures are axios errors built by hand, so nothing is
 * sent; the first table calls the rules directly, the second puts them behind a rejected promise.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { fold, foldMessages, foldWith, rejectLostSession, rejectResponse } from './factory';

const response = (status: number, data?: unknown) => ({ status, data }) as AxiosResponse;
/**
 * Without an answer `response` stays undefined, which is how axios reports that nobody replied.
 */
const failure = (answer?: AxiosResponse) =>
  new AxiosError('failed', undefined, undefined, undefined, answer);

/**
 * `threadId` tells the rules apart: `fold` keeps it, `foldMessages` passes on `errors` alone.
 */
const refusal = { errors: [{ message: 'too_late', name: 'ERROR_400' }], threadId: 7 };
const general = { errors: [{ message: 'error_invalid_response_object' }] };

test.each([
  ['fold', 'the refusal', fold, response(400, refusal), refusal],
  [
    'fold',
    'a message alone',
    fold,
    response(422, { message: 'no' }),
    { errors: [{ message: 'no' }] },
  ],
  ['fold', 'a page of text', fold, response(502, '<html>'), general],
  [
    'fold',
    'a file that is too large',
    fold,
    response(413, '<html>'),
    { errors: [{ message: 'file_too_large' }] },
  ],
  ['fold', 'the maintenance', fold, response(503, refusal), general],
  ['fold', 'no connection', fold, undefined, general],
  [
    'fold messages',
    'the refusal',
    foldMessages,
    response(400, refusal),
    { errors: refusal.errors },
  ],
  ['fold messages', 'no connection', foldMessages, undefined, general],
  [
    'fold with a text',
    'no connection',
    foldWith('retry'),
    undefined,
    { errors: [{ message: 'retry' }] },
  ],
  ['reject on 400/401', 'another status', rejectLostSession, response(500, refusal), refusal],
  ['reject on 400/401', 'no connection', rejectLostSession, undefined, general],
])('%s gives %s', (_rule, _case, rule, answer, result) => {
  expect(rule(failure(answer))).toEqual(result);
});

test.each([
  ['reject on 400/401', rejectLostSession, 400],
  ['reject on 400/401', rejectLostSession, 401],
  ['reject with the response', rejectResponse, 500],
])('%s rejects a %s', async (_rule, rule, status) => {
  const answer = response(status, refusal);
  // `toBe` asks for the very same object, so a caller can still read its status and data.
  await expect(Promise.reject(failure(answer)).catch(rule)).rejects.toBe(answer);
});
