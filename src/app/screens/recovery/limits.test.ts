/*
 * Plays the limits through against the real counters, with a fake clock in place of waiting. `ask`
 * does what a request from the screen does: it plans, then saves an id if something was sent. As
 * the counts live in storage, each test has to begin by forgetting them.
 */
import {
  dataStorageCheckForgotPassword as keys,
  mayTryCode,
  saveDateAndIdRequest,
} from '@/app/helpers/request-counters';

import { forgetAllCounts, noteWrongCode, planRequest, switchTries } from './limits';

const pass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

/** Asks as the screen does, of a server that names each request after its target. */
async function ask(target: string, { isKnown = true } = {}) {
  const plan = await planRequest(target);
  // The target doubles as the request's id, so "reuse a" shows whose request came back. With
  // `isKnown` false no id is saved, as when the sending fails.
  if (plan.step === 'send' && isKnown)
    await saveDateAndIdRequest(keys, new Date().toISOString(), target);
  return plan.step === 'reuse' ? `reuse ${plan.requestId}` : plan.step;
}

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
  forgetAllCounts();
});
afterEach(() => jest.useRealTimers());

test('in the first minute a target gets its own request back, never another’s', async () => {
  expect([await ask('a'), await ask('a')]).toEqual(['send', 'reuse a']);
  expect([await ask('b'), await ask('b')]).toEqual(['send', 'reuse b']);
  expect([await ask('c', { isKnown: false }), await ask('c')]).toEqual(['send', 'send']);
  pass(1);
  expect(await ask('c')).toBe('send');
});

test('a fourth target waits a quarter of an hour, and then begins a new count', async () => {
  for (const target of 'abc') await ask(target);
  pass(14);
  expect(await ask('d')).toBe('refuse');
  pass(1);
  const steps = [];
  // "d" ends the old count without being part of the new one: "e", "f" and "g" are its three
  // targets and "h" is refused.
  for (const target of 'defgh') steps.push(await ask(target));
  expect(steps).toEqual(['send', 'send', 'send', 'send', 'refuse']);
});

test('each way has three tries, counted from its first wrong code', async () => {
  // The pauses add up to 14 minutes since the first wrong code, though only 4 since the last. The
  // single minute at the end completes the quarter of an hour.
  for (const minutes of [5, 5, 4]) {
    expect(await mayTryCode(keys)).toBe(true);
    await noteWrongCode('EMAIL');
    pass(minutes);
  }
  expect(await mayTryCode(keys)).toBe(false);

  await switchTries('EMAIL', 'PHONE_NUMBER');
  expect(await mayTryCode(keys)).toBe(true);
  await noteWrongCode('PHONE_NUMBER');

  await switchTries('PHONE_NUMBER', 'EMAIL');
  expect(await mayTryCode(keys)).toBe(false);
  pass(1);
  expect(await mayTryCode(keys)).toBe(true);
});
