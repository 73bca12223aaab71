/*
 * Exercises the path from a raw server reply to a member record and back to wish criteria.
 * `profileOf` wraps the fixtures, a woman with her own answers and her wishes, into the reply
 * envelope for `buildProfilFromJson`; narrower cases call the other builders or the answer tables
 * directly. The fixtures are shared, so a case that needs other values spreads or copies them.
 */
import { buildContactRequestFromJson } from '../invitations/records';
import { Aim, Body, Child, Marital, SportActivity, WifeJob } from './attributes';
import { formatCriteriaFields } from './criteria-fields';
import { buildProfilFromJson, buildSimpleProfileFromJson, Utilisateur } from './records';

// A record holds the second in which it was made.
jest.useFakeTimers();

const USER = { uuid: 7, name: 'Amina', entity: 2, is_hijab: 1, is_active: 1 };

/**
 * Answers each question asked about oneself, so that the nulls found in the first case are only
 * fields about a partner. Several ids are 0, which is an answer and not a gap.
 */
const ME = {
  summary: 'Bonjour',
  summary_tmp: 'Salam',
  birthsign: 3,
  tall: { actual: 168 },
  body: [7],
  hairiness: 1,
  degree: [6, 4],
  job: [4],
  profession: { id: 12, name: 'Architecte' },
  residence: [1],
  origin: [5, 3],
  languages: [2],
  aim: 3,
  marital: [4],
  hasChild: 1,
  shallChild: 1,
  children_age: 2,
  feel_partner_has_children: 1,
  has_child_with_partner: 1,
  weddingProject: 1,
  readyMarry: 1,
  think_family_non_marriage: 2,
  think_family_economics: 1,
  think_wife_job: 7,
  work_after_marriage: 2,
  religious: 0,
  religious_practice: [1, 4],
  religious_commitment: 1,
  practiceSalat: 1,
  sect: 1,
  convertReligion: 0,
  pilgrimage: 2,
  veil: 0,
  first_dating_fantasy: 1,
  smoke: 0,
  alcohol: 0,
  eatHalal: 2,
  sporty: 4,
  hobbies: [12, 31],
  interests: [1, 2],
  character_traits: [3],
};

/**
 * `tall` is a range here, where ME has `actual`; it has to end up in `rangeTall` and leave `tall`
 * null.
 */
const YOU = {
  age: { min: 25, max: 35 },
  tall: { min: 170, max: 190 },
  ...{ body: [7], degree: [6], job: [4], marital: [1, 5], origin: [3], languages: [2], aim: 3 },
  ...{ hasChild: [0, 1], shallChild: 1, accepting_my_children: 1, has_child_with_partner: 1 },
  ...{ feel_partner_has_children: 1, weddingProject: [1, 2], readyMarry: 1, religious: 88 },
  ...{ think_family_non_marriage: 2, work_after_marriage: 3, religious_practice: [4] },
  ...{ religious_commitment: 1, practiceSalat: [1, 3], sect: 1, convertReligion: 1 },
  ...{ pilgrimage: [1, 2], veil: [1, 2], smoke: [4], alcohol: 1, eatHalal: 0, hobbies: [1] },
  ...{ interests: [1], character_traits: [3], profession: { id: 12, name: 'Architecte' } },
};

/**
 * Only id 3 has a `default_name`; 4 and 5 fall back on their code, so 5 is named C5.
 */
const origins = [3, 4, 5].map((id) => ({
  id,
  code: `C${id}`,
  country_code: `C${id}`,
  default_name: id === 3 ? 'Maroc' : '',
  flag_url: `/${id}.png`,
  highlight_countries: [],
}));

/**
 * `content` is spread after USER, so a case can replace the member or, with `USER: undefined`,
 * take it away.
 */
const profileOf = (content: object, lists?: object) =>
  buildProfilFromJson({ data: { CONTENT: { USER, ...content } } }, lists);

/**
 * Lists strict nulls only: a field left undefined would pass as answered.
 */
const unanswered = (answers: object | undefined) =>
  Object.entries(answers ?? {})
    .filter(([, value]) => value === null)
    .map(([field]) => field);

