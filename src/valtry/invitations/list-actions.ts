import { call, put } from 'redux-saga/effects';

import type { ApiResponse } from '../core/http';
import { getData, resetReduxData } from '../core/request-actions';
import { resultAction } from '../core/state/result-action';
import type { WorkerStep } from '../core/state/worker-step';
import type { StoredLists } from '../places/records';
import { readStoredLists } from '../places/stored-lists';
import type { TypeMessage } from './actions';
import { buildInvitationList, type ContactRequest } from './records';

export interface InvitationQuery {
  start?: number;
  size?: number;
  filter?: string;
  sort?: string;
  location?: { latitude: number; longitude: number; unit?: string };
}

interface InvitationPage {
  data?: ContactRequest[];
  pageNumber?: number;
  /** They came in real time and go first. */
  newfeed?: boolean;
  filter?: string;
  sort?: string;
}

type MemberId = number | string;

/** The result actions of one list of invitations. */
const resultsOf = (key: 'receivedInvitations' | 'sentInvitations') => ({
  attempt: resultAction<InvitationQuery>(key, 'ATTEMPT'),
  success: resultAction<InvitationPage>(key, 'SUCCESS'),
  fail: resultAction<{ error: string }>(key, 'FAIL'),
  remove: resultAction<{ uuid: MemberId }>(key, 'REMOVE_ITEM'),
  realtime: resultAction<{ uuid: MemberId; typeMessage: TypeMessage }>(key, 'REALTIME'),
  reset: resultAction(key, 'RESET'),
});

export const receivedResults = resultsOf('receivedInvitations');
export const sentResults = resultsOf('sentInvitations');

export function* buildInvitations(reply: ApiResponse): WorkerStep<ContactRequest[]> {
  const lists: StoredLists = yield call(readStoredLists);
  const requests = reply.CONTENT?.REQUESTS;
  return Array.isArray(requests) ? buildInvitationList(requests, lists) : [];
}

const queriesOf = (type: 'receipt' | 'sent', query: InvitationQuery) => {
  const { start = 0, size = 20, filter, sort, location } = query;
  return {
    start,
    size,
    timeStamp: Date.now(),
    type,
    ...(filter && { filter }),
    ...(sort && { sort }),
    ...(location && {
      'location[latitude]': location.latitude,
      'location[longitude]': location.longitude,
      'location[unit]': location.unit ?? 'km',
    }),
  };
};

export const getReceivedInvitations = (query: InvitationQuery = {}) =>
  getData('receivedInvitations', {
    uriQueries: queriesOf('receipt', query),
    *onBeforeRequest(): WorkerStep {
      yield put(receivedResults.attempt(query));
    },
    *onSuccessHook(reply): WorkerStep {
      const data: ContactRequest[] = yield* buildInvitations(reply);
      const { start, sort, filter } = query;
      yield put(receivedResults.success({ data, pageNumber: Number(start) || 0, sort, filter }));
    },
  });

export const getSentInvitations = (query: InvitationQuery = {}) =>
  getData('sentInvitations', {
    uriQueries: queriesOf('sent', query),
    *onBeforeRequest(): WorkerStep {
      yield put(sentResults.attempt(query));
    },
    *onSuccessHook(reply): WorkerStep {
      const data: ContactRequest[] = yield* buildInvitations(reply);
      const pageNumber = Number(reply.META?.params?.start) || 0;
      yield put(sentResults.success({ data, pageNumber }));
    },
  });

export const resetReceivedInvitations = () => resetReduxData('receivedInvitations');
export const resetSentInvitations = () => resetReduxData('sentInvitations');

export const removeReceivedInvitation = (uuid: MemberId) => receivedResults.remove({ uuid });
export const removeSentInvitation = (uuid: MemberId) => sentResults.remove({ uuid });

export const updateRealtimeReceivedInvitation = (uuid: MemberId, typeMessage: TypeMessage) =>
  receivedResults.realtime({ uuid, typeMessage });
export const updateRealtimeSentInvitation = (uuid: MemberId, typeMessage: TypeMessage) =>
  sentResults.realtime({ uuid, typeMessage });
