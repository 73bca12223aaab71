/*
 * Turns the server's answers about one person into a ProfilInfo and back into a record under the
 * server's names. QUESTIONS drives both ways: each entry pairs a server key with a reader for the
 * member's own answer and, where asked, one for the wish for a partner. buildProfilInfo runs the
 * readers that fit `whom`, and getProfileAnswers must be given the same `whom`, since it decides
 * by the same readers which keys to write. findWishes uses the partner readers alone, to turn ids
 * into the rows of a table.
 */
import { withFields, type Json } from '../helpers/fields';
import { toNumber, type Amount } from '../helpers/received';
import { otherSide } from '../helpers/sides';
import { cmToFeet, cmToMeter } from '../helpers/units';
import { isHasValue } from '../helpers/validators';
import type { StoredLists } from '../places/records';
import * as table from './attributes';
import type { Side } from './attributes';
import { readLanguages, readOrigins } from './origins';

/**
 * Bounds of an age or of a height in centimetres. The readers still pass both ends through
 * toNumber, despite the type.
 */
export interface Range {
  min: number;
  max: number;
}

/**
 * Comes with its own name, so it is kept as sent and needs no table.
 */
export interface Profession {
  id: number;
  name: string;
}

/**
 * A reader is called with three arguments, so a table's `get` given bare takes the side as its
 * second one. Tables whose second argument is a flag are wrapped instead: `Veil.get` handed over
 * bare would receive the side where it expects `myself`. The value is `never` so that readers of
 * differing input types all fit.
 */
type Look = (value: never, side: Side, lists: StoredLists) => unknown;
/**
 * Null for `mine` marks a question about the partner alone, such as acceptingMyChildren; a missing
 * third item marks one about the member alone, such as sporty.
 */
type Question = readonly [key: string, mine: Look | null, partner?: Look];

const asSent = <Value>(value: Value) => value;

/**
 * The questionnaire: the server's key of a question, how the member's own answer is read, and how
 * the wish for a partner. `side` is the side of the person whom the answer describes.
 */
