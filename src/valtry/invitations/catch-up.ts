import type { SagaIterator } from 'redux-saga';
import { fork, put, select } from 'redux-saga/effects';

import { ENDPOINTS } from '../core/endpoints';
import { catchUpWorker } from '../core/catch-up';
import { selectLocation } from '../places/location';
import type { ApplicationState } from '../vindara/root-reducer';
import { getContactRequestsRefused, updateContactRequestSuccess } from './actions';
import { invitationKey, type ContactRequest } from './contact-request';
import { latestReceived, loadInvitations, receivedResults, sentResults } from './list-actions';

/** Of several pages the first may still list whom she has answered before the last came. */
const overtakes =
  ({ success, remove }: typeof receivedResults) =>
  (action: { type: string }) =>
    action.type === updateContactRequestSuccess.type ||
    action.type === remove.type ||
    (action.type === success.type && !('newfeed' in action));

const listOf = (
  slice: 'receivedInvitations' | 'sentInvitations',
  type: 'receipt' | 'sent',
  results: typeof receivedResults,
) =>
  catchUpWorker<ContactRequest>({
    select: ({ [slice]: { data, error } }) => data ?? (error ? [] : null),
    pagesOf(state) {
      const { filter, sort } = state[slice];
      const location = selectLocation(state);
      return {
        load: (start) => loadInvitations(type, { start, filter, sort, location }),
        size: ENDPOINTS.DESTIN.REQUESTS_QUERY_SIZE,
        keyOf: invitationKey,
      };
    },
    overtakes: overtakes(results),
    store: results.renewed,
  });

const renewReceived = listOf('receivedInvitations', 'receipt', receivedResults);
const renewSent = listOf('sentInvitations', 'sent', sentResults);

/** In another order whoever has come stands anywhere, and only the latest tell who it is. */
export const meetNewcomers = catchUpWorker<ContactRequest>({
  select: ({ receivedInvitations: { sort, first } }) => (sort ? first : null),
  pagesOf: ({ receivedInvitations: { filter } }) => ({
    load: (start) => loadInvitations('receipt', { start, filter }),
    size: ENDPOINTS.DESTIN.REQUESTS_QUERY_SIZE,
    keyOf: invitationKey,
  }),
  overtakes: overtakes(receivedResults),
  store: latestReceived,
});

/** All that is held of the member's invitations, under the filter and the order chosen. */
export function* renewLists(): SagaIterator {
  yield fork(renewReceived);
  yield fork(renewSent);
  const { refusedContactRequests }: ApplicationState = yield select();
  if (refusedContactRequests.data) yield put(getContactRequestsRefused(0));
}
