import { isAxiosError } from 'axios';

import { countSigns } from '@/app/helpers/text';

export const LONGEST_PROFESSION = 50;

/** The dictionary keys of the two errors that say more than "try again". */
export const INCORRECT = 'profession_incorrect_or_too_long';
export const TOO_MANY_TRIES = 'invalid_entries_detected';

export const isProfession = (text: string) =>
  text !== '' &&
  countSigns(text) <= LONGEST_PROFESSION &&
  !/[-@#!$%^&*()_+|~=`{}[\]:";'<>?,./\d]/.test(text);

const REFUSALS = new Map([
  ['your_profession_is_incorrect_or_too_long', INCORRECT],
  ['your_limit_try_to_validate_profession', TOO_MANY_TRIES],
  ['internal_server_error', 'error_try_again'],
]);

/** Why a new profession was refused, as a dictionary key. */
export function readRefusal(failure: unknown) {
  const message = String((isAxiosError(failure) && failure.response?.data?.message) || '');
  const isKey = /^[a-z\d]+(_[a-z\d]+)*$/.test(message);
  return REFUSALS.get(message) ?? (isKey ? message : 'error_try_again');
}
