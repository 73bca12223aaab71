import { joinPage } from '../core/further-page';
import { initialRequestApiState, type RequestApiState } from '../core/request-state';
import { sameId } from '../core/state/ids';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { MAN, WOMAN } from '../helpers/sides';
import { updateContactRequestSuccess, type TypeMessage } from './actions';
import { invitationKey, type ContactRequest } from './contact-request';
import { receivedResults, seeInvitations, sentResults } from './list-actions';

interface ListState extends RequestApiState<ContactRequest[]> {
  /** The ids of those who have come, and whom the member hasn't seen yet. */
  news: string[];
  /** Those who have been new once. */
  met: string[];
  /** The ids of those who have come since the list was last in the order chosen: they stand first. */
  outOfOrder: string[];
  /** When anything changed last in what the server has listed. */
  latest: string;
  doubtedAt?: number;
}

const findLatest = (latest: string, listed: ContactRequest[]) =>
  listed.reduce((last, { dateUpdated = '' }) => (dateUpdated > last ? dateUpdated : last), latest);

/** A list without the entries that match; the very same one when none does. */
export function dropInvitations<State extends { data: ContactRequest[] | null }>(
  state: State,
  leaves: (invitation: ContactRequest) => boolean,
): State {
  const data = state.data?.filter((invitation) => !leaves(invitation));
  return data && data.length !== state.data?.length ? { ...state, data } : state;
}

/** An invitation has become a conversation once the man writes in it: who has begun it by then. */
const BEGUN_BY = {
  received: { send: WOMAN, received: MAN },
  sent: { send: MAN, received: WOMAN },
};

export const hasBegun =
  (uuid: number | string, writer: TypeMessage, list: keyof typeof BEGUN_BY) =>
  ({ from, initBy }: ContactRequest) =>
    sameId(from?.uuid, uuid) && sameId(initBy, BEGUN_BY[list][writer]);

/** Real-time arrivals keep the list of those sent as short as its first screen. */
const SENT_ON_SCREEN = 10;

const noList: ListState = {
  ...initialRequestApiState,
  news: [],
  met: [],
  outOfOrder: [],
  latest: '',
};

const invitationList = (results: typeof receivedResults, list: 'received' | 'sent') =>
  slice<ListState>({ ...noList, hasMore: true })
    .on(results.attempt, { isFetching: true })
    .on(results.success, (page, state) => {
      const { data: incoming = [], pageNumber = 0, newfeed = false, filter = '', sort = '' } = page;
      // One arrival alone would pass for the whole list, which then would never be loaded.
      if (newfeed && list === 'received' && !state.data) return {};
      const isFull = list === 'sent' && newfeed && (state.data?.length ?? 0) >= SENT_ON_SCREEN;
      const held = (isFull ? state.data?.slice(0, -1) : state.data) ?? [];
      const known = new Set(held.map(invitationKey));
      const fresh = incoming.filter((one) => !known.has(invitationKey(one)));
      const shown = list === 'received' && { filter, sort };
      // A page may be on its way: asked for once more, its doubles would pass for the list's end.
      if (newfeed) {
        const ids = fresh.map(invitationKey);
        const outOfOrder = sort ? [...state.outOfOrder, ...ids] : [];
        return { ...shown, data: [...fresh, ...held], news: [...state.news, ...ids], outOfOrder };
      }
      const latest = findLatest(state.latest, incoming);
      const { list: pages } = joinPage(
        pageNumber ? state : noList,
        incoming,
        pageNumber,
        invitationKey,
      );
      const { outOfOrder } = pageNumber ? state : noList;
      return { ...done, ...shown, latest, outOfOrder, ...pages };
    })
    // Who has only moved up from further down is no news.
    .on(results.renewed, ({ data, hasMore }, { data: held, news, met, latest, ...state }) => {
      const known = new Set([...met, ...(held ?? []).map(invitationKey)]);
      const newcomers = data
        .filter(({ dateUpdated = '' }) => dateUpdated >= latest)
        .map(invitationKey)
        .filter((id) => !known.has(id));
      return {
        data,
        hasMore: hasMore || state.hasMore,
        error: '',
        news: newcomers.length ? [...news, ...newcomers] : news,
        outOfOrder: [],
        latest: findLatest(latest, data),
      };
    })
    .on(results.fail, ({ error }) => ({ error, isFetching: false }))
    .become(results.remove, (state, { uuid }) =>
      dropInvitations(state, ({ from }) => sameId(from?.uuid, uuid)),
    )
    .become(results.realtime, (state, { uuid, typeMessage }) =>
      dropInvitations(state, hasBegun(uuid, typeMessage, list)),
    )
    .become(results.reset, () => noList);

export const sentInvitations = invitationList(sentResults, 'sent');
export const receivedInvitations = invitationList(receivedResults, 'received')
  .become(updateContactRequestSuccess, (state, { item }) =>
    dropInvitations(state, ({ id }) => sameId(id, item?.id)),
  )
  .on(seeInvitations, (_, { news, met }) => ({ news: [], met: [...met, ...news] }));