const QUESTIONS = {
  summary: ['summary', asSent<string>],
  /** A new text that still waits for moderation. */
  summaryTmp: ['summary_tmp', asSent<string>],
  ageMin: ['age', null, (age: Range) => toNumber(age.min)],
  ageMax: ['age', null, (age: Range) => toNumber(age.max)],
  birthSign: ['birthsign', (id: number) => table.BirthSign.get(id)],
  tall: ['tall', (tall: { actual?: Amount }) => toNumber(tall.actual) || null],
  rangeTall: ['tall', null, ({ min, max }: Range) => ({ min: toNumber(min), max: toNumber(max) })],
  bodies: ['body', table.Body.getKnown, table.Body.getKnown],
  hairiness: ['hairiness', table.Hairiness.get],
  degrees: ['degree', table.Degree.getKnown, table.Degree.getKnown],
  jobs: ['job', table.Job.getKnown, table.Job.getKnown],
  profession: ['profession', asSent<Profession>, asSent<Profession>],
  residences: ['residence', table.Residence.getKnown],
  origin: [
    'origin',
    readOrigins,
    (ids: number | number[], side, lists) => readOrigins(ids, otherSide(side), lists),
  ],
  languages: ['languages', readLanguages, readLanguages],

  aim: ['aim', table.Aim.get, table.Aim.get],
  maritals: ['marital', table.Marital.getKnown, table.Marital.getKnown],
  hasChild: [
    'hasChild',
    (id: number) => table.Child.get(id, false, true),
    (ids: number | number[]) => table.Child.getOneOrMore(ids, false, false),
  ],
  shallChild: [
    'shallChild',
    (id: number) => table.Child.get(id, true, true),
    (id: number) => table.Child.get(id, true, false),
  ],
  childrenAge: ['children_age', table.ChildrenAge.get],
  feelPartnerHasChildren: [
    'feel_partner_has_children',
    (id: number, side) => table.FeelPartnerHasChildren.get(id, side),
    (id: number, side) => table.FeelPartnerHasChildren.get(id, otherSide(side), true),
  ],
  hasChildWithPartner: [
    'has_child_with_partner',
    (id: number) => table.HasChildWithPartner.get(id),
    (id: number) => table.HasChildWithPartner.get(id, true),
  ],
  acceptingMyChildren: ['accepting_my_children', null, table.AcceptingMyChildren.get],
  weddingProject: ['weddingProject', table.WeddingProject.get, table.WeddingProject.getKnown],
  readyMarry: [
    'readyMarry',
    (id: number, side) => table.ReadyMarry.get(id, side, true),
    (id: number, side) => table.ReadyMarry.get(id, side, false),
  ],
  familyNonMarriage: [
    'think_family_non_marriage',
    table.FamilyNonMarriage.get,
    table.FamilyNonMarriage.get,
  ],
  familyEconomic: ['think_family_economics', table.FamilyEconomic.get],
  wifeJob: ['think_wife_job', table.WifeJob.get],
  workAfterMarriage: ['work_after_marriage', table.WorkAfterMarriage.get, table.WifeJob.get],

  religious: ['religious', table.Religious.get, table.Religious.get],
  religiousPractice: [
    'religious_practice',
    (ids: number[], side) => table.ReligiousPractice.getKnown(ids, false, side),
    (ids: number[]) => table.ReligiousPractice.getKnown(ids, true),
  ],
  religiousCommitment: [
    'religious_commitment',
    table.ReligiousCommitment.get,
    table.ReligiousCommitment.get,
  ],
  practiceSalat: ['practiceSalat', table.PracticeSalat.get, table.PracticeSalat.getKnown],
  sect: ['sect', table.Sect.get, table.Sect.get],
  convertReligion: ['convertReligion', table.ConvertReligion.get, table.ConvertReligion.get],
  pilgrimage: [
    'pilgrimage',
    (ids: number | number[]) => table.Pilgrimage.getOneOrMore(ids),
    (ids: number | number[]) => table.Pilgrimage.getOneOrMore(ids, true),
  ],
  veil: [
    'veil',
    (id: number) => table.Veil.get(id, true),
    (ids: number[]) => table.Veil.getKnown(ids, false),
  ],
  firstDatingFantasy: ['first_dating_fantasy', table.FirstDatingFantasy.get],

  smoke: [
    'smoke',
    (id: number) => table.Smoke.get(id, true),
    (ids: number[]) => table.Smoke.getKnown(ids, false),
  ],
  alcohol: [
    'alcohol',
    (id: number) => table.Alcohol.get(id),
    (id: number) => table.Alcohol.get(id, true),
  ],
  eatHalal: [
    'eatHalal',
    (id: number) => table.EatHalal.get(id),
    (id: number) => table.EatHalal.get(id, true),
  ],
  sporty: ['sporty', table.Sport.get],
  hobbies: [
    'hobbies',
    (ids: number[]) => table.SportActivity.getKnown(ids, true),
    (ids: number[]) => table.SportActivity.getKnown(ids, false),
  ],
  interests: ['interests', table.Interests.getKnown, table.Interests.getKnown],
  characterTraits: [
    'character_traits',
    table.CharacterTraits.getKnown,
    table.CharacterTraits.getKnown,
  ],
} as const satisfies Record<string, Question>;

/** What the server calls a question. */
export type QuestionKey = (typeof QUESTIONS)[keyof typeof QUESTIONS][0];

type Whom = 'member' | 'partner';

/**
 * Null or undefined means that the question is not asked about `whom`; callers test for that
 * before they use the result.
 */
const getLook = ([, mine, partner]: Question, whom: Whom) => (whom === 'member' ? mine : partner);

/**
 * What a reader returns, without null. A null in place of a reader gives `never`, which vanishes
 * from the union in Answers.
 */
type Given<Answer> = Answer extends (...args: never[]) => infer Value ? NonNullable<Value> : never;

/**
 * Each field may hold what either reader returns, or null. Extract keeps just the entries of three
 * items, so that index 2 exists; an entry of two adds `never`. For rangeTall, whose own reader is
 * null, this leaves the partner's `{ min, max }` or null.
 */
type Answers = {
  -readonly [Field in keyof typeof QUESTIONS]?:
    | Given<(typeof QUESTIONS)[Field][1]>
    | Given<Extract<(typeof QUESTIONS)[Field], readonly [string, unknown, unknown]>[2]>
    | null;
};

