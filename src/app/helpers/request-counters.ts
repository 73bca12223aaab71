import dayjs from 'dayjs';

import { INVALID_RESPONSE } from '@dmrdev/valtry/core/http';
import { storage, type StoredKey } from '@/platform/storage';
import type { CodeFlow } from '@/platform/storage/keys';

export const removeItemStorage = (key: StoredKey) => void storage.removeItem(key);

const toKeySet = (flow: CodeFlow) => ({
  requestId: `request_id_${flow}` as const,
  requestDate: `request_date_${flow}` as const,
  /** How many phone numbers or addresses a code was asked for. */
  numberRequest: `number_request_date_${flow}` as const,
  phoneNumberRequest: `phone_number_request_time_${flow}` as const,
  timeRequestSmsCode: `time_request_sms_code_${flow}` as const,
  /** How many codes were tried. */
  numberRequestSmsCode: `number_request_sms_code_${flow}` as const,
});

type KeySet = ReturnType<typeof toKeySet>;

export const dataStorageCheckEditPhone = toKeySet('edit_phone');
export const dataStorageCheckForgotPassword = {
  ...toKeySet('forgot_password'),
  typeSave: 'type_save_forgot_password',
  saveDataEmailCheckSmsCode: 'save_data_email_sms_code',
  saveDataPhoneCheckSmsCode: 'save_data_phone_sms_code',
} as const;

/** The server writes universal time, and doesn't say so. */
const withZone = (time: string) => time.replace(/^(\d{4}-\d\d-\d\d)[ T]([\d:]+)$/, '$1T$2Z');

const minutesSince = (time: string | null) =>
  time ? dayjs().diff(dayjs(withZone(time)), 'minute') : 0;

async function countUp(key: StoredKey, by = 1) {
  const count = Number(await storage.getItem(key)) + by;
  await storage.setItem(key, String(count));
  return count;
}

/** Counts the phone number or address when it is another one than the last. */
export async function onCheckTimeSendPhone(target: string | undefined, keys: KeySet) {
  const requestDate = await storage.getItem(keys.requestDate);
  const lastTarget = await storage.getItem(keys.phoneNumberRequest);
  const isNew = !!target && target !== lastTarget;
  if (isNew) await storage.setItem(keys.phoneNumberRequest, target);
  return {
    numberRequestDateFromStorage: isNew
      ? await countUp(keys.numberRequest)
      : Number(await storage.getItem(keys.numberRequest)),
    timeRequest: minutesSince(requestDate),
    phoneNumberRequestTimeFromStorage: target && !isNew && requestDate ? target : '',
  };
}

export const onCheckTimeSendCode = async (keys: KeySet) => ({
  numberRequestDateFromStorage: await countUp(keys.numberRequestSmsCode),
  timeRequest: minutesSince(await storage.getItem(keys.timeRequestSmsCode)),
});

/** Of numbers or addresses, and of codes, in one series. */
export const MOST_TRIES = 3;
/** From the first request or the first wrong code. */
export const SERIES_MINUTES = 15;

/** Counts one more code, and says whether it may be sent. */
export async function mayTryCode(keys: KeySet) {
  const { numberRequestDateFromStorage: tries, timeRequest } = await onCheckTimeSendCode(keys);
  return !(tries > MOST_TRIES && timeRequest < SERIES_MINUTES);
}

/** A series begins with its first request; the code that counts is the last one's. */
export async function saveDateAndIdRequest(keys: KeySet, date?: string, id?: string | number) {
  if (date && !(await storage.getItem(keys.requestDate)))
    await storage.setItem(keys.requestDate, date);
  if (id) await storage.setItem(keys.requestId, String(id));
}

export async function saveTimeRequestCode(time: string | number | undefined, keys: KeySet) {
  if (!time) return;
  const text = dayjs(time).locale('en').format('ddd MMM DD YYYY HH:mm:ss [GMT]ZZ');
  await storage.setItem(keys.timeRequestSmsCode, text);
}

/** The first wrong code begins a series. One that never reached the server costs no try. */
export async function noteFailedCode(
  error: string,
  time: string | number | undefined,
  keys: KeySet,
) {
  if (error === INVALID_RESPONSE) await countUp(keys.numberRequestSmsCode, -1);
  else if (!(await storage.getItem(keys.timeRequestSmsCode))) await saveTimeRequestCode(time, keys);
}

const getRequestKeys = (keys: KeySet) => [
  keys.numberRequest,
  keys.requestDate,
  keys.phoneNumberRequest,
  keys.requestId,
];
const getCodeKeys = (keys: KeySet) => [keys.timeRequestSmsCode, keys.numberRequestSmsCode];

export function removeCheckEditPhoneSmsStorage(hasRequests?: boolean, hasCodes?: boolean) {
  const keys = dataStorageCheckEditPhone;
  if (hasRequests) getRequestKeys(keys).forEach(removeItemStorage);
  if (hasCodes) getCodeKeys(keys).forEach(removeItemStorage);
}

/** The parked counters belong to the variant, by phone or by e-mail, that isn't shown. */
export function removeCheckPhoneSmsForgotPasswordStorage(
  hasRequests?: boolean,
  hasCodes?: boolean,
  isParkedKept?: boolean,
) {
  const keys = dataStorageCheckForgotPassword;
  if (hasRequests) getRequestKeys(keys).forEach(removeItemStorage);
  if (!hasCodes) return;
  [...getCodeKeys(keys), keys.typeSave].forEach(removeItemStorage);
  if (isParkedKept) return;
  [keys.saveDataEmailCheckSmsCode, keys.saveDataPhoneCheckSmsCode].forEach(removeItemStorage);
}

// No screen uses these at the moment.

export const getItemStorage = (key: StoredKey) => storage.getItem(key);
export const setItemStorage = (key: StoredKey, text: string) => storage.setItem(key, text);
export const dataStorageCheckPhoneSmsSignUp = toKeySet('signup');
