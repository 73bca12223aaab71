import type { UsersReply } from '../types';
import { matchPercentage } from '../world/matching';
import { onlineState, type Member } from '../world/member';
import { mainPhoto } from '../world/photos';
import { kilometres } from '../world/places';
import { fitsCriteria, fitsSearch, type Search } from '../world/searching';
import { DAY } from '../world/time';
import { memberReply } from '../world/views';
import type { World } from '../world/world';
import { page, type Area } from './area';

interface Query {
  start?: string;
  size?: string;
  search?: Search;
  criteria_fields?: Record<string, unknown>;
  countOnly?: string;
  list_from?: string;
}

const NEIGHBOURHOOD = '50';

export const discoveryArea: Area = (app, world) => {
  const lists: Record<string, (viewer: Member) => Member[]> = {
    recommend: (viewer) =>
      ranked(
        viewer,
        (one) => matchPercentage(viewer, one) - remoteness(viewer, one) - (mainPhoto(one) ? 0 : 50),
      ),
    online: (viewer) =>
      ranked(viewer, (one) => -kilometres(viewer.city, one.city)).filter(
        (one) => onlineState(one) > 0,
      ),
    'reverse-match': (viewer) => ranked(viewer, (one) => matchPercentage(one, viewer)),
    'just-registered': (viewer) => ranked(viewer, (one) => one.createdAt.getTime()),
  };
  const ranked = (viewer: Member, rank: (one: Member) => number) =>
    proposed(world, viewer).sort((a, b) => rank(b) - rank(a));

  const reply = (viewer: Member, found: Member[], query: Query): UsersReply => ({
    CONTENT: {
      USERS: query.countOnly
        ? []
        : page(found, query, 10).map((one) => memberReply(world, one, viewer)),
      COUNT: found.length,
      VISIBILITY: { no_boost_profile: viewer.boostsLeft === 0 },
    },
  });

  for (const [name, list] of Object.entries(lists)) {
    app.get<{ Querystring: Query }>(`/v4/users/${name}`, ({ member, query }) =>
      reply(member, list(member), query),
    );
  }

  function search(viewer: Member, { search = {}, criteria_fields = {}, list_from }: Query) {
    // So few members live here that the home screen's "around me" has to reach further.
    const asked = list_from === 'home' ? { ...search, distance: NEIGHBOURHOOD } : search;
    return ranked(viewer, (one) => -kilometres(viewer.city, one.city)).filter(
      (one) => fitsSearch(one, viewer, asked) && fitsCriteria(one, criteria_fields),
    );
  }

  // Later pages come from the result of the first, or each member passed over would hide another.
  const results = new Map<string, Member[]>();
  app.get<{ Querystring: Query }>('/v4/users/criteria-filter', ({ member, query }) => {
    const key = JSON.stringify([member.uuid, query.search, query.criteria_fields]);
    const found = (Number(query.start) && results.get(key)) || search(member, query);
    if (!query.countOnly) results.set(key, found);
    return reply(member, found, query);
  });

  /** Those who suit each other best, and whom the recommendations don't begin with anyway. */
  function drawMatches(member: Member): Member[] {
    const recommended = lists.recommend(member).slice(0, 10);
    return ranked(
      member,
      (one) =>
        matchPercentage(member, one) + matchPercentage(one, member) - 2 * remoteness(member, one),
    )
      .filter((one) => mainPhoto(one) && !recommended.includes(one))
      .slice(0, 2);
  }

  // Whoever has met both waits for the next day.
  const matches = new Map<number, { day: number; drawn: Member[] }>();
  app.get<{ Querystring: Query }>('/v4/users/perfect-match', ({ member, query }) => {
    const day = Math.floor(Date.now() / DAY);
    let today = matches.get(member.uuid);
    if (today?.day !== day) {
      today = { day, drawn: drawMatches(member) };
      matches.set(member.uuid, today);
    }
    const left = proposed(world, member);
    const { CONTENT } = reply(
      member,
      today.drawn.filter((one) => left.includes(one)),
      query,
    );
    return {
      CONTENT: {
        ...CONTENT,
        USERS: CONTENT.USERS.map((user) => ({ ...user, list_by: 'AI_PMATCH' })),
        NEXT_TIME: ((day + 1) * DAY) / 1000,
      },
    };
  });
};

/** What the way to each other takes off a match, in per cent. */
const remoteness = (one: Member, other: Member) =>
  Math.min(kilometres(one.city, other.city) / 100, 40);

/** The other side, without those already met, passed over or blocked. */
function proposed(world: World, viewer: Member): Member[] {
  const skipped = world.skipped.get(viewer.uuid);
  return [...world.members.values()].filter(
    (one) =>
      one.entity !== viewer.entity &&
      one.active &&
      !skipped?.has(one.uuid) &&
      !world.areApart(viewer.uuid, one.uuid) &&
      !world.invitationBetween(viewer.uuid, one.uuid) &&
      !(one.incognitoUntil && one.incognitoUntil.getTime() > Date.now()),
  );
}
