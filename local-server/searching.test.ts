/*
 * Checks the member search against a second, simple reading of each criterion. Every row pairs a
 * query with a test on a member; the query goes to the server as adam, and the test is applied
 * here to everybody he can browse. The count, the members found and their order must all agree.
 * The server's world is changed directly, both to vary the seeded answers and to pass over members
 * already seen.
 */
import { objectToQuery } from '../src/valtry/core/forms';
import { startServer, type RunningServer } from './start';
import { MemberClient } from './testing/member-client';
import type { UsersReply } from './types';
import { languageId } from './world/languages';
import { ageOf, onlineState, type Member } from './world/member';
import { cityById, kilometres, landId } from './world/places';
import { DAY } from './world/time';

let server: RunningServer;
let adam: MemberClient;
beforeAll(async () => {
  server = await startServer({ brand: 'selvane' });
  adam = await MemberClient.signIn(server.url, 'adam');
  // Everybody is seeded alike in these three.
  const [somebody] = (await ask({})).USERS;
  // One member gets other answers, or the criteria on alcohol, halal food and sect would meet
  // everybody or nobody and fail the last two expectations below.
  Object.assign(server.world.members.get(somebody.uuid)!.me, { alcohol: 1, eatHalal: 0, sect: 2 });
});
afterAll(() => server.close());

const LONDON = cityById(2643743)!;
const PARIS = cityById(2988507)!;

/**
 * `meets` may return any truthy value, as `filter` accepts it.
 */
type Row = [query: object, meets: (one: Member) => unknown];

/**
 * Makes a row for one question of the profile. `answers` lists the stored answers that should
 * match when they differ from the value sent, and `asked` names the stored field when it differs
 * from the criterion. So `smoke` sends 4 and expects members who answered 0. Stored answers may be
 * single or a list, hence the `flat`.
 */
const criterion = (name: string, wished: unknown, answers = [wished].flat(), asked = name): Row => [
  { criteria_fields: { [name]: wished } },
  ({ me }) => [me[asked]].flat().some((id) => answers.includes(id)),
];
const tallOf = ({ me }: Member) => (me.tall as { actual: number }).actual;

/**
 * The rows with a distance but no coordinates are measured from London, and a distance of 0 takes
 * in all of Great Britain.
 */
const SEARCHES: Row[] = [
  [{ search: { online: 1 } }, (one) => onlineState(one) === 1],
  [{ search: { pictures: 1 } }, (one) => one.photos.length && !one.photoPrivate],
  [{ search: { recentProfil: 1 } }, (one) => Date.now() - +one.createdAt < 30 * DAY],
  [{ search: { birthDay: 1 } }, (one) => new Date().toISOString().includes(one.birthdate.slice(4))],
  [{ search: { country: 'FR' } }, ({ city }) => city.country === 'FR'],
  [{ search: { city: LONDON.id, country: '' } }, ({ city }) => city === LONDON],
  [{ search: { distance: 0, country: '' } }, ({ city }) => city.country === 'GB'],
  [{ search: { distance: 10 } }, ({ city }) => kilometres(city, LONDON) <= 10],
  [
    { search: { distance: 120, latitude: PARIS.latitude, longitude: PARIS.longitude } },
    ({ city }) => kilometres(city, PARIS) <= 120,
  ],
  [
    { criteria_fields: { age: { min: 25, max: 30 } } },
    (one) => ageOf(one) >= 25 && ageOf(one) <= 30,
  ],
  [
    { criteria_fields: { tall: { min: 160, max: 170 } } },
    (one) => tallOf(one) >= 160 && tallOf(one) <= 170,
  ],
  [
    { criteria_fields: { profession: 111 } },
    ({ me }) => (me.profession as { name: string })?.name === 'Doctor',
  ],
  [{ criteria_fields: { hobbies: [1] } }, ({ me }) => String(me.hobbies) !== '99'],
  criterion('degree', [4, 5]),
  criterion('smoke', [4], [0]),
  criterion('alcohol', 1, [0]),
  criterion('eatHalal', 1, [2]),
  criterion('hasChild', [0]),
  criterion('hasChild', 1, [1, 2, 4]),
  criterion('accepting_my_children', 1, [1, 2], 'feel_partner_has_children'),
  criterion('marital', [3, 4]),
  criterion('readyMarry', 1),
  criterion('weddingProject', [1, 2]),
  criterion('has_child_with_partner', 1),
  criterion('convertReligion', 1),
  criterion('sect', 2),
  criterion('religious_practice', [2, 3]),
  criterion('pilgrimage', [1]),
  criterion('work_after_marriage', 3, [2]),
  criterion('think_family_non_marriage', 2),
  criterion('veil', [1, 2]),
  criterion('languages', [languageId('tr')]),
  criterion('origin', [landId('MA')]),
  criterion('interests', [9, 13]),
  criterion('character_traits', [2]),
  criterion('first_dating_fantasy', 1),
];

async function ask(query: object) {
  const path = `/v4/users/criteria-filter?${objectToQuery(query)}`;
  return (await adam.get<UsersReply>(path)).body.CONTENT;
}

/** Page by page, passing over each member as the app does. */
async function browse(query: object) {
  const seen = new Set<number>();
  // The server holds this very set, so each member added below is left out of the next page.
  server.world.skipped.set(adam.uuid, seen);
  // Goes on only while every page was full. With 17 members, `start` is 20 after the second page
  // but 17 were seen, so the loop ends; with exactly 20, an empty third page ends it.
  for (let start = 0; start === seen.size; start += 10) {
    for (const { uuid } of (await ask({ ...query, start, size: 10 })).USERS) seen.add(uuid);
  }
  // The set must go, or the count and the next browse would miss everybody just seen.
  server.world.skipped.delete(adam.uuid);
  return [...seen].map((uuid) => server.world.members.get(uuid)!);
}

test.each(SEARCHES)('%j counts exactly those who are then browsed', async (query, meets) => {
  // The search without criteria is the yardstick: whom adam cannot see at all, no row expects.
  const everybody = await browse({});
  const { COUNT } = await ask({ ...query, countOnly: true });
  const found = await browse(query);
  // Compares the order as well, so a criterion may leave members out but not rearrange them.
  expect(found.map(({ uuid }) => uuid)).toEqual(everybody.filter(meets).map(({ uuid }) => uuid));
  expect(found).toHaveLength(COUNT!);
  // A query that meets nobody, or one that the server ignores, must not pass.
  expect(COUNT).toBeGreaterThan(0);
  expect(COUNT).toBeLessThan(everybody.length);
});
