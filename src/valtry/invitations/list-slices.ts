import { initialRequestApiState, type RequestApiState } from '../core/request-state';
import { sameId, type Id } from '../core/state/ids';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { MAN, WOMAN } from '../helpers/sides';
import { statisticResults } from '../notifications/statistic-actions';
import { updateContactRequestSuccess, type TypeMessage } from './actions';
import type { ContactRequest } from './contact-request';
import { receivedResults, sentResults } from './list-actions';

interface ListState extends RequestApiState<ContactRequest[]> {
  /** Somebody has come whom the member hasn't seen yet, whatever the server counts. */
  hasNews?: boolean;
}

/** Whether somebody has come between those held; who follows them is no news. */
function hasNewcomer(held: ContactRequest[], loaded: ContactRequest[]) {
  const known = new Set(held.map(({ id }) => String(id)));
  const isKnown = ({ id }: { id?: Id }) => known.has(String(id));
  const last = loaded.findLastIndex(isKnown);
  return loaded.slice(0, last < 0 ? undefined : last).some((one) => !isKnown(one));
}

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

const invitationList = (results: typeof receivedResults, list: 'received' | 'sent') =>
  slice<ListState>({ ...initialRequestApiState, hasMore: true })
    .on(results.attempt, { isFetching: true })
    .on(results.success, (page, state) => {
      const { data: incoming = [], pageNumber = 0, newfeed = false, filter = '', sort = '' } = page;
      // One arrival alone would pass for the whole list, which then would never be loaded.
      if (newfeed && list === 'received' && !state.data) return {};
      const isFull = list === 'sent' && newfeed && (state.data?.length ?? 0) >= SENT_ON_SCREEN;
      const held = (isFull ? state.data?.slice(0, -1) : state.data) ?? [];
      const known = new Set(held.map(({ id }) => String(id)));
      const fresh = incoming.filter(({ id }) => !known.has(String(id)));
      const shown = list === 'received' && { filter, sort };
      // A page may be on its way: asked for once more, its doubles would pass for the list's end.
      if (newfeed) return { ...shown, data: [...fresh, ...held], hasNews: true };
      return pageNumber
        ? { ...done, ...shown, data: [...held, ...fresh], hasMore: fresh.length > 0 }
        : { ...done, ...shown, data: incoming, hasMore: incoming.length > 0 };
    })
    .on(results.renewed, ({ data }, { data: held, hasNews }) => ({
      data,
      error: '',
      hasNews: hasNews || hasNewcomer(held ?? [], data),
    }))
    .on(results.fail, ({ error }) => ({ error, isFetching: false }))
    .become(results.remove, (state, { uuid }) =>
      dropInvitations(state, ({ from }) => sameId(from?.uuid, uuid)),
    )
    .become(results.realtime, (state, { uuid, typeMessage }) =>
      dropInvitations(state, hasBegun(uuid, typeMessage, list)),
    )
    .become(results.reset, () => initialRequestApiState);

export const sentInvitations = invitationList(sentResults, 'sent');
export const receivedInvitations = invitationList(receivedResults, 'received')
  .become(updateContactRequestSuccess, (state, { item }) =>
    dropInvitations(state, ({ id }) => sameId(id, item?.id)),
  )
  .become(statisticResults.update, (state, { key, increase }) =>
    state.hasNews && key === 'contactRequest' && !increase ? { ...state, hasNews: false } : state,
  );
