/*
 * Turns a member's answers into the texts of the details card. Answers made of rows are first
 * cleared of those that say nothing, then worded by a function picked for the field, and an empty
 * text stands for no answer. Two records hold the texts by topic, and toLines drops the empty ones
 * while keeping the order in which the topics are written. Moving an entry in a record therefore
 * moves it on screen.
 */
import { cmToFeet, cmToMeter, LengthUnit, type Attribute, type ProfilInfo } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER } from '@/app/constants/tables';
import { inSentence, withLeadIn } from '@/app/helpers/labels';
import { VALUE_KEEP_ON_MYSELF_ORIGIN, VALUE_NO_MATTER_ORIGIN } from '@/app/helpers/origins';
import { capitalize } from '@/app/helpers/text';
import { required } from '@/app/helpers/validators';
import type { GetDico } from '@/app/hooks/use-dictionary';

/**
 * By default getField leaves out these and the two for origins. A field where one of them is a
 * real answer must pass its own list.
 */
const UNSAID = [VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER];
/** Among origins, 88 and 99 are countries like any other. */
const UNSAID_ORIGIN = [VALUE_KEEP_ON_MYSELF_ORIGIN, VALUE_NO_MATTER_ORIGIN];

/**
 * Zero is a real id: for alcohol it yields 'i_dont_drink_alcohol'. A plain truthiness test on an
 * id would lose such answers.
 */
const NO = 0;
const NOT_CONVERTED = 2;
const NOT_PRACTISING = 8;

/**
 * Fields may hold one row, several or none; getField takes any of these and gives back a flat
 * list.
 */
type Answer = Attribute | readonly Attribute[] | null | undefined;

/** The rows of an answer that say something. */
export const getField = (answer: Answer, excluded = [...UNSAID, ...UNSAID_ORIGIN]) =>
  [answer ?? []]
    .flat()
    .filter((row) => required(row?.id) && !excluded.includes(row.id) && row.name !== '-');

/**
 * 180 gives 5'11'' in feet; any other unit is shown in metres.
 */
export const getTall = (centimetres: number, unit: LengthUnit) =>
  unit === LengthUnit.Feet ? cmToFeet(centimetres) : cmToMeter(centimetres);

export interface Described {
  data: ProfilInfo;
  age?: number;
  city?: string;
  isFemale: boolean;
}

interface Reader {
  getDico: GetDico;
  locale: string;
  unit: LengthUnit;
}

/** Puts an answer into words; one that says nothing gives the empty text. */
const say = (answer: Answer, toWords: (rows: Attribute[]) => string, excluded?: number[]) => {
  // An `excluded` left undefined falls back to the default list of getField. `toWords` is never
  // called with an empty list, which is why the wording functions may read the first row
  // unchecked.
  const rows = getField(answer, excluded);
  return rows.length ? toWords(rows) : '';
};

const holds = (rows: Attribute[], id: number) => rows.some((row) => row.id === id);

