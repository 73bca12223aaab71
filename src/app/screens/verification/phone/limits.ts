import {
  dataStorageCheckEditPhone as counters,
  MOST_TRIES,
  onCheckTimeSendPhone,
  SERIES_MINUTES,
} from '@/app/helpers/request-counters';

/**
 * Counts this number on the device, and tells what to do with it. The SMS that went out a moment ago
 * serves again only while its request is still known.
 */
export async function judgeNumber(number: string, hasRequest: boolean) {
  const counted = await onCheckTimeSendPhone(number, counters);
  const isOverLimit = counted.numberRequestDateFromStorage > MOST_TRIES;
  if (isOverLimit) return counted.timeRequest < SERIES_MINUTES ? 'refuse' : 'start-anew';
  const isRepeated =
    counted.timeRequest < 1 && counted.phoneNumberRequestTimeFromStorage === number;
  return isRepeated && hasRequest ? 'use-last' : 'send';
}
