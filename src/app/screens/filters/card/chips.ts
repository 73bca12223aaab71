import type { Range } from '@dmrdev/valtry';
import { inSentence } from '@/app/helpers/labels';
import { convertDistance } from '@/app/helpers/units';
import { requireData } from '@/app/helpers/validators';

import {
  after,
  getCriteriaLabel,
  inside,
  names,
  text,
  when,
  type Wording,
} from '../criteria/labels';
import { getCriteriaField, type Reader } from '../criteria/rows';
import { asksForSingleParent, findPractising, GROUP_KEYS, without } from '../criteria/selection';
import { readPlace } from '../location/draft';
import { WHOLE_COUNTRY, type FilterValues, type Place } from '../values';

export const describeDistance = (
  distance: number,
  { getDico, distanceUnit }: Pick<Reader, 'getDico' | 'distanceUnit'>,
) =>
  distance === 0 || distance === WHOLE_COUNTRY
    ? getDico('whole_country')
    : `${convertDistance(distance, distanceUnit)} ${inSentence(getDico('distance'))}`;

/** Filters that are worded from their value as it is. */
const OF_VALUE: Record<string, Wording> = {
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
  age(range, { getDico }) {
    const { min, max } = range as Range;
    return min && max ? getDico('you_age', { ageMin: min, ageMax: max }) : getDico('age');
  },
  tall(range, { getDico, lengthUnit }) {
    const { min, max } = range as Range;
    const [from, to] = [min, max].map((height) => convertDistance(height, lengthUnit));
    return getDico(min && max ? 'between_and' : 'height', { min: from, max: to, unit: '' });
  },
};

/** Criteria that a card words otherwise than the chooser does. */
const OF_ANSWERS: Record<string, Wording> = {
  languages: (rows, reader) => names(rows, reader) || reader.getDico('language'),
  hasChild: (rows, reader) =>
    (rows as unknown[]).map((row) => getCriteriaLabel('hasChild', row, reader)).join(', '),
  accepting_my_children: when(
    1,
    text('i_am_looking_for_someone_who_will_accept_my_children'),
    names,
  ),
  marital: after('marital_status_1'),
  readyMarry: when(1, text('i_am_looking_for_someone_who_is_willing_to_relocate'), names),
  has_child_with_partner: when(
    1,
    text('ready_to_have_children'),
    text('who_doesnt_want_more_children'),
  ),
  work_after_marriage: inside('description_edit_105_my_profile'),
};

function describe(key: string, value: unknown, { translation }: FilterValues, reader: Reader) {
  if (Array.isArray(value) && !value.length) return '';
  if (key === 'profession') return translation?.profession?.name || reader.getDico('profession');
  if (key in OF_VALUE) return OF_VALUE[key](value, reader);
  const rows = getCriteriaField(key, value, reader.isWoman ? 1 : 2, reader);
  return key in OF_ANSWERS ? OF_ANSWERS[key](rows, reader) : getCriteriaLabel(key, rows, reader);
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
