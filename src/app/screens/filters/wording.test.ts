import { CharacterTraits, Interests, WifeJob, type Country } from '@dmrdev/valtry';
import { dictionaries } from '@dmrdev/valtry/dictionaries';
import { buildProfilInfo } from '@dmrdev/valtry/members/answers';
import { getDico } from '@/app/hooks/use-dictionary';
import { setLanguage } from '@/app/i18n';
import type { WishKey } from '@/app/screens/edit-profile/fields/table';

import { buildChips } from './card/chips';
import { buildCriteriaEntries } from './criteria/entries';
import type { Reader } from './criteria/rows';
import { followProfile, type Selection } from './criteria/selection';
import type { FilterValues } from './values';

const man: Reader = {
  getDico,
  isWoman: false,
  countries: [{ id: 'FR', name: 'France' }] as Country[],
  distanceUnit: 'mi',
  lengthUnit: 'feet',
};

const entriesOf = (you: Selection, me: Selection = {}, saved?: FilterValues, reader = man) =>
  buildCriteriaEntries(
    {
      yourProfilInfo: buildProfilInfo(you, 'partner', 2),
      myProfilInfo: buildProfilInfo(me, 'member', 1),
    },
    reader,
    saved,
  );

beforeEach(() => setLanguage('en'));

const PARENT = { hasChild: [1], accepting_my_children: 1 };
const idsOf = (table: typeof Interests, ...names: string[]) =>
  names.map((name) => table.getAll().find((row) => row.name === name)!.id);
const FRIDAY_PRAYER = { religious_practice: [3] };
const FAITH = {
  ...FRIDAY_PRAYER,
  interests: idsOf(Interests, 'reading_the_quran', 'study_sacred_texts'),
  character_traits: idsOf(CharacterTraits, 'devoted_to_his_faith'),
};
const WORLD = {
  ...FRIDAY_PRAYER,
  interests: idsOf(Interests, 'handyman', 'listen_to_podcasts'),
  character_traits: idsOf(CharacterTraits, 'ambitious'),
};
const DEVOUT = {
  ...{ veil: [1], religious_practice: [2], interests: [1] },
  work_after_marriage: idsOf(WifeJob, 'work_after_marrage_5_pid')[0],
};

test.each<[string, Selection, Selection, unknown[]]>([
  ['open wishes', { age: { min: 18, max: 99 }, degree: [88], tall: { min: 0, max: 0 } }, {}, []],
  ['an age taken back', { age: { min: 0, max: 0 }, smoke: [4] }, {}, ['smoke']],
  [
    'a single parent',
    { ...PARENT, marital: [3], readyMarry: 1 },
    { hasChild: 1 },
    [['hasChild', 'accepting_my_children', 'marital'], 'readyMarry'],
  ],
  [
    'never married',
    { ...PARENT, marital: [1] },
    { hasChild: 1 },
    ['marital', 'hasChild', 'accepting_my_children'],
  ],
  ['own children untold', PARENT, { hasChild: 99 }, ['hasChild']],
  ['three signs of practice', DEVOUT, {}, [['work_after_marriage', 'veil', 'religious_practice']]],
  ['faith', FAITH, {}, [['interests', 'character_traits', 'religious_practice']]],
  ['DIY and ambition', WORLD, {}, ['religious_practice', 'interests', 'character_traits']],
  ['every practice', { religious_practice: [2, 3, 4] }, {}, [['religious_practice']]],
])('the criteria offered for %s', (_, you, me, names) => {
  expect(entriesOf(you, me).map(({ name }) => name)).toEqual(names);
});

test('a new search follows the profile, a saved one keeps its own values', () => {
  const criteria_fields = { smoke: [4], age: { min: 20, max: 30 } };
  expect(followProfile(criteria_fields, entriesOf({ smoke: [5] }))).toEqual({ smoke: [5] });
  const now = { smoke: [5], age: { min: 40, max: 50 } };
  expect(entriesOf(now, {}, { criteria_fields }).map(({ label, value }) => [label, value])).toEqual(
    [
      ['From 20 to 30', criteria_fields.age],
      [getDico('if_the_person_smokes_i_would_be_against_it'), [4]],
    ],
  );
});

test.each<[FilterValues, string[]]>([
  [{ online: false, country: '', isEdit: true, criteria_fields: { degree: [] } }, []],
  [{ country: { id: 'MA', name: 'Morocco' } }, ['Morocco']],
  [{ country: 'FR' }, ['France']],
  [{ distance: 50 }, ['31 mi around me']],
  [{ distance: 9999 }, ['Entire country']],
  [{ criteria_fields: { tall: { min: 160, max: 180 } } }, ["Between 5'3'' and 5'11''"]],
  [{ criteria_fields: { ...PARENT, marital: [3] }, online: true }, ['Online', 'Single parent']],
  [{ criteria_fields: DEVOUT }, ['Very practicing']],
  [{ criteria_fields: { pilgrimage: 1 } }, ['Hajj/Umrah: already done the Hajj']],
])('the chips of %j', (values, texts) => {
  expect(buildChips(values, man).map(({ content }) => content)).toEqual(texts);
});

type Worded = Exclude<WishKey, 'profession' | 'sect' | 'languages' | 'origin'>;

const EVERY_WISH: Record<Worded, unknown> = {
  ...{ age: { min: 25, max: 35 }, tall: { min: 160, max: 180 }, degree: [4, 5], smoke: [4] },
  ...{ alcohol: 1, eatHalal: 1, marital: [1, 4], hasChild: 0, accepting_my_children: 1 },
  ...{ readyMarry: 1, weddingProject: [1], has_child_with_partner: 1, convertReligion: 0 },
  ...{ religious_practice: [1, 3], pilgrimage: [2], work_after_marriage: 7, veil: [2] },
  ...{ think_family_non_marriage: 2, interests: [1, 2], hobbies: [1], character_traits: [1, 3] },
};

test.each(Object.keys(dictionaries))('every criterion has its words in %s', async (language) => {
  await setLanguage(language);
  for (const reader of [man, { ...man, isWoman: true }]) {
    const texts = [
      ...entriesOf(EVERY_WISH, { hasChild: 1 }, undefined, reader).map(({ label }) => label),
      ...buildChips({ criteria_fields: EVERY_WISH }, reader).map(({ content }) => content),
    ];
    expect(texts).toHaveLength(2 * Object.keys(EVERY_WISH).length);
    expect(texts.filter((text) => /^$|_|\{\{|undefined|: ?:|  /.test(text))).toEqual([]);
  }
});
