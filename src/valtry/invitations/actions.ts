import { actionsOf, failed, fetching, nameTable } from '../core/state/action';
import type { ContactRequest, InvitationState } from './contact-request';

export * from './highlighted-actions';
export * from './list-actions';
export * from './revert-actions';
export * from './send-actions';

export const ContactRequestActionsTypes = nameTable(
  'GET_CONTACTREQUESTS_REFUSED',
  'GET_CONTACTREQUESTS_REFUSED_ATTEMPT',
  'GET_CONTACTREQUESTS_REFUSED_SUCCESS',
  'GET_CONTACTREQUESTS_REFUSED_FAIL',
  'UPDATE_CONTACTREQUEST',
  'UPDATE_CONTACTREQUEST_ATTEMPT',
  'UPDATE_CONTACTREQUEST_SUCCESS',
  'UPDATE_CONTACTREQUEST_FAIL',
  'DISPLAY_MODAL_GET_MORE_INVITATION',
  'REMOVE_CONTACT_REQUEST',
  'REMOVE_REFUSED_CONTACT_REQUEST',
  'UPDATE_REALTIME_CONTACTREQUEST',
);

const action = actionsOf(ContactRequestActionsTypes);

export const getContactRequestsRefused = action('GET_CONTACTREQUESTS_REFUSED', (start: number) => ({
  start,
}));
export const getContactRequestsRefusedAttempt = action(
  'GET_CONTACTREQUESTS_REFUSED_ATTEMPT',
  fetching,
);
export const getContactRequestsRefusedSuccess = action(
  'GET_CONTACTREQUESTS_REFUSED_SUCCESS',
  (refused: ContactRequest[]) => ({ refused }),
);
export const getContactRequestsRefusedError = action('GET_CONTACTREQUESTS_REFUSED_FAIL', failed);

const answered = (item: ContactRequest, status: InvitationState) => ({ item, status });

/** Accepts or refuses an invitation. */
export const updateContactRequest = action('UPDATE_CONTACTREQUEST', answered);
export const updateContactRequestAttempt = action(
  'UPDATE_CONTACTREQUEST_ATTEMPT',
  (isFetching: boolean, item: ContactRequest) => ({ isFetching, item }),
);
export const updateContactRequestSuccess = action('UPDATE_CONTACTREQUEST_SUCCESS', answered);
export const updateContactRequestError = action('UPDATE_CONTACTREQUEST_FAIL', failed);

export const displayModalGetMoreInvitation = action(
  'DISPLAY_MODAL_GET_MORE_INVITATION',
  (open: boolean) => ({ open }),
);
export const removeContactRequest = action('REMOVE_CONTACT_REQUEST', (uuid: number | string) => ({
  uuid,
}));
export const removeRefusedContactRequest = action(
  'REMOVE_REFUSED_CONTACT_REQUEST',
  (uuid: number | string) => ({ uuid }),
);

/** Who wrote in the conversation of an invitation: the member, or the partner. */
export type TypeMessage = 'send' | 'received';

export const updateRealTimeContactRequest = action(
  'UPDATE_REALTIME_CONTACTREQUEST',
  ({ uuid, typeMessage }: { uuid: number; typeMessage: TypeMessage }) => ({ uuid, typeMessage }),
);
