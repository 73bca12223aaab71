/*
 * Fills the world with members: first the fixed test accounts, then 900 random ones that can be
 * found by search. Both kinds start in makeMember, which draws a whole member from the dice.
 * testMember then lays known values over the result, and findable adjusts a few fields by uuid.
 * seedLives later looks up the test accounts by login and takes partners from uuids above 2000, so
 * members have to be seeded before it runs.
 */
import type { Member, Photo, Side } from '../world/member';
import { citiesOf, cityById } from '../world/places';
import { professionsIn } from '../world/professions';
import { questionIds } from '../world/questions';
import { newPuk } from '../world/sessions';
import { inLanguage } from '../world/texts';
import { DAY, MINUTE } from '../world/time';
import type { World } from '../world/world';
import { FIRST_TEST_ACCOUNT, testAccounts, type TestAccount } from './accounts';
import { ownAnswers, wishes } from './answers';
import { cultures, type Culture } from './cultures';
import { answerTo } from './profile-answers';
import type { Dice } from './random';
import { describeSelf } from './self-descriptions';
import { summaries } from './words';

const SEEDED_MEMBERS = 900;
const LONDON = 2643743;
const PARIS = 2988507;

export function seedMembers(world: World, dice: Dice) {
  (Object.keys(testAccounts) as TestAccount[]).forEach((name, index) => {
    world.members.set(FIRST_TEST_ACCOUNT + index, testMember(world, dice, name, index));
  });
  // Uuids run from 2001 to 2900. Even ones are side 1 and odd ones side 2, which gives 450 of
  // each.
  for (let uuid = 2001; uuid <= 2000 + SEEDED_MEMBERS; uuid++) {
    const side = uuid % 2 === 0 ? 1 : 2;
    world.members.set(
      uuid,
      findable(world, makeMember(world, dice, uuid, side, dice.pick(cultures))),
    );
  }
}

/** So that each search filter finds somebody: professions, wishes for children, birthdays today. */
function findable({ brand }: World, member: Member): Member {
  const { uuid, me } = member;
  // me is the member's own object, so writing to it changes the member. Uuid 2002 is divisible by
  // 7 and gets 2, while 2001 gets 1.
  me.has_child_with_partner = uuid % 7 ? 1 : 2;
  const professions = professionsIn(brand === 'vindara' ? 'fr' : 'en');
  // Multiples of 3 keep no profession. The index goes up to 40, so the list needs at least 41
  // entries for each index to find one.
  if (uuid % 3) me.profession = professions[uuid % 41];
  // Cuts month and day with the leading hyphen, such as '-05-17', so that a birthdate in 1995
  // becomes '1995-05-17'. The day is that of UTC.
  const today = new Date().toISOString().slice(4, 10);
  if (uuid % 53 === 0) member.birthdate = member.birthdate.slice(0, 4) + today;
  return member;
}

function testMember(world: World, dice: Dice, account: TestAccount, index: number): Member {
  const { login, password, entity, premium } = testAccounts[account];
  // The age is given here, so the default isn't rolled: index 0 is 29, index 1 is 28.
  const made = makeMember(
    world,
    dice,
    FIRST_TEST_ACCOUNT + index,
    entity,
    cultures[index % 2],
    29 - index,
  );
  const firstName = account[0].toUpperCase() + account.slice(1);
  const isFrench = world.brand === 'vindara';
  // Later keys win over the drawn member. me and you are spread again inside, so only the named
  // answers change and the drawn ones remain. There must be at least one photo, because seedLives
  // reads the first one of a test account.
  return {
    ...made,
    name: firstName,
    firstName,
    email: login,
    phone: `+3360000000${index + 1}`,
    password,
    language: isFrench ? 'fr' : 'en',
    city: cityById(isFrench ? PARIS : LONDON) ?? made.city,
    me: { ...made.me, marital: [1], hasChild: 0, ...(entity === 2 && { veil: 1 }) },
    you: { ...made.you, age: entity === 1 ? { min: 22, max: 34 } : { min: 25, max: 40 } },
    summary: inLanguage(summaries, isFrench ? 'fr' : 'en')[index],
    photos: photos(world, 4),
    premium,
    elite: false,
    photoPrivate: false,
    faceVerified: true,
    lastSeen: new Date(Date.now() - DAY),
  };
}

/**
 * The default age lies between 20 and 48. As the sum of two draws it favours the middle: 30 to 38
 * are the likeliest, 20 and 48 the rarest.
 */
function makeMember(
  world: World,
  dice: Dice,
  uuid: number,
  entity: Side,
  culture: Culture,
  age = dice.between(20, 30) + dice.between(0, 18),
): Member {
  const name = dice.pick(entity === 1 ? culture.men : culture.women);
  // The first home is also part of the second pick, so with five homes it comes up in 0.6 + 0.4 /
  // 5 = 68 of 100 cases.
  const home = dice.chance(0.6) ? culture.homes[0] : dice.pick(culture.homes);
  const language = culture.languages.includes('fr') && world.brand === 'vindara' ? 'fr' : 'en';
  // The 10 to 350 extra days stay below a full year, so somebody of 29 is past that birthday and
  // not yet 30.
  const born = new Date(Date.now() - (age * 365.25 + dice.between(10, 350)) * DAY);
  // The fields draw from the dice in the order they are written, so moving one changes the values
  // of those after it.
  return {
    uuid,
    entity,
    name,
    firstName: name,
    email: `member${uuid}@example.com`,
    phone: '',
    password: 'salaam123',
    puk: newPuk(),
    language,
    birthdate: born.toISOString().slice(0, 10),
    city: dice.pick(citiesOf(home).slice(0, 25)),
    createdAt: new Date(Date.now() - dice.between(0, 400) * DAY),
    lastSeen: new Date(Date.now() - (dice.chance(0.3) ? 0 : dice.between(1, 30_000) * MINUTE)),
    premium: dice.chance(0.3),
    elite: dice.chance(0.05),
    emailConfirmed: true,
    active: true,
    photoPrivate: dice.chance(0.08),
    faceVerified: dice.chance(0.4),
    looks: culture.looks ?? 'any',
    photos: dice.chance(0.94) ? photos(world, dice.between(1, 5)) : [],
    me: ownAnswers(dice, entity, culture, age),
    you: wishes(dice, entity, age),
    summary: dice.chance(0.9) ? describeSelf(uuid, language) : '',
    profileAnswers: dice.some(questionIds, dice.between(0, 3)).map((questionId) => ({
      questionId,
      content: answerTo(questionId, language, dice),
    })),
    account: {},
    preferences: {},
    countryFilter: { pays: [], enable: 0 },
    ageFilter: { enable: false, age_start: 18, age_end: 99 },
    boostsLeft: 2,
    superInvitationsLeft: 3,
  };
}

/**
 * Ids come from the counter of the world that notices use as well.
 */
const photos = (world: World, count: number): Photo[] =>
  Array.from({ length: count }, () => ({ id: world.nextId(), state: 'APPROVED' }));
