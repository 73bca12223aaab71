import type { ApiResponse } from '../core/http';
import { genericSlice } from '../core/state/generic-slice';
import { isMember } from '../core/state/ids';
import { answered, done, refused, requestSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import {
  getPicturesAttempt,
  getPicturesError,
  getPicturesSuccess,
  showGallery,
} from '../me/picture-actions';
import * as actions from './actions';
import type { ProfileQuestion } from './actions';
import type { Picture } from './pictures';
import { Utilisateur } from './records';

interface ProfileState {
  isFetching: boolean;
  isFetchingMedias: boolean;
  /** The member on show. */
  profil: Utilisateur;
  photos: Picture[];
  error?: string;
}

export const initialProfilPageState: ProfileState = {
  isFetching: false,
  isFetchingMedias: false,
  profil: new Utilisateur(),
  photos: [],
  error: '',
};

const profil = slice(initialProfilPageState)
  .on(actions.getProfilAttempt, { isFetching: true })
  .on(actions.getProfilSuccess, (loaded) => ({ ...done, profil: loaded.profil }))
  .become(actions.renewMember, (state, { profil: renewed }) =>
    isMember(renewed.uuid)(state.profil) ? { ...state, profil: renewed } : state,
  )
  .on(actions.getProfilError, ({ error }) => ({ error, isFetching: false }))
  .on(getPicturesAttempt, { isFetchingMedias: true })
  .on(getPicturesSuccess, ({ pictures }) => ({
    photos: pictures,
    isFetchingMedias: false,
    error: '',
  }))
  .on(getPicturesError, ({ error }) => ({ error, isFetchingMedias: false }))
  .reset(actions.resetProfile);

export const memberSlices = {
  profil,
  preloadProfile: requestSlice<Utilisateur & { photos?: Picture[] }>({
    attempt: actions.preloadProfileAttempt,
    success: actions.preloadProfileSuccess,
    failure: actions.preloadProfileError,
    clear: actions.clearPreloadProfile,
  })
    .on(actions.preloadProfileSuccess, answered)
    .on(actions.preloadProfileError, refused),
  showGallery: slice({ open: false, initialPictureIndex: 0 }).on(
    showGallery,
    ({ open, initialPictureIndex }) => ({ open, initialPictureIndex }),
  ),
  listProfilQuestion: requestSlice<ProfileQuestion[]>({
    attempt: actions.getListProfileQuestionAttempt,
    success: actions.getListProfileQuestionSuccess,
    failure: actions.getListProfileQuestionError,
    clear: actions.clearGetListProfileQuestion,
  }),
  postProfilAnswer: requestSlice<unknown>({
    attempt: actions.postProfileAnswerAttempt,
    success: actions.postProfileAnswerSuccess,
    failure: actions.postProfileAnswerError,
    clear: actions.clearPostProfileAnswer,
  }),
  reportProfileContent: requestSlice<unknown>({
    attempt: actions.reportProfileContentAttempt,
    success: actions.reportProfileContentSuccess,
    failure: actions.reportProfileContentFail,
  }),

  bioTranslation: genericSlice<ApiResponse & { uuid: number | string }>('bioTranslation'),
  reportedUser: genericSlice<{ message?: string; params: object }>('reportedUser'),
};
