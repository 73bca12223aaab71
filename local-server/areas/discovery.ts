import type { UsersReply } from '../types';
import { ids, matchPercentage } from '../world/matching';
import { ageOf, onlineState, type Member } from '../world/member';
import { mainPhoto } from '../world/photos';
import { kilometres } from '../world/places';
import { memberReply } from '../world/views';
import type { World } from '../world/world';
import { page, type Area } from './area';

interface Search {
  latitude?: string;
  longitude?: string;
  distance?: string;
  unit?: string;
  online?: string;
  pictures?: string;
  recentProfil?: string;
  birthDay?: string;
  country?: string;
  city?: string;
}

interface Query {
  start?: string;
  size?: string;
  search?: Search;
  criteria_fields?: Record<string, unknown>;
  countOnly?: string;
}

const DAY = 24 * 3600_000;

export const discoveryArea: Area = (app, world) => {
  const lists: Record<string, (viewer: Member) => Member[]> = {
    recommend: (viewer) =>
      ranked(viewer, (one) => {
        const distance = kilometres(viewer.city, one.city) / 100;
        return matchPercentage(viewer, one) - Math.min(distance, 40) - (mainPhoto(one) ? 0 : 50);
      }),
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

  app.get<{ Querystring: Query }>('/v4/users/criteria-filter', ({ member, query }) => {
    const fits = (one: Member) =>
      fitsSearch(one, member, query.search ?? {}) && fitsCriteria(one, query.criteria_fields ?? {});
    const found = ranked(member, (one) => -kilometres(member.city, one.city)).filter(fits);
    return reply(member, found, query);
  });

  app.get<{ Querystring: Query }>('/v4/users/perfect-match', ({ member, query }) => {
    // Those who suit each other best, and whom the recommendations below don't begin with anyway.
    const recommended = lists.recommend(member).slice(0, 10);
    const best = ranked(
      member,
      (one) => matchPercentage(member, one) + matchPercentage(one, member),
    )
      .filter((one) => mainPhoto(one) && !recommended.includes(one))
      .slice(0, 2);
    const { CONTENT } = reply(member, best, query);
    const midnight = (Math.floor(Date.now() / DAY) + 1) * DAY;
    return {
      CONTENT: {
        ...CONTENT,
        USERS: CONTENT.USERS.map((user) => ({ ...user, list_by: 'AI_PMATCH' })),
        NEXT_TIME: midnight / 1000,
      },
    };
  });
};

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

const KILOMETRES_PER_MILE = 1.609;

function fitsSearch(one: Member, viewer: Member, search: Search): boolean {
  const centre = search.latitude
    ? { latitude: Number(search.latitude), longitude: Number(search.longitude) }
    : viewer.city;
  const unit = search.unit === 'mi' ? KILOMETRES_PER_MILE : 1;
  const reach = Number(search.distance) * unit;
  return (
    (!reach || kilometres(centre, one.city) <= Math.max(reach, 50)) &&
    (!search.online || onlineState(one) === 1) &&
    (!search.pictures || !!mainPhoto(one)) &&
    (!search.recentProfil || Date.now() - one.createdAt.getTime() < 30 * DAY) &&
    (!search.birthDay || one.birthdate.slice(5) === viewer.birthdate.slice(5)) &&
    (!search.country || one.city.country === search.country) &&
    (!search.city || one.city.id === Number(search.city))
  );
}

interface Range {
  min?: string;
  max?: string;
}

/** Detailed criteria name an answer of the profile and the ids, or the range, that are wished. */
function fitsCriteria(one: Member, criteria: Record<string, unknown>): boolean {
  return Object.entries(criteria).every(([name, wished]) => {
    const value =
      name === 'age'
        ? ageOf(one)
        : name === 'tall' || name === 'height'
          ? (one.me.tall as { actual: number }).actual
          : undefined;
    if (value !== undefined) return within(value, wished);
    const wanted = ids(wished);
    if (wanted.length === 0 || !(name in one.me)) return true;
    return ids(one.me[name]).some((id) => wanted.includes(id));
  });
}

function within(value: number, wished: unknown): boolean {
  const [min, max] = Array.isArray(wished)
    ? wished
    : [(wished as Range).min, (wished as Range).max];
  return value >= (Number(min) || 0) && value <= (Number(max) || Infinity);
}
