import { ids } from './matching';
import { ageOf, onlineState, type Member } from './member';
import { mainPhoto } from './photos';
import { kilometres } from './places';
import { DAY } from './time';

/** The simple filters of a search, as its query brings them. */
export interface Search {
  latitude?: string;
  longitude?: string;
  /** In kilometres; 0 is the whole country. */
  distance?: string;
  online?: string;
  pictures?: string;
  recentProfil?: string;
  birthDay?: string;
  country?: string;
  city?: string;
}

const NEW_FOR = 30 * DAY;

export function fitsSearch(one: Member, viewer: Member, search: Search): boolean {
  return (
    isInReach(one, viewer, search) &&
    (!search.online || onlineState(one) === 1) &&
    (!search.pictures || (!!mainPhoto(one) && !one.photoPrivate)) &&
    (!search.recentProfil || Date.now() - one.createdAt.getTime() < NEW_FOR) &&
    (!search.birthDay || one.birthdate.slice(5) === new Date().toISOString().slice(5, 10)) &&
    (!search.country || one.city.country === search.country) &&
    (!search.city || one.city.id === Number(search.city))
  );
}

function isInReach(one: Member, viewer: Member, { distance, latitude, longitude }: Search) {
  if (!distance) return true;
  if (Number(distance) === 0) return one.city.country === viewer.city.country;
  const centre = latitude
    ? { latitude: Number(latitude), longitude: Number(longitude) }
    : viewer.city;
  return kilometres(centre, one.city) <= Number(distance);
}

interface Translation {
  /** Where it isn't the question of the wish. */
  question?: string;
  /** The answers that meet each wish. A wish that isn't listed leaves the matter open. */
  answers: Record<number, number[]>;
}

/** Wishes whose ids are not those of the answers: "smoking bothers me" asks for "I don't smoke". */
const TRANSLATED: Record<string, Translation> = {
  smoke: { answers: { 4: [0] } },
  alcohol: { answers: { 1: [0] } },
  eatHalal: { answers: { 1: [2] } },
  hasChild: { answers: { 0: [0], 1: [1, 2, 4] } },
  accepting_my_children: { question: 'feel_partner_has_children', answers: { 1: [1, 2] } },
  readyMarry: { answers: { 1: [1] } },
  has_child_with_partner: { answers: { 1: [1] } },
  convertReligion: { answers: { 0: [0], 1: [1] } },
  think_family_non_marriage: { answers: { 1: [1], 2: [2] } },
  work_after_marriage: { answers: { 3: [2], 4: [1, 3], 7: [1] } },
};

const NO_SPORT = 99;

/** The lists of origins and languages are long enough to have an entry 88 of their own. */
const noMatter = (name: string) => (['origin', 'languages'].includes(name) ? 888 : 88);

/** Detailed criteria name a question of the profile and the ids, or the range, that are wished. */
export const fitsCriteria = (one: Member, criteria: Record<string, unknown>) =>
  Object.entries(criteria).every(([name, wished]) => fitsCriterion(one, name, wished));

function fitsCriterion(one: Member, name: string, wished: unknown): boolean {
  if (name === 'age') return within(ageOf(one), wished);
  if (name === 'tall') return within((one.me.tall as { actual?: number })?.actual ?? 0, wished);
  const wanted = ids(idOf(wished));
  if (!wanted.length || wanted.includes(noMatter(name))) return true;
  const { question = name, answers } = TRANSLATED[name] ?? {};
  const given = ids(idOf(one.me[question]));
  if (name === 'hobbies') return !wanted.includes(1) || given.some((id) => id !== NO_SPORT);
  return wanted.some((wish) => {
    const meeting = answers ? answers[wish] : [wish];
    return !meeting || given.some((id) => meeting.includes(id));
  });
}

/** A profession is a record. */
const idOf = (value: unknown) => (value as { id?: unknown } | undefined)?.id ?? value;

function within(value: number, wished: unknown): boolean {
  const { min, max } = wished as { min?: string; max?: string };
  return value >= (Number(min) || 0) && value <= (Number(max) || Infinity);
}