describe('a whole profile', () => {
  it('reads every answer of a full one', () => {
    const { myProfilInfo, yourProfilInfo } = profileOf({ PROFIL: { me: ME, you: YOU } });

    expect(unanswered(myProfilInfo)).toEqual([
      'ageMin',
      'ageMax',
      'rangeTall',
      'acceptingMyChildren',
    ]);
    // YOU has no key for these, except `tall`, whose value is a range.
    expect(unanswered(yourProfilInfo)).toEqual([
      ...['summary', 'summaryTmp', 'birthSign', 'tall', 'hairiness', 'residences'],
      ...['childrenAge', 'familyEconomic', 'wifeJob', 'firstDatingFantasy', 'sporty', 'residence'],
    ]);
    // 168 comes out of `tall.actual`, the degrees stay in the order sent, and `religious: 0` must
    // find a row instead of reading as unanswered.
    expect(myProfilInfo).toMatchObject({
      tall: 168,
      body: { name: 'athletic' },
      degrees: [{ id: 6 }, { id: 4 }],
      religious: { id: 0 },
      veil: { name: 'i_dont_wear_a_veil' },
    });
    // The words for a wished man.
    expect(yourProfilInfo).toMatchObject({
      body: { name: 'body_2_entity_man' },
      maritals: [{ name: 'marital_1_entity_man' }, { name: 'marital_5_entity_man' }],
      readyMarry: { name: 'he_is_ready_to_move' },
      alcohol: { name: 'that_bothers_me' },
      rangeTall: { min: 170, max: 190 },
    });
  });

  it('is the same where the server writes its numbers as texts', () => {
    const content = {
      PROFIL: { me: ME, you: YOU },
      MESSAGEBUTTON: { action: 1 },
      VISIBILITY: { face_verified: 0, boost_number_remain: 2 },
    };
    // Quotes digits that follow a colon, bracket or comma: `"body":[7]` becomes `"body":["7"]`.
    // USER isn't part of `content` and keeps its numbers in both profiles.
    const asTexts = JSON.parse(JSON.stringify(content).replace(/(?<=[:[,])\d+/g, '"$&"'));
    // A profession comes as the server has it.
    asTexts.PROFIL.me.profession = asTexts.PROFIL.you.profession = ME.profession;
    expect(profileOf(asTexts)).toEqual(profileOf(content));
  });

  it('has no answer for an empty one', () => {
    const { myProfilInfo, yourProfilInfo } = profileOf({ PROFIL: { me: {}, you: { body: null } } });
    for (const answers of [myProfilInfo, yourProfilInfo]) {
      expect(unanswered(answers)).toHaveLength(Object.keys(answers ?? {}).length);
    }
  });

  it('takes a single id, also as digits, where a list is usual', () => {
    const single = { degree: 6, hobbies: '12', marital: 4, religious_practice: 8, origin: 5 };
    const { myProfilInfo } = profileOf({ PROFIL: { me: single, you: {} } }, { origins });
    // A single degree or hobby still gives a list, while `marital` and `origin` give one answer:
    // `readOrigins` returns an array only for an array of ids.
    expect(myProfilInfo).toMatchObject({
      degrees: [{ id: 6 }],
      hobbies: [{ id: 12 }],
      marital: { id: 4 },
      religiousPractice: [{ name: 'religious_commitment_3_pid_female' }],
      origin: { id: 5, name: 'C5', flag: '/5.png' },
    });
  });

  it('names the origins by the stored list, in its order', () => {
    const { myProfilInfo } = profileOf(
      { PROFIL: { me: { origin: [5, 3, 8] }, you: {} } },
      { origins },
    );
    // The stored list runs 3, 4, 5, so 3 comes before 5 although 5 was sent first. 8 isn't in it
    // and is dropped; toMatchObject also compares the lengths of arrays.
    expect(myProfilInfo?.origin).toMatchObject([{ name: 'Maroc' }, { name: 'C5' }]);
  });

  // The first case stops at the check for USER, the second while the absent `you` is being read;
  // `buildProfilFromJson` catches both and adds the prefix.
  it.each([
    ['no member', { USER: undefined }],
    ['only one side of the answers', { PROFIL: { me: {} } }],
  ])('fails clearly with %s', (_, content) => {
    expect(() => profileOf(content)).toThrow(/^Build user error: /);
  });

  it('tells how the two members stand to each other', () => {
    const plain = profileOf({});
    expect(plain).toMatchObject({ matchAgeCriteria: true, isBlocked: false, inBlackList: false });
    expect(plain.reactionFettle).toBeUndefined();

    // `thread_id` stands only in MESSAGEBUTTON, so the button has to be read before the invitation
    // that takes 9 from it. For a woman `ignore` means accepted, hence status 1.
    const profile = profileOf({
      MATCH_AGE_CRITERIA: false,
      IS_BLOCKED: null,
      VISIBILITY: { back_profiles_remain: 3, reaction_fettle: 'visible' },
      MESSAGEBUTTON: { action: 3, thread_id: 9, threadIsRead: 1 },
      CONTACTREQUEST: { id: 4, requested: 'ignore' },
    });
    expect(profile).toMatchObject({
      matchAgeCriteria: false,
      isBlocked: null,
      backProfileRemain: 3,
      myMessageButton: { action: 3 },
      contactRequest: { id: 4, status: 1, threadId: 9 },
    });
    // The same object, not a copy: answers that `readProfile` assigns after the invitation are
    // therefore visible through `from` too.
    expect(profile.contactRequest?.from).toBe(profile);
  });
});

describe('a member record', () => {
  // Each row is laid over USER, an active woman with `is_hijab` set, so `{ entity: 1 }` alone
  // turns `isHijab` off.
  it.each([
    [{ is_birthday: 'true' }, { isBirthday: true }],
    [{ is_birthday: 1 }, { isBirthday: false }],
    [{ entity: '2' }, { isHijab: true, entity: 2 }],
    [{ entity: 1 }, { isHijab: false }],
    [{ vanish: 0 }, { vanish: null, invisible: false }],
    [{ vanish: '3' }, { vanish: 3, invisible: true }],
    [{ is_active: 0 }, { invisible: true }],
    [{ geoid: 12 }, { geoId: 12 }],
    [{ country_code: 'BE' }, { isBelgianUser: true }],
    [{ profile_answers: null }, { profileAnswers: [] }],
    [{ photo_private: 1 }, { photoPrivate: true }],
    [{ photo_private: '1' }, { photoPrivate: true }],
    [{ is_active: '0' }, { invisible: true }],
    [{ online: '1' }, { online: 1 }],
    [{ measurement_system: '1' }, { measurementSystem: 1 }],
    [
      { isPremium: '0', isElite: 0, is_hijab: '0' },
      { premium: false, isElite: false, isHijab: false },
    ],
  ])('%j gives %j', (sent, expected) => {
    expect(buildSimpleProfileFromJson({ ...USER, ...sent })).toMatchObject(expected);
  });

  it('keeps its age when it is copied', () => {
    // The constructor sets the current second first and the given fields over it, so 5 survives
    // the copy.
    const old = new Utilisateur({ uuid: 7, lastFetchedTime: 5 });
    expect(new Utilisateur({ ...old, name: 'Amina' })).toMatchObject({
      uuid: 7,
      lastFetchedTime: 5,
    });
  });
});

it('builds an invitation with its sender', () => {
  const invitation = buildContactRequestFromJson({
    USER,
    id: 3,
    status: 2,
    threadIsRead: '1',
  } as object);
  expect(invitation).toMatchObject({ id: 3, threadIsRead: true, from: { name: 'Amina' } });
  expect(invitation.isRefused()).toBe(true);
  // Only the whole profile can leave out that the photos are private.
  expect([invitation.from?.photoPrivate, profileOf({}).photoPrivate]).toEqual([undefined, false]);
});

it('looks answers up by id and side', () => {
  expect(Body.get('7', '2')?.name).toBe('athletic');
  expect(Body.get(500, 2)).toBeNull();
  expect(Body.get(null, 2)).toBeNull();
  expect(Marital.getAllByGenderWithoutSpecial(2).map(({ id }) => id)).toEqual([1, 3, 4, 5]);
  // `Body.gets` keeps a null in the place of an unknown id, while `SportActivity.gets` leaves it
  // out.
  expect(Body.gets([500, 7], 2)).toMatchObject([null, { id: 7 }]);
  expect(SportActivity.gets([12, 500], true)).toHaveLength(1);
  expect(SportActivity.getAll()).not.toHaveLength(0);
  expect(Child.getAllbyOptions(false, false)).toHaveLength(9);
  expect(Aim.getAll(true).map(({ id }) => id)).toEqual([1, 2, 3, 4, 99]);
  expect(WifeJob.get(7)?.name).toBe('work_after_marrage_7_pid');
});

it('gives the wishes for a partner back to the server under its own keys', () => {
  const you = { age: { min: 25, max: 35 }, degree: [6, 4], think_family_non_marriage: 2 };
  const { yourProfilInfo } = profileOf({ PROFIL: { me: {}, you } });
  // `tall` is known but not wished for and gives empty bounds; `summary` isn't a criterion.
  // `constructor` would be found on a plain object by inheritance, but the Map has no such key.
  const keys = [...Object.keys(you), 'tall', 'summary', 'constructor'];
  expect(formatCriteriaFields(keys, yourProfilInfo)).toEqual({
    ...you,
    tall: { min: null, max: null },
  });
});
