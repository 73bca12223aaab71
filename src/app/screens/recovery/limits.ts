/** How often a visitor may ask for a code, and how often try one. The device keeps the counts. */
import {
  dataStorageCheckForgotPassword as keys,
  MOST_TRIES,
  noteFailedCode,
  onCheckTimeSendPhone,
  removeCheckPhoneSmsForgotPasswordStorage as forget,
  SERIES_MINUTES,
} from '@/app/helpers/request-counters';
import type { LoginType } from '@/app/screens/login/credentials';
import { storage } from '@/platform/storage';

export const forgetAllCounts = () => forget(true, true);

type RequestPlan = { step: 'refuse' | 'send' } | { step: 'reuse'; requestId: string };

/** Counts the address or number, and says what becomes of the wish for a code. */
export async function planRequest(target: string): Promise<RequestPlan> {
  const counted = await onCheckTimeSendPhone(target, keys);
  const { numberRequestDateFromStorage: targets, timeRequest: minutes } = counted;
  const isRepeated = Boolean(counted.phoneNumberRequestTimeFromStorage);
  // The kept request went to another target, even if the one for this target should fail.
  if (!isRepeated) await storage.removeItem(keys.requestId);

  if (targets > MOST_TRIES && minutes < SERIES_MINUTES) return { step: 'refuse' };
  const requestId = await storage.getItem(keys.requestId);
  if (requestId && minutes < 1) return { step: 'reuse', requestId };
  if (targets > MOST_TRIES) forget(true);
  return { step: 'send' };
}

export async function noteWrongCode(loginType: LoginType, error = '') {
  await noteFailedCode(error, Date.now(), keys);
  await storage.setItem(keys.typeSave, loginType);
}

interface ParkedTries {
  typeSave: string;
  timeRequest: string | null;
  numberRequestDateFromStorage: number;
}

const PARKING = {
  EMAIL: keys.saveDataEmailCheckSmsCode,
  PHONE_NUMBER: keys.saveDataPhoneCheckSmsCode,
};

/** Each way has its own three tries: those of the way that is left wait for its return. */
export async function switchTries(from: LoginType, to: LoginType) {
  await parkTries(from);
  await restoreTries(to);
}

async function parkTries(loginType: LoginType) {
  const typeSave = await storage.getItem(keys.typeSave);
  if (!typeSave) return;
  const parked: ParkedTries = {
    typeSave,
    timeRequest: await storage.getItem(keys.timeRequestSmsCode),
    numberRequestDateFromStorage: Number(await storage.getItem(keys.numberRequestSmsCode)),
  };
  forget(false, true, true);
  await storage.setItem(PARKING[loginType], JSON.stringify(parked));
}

async function restoreTries(loginType: LoginType) {
  const parked: ParkedTries | null = JSON.parse(
    (await storage.getItem(PARKING[loginType])) ?? 'null',
  );
  if (parked?.typeSave !== loginType) return;
  await storage.setItem(keys.numberRequestSmsCode, String(parked.numberRequestDateFromStorage));
  if (parked.timeRequest) await storage.setItem(keys.timeRequestSmsCode, parked.timeRequest);
  await storage.setItem(keys.typeSave, loginType);
}
