import {
  dataStorageCheckEditPhone as counters,
  mayTryCode,
  removeCheckEditPhoneSmsStorage,
  saveDateAndIdRequest,
  saveTimeRequestCode,
} from '@/app/helpers/request-counters';

import { judgeNumber } from './limits';

const pass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

beforeEach(() => {
  jest.useFakeTimers();
  removeCheckEditPhoneSmsStorage(true, true);
});
afterEach(() => jest.useRealTimers());

test('three numbers get an SMS within a quarter of an hour, and none gets two in a minute', async () => {
  expect(await judgeNumber('+331', false)).toBe('send');
  await saveDateAndIdRequest(counters, new Date().toISOString(), '7');
  expect(await judgeNumber('+331', true)).toBe('use-last');
  expect(await judgeNumber('+332', true)).toBe('send');
  // That request has failed, so there is no SMS to wait for.
  expect(await judgeNumber('+332', false)).toBe('send');
  pass(1);
  expect(await judgeNumber('+332', true)).toBe('send');
  expect(await judgeNumber('+333', true)).toBe('send');
  expect(await judgeNumber('+334', true)).toBe('refuse');
  pass(14);
  expect(await judgeNumber('+334', true)).toBe('start-anew');
});

test('after three codes the member waits a quarter of an hour', async () => {
  await saveTimeRequestCode(Date.now(), counters);
  const tries = [
    await mayTryCode(counters),
    await mayTryCode(counters),
    await mayTryCode(counters),
    await mayTryCode(counters),
  ];
  expect(tries).toEqual([true, true, true, false]);
  pass(15);
  expect(await mayTryCode(counters)).toBe(true);
});
