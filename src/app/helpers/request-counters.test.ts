/*
 * Drives the forgotten-password counters through the storage module and checks the figures they
 * return as well as the keys they leave. The counts last from one call to the next, so each test
 * starts from cleared keys and the order of calls within it decides the numbers.
 */
import { storage } from '@/platform/storage';

import {
  dataStorageCheckForgotPassword as keys,
  onCheckTimeSendCode,
  onCheckTimeSendPhone,
  removeCheckPhoneSmsForgotPasswordStorage,
  saveDateAndIdRequest,
  saveTimeRequestCode,
} from './request-counters';

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

beforeEach(() => removeCheckPhoneSmsForgotPasswordStorage(true, true));

test('only another phone number counts as a new request', async () => {
  expect(await onCheckTimeSendPhone('+331', keys)).toEqual({
    numberRequestDateFromStorage: 1,
    timeRequest: 0,
    phoneNumberRequestTimeFromStorage: '',
  });
  // The first date is kept and only the id is replaced, which is why the age below reads 10
  // minutes and not 0, while the id ends as "second".
  await saveDateAndIdRequest(keys, minutesAgo(10), 'first');
  await saveDateAndIdRequest(keys, minutesAgo(0), 'second');
  expect(await onCheckTimeSendPhone('+331', keys)).toEqual({
    numberRequestDateFromStorage: 1,
    timeRequest: 10,
    phoneNumberRequestTimeFromStorage: '+331',
  });
  // Only the last number is remembered: +332 raises the count to 2, and +331 then differs from it
  // again and makes 3.
  await onCheckTimeSendPhone('+332', keys);
  expect(await onCheckTimeSendPhone('+331', keys)).toMatchObject({
    numberRequestDateFromStorage: 3,
    phoneNumberRequestTimeFromStorage: '',
  });
  expect(await storage.getItem(keys.requestId)).toBe('second');
});

test('each code counts, from the first failure on with its age', async () => {
  expect(await onCheckTimeSendCode(keys)).toEqual({
    numberRequestDateFromStorage: 1,
    timeRequest: 0,
  });
  await saveTimeRequestCode(minutesAgo(5), keys);
  // The offset at the end matters: with it the text is read back as it stands, not taken for
  // universal time.
  expect(await storage.getItem(keys.timeRequestSmsCode)).toMatch(
    /^\w{3} \w{3} \d\d \d{4} [\d:]{8} GMT[+-]\d{4}$/,
  );
  expect(await onCheckTimeSendCode(keys)).toEqual({
    numberRequestDateFromStorage: 2,
    timeRequest: 5,
  });
});

test('parked counters outlive the others when asked to', async () => {
  await storage.setItem(keys.saveDataEmailCheckSmsCode, '{}');
  removeCheckPhoneSmsForgotPasswordStorage(false, true, true);
  expect(await storage.getItem(keys.saveDataEmailCheckSmsCode)).toBe('{}');
  removeCheckPhoneSmsForgotPasswordStorage(false, true);
  expect(await storage.getItem(keys.saveDataEmailCheckSmsCode)).toBeNull();
});
