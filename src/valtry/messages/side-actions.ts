import { put } from 'redux-saga/effects';

import type { ApiResponse } from '../core/http';
import { getData, setReduxData } from '../core/request-actions';
import { actionsOf, failed, fetching, started } from '../core/state/action';
import type { WorkerStep } from '../core/state/worker-step';
import { buildInsultWordFromJson } from './insult-words';
import type { ServiceMessage } from './records';
import type { VoiceReport } from './requests';
import { MessageActionsTypes } from './types';

const action = actionsOf(MessageActionsTypes);
const withReply = (data: ApiResponse) => ({ data });

// Deleting conversations

/** One conversation; without a thread id only the partner is known. */
export interface DeletedThread {
  id: string;
  uuid: string;
}

/** `timeDelay`: milliseconds before the outcome is shown. */
export const deleteMessages = action(
  'DELETE_MESSAGES',
  (ids: DeletedThread[], timeDelay?: number) => ({ ids, timeDelay }),
);
export const deleteMessagesAttempt = action('DELETE_MESSAGES_ATTEMPT', fetching);
export const deleteMessagesSuccess = action(
  'DELETE_MESSAGES_SUCCESS',
  (ids: DeletedThread[], data: unknown) => ({ data, ids }),
);
export const deleteMessagesError = action('DELETE_MESSAGES_FAIL', failed);
export const resetDeleteMessages = action('RESET_DELETE_MESSAGES');

// Messages of the service itself

const withServiceMessage = (id: number | string, serviceType: number) => ({ id, serviceType });
const changedMessage = (data: { id: number | string }) => ({ data });

export const getServiceMessages = action('GET_SERVICE_MESSAGES', (serviceType: number) => ({
  serviceType,
}));
export const getServiceMessageSuccess = action(
  'GET_SERVICE_MESSAGES_SUCCESS',
  (data: ServiceMessage[]) => ({ data }),
);
export const deleteServiceMessage = action('DEL_SERVICE_MESSAGE', withServiceMessage);
export const deleteServiceMessageAttempt = action('DEL_SERVICE_MESSAGE_ATTEMPT', started);
export const deleteServiceMessageSuccess = action('DEL_SERVICE_MESSAGE_SUCCESS', changedMessage);
export const deleteServiceMessageError = action('DEL_SERVICE_MESSAGE_FAIL', failed);
export const readServiceMessage = action('READ_SERVICE_MESSAGE', withServiceMessage);
export const readServiceMessageAttempt = action('READ_SERVICE_MESSAGE_ATTEMPT', started);
export const readServiceMessageSuccess = action('READ_SERVICE_MESSAGE_SUCCESS', changedMessage);
export const readServiceMessageError = action('READ_SERVICE_MESSAGE_FAIL', failed);

// Reporting a voice message, revealing a photo

export const reportVoiceMessage = action('REPORT_VOICE_MESSAGE', (params: VoiceReport) => ({
  params,
}));
export const reportVoiceMessageAttempt = action('REPORT_VOICE_MESSAGE_ATTEMPT', fetching);
export const reportVoiceMessageSuccess = action('REPORT_VOICE_MESSAGE_SUCCESS', withReply);
export const reportVoiceMessageError = action('REPORT_VOICE_MESSAGE_FAIL', failed);

/** Shows the member's unblurred photo to one partner, or hides it again. */
export const setRevealPhoto = action(
  'SET_REVEAL_PHOTO',
  (uuid: number | string, state: 'on' | 'off') => ({ uuid, state }),
);
export const setRevealPhotoAttempt = action('SET_REVEAL_PHOTO_ATTEMPT');
export const setRevealPhotoSuccess = action('SET_REVEAL_PHOTO_SUCCESS', withReply);
export const setRevealPhotoError = action('SET_REVEAL_PHOTO_FAIL', failed);

export const saveVoiceIntoStore = action(
  'SAVE_VOICE_INTO_STORE',
  (uuid: string, data: unknown) => ({ uuid, data }),
);

/** The words and phrases that the composer doesn't let through. */
export const getInsultWords = () =>
  getData('insultWords', {
    *onSuccessHook(reply): WorkerStep {
      const words = Array.isArray(reply) ? reply.filter((word) => typeof word === 'string') : [];
      yield put(setReduxData('insultWords', { data: buildInsultWordFromJson(words) }));
    },
  });
