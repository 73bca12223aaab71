/*
 * Supplies the building blocks for the wordings of criteria. Each builder takes dictionary keys or
 * other Wordings and returns a function that waits for content and reader, so a table can be
 * composed at load time and read in the reader's language later. Choices by answer or by side hand
 * the same content on to the wording they pick.
 */
import type { Attribute, Range } from '@dmrdev/valtry';
import { inSentence, withColon, withLeadIn } from '@/app/helpers/labels';

import type { Reader } from './rows';
import { holds } from './selection';

/** Puts a criterion into words: its answers, one or several, or its range. */
export type Wording = (content: unknown, reader: Reader) => string;

/**
 * Missing content becomes an empty list and a single row a list of one, so callers need not tell
 * the shapes apart.
 */
const namesOf = (content: unknown, { getDico }: Reader) =>
  ([content ?? []].flat() as Attribute[]).map(({ name }) => getDico(name));

export const names: Wording = (content, reader) => namesOf(content, reader).join(', ');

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
    const name = inSentence(namesOf(content, reader));
    return name && reader.getDico(key, { name });
  };

/** For proper names, which keep their capitals. */
export const under =
  (heading: string): Wording =>
  (content, reader) => {
    const list = names(content, reader);
    return list && `${withColon(reader.getDico(heading))} ${list}`;
  };

/**
 * Nested calls are decided from the outside in, so the first id that matches settles the sentence.
 */
export const when =
  (id: number, then: Wording, otherwise: Wording): Wording =>
  (content, reader) =>
    (holds(content, id) ? then : otherwise)(content, reader);

export const bySide =
  (ofWoman: Wording, ofMan: Wording): Wording =>
  (content, reader) =>
    (reader.isWoman ? ofWoman : ofMan)(content, reader);

export const range =
  (unit = ''): Wording =>
  (content, { getDico }) => {
    const { min, max } = content as Range;
    // Only the upper end carries the unit: 25 to 35 without one gives from 25 and to "35".
    return getDico('from_x_to_x', { from: min, to: `${max}${unit}` });
  };

export const height =
  (heading: string): Wording =>
  (content, reader) =>
    withLeadIn(heading, range('\u00a0cm')(content, reader), reader.getDico);

export const someoneWho =
  (key: string): Wording =>
  (_, { getDico }) =>
    withLeadIn('i_am_looking_for_a_person_who', getDico(key), getDico);