/** A member's answers as short facts and longer statements, in the order in which they are read. */
export function describeMember(
  { data, age = 0, city = '', isFemale }: Described,
  { getDico, locale, unit }: Reader,
) {
  const first = ([row]: Attribute[]) => getDico(row.name);
  const labels = (rows: Attribute[]) => rows.map(({ name }) => getDico(name));
  const all = (rows: Attribute[]) => labels(rows).join(', ');
  // Puts only the first label into a phrase, under the name of the variable that the phrase
  // expects. A `wifeJob` named 'answer5' goes into 'description_edit_105_my_profile' as `name`.
  const within = (key: string, variable: string) => (rows: Attribute[]) =>
    getDico(key, { [variable]: inSentence(first(rows), locale) });
  // Unlike `within`, this passes on the labels of all rows.
  const behind = (key: string) => (rows: Attribute[]) => withLeadIn(key, labels(rows), getDico);

  // The ages say more than the bare answer and are preferred. If they are kept private, as with id
  // 99, the label of `hasChild` itself fills the phrase.
  const children = (rows: Attribute[]) =>
    getDico('description_edit_101_my_profile', {
      children:
        say(data.childrenAge, behind('description_additional_3_profile_details')) || first(rows),
    });
  // Accepts false so that a part for one sex can be written with `&&`. False and empty parts go
  // before the join and leave no stray comma.
  const list = (...parts: (string | false)[]) => parts.filter(Boolean).join(', ');
  // A single row with id 8 outweighs the others: ids 1 and 8 together give just the phrase for not
  // practising.
  const practice = (rows: Attribute[]) =>
    holds(rows, NOT_PRACTISING)
      ? getDico(isFemale ? 'religious_commitment_3_pid_female' : 'religious_commitment_3_pid')
      : behind('religious_practice_title')(rows);
  // Here too one row decides: ids 1 and 0 together read as wearing none.
  const veil = (rows: Attribute[]) =>
    holds(rows, NO) ? getDico('i_dont_wear_a_veil') : behind('i_wear')(rows);

  // The exclusions are chosen per field. Id 0 is left unsaid for `marital` and `children`, and 2
  // for `conversion`, while `alcohol` keeps 0 because it has a phrase for it. `children` doesn't
  // exclude VALUE_NO_MATTER, so that id counts as an answer there. A height of 0 gives no text.
  const facts = {
    age: age > 0 ? `${age} ${capitalize(getDico('years_old'), locale)}` : '',
    city,
    origin: say(data.origin, all, UNSAID_ORIGIN),
    languages: say(data.languages, all),
    tall: data.tall ? getTall(data.tall, unit) : '',
    marital: say(data.maritals, first, [...UNSAID, NO]),
    children: say(data.hasChild, children, [VALUE_KEEP_ON_MYSELF, ...UNSAID_ORIGIN, NO]),
    halal: say(data.eatHalal, first),
    alcohol: say(data.alcohol, (rows) =>
      getDico(holds(rows, NO) ? 'i_dont_drink_alcohol' : 'i_drink_alcohol'),
    ),
    smoke: say(data.smoke, first),
    conversion: say(
      data.convertReligion,
      within(isFemale ? 'female_convert_religion' : 'male_convert_religion', 'answer'),
      [...UNSAID, NOT_CONVERTED],
    ),
  };
  // `profession` likewise keeps VALUE_NO_MATTER but drops 0. `wish` goes by the row's name, not
  // its id: anything but 'yes' gets the other phrase. `faith` and `household` merge several
  // answers into one line each, with the veil worded only for women and the last two household
  // parts only for men.
  const statements = {
    degree: say(data.degrees, first),
    profession: say(data.profession, first, [VALUE_KEEP_ON_MYSELF, NO]),
    wedding: say(data.weddingProject, within('description_edit_102_my_profile', 'wedding')),
    wish: say(data.hasChildWithPartner, ([{ name }]) =>
      getDico(name === 'yes' ? 'i_want_children' : 'description_edit_107_my_profile'),
    ),
    faith: list(
      say(data.religiousPractice, practice),
      ...labels(getField(data.pilgrimage)),
      say(data.firstDatingFantasy, behind('first_dating_fantasy_title')),
      say(data.familyNonMarriage, within('description_edit_103_my_profile', 'name')),
      isFemale && say(data.veil, veil),
      isSelvane && say(data.sect, (rows) => inSentence(labels(rows), locale)),
    ),
    household: list(
      say(data.workAfterMarriage, within('description_edit_104_my_profile', 'name')),
      !isFemale && say(data.familyEconomic, behind('think_of_family_economic')),
      !isFemale && say(data.wifeJob, within('description_edit_105_my_profile', 'name')),
    ),
  };
  return { facts: toLines(facts), statements: toLines(statements) };
}

/**
 * Object.keys follows the written order only for names that don't look like whole numbers, so
 * topics must not be numeric. Being a `const` below its user, this works because describeMember
 * isn't called while the module loads.
 */
const toLines = <Topic extends string>(texts: Record<Topic, string>) =>
  (Object.keys(texts) as Topic[])
    .map((topic) => ({ topic, text: texts[topic] }))
    .filter(({ text }) => text);

type Description = ReturnType<typeof describeMember>;
/**
 * Derived from both lists, so `topic` covers the names in either record and a new entry widens it
 * by itself.
 */
export type Line = Description[keyof Description][number];
