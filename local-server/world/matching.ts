/*
 * Judges one member from the other's side: admits gives a plain yes or no from the contact
 * filters, matchPercentage a score from wishes and answers. Both look in one direction, so
 * swapping the two members can change the result.
 */
import { ageOf, type Member } from './member';

interface Range {
  min: number;
  max: number;
}

function fitsAge(wishing: Member, other: Member): boolean {
  const range = wishing.you.age as Partial<Range> | undefined;
  const age = ageOf(other);
  // A bound of 0 counts as not set, so { min: 0, max: 0 } means 18 to 99.
  return age >= (range?.min || 18) && age <= (range?.max || 99);
}

export function passesAgeFilter({ ageFilter }: Member, other: Member): boolean {
  const age = ageOf(other);
  return !ageFilter.enable || (age >= ageFilter.age_start && age <= ageFilter.age_end);
}

/** Whether the contact filters of a member let the other one through. */
export function admits(member: Member, other: Member): boolean {
  const { countryFilter } = member;
  return (
    passesAgeFilter(member, other) &&
    (!countryFilter.enable || countryFilter.pays.includes(other.city.country))
  );
}

/** Answers about a partner that mean "any". */
const ANY = [88, 99, 888, 999];
const compared = [
  'marital',
  'religious',
  'practiceSalat',
  'body',
  'veil',
  'languages',
  'origin',
  'interests',
  'character_traits',
  'degree',
];

/** How well one member answers what the other wishes for, in per cent. */
export function matchPercentage(wishing: Member, other: Member): number {
  // Age weighs 3, each stated wish 1 and shared interests up to 2. A fitting age, one of two
  // wishes met and one shared interest make 5 of 7 points, so 71.
  let points = fitsAge(wishing, other) ? 3 : 0;
  let possible = 3;
  for (const question of compared) {
    const wanted = ids(wishing.you[question]);
    // Skipped before possible grows, so an open wish neither helps nor harms the score.
    if (wanted.length === 0 || wanted.some((id) => ANY.includes(id))) continue;
    possible += 1;
    if (ids(other.me[question]).some((id) => wanted.includes(id))) points += 1;
  }
  const shared = ids(wishing.me.interests).filter((id) => ids(other.me.interests).includes(id));
  points += Math.min(2, shared.length);
  possible += 2;
  return Math.round((100 * points) / possible);
}

export const ids = (answer: unknown): number[] =>
  (answer === undefined || answer === null || answer === '' ? [] : [answer].flat()).map(Number);
