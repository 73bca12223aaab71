import { getAppname } from '@/app/constants/brand';
import type { GetDico } from '@/app/hooks/use-dictionary';

import type { LegalDocument } from '../format';
import { rich } from './writing';

const PLAIN = {};
const FILLED = { isIconCircleBox: true };
const HOLLOW = { isIconCircleBoxOutLine: true };

/** The texts' numbers in the order in which they are read, by their bullet. */
const PASSAGES = [
  [PLAIN, [2, 3, 18, 4]],
  [FILLED, [5, 6, 7, 8, 9, 10]],
  [PLAIN, [19]],
  [FILLED, [20, 13]],
  [PLAIN, [21]],
  [FILLED, [15]],
  [HOLLOW, [12, 22, 14, 23]],
  [PLAIN, [16, 17]],
] as const;

/** The terms of a pause are texts of the dictionaries, so that they speak every language. */
export function getDataFromKey(translate: GetDico): LegalDocument {
  const values = { app_name: getAppname(), key_special: `"${translate('year')}"` };
  const say = (number: number) => translate(`terms_of_use_${number}_pause_subscription`, values);
  const data = PASSAGES.flatMap(([bullet, numbers]) =>
    numbers.map((number) => ({ ...rich(say(number)), ...bullet })),
  );
  return [{ title: say(1), data }];
}
