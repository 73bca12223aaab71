import { getDataFromListOrObject } from '../helpers/criteria';
import { getQuestionKey, type ProfilInfo } from './answers';

/** The wishes for a partner that the server takes as ids. */
const CHOSEN = [
  'profession',
  'degrees',
  'smoke',
  'alcohol',
  'eatHalal',
  'hasChild',
  'acceptingMyChildren',
  'readyMarry',
  'weddingProject',
  'hasChildWithPartner',
  'convertReligion',
  'sect',
  'religiousPractice',
  'pilgrimage',
  'familyNonMarriage',
  'veil',
  'languages',
  'origin',
  'interests',
  'hobbies',
  'characterTraits',
] as const;

/** The wishes that `keys` name, as the server takes them; it knows no others. */
export function formatCriteriaFields(
  keys: readonly string[],
  partner?: Partial<ProfilInfo> | null,
) {
  const { ageMin, ageMax, rangeTall } = partner ?? {};
  const criteria = new Map<string, unknown>([
    ['age', { min: Number(ageMin) || null, max: Number(ageMax) || null }],
    ['tall', rangeTall ?? { min: null, max: null }],
    ...CHOSEN.map(
      (field) => [getQuestionKey(field), getDataFromListOrObject(partner?.[field])] as const,
    ),
  ]);
  return Object.fromEntries(
    keys.filter((key) => criteria.has(key)).map((key) => [key, criteria.get(key)]),
  );
}
