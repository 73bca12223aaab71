import { inSentence } from '@/app/helpers/labels';
import { convertDistance } from '@/app/helpers/units';
import { requireData } from '@/app/helpers/validators';

import { getCriteriaField, type Reader } from '../criteria/rows';
import { asksForSingleParent, findPractising, GROUP_KEYS, without } from '../criteria/selection';
import { CRITERIA, isCriterion, RANGES } from '../criteria/table';
import { text, type Wording } from '../criteria/wording';
import { readPlace } from '../location/draft';
import { WHOLE_COUNTRY, type FilterValues, type Place } from '../values';

export const describeDistance = (
  distance: number,
  { getDico, distanceUnit }: Pick<Reader, 'getDico' | 'distanceUnit'>,
) =>
  distance === 0 || distance === WHOLE_COUNTRY
    ? getDico('whole_country')
    : `${convertDistance(distance, distanceUnit)} ${inSentence(getDico('distance'))}`;

/** The filters beside the criteria, and the groups of those. */
const OTHERS: Record<string, Wording> = {
  online: text('online'),
  pictures: text('pictures'),
  birthDay: text('same_birthday'),
  recentProfil: text('new_members'),
  single_parent: text('description_advanced_28_search'),
  practicing: text('description_advanced_29_search'),
  country: (country, { countries }) =>
    readPlace({ country: country as FilterValues['country'] }, countries)?.name ?? '',
  city: (city) => (city as Place).name ?? '',
  distance: (distance, reader) => describeDistance(Number(distance), reader),
};

function describe(key: string, value: unknown, { translation }: FilterValues, reader: Reader) {
  if (Array.isArray(value) && !value.length) return '';
  if (key === 'profession') return translation?.profession?.name || reader.getDico('profession');
  if (!isCriterion(key)) return OTHERS[key]?.(value, reader);
  const { label, onCard = label } = CRITERIA[key];
  if (RANGES.includes(key)) return onCard(value, reader);
  return onCard(getCriteriaField(key, value, reader.isWoman ? 1 : 2, reader), reader);
}

/** A search in words, the criteria first and the groups last. */
export function buildChips(values: FilterValues, reader: Reader) {
  const { criteria_fields, ...search } = values;
  const criteria = criteria_fields ?? {};
  const groups = [
    ...(asksForSingleParent(criteria) ? ['single_parent'] : []),
    ...(findPractising(criteria).length >= 3 ? ['practicing'] : []),
  ];
  const grouped = groups.flatMap((group) => GROUP_KEYS[group]);
  return [
    ...Object.entries({ ...without(criteria, grouped), ...search }),
    ...groups.map((group) => [group, true] as const),
  ]
    .filter(([, value]) => requireData(value))
    .map(([key, value]) => ({ key, content: describe(key, value, values, reader) }))
    .filter(({ content }) => content);
}
