import { put } from 'redux-saga/effects';

import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import { resultAction } from '../core/state/result-action';
import type { WorkerStep } from '../core/state/worker-step';
import type { TypeMessage } from './actions';
import type { ContactRequest } from './contact-request';
import { buildInvitations } from './list-actions';

/** The invitations that the member hasn't read yet. */
export const getHighlightedInvitations = (_entity?: unknown, size = 30) =>
  getData('highlightedInvitations', {
    uriQueries: { start: 0, size, timeStamp: Date.now(), unread: true },
    *onSuccessHook(reply): WorkerStep {
      const data: ContactRequest[] = yield* buildInvitations(reply);
      yield put(setReduxData('highlightedInvitations', { data }));
    },
  });

/** Quietly, and after a load that is under way: the invitations stay on show meanwhile. */
export const renewHighlightedInvitations = () => ({
  ...getHighlightedInvitations(),
  dontAtempt: true,
  adds: true,
});

export const resetHighlightedInvitations = () => resetReduxData('highlightedInvitations');

/** Marks them all read. */
export const updateReadHighlightedInvitations = () =>
  getData('readHighlightedInvitations', {
    *onSuccessHook(): WorkerStep {
      yield put(setReduxData('highlightedInvitations', { data: [] }));
    },
  });

export const highlighted = {
  add: resultAction<{ invitation: ContactRequest }>('highlightedInvitations', 'NEW_ITEM'),
  remove: resultAction<{ uuid: number | string }>('highlightedInvitations', 'REMOVE_ITEM'),
  realtime: resultAction<{ uuid: number | string; typeMessage: TypeMessage }>(
    'highlightedInvitations',
    'REALTIME',
  ),
};

export const newHighlightedInvitation = (invitation: ContactRequest) =>
  highlighted.add({ invitation });
export const removeHighlightedInvitation = (uuid: number | string) => highlighted.remove({ uuid });
export const updateRealTimeHighlightedInvitations = (written: {
  uuid: number | string;
  typeMessage: TypeMessage;
}) => highlighted.realtime(written);
