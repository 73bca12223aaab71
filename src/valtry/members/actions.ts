import { put } from 'redux-saga/effects';

import { getData, setReduxData } from '../core/request-actions';
import { actionsOf, failed, fetching } from '../core/state/action';
import type { WorkerStep } from '../core/state/worker-step';
import type { Picture } from './pictures';
import type { Utilisateur } from './records';
import { ProfilActionsTypes } from './types';

export { ProfilActionsTypes };

const action = actionsOf(ProfilActionsTypes);

export interface ProfileQuery {
  uuid: number | string;
  /** The list or screen from which the profile is opened. */
  source?: string;
  /** The member goes back to a profile that was passed over. */
  isBack?: boolean;
  /** Fetched ahead, before it is shown. */
  preload?: boolean;
}

export const getProfil = action('GET_PROFIL', (payload: ProfileQuery) => ({ payload }));
export const getProfilAttempt = action('GET_PROFIL_ATTEMPT', fetching);
export const getProfilSuccess = action('GET_PROFIL_SUCCESS', (profil: Utilisateur) => ({ profil }));
/** What the server says anew of a member, who need not be the one on show. */
export const renewMember = action('RENEW_MEMBER', (profil: Utilisateur) => ({ profil }));
export const getProfilError = action('GET_PROFIL_FAIL', failed);
export const resetProfile = action('RESET_PROFILE');

/** Loads the next profile of the list before it is shown. */
export const preloadProfile = action(
  'PRELOAD_PROFILE',
  (uuid: number | string, source?: string) => ({ uuid, source }),
);
export const preloadProfileAttempt = action('PRELOAD_PROFILE_ATTEMPT');
export const preloadProfileSuccess = action(
  'PRELOAD_PROFILE_SUCCESS',
  (data: Utilisateur & { photos?: Picture[] }) => ({ data }),
);
export const preloadProfileError = action('PRELOAD_PROFILE_FAIL', failed);
export const clearPreloadProfile = action('CLEAR_PRELOAD_PROFILE');

/** A question of the profile, to which members write an answer. */
export interface ProfileQuestion {
  id: number;
  sentence: string;
  /** Its category; the icon is the text of an SVG document. */
  group: { id: number; name?: string; icon?: string };
}

export const getListProfileQuestion = action('GET_LIST_PROFILE_QUESTION');
export const getListProfileQuestionAttempt = action(
  'GET_LIST_PROFILE_QUESTION_ANSWER_ATTEMPT',
  fetching,
);
export const getListProfileQuestionSuccess = action(
  'GET_LIST_PROFILE_QUESTION_ANSWER_SUCCESS',
  (data: ProfileQuestion[]) => ({ data }),
);
export const getListProfileQuestionError = action('GET_LIST_PROFILE_QUESTION_ANSWER_FAIL', failed);
export const clearGetListProfileQuestion = action('CLEAR_GET_LIST_PROFILE_QUESTION_ANSWER');

interface ProfileAnswer {
  question_id: number;
  content: string;
}

/** Sends the member's whole list of answers. */
export const postProfileAnswer = action('POST_PROFILE_ANSWER', (data: ProfileAnswer[]) => ({
  data,
}));
export const postProfileAnswerAttempt = action('POST_PROFILE_ANSWER_ATTEMPT', fetching);
export const postProfileAnswerSuccess = action('POST_PROFILE_ANSWER_SUCCESS', (data: unknown) => ({
  data,
}));
export const postProfileAnswerError = action('POST_PROFILE_ANSWER_FAIL', failed);
export const clearPostProfileAnswer = action('CLEAR_POST_PROFILE_ANSWER');

export const reportProfileContent = action(
  'REPORT_PROFILE_CONTENT',
  (uuid: number | string, questionId: number | string) => ({ uuid, questionId }),
);
export const reportProfileContentAttempt = action('REPORT_PROFILE_CONTENT_ATTEMPT');
export const reportProfileContentSuccess = action(
  'REPORT_PROFILE_CONTENT_SUCCESS',
  (data: unknown) => ({ data }),
);
export const reportProfileContentFail = action('REPORT_PROFILE_CONTENT_FAIL', failed);

/** The member's bio in the language of the reader. */
export const getBioTranslation = (uuid: number | string) =>
  getData('bioTranslation', {
    uriVariables: { uuid },
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('bioTranslation', { data: { ...reply, uuid } }));
    },
  });
