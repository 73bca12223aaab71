/*
 * Gathers the reducers of everything about invitations into one object, `invitationSlices`. Some
 * are built here, others come ready from the list, highlighted and send slices. A single
 * `updateContactRequestSuccess` reaches three of those built here: the refused list, the last
 * answer and `dealtWith`. Handlers given to `.on` return just the fields that change, those given
 * to `.become` the whole next state.
 */
import { initialRequestApiState, type RequestApiState } from '../core/request-state';
import { genericSlice } from '../core/state/generic-slice';
import { sameId, type Id } from '../core/state/ids';
import { done, flagSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { localNow } from '../helpers/time';
import { enterChat } from '../messages/chat-actions';
import { deleteMessagesSuccess } from '../messages/side-actions';
import * as actions from './actions';
import { ContactRequest, InvitationState } from './contact-request';
import { highlightedInvitations } from './highlighted-slice';
import { receivedResults } from './list-actions';
import { receivedInvitations, sentInvitations } from './list-slices';
import { sendSlices } from './send-slices';

interface UpdatedRequest {
  isFetching: boolean;
  /** The invitation that is being answered, or was last. */
  data?: ContactRequest;
  error: string;
  success: boolean;
  /**
   * Set when an answer succeeds; a failure goes back to the initial state, which has none.
   */
  status?: InvitationState;
}

const initialUpdateContactRequestState: UpdatedRequest = {
  isFetching: false,
  error: '',
  success: false,
};

/**
 * Invitations leave by their id when answered, but by the person's uuid in
 * `removeRefusedContactRequest`, which also drops entries without a numeric uuid.
 */
const refused = slice<RequestApiState<ContactRequest[]>>(initialRequestApiState)
  .on(actions.getContactRequestsRefusedAttempt, { isFetching: true })
  .on(actions.getContactRequestsRefusedSuccess, ({ refused: data }) => ({ ...done, data }))
  .on(actions.getContactRequestsRefusedError, ({ error }) => ({ error, isFetching: false }))
  .become(actions.updateContactRequestSuccess, (state, { item, status }) => {
    // The old entry goes whatever the answer was. With 1 and 2 held, refusing 2 leaves 1 here and
    // then gives 2, 1; accepting 2 ends with 1 alone.
    const others = (state.data ?? []).filter(({ id }) => !sameId(id, item?.id));
    if (status !== InvitationState.Refused) return { ...state, data: others };
    if (!item) return state;
    // A copy, so that the invitation in the action stays as it was; the new status and date spare
    // a reload of the list.
    const latest = new ContactRequest({ ...item, status, dateUpdated: localNow() });
    return { ...state, data: [latest, ...others] };
  })
  .become(actions.removeRefusedContactRequest, (state, { uuid }) =>
    state.data?.length
      ? {
          ...state,
          data: state.data.filter(({ from }) => Number(from?.uuid) && !sameId(from?.uuid, uuid)),
        }
      : state,
  );

/** Whom the member has last answered, turned to or sent away: if they go now, no list keeps their place. */
const dealtWith = slice<readonly string[]>([])
  .become(actions.updateContactRequestSuccess, (_, { item }) => [String(item.from?.uuid)])
  .become([receivedResults.remove, enterChat], (_, { uuid }) => [String(uuid)])
  .become(deleteMessagesSuccess, (_, { ids }) => ids.map(({ uuid }) => String(uuid)));

const initialReceivedRevertState: { uuids: Id[] } = { uuids: [] };

interface Revert {
  result: unknown;
  uuid: Id;
  threadId?: Id;
}

/**
 * `receivedRevert` joins uuids through a `Set`, which tells 5 from '5', while removal goes by
 * `sameId` and takes out both forms.
 */
export const invitationSlices = {
  dealtWith,
  ...sendSlices,
  updateContactRequests: slice(initialUpdateContactRequestState)
    .on(actions.updateContactRequestAttempt, ({ item: data }) => ({ isFetching: true, data }))
    .on(actions.updateContactRequestSuccess, ({ item, status }) => ({
      ...done,
      data: item,
      success: true,
      status,
    }))
    .become(actions.updateContactRequestError, (_, { error }) => ({
      ...initialUpdateContactRequestState,
      error,
    })),
  refusedContactRequests: refused,
  displayModalGetMoreInvitation: flagSlice(actions.displayModalGetMoreInvitation),
  receivedInvitations,
  sentInvitations,
  highlightedInvitations,
  profileRevert: genericSlice<Revert>('profileRevert'),
  receivedRevert: slice(initialReceivedRevertState)
    .on(actions.addReceivedRevert, ({ uuids }, held) => ({
      uuids: [...new Set([...held.uuids, ...uuids])],
    }))
    .on(actions.removeReceivedRevert, ({ uuid }, { uuids }) => ({
      uuids: uuids.filter((held) => !sameId(held, uuid)),
    })),
};
