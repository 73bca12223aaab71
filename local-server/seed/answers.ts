/*
 * Draws made-up profile answers for one member and the answers that member hopes to find in a
 * partner. Both functions take ids out of the app's own attribute lists, so a value offered there
 * can turn up here without being listed twice. makeMember calls ownAnswers first and wishes
 * straight after it with the same dice. Every draw moves those dice on, so adding, dropping or
 * reordering one changes what later members get.
 */
import * as attributes from '../../src/valtry/members/attributes';
import type { Answers, Side } from '../world/member';
import { landId } from '../world/places';
import { languageId } from '../world/languages';
import type { Culture } from './cultures';
import type { Dice } from './random';

/**
 * Reduces rows to distinct ids, since an id listed twice would be drawn twice as often. The order
 * of first appearance is kept, and the body wish below relies on it when it takes the first two.
 */
const ids = (rows: { id: number }[]) => [...new Set(rows.map(({ id }) => id))];

/** What a member says of themself. */
export function ownAnswers(dice: Dice, side: Side, culture: Culture, age: number): Answers {
  const a = attributes;
  const one = (rows: { id: number }[]) => dice.pick(ids(rows));
  // The dice draw without putting back, so no id comes twice, and a count above the length of the
  // list gives the whole list.
  const some = (rows: { id: number }[], count: number) => dice.some(ids(rows), count);
  // Four in five get two to five hobbies, the others the single id 99.
  const sporty = dice.chance(0.8);
  return {
    tall: { actual: side === 1 ? dice.between(168, 193) : dice.between(152, 178) },
    body: [one(a.Body.getAll([99], side))],
    degree: [one(a.Degree.getAll([99]))],
    job: [one(a.Job.getAll([0, 99]))],
    marital: [dice.chance(0.75) ? 1 : one(a.Marital.getAll([0, 1, 88, 99], side))],
    residence: [one(a.Residence.getAll([0, 99], side))],
    hobbies: sporty ? some(a.SportActivity.getAllbyOption(true, [99]), dice.between(2, 5)) : [99],
    languages: culture.languages.map(languageId),
    origin: [landId(culture.origin)],
    religious: dice.chance(0.85) ? 1 : 0,
    religious_practice: [one(a.ReligiousPractice.getAll([8, 99], false, side))],
    practiceSalat: dice.chance(0.7) ? 1 : one(a.PracticeSalat.getAll([99])),
    sect: 1,
    convertReligion: culture.origin === 'FR' ? 1 : 0,
    pilgrimage: [one(a.Pilgrimage.getAll([99]))],
    ...(side === 2 && { veil: dice.chance(0.55) ? 1 : dice.pick([0, 0, 2]) }),
    ...(side === 1 && { hairiness: one(a.Hairiness.getAll()) }),
    smoke: dice.chance(0.85) ? 0 : 5,
    alcohol: 0,
    eatHalal: 2,
    hasChild: dice.chance(0.85) ? 0 : dice.between(1, 2),
    shallChild: dice.between(1, 3),
    readyMarry: one(a.ReadyMarry.getAllbyOption(true, [99], side)),
    weddingProject: one(a.WeddingProject.getAll([99])),
    think_family_non_marriage: one(a.FamilyNonMarriage.getAll([99])),
    think_family_economics: one(a.FamilyEconomic.getAll([99])),
    think_wife_job: one(a.WifeJob.getAll([99])),
    work_after_marriage: one(a.WorkAfterMarriage.getAll([99])),
    first_dating_fantasy: one(a.FirstDatingFantasy.getAll([99])),
    character_traits: some(a.CharacterTraits.getAll([99]), dice.between(3, 5)),
    interests: some(a.Interests.getAll([99]), dice.between(3, 6)),
    aim: one(a.Aim.getAll()),
    sporty: one(a.Sport.getAll()),
    birthsign: one(a.BirthSign.getAll([0, 99])),
    ...(age > 30 && {
      feel_partner_has_children: one(a.FeelPartnerHasChildren.getAll([99], side)),
    }),
  };
}

/** What a member wishes for; some leave most of it open. */
export function wishes(dice: Dice, side: Side, age: number): Answers {
  const a = attributes;
  // Height, body and veil wishes are about the other side, so they follow partner and not side.
  const partner: Side = side === 1 ? 2 : 1;
  // The lower age never falls under 18: at 20 with a draw of 9, 11 is raised to 18. At 29 with
  // draws of 5 and 4 the range is 24 to 33.
  const wished: Answers = {
    age: { min: Math.max(18, age - dice.between(3, 9)), max: age + dice.between(3, 12) },
    tall: { min: partner === 1 ? 170 : 150, max: partner === 1 ? 200 : 180 },
  };
  // Three in ten stop here with age and height alone, and use up no dice for traits and interests.
  if (dice.chance(0.3)) return wished;
  return {
    ...wished,
    marital: [1, 4],
    religious: 1,
    practiceSalat: [1, 3],
    smoke: [4],
    eatHalal: 1,
    shallChild: 5,
    body: ids(a.Body.getAll([99], partner)).slice(0, 2),
    character_traits: dice.some(ids(a.CharacterTraits.getAll([99])), 3),
    interests: dice.some(ids(a.Interests.getAll([99])), 3),
    ...(partner === 2 && { veil: [1, 2] }),
  };
}
