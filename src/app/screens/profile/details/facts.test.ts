/*
 * Runs small sets of answers through describeMember and compares the texts, facts before
 * statements. The dictionary used here echoes its key and values, so an expected text shows which
 * phrase was picked and what was put into it.
 */
import { LengthUnit, ProfilInfo } from '@dmrdev/valtry';

import { describeMember } from './facts';

const row = (id: number, name = `answer${id}`) => ({ id, name });
/**
 * For instance, a key with { children: 'answer2' } gives the key, a bar and 'answer2'.
 */
const getDico = (key?: string | null, values = {}) => [key, ...Object.values(values)].join('|');

// The same id may be silence in one field and an answer in another: 99 is dropped for `smoke` but
// kept for `origin`.
test.each([
  [{ smoke: row(99), degrees: [row(88)], maritals: [row(0)], convertReligion: row(2) }, true, []],
  [{ origin: [row(999), row(99), row(12)] }, true, ['answer99, answer12']],
  [{ profession: row(99), tall: 180 }, true, ["5'11''"]],
  [{ hasChild: row(0), childrenAge: row(1), alcohol: row(0) }, true, ['i_dont_drink_alcohol']],
  [{ hasChild: row(2), childrenAge: row(99) }, true, ['description_edit_101_my_profile|answer2']],
  [{ veil: [row(1), row(0)], wifeJob: row(5) }, true, ['i_dont_wear_a_veil']],
  [{ veil: row(1), wifeJob: row(5) }, false, ['description_edit_105_my_profile|answer5']],
  [{ religiousPractice: [row(1), row(8)] }, false, ['religious_commitment_3_pid']],
  [{ pilgrimage: [row(1, 'Been there'), row(2, 'Twice')] }, false, ['Been there, Twice']],
])('%j, of a woman: %s', (answers, isFemale, expected) => {
  const { facts, statements } = describeMember(
    { data: new ProfilInfo(answers), isFemale },
    { getDico, locale: 'en', unit: LengthUnit.Feet },
  );
  expect([...facts, ...statements].map(({ text }) => text)).toEqual(expected);
});
