import {
  dataStorageCheckEditPhone as counters,
  onCheckTimeSendCode,
  onCheckTimeSendPhone,
} from '@/app/helpers/request-counters';

const MOST_TRIES = 3;
/** In minutes, from the first SMS or the first wrong code of a series. */
const SERIES_LENGTH = 15;

/**
 * Counts this number on the device, and tells what to do with it. The SMS that went out a moment ago
 * serves again only while its request is still known.
 */
export async function judgeNumber(number: string, hasRequest: boolean) {
  const counted = await onCheckTimeSendPhone(number, counters);
  const isOverLimit = counted.numberRequestDateFromStorage > MOST_TRIES;
  if (isOverLimit) return counted.timeRequest < SERIES_LENGTH ? 'refuse' : 'start-anew';
  const isRepeated =
    counted.timeRequest < 1 && counted.phoneNumberRequestTimeFromStorage === number;
  return isRepeated && hasRequest ? 'use-last' : 'send';
}

/** Counts one more code. */
export async function mayTryCode() {
  const { numberRequestDateFromStorage: count, timeRequest } = await onCheckTimeSendCode(counters);
  return count <= MOST_TRIES || timeRequest >= SERIES_LENGTH;
}
