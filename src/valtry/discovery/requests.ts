/*
 * Asks the server for pages of members and turns its answers into user records. Each request runs
 * through `getMembers`, which loads the stored lists, sends the query and hands the answer's
 * CONTENT to a reader, along with a builder bound to those lists. The plain lists share one reader
 * and differ only in their endpoint, while the around-me, perfect-match and filter requests shape
 * their own query or result. A promise may also resolve to a `Failure`, so callers have to tell
 * the two apart, as `countSearch` does.
 */
import { buildList } from '../core/build-list';
import type { Endpoint } from '../core/endpoint';
import { ENDPOINTS } from '../core/endpoints';
import { rejectLostSession, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import type { Json } from '../helpers/fields';
import { isOn } from '../helpers/received';
import type { Utilisateur } from '../members/records';
import { readStoredLists } from '../places/stored-lists';
import { buildUser } from './list-entry';
import { buildParamsToGetDiscovery, type DiscoveryCriteria } from './records';

export interface ListQuery {
  start: number;
  size: number;
  search?: { latitude?: number; longitude?: number; unit?: string; distance?: number };
  order?: string;
}

/** An empty entry keeps its place, so that the next page starts where this one ends. */
export interface MemberList {
  data: (Utilisateur | null)[];
}

/** Asks one of the lists; all of them need the member's session. */
async function getMembers<Result>(
  endpoint: Endpoint,
  query: object,
  read: (content: ApiResponse, build: (entry: Json) => Utilisateur) => Result,
): Promise<Result | Failure> {
  // Read before anything is sent, because `buildUser` needs the lists for every entry. A rejection
  // here ends the call without a request and doesn't pass through `rejectLostSession`.
  const lists = await readStoredLists();
  // `timeStamp` comes last, so it wins over one in the query. The catch stands after the reader
  // and thus also receives what building the members throws.
  return send(endpoint, { query: { ...query, timeStamp: Date.now() } })
    .then(({ CONTENT }) => read(CONTENT, (entry) => buildUser(entry, lists)))
    .catch(rejectLostSession);
}

/**
 * Empty entries pass through unbuilt, and the last function answers true for them instead of
 * reading `uuid` from nothing.
 */
const buildMembers = (entries: (Json | null)[], build: (entry: Json) => Utilisateur) =>
  buildList(
    'members',
    entries,
    (entry) => entry && build(entry),
    (member) => !member || member.uuid,
  );

const readList = (content: ApiResponse, build: (entry: Json) => Utilisateur): MemberList => ({
  data: buildMembers(content?.USERS ?? [], build),
});

/**
 * Takes only size, start and search from the query; an `order` given to these lists isn't sent.
 */
const listAt =
  (endpoint: Endpoint) =>
  ({ size, start, search }: ListQuery) =>
    getMembers(endpoint, { size, start, search }, readList);

export const getRecommendUsers = listAt(ENDPOINTS.DISCOVERY.RECOMMEND);
export const getNearOnlineUsers = listAt(ENDPOINTS.DISCOVERY.NEAR_ONLINE);
export const getReverseMatchUsers = listAt(ENDPOINTS.DISCOVERY.REVERSE_MATCH);
export const getRecentRegisteredUsers = listAt(ENDPOINTS.DISCOVERY.RECENT_REGISTERED);

/** Members within a distance in kilometres, 10 unless another is asked for. */
export const getAroundMeUsers = ({ size, start, search, order = 'DEFAULT' }: ListQuery) =>
  getMembers(
    ENDPOINTS.DISCOVERY.AROUND_ME,
    {
      size,
      start,
      search: { ...search, unit: 'km', distance: search?.distance || 10 },
      list_from: 'home',
      order,
    },
    readList,
  );

/** `resetTime`: when the perfect match is drawn again. */
export const getPerfectMatchUsers = ({ size, start, search }: ListQuery) =>
  getMembers(ENDPOINTS.DISCOVERY.PERFECT_MATCH, { size, start, search }, (content, build) => ({
    ...readList(content, build),
    resetTime: content?.NEXT_TIME as string | number | undefined,
  }));

/** The members who fit the search filters. */
export const getDiscoveryProfils = (criteria: Partial<DiscoveryCriteria>) => {
  const { order, size, start, criteria_fields, countOnly, search } = criteria;
  // `countOnly` goes out only when it is on, since false becomes undefined. Without a `search`
  // none is built. Unlike the paged lists, `profils` drops the empty entries.
  return getMembers(
    ENDPOINTS.DISCOVERY.CRITERIA_FILTER,
    {
      order,
      size,
      start,
      criteria_fields,
      countOnly: countOnly || undefined,
      search: search && buildParamsToGetDiscovery({ ...criteria }).search,
    },
    (content, build) => ({
      profils: buildMembers(content.USERS, build).filter((member) => member !== null),
      noBoostProfile: isOn(content.VISIBILITY?.no_boost_profile),
      count: content.COUNT as number | undefined,
    }),
  );
};

/** How many members fit the search filters. It rejects when the server doesn't tell. */
export async function countSearch(criteria: Partial<DiscoveryCriteria>): Promise<number> {
  const result = await getDiscoveryProfils(criteria);
  // A failure is known by its `errors` key; here it becomes a rejection, so that callers get a
  // plain number or an error.
  if ('errors' in result) throw new Error(result.errors[0]?.message);
  return result.count ?? 0;
}
