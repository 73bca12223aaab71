import { createSelector } from 'reselect';

import { toNumber } from '../helpers/received';
import type { ApplicationState } from '../vindara/root-reducer';
import { invitationKey, type ContactRequest } from './contact-request';

/** The received invitations as the member sees them, each once. */
export const selectReceivedInvitations = createSelector(
  ({ receivedInvitations }: ApplicationState) => receivedInvitations.first,
  ({ receivedInvitations }: ApplicationState) => receivedInvitations.data,
  (first, data) => {
    const ids = first.map(invitationKey);
    return data && [...first, ...data.filter((one) => !ids.includes(invitationKey(one)))];
  },
);

/** Who has come and still waits for the member, as far as the list has heard of them. */
export function selectHasNewcomers(state: ApplicationState) {
  const { news } = state.receivedInvitations;
  const isNew = (one: ContactRequest) => news.includes(invitationKey(one));
  return Boolean(selectReceivedInvitations(state)?.some(isNew));
}

/** The server also counts those of whom the list hasn't heard yet. */
export const selectHasNewInvitations = (state: ApplicationState) =>
  selectHasNewcomers(state) || toNumber(state.statistic.statistic.contactRequest) > 0;
