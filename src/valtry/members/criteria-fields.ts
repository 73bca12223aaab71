import { getDataFromListOrObject } from '../helpers/criteria';
import { getProfileAnswers, type ProfilInfo } from './answers';

/** The wishes for a partner that the server takes as ids. */
const CHOSEN = [
  'profession',
  'degree',
  'smoke',
  'alcohol',
  'eatHalal',
  'hasChild',
  'accepting_my_children',
  'readyMarry',
  'weddingProject',
  'has_child_with_partner',
  'convertReligion',
  'sect',
  'religious_practice',
  'pilgrimage',
  'think_family_non_marriage',
  'veil',
  'languages',
  'origin',
  'interests',
  'hobbies',
  'character_traits',
];

/** The wishes that `keys` name, as the server takes them; it knows no others. */
export function formatCriteriaFields(keys: readonly string[], partner?: ProfilInfo | null) {
  const { ageMin, ageMax, rangeTall } = partner ?? {};
  const wishes = partner ? getProfileAnswers(partner, 'partner') : {};
  const criteria = new Map<string, unknown>([
    ['age', { min: Number(ageMin) || null, max: Number(ageMax) || null }],
    ['tall', rangeTall ?? { min: null, max: null }],
    ...CHOSEN.map((key) => [key, getDataFromListOrObject(wishes[key])] as const),
  ]);
  return Object.fromEntries(
    keys.filter((key) => criteria.has(key)).map((key) => [key, criteria.get(key)]),
  );
}