/** Questions with several answers whose first one counts as the answer. */
const FIRST_OF = {
  body: 'bodies',
  degree: 'degrees',
  job: 'jobs',
  marital: 'maritals',
  residence: 'residences',
} as const;

type AllAnswers = Answers & { [Field in keyof typeof FIRST_OF]?: table.Attribute | null };

/** The answers about one person: the member, or the partner whom the member wishes for. */
export class ProfilInfo extends withFields<AllAnswers>() {
  /**
   * An unanswered height shows as a dash; the reader of `tall` has already turned 0 into null.
   */
  getTaille() {
    return this.tall ? cmToMeter(this.tall, true) : '-';
  }

  getTallFeet() {
    return this.tall ? cmToFeet(this.tall) : '-';
  }

  /**
   * Bounds are in centimetres: 160 and 175 give "Entre 1,6m et 1,75m". One bound other than 0 is
   * enough for a text, so 0 and 180 give "Entre 0m et 1,8m". The dash stands for two zeros or no
   * range.
   */
  getTallRange() {
    const { min, max } = this.rangeTall ?? { min: 0, max: 0 };
    return min || max ? `Entre ${min / 100}m et ${max / 100}m`.replaceAll('.', ',') : '-';
  }

  /**
   * Both ends are needed: 25 and 40 give "25 - 40", but 25 without a maximum falls back to "18 -
   * 99". The translated word for years follows in either case.
   */
  getAgeRange({ t }: { t: (key: string) => string }) {
    const { ageMin, ageMax } = this;
    return `${ageMin && ageMax ? `${ageMin} - ${ageMax}` : '18 - 99'} ${t('years_old')}`;
  }
}

/** Reads the answers about `whom`; a question without an answer is null. */
export function buildProfilInfo(
  json: Json,
  whom: Whom,
  side: Side,
  lists: StoredLists = {},
): ProfilInfo {
  const answers: Record<string, unknown> = {};
  // Two fields may share a server key: ageMin and ageMax both read `age`, while `tall` feeds the
  // field tall for a member and rangeTall for a partner.
  for (const [field, question] of Object.entries<Question>(QUESTIONS)) {
    const look = getLook(question, whom);
    const value = json[question[0]];
    // The value is tested before the reader runs, because readers such as that of ageMin take a
    // property of it at once and would throw on undefined. A question not asked about `whom` is
    // set to null even when the server sent a value.
    answers[field] = look && isHasValue(value) ? look(value as never, side, lists) : null;
  }
  // Has to follow the loop above, which fills the lists. An empty or null list gives null.
  for (const [field, list] of Object.entries(FIRST_OF)) {
    answers[field] = (answers[list] as unknown[] | null)?.[0] ?? null;
  }
  return new ProfilInfo(answers);
}

/** The answers about `whom` by the server's names, under which they are saved and searched by. */
export function getProfileAnswers(info: ProfilInfo, whom: Whom): Record<string, unknown> {
  // Fields of FIRST_OF are not in QUESTIONS and so are left out; their whole lists are written
  // instead.
  const asked = Object.entries<Question>(QUESTIONS).filter(([, one]) => getLook(one, whom));
  // ageMin and ageMax both map to `age`, so the entries alone would keep just the maximum. The
  // last spread replaces it with both bounds and must therefore stay last. For a member it spreads
  // false, which adds nothing.
  return {
    ...Object.fromEntries(asked.map(([field, [key]]) => [key, info[field as keyof ProfilInfo]])),
    ...(whom === 'partner' && { age: { min: info.ageMin, max: info.ageMax } }),
  };
}

/** The wishes for a partner that these ids stand for. */
export function findWishes(key: string, ids: readonly number[], side: Side) {
  // Matches the server's key, not the field name, and skips questions without a partner reader; an
  // unknown key gives an empty list. Ids are read one at a time with no stored lists. flatMap
  // takes in readers that return one row as well as those that return several, and a null result
  // disappears.
  const questions = Object.values<Question>(QUESTIONS);
  const look = questions.find(([name, , partner]) => partner && name === key)?.[2];
  return ids.flatMap((id) => (look?.(id as never, side, {}) ?? []) as table.Attribute[]);
}
