/*
 * Turns the content of a criterion into a sentence for the reader. A Wording is a function of
 * content and reader, and most functions here build one from dictionary keys or from other
 * Wordings, so rules nest freely. The table at the end is put together once on loading, but the
 * dictionary is asked only when getCriteriaLabel runs an entry, which lets the text follow the
 * reader passed in.
 */
import type { Attribute, Range } from '@dmrdev/valtry';
import { inSentence, withColon, withLeadIn } from '@/app/helpers/labels';

import type { Reader } from './rows';
import { holds } from './selection';

/** Puts a criterion into words: its answers, one or several, or its range. */
export type Wording = (content: unknown, reader: Reader) => string;

/**
 * Brings each shape to a flat list: null or undefined gives no names, a single row gives one, a
 * list gives one per row. Bare ids have no name to look up, so content must hold rows here.
 */
const namesOf = (content: unknown, { getDico }: Reader) =>
  ([content ?? []].flat() as Attribute[]).map(({ name }) => getDico(name));

export const names: Wording = (content, reader) => namesOf(content, reader).join(', ');

/**
 * Ignores the content, so it suits criteria whose sentence is settled by the key or by a
 * surrounding when.
 */
export const text =
  (key: string): Wording =>
  (_, { getDico }) =>
    getDico(key);

/** A sentence that the answers bring to its end. */
export const after =
  (leadIn: string): Wording =>
  (content, reader) =>
    withLeadIn(leadIn, namesOf(content, reader), reader.getDico);

/** A sentence with a gap for the answers. */
export const inside =
  (key: string): Wording =>
  (content, reader) => {
    // A falsy name is returned as it is, so the sentence is not fetched with its gap unfilled.
    const name = inSentence(namesOf(content, reader));
    return name && reader.getDico(key, { name });
  };

/** For proper names, which keep their capitals. */
const under =
  (heading: string): Wording =>
  (content, reader) => {
    const list = names(content, reader);
    // With no names the empty list is returned, so a heading never stands alone.
    return list && `${withColon(reader.getDico(heading))} ${list}`;
  };

/**
 * The test runs on ids, so a bare id, a row or a list all work, and a list matches if one of its
 * ids does. Missing content matches nothing and gets the otherwise wording.
 */
export const when =
  (id: number, then: Wording, otherwise: Wording): Wording =>
  (content, reader) =>
    (holds(content, id) ? then : otherwise)(content, reader);

const bySide =
  (ofWoman: Wording, ofMan: Wording): Wording =>
  (content, reader) =>
    (reader.isWoman ? ofWoman : ofMan)(content, reader);

/**
 * The unit is joined to the upper end only: 160 to 180 with a unit of cm passes 160 as from and
 * "180 cm" as to. Content must be an object, since null cannot be destructured.
 */
const range =
  (unit = ''): Wording =>
  (content, { getDico }) => {
    const { min, max } = content as Range;
    return getDico('from_x_to_x', { from: min, to: `${max}${unit}` });
  };

/**
 * The unit begins with a no-break space, which keeps the number and cm on one line.
 */
const height =
  (heading: string): Wording =>
  (content, reader) =>
    withLeadIn(heading, range('\u00a0cm')(content, reader), reader.getDico);

const someoneWho =
  (key: string): Wording =>
  (_, { getDico }) =>
    withLeadIn('i_am_looking_for_a_person_who', getDico(key), getDico);

/**
 * These calls run while the module loads, so the builders, being constants, must be declared
 * above. Where when is nested, the outer id is tested first: for hasChild, 88 wins over 0, and
 * whatever is neither, an empty answer included, reads as has_child.
 */
const LABELS: Record<string, Wording> = {
  age: range(),
  profession: names,
  tall: bySide(
    height('description_edit_height_my_profile_for_the_women'),
    height('description_edit_height_my_profile_for_the_man'),
  ),
  degree: after('description_edit_32_my_profile'),
  smoke: when(
    4,
    text('if_the_person_smokes_i_would_be_against_it'),
    text('if_the_person_smokes_i_dont_care'),
  ),
  alcohol: when(
    1,
    text('if_the_person_drinks_alcohol_i_would_be_against_it'),
    text('if_the_person_drinks_alcohol_i_dont_care'),
  ),
  eatHalal: when(
    1,
    text('if_people_dont_eat_halal_i_would_be_against_it'),
    text('if_the_person_doesnt_eat_halal_i_dont_care'),
  ),
  marital: names,
  hasChild: when(
    88,
    text('children_yes_no_criteria_preview_profile'),
    when(0, someoneWho('children_no_criteria'), someoneWho('has_child')),
  ),
  accepting_my_children: text('must_accept_my_children'),
  readyMarry: when(
    1,
    bySide(text('must_be_willing_to_relocate_woman'), text('must_be_willing_to_relocate')),
    text('ready_or_not_to_move_it_doesnt_matter'),
  ),
  weddingProject: after('description_edit_29_my_profile'),
  has_child_with_partner: when(
    1,
    text('shall_child'),
    text('wants_children_or_not_it_doesnt_matter'),
  ),
  convertReligion: bySide(
    after('description_edit_23_my_profile'),
    after('description_edit_22_my_profile'),
  ),
  sect: names,
  religious_practice: when(
    8,
    text('answer_no_religious_practice_criteria'),
    after('your_religious_practice_title'),
  ),
  pilgrimage: after('answer_pilgrimage_criteria'),
  think_family_non_marriage: inside('description_edit_103_my_criteria'),
  veil: when(0, text('answer_no_veil_criteria'), after('answer_yes_veil_criteria')),
  languages: under('description_edit_120_my_profile'),
  origin: under('his_origins'),
  interests: after('description_edit_109_my_profile'),
  character_traits: after('description_edit_110_my_profile'),
  hobbies: after('description_edit_112_my_profile'),
  work_after_marriage: after('description_edit_123_my_profile'),
};

/**
 * A key without an entry falls through to the default instead of throwing, so callers may pass any
 * string.
 */
export const getCriteriaLabel = (key: string, content: unknown, reader: Reader) =>
  LABELS[key]?.(content, reader) ?? '';
