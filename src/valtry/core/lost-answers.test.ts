/*
 * Plays through what `sendOrFind` does when an answer is lost, with requests and questions that
 * fail or answer at will. The tests share the name 'deed', and what is noted as unanswered
 * outlives a call, so the order of the calls matters.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { sendOrFind } from './lost-answers';
import { closeSession } from './stored-session';

const lost = () => Promise.reject(new AxiosError('Lost'));
const refused = () =>
  Promise.reject(
    new AxiosError('', '', undefined, null, { status: 400, data: {} } as AxiosResponse),
  );
const DONE = { success: {} };
const findDone = async () => DONE;

test('a refusal means that it was done only as long as an earlier answer is missing', async () => {
  // Neither the request nor the question gets an answer, so 'deed' stays noted as unanswered.
  await sendOrFind('deed', lost, { findDone: lost });
  expect(await sendOrFind('deed', refused, { findDone })).toBe(DONE);
  // The answer found just before has cleared the note, so the same refusal is now taken at its
  // word.
  expect(await sendOrFind('deed', refused, { findDone })).toHaveProperty('errors');

  await sendOrFind('deed', lost, { findDone: lost });
  closeSession();
  expect(await sendOrFind('deed', refused, { findDone })).toHaveProperty('errors');
});

test('what would count again goes out once the server has told what became of the first', async () => {
  let canTell = false;
  const earlier = () => (canTell ? findDone() : lost());
  const send = jest.fn(lost);
  const attempt = () => sendOrFind('deed', send, { findDone: earlier, countsAgain: true });
  await attempt();
  // The question fails again, so this attempt ends without calling `send`.
  expect(await attempt()).toHaveProperty('errors');
  canTell = true;
  expect(await attempt()).toBe(DONE);
  expect(send).toHaveBeenCalledTimes(1);
});

test('nothing that asks the server goes on after the member has heard that it failed', async () => {
  jest.useFakeTimers();
  let isOver = false;
  const findDone = (signal: AbortSignal) => {
    signal.addEventListener('abort', () => (isOver = true));
    // This never settles, so only a time limit on the question can end the wait.
    return new Promise<undefined>(() => {});
  };
  const failure = sendOrFind('deed', lost, { findDone });
  await jest.runAllTimersAsync();
  expect(await failure).toHaveProperty('errors');
  expect(isOver).toBe(true);
});
