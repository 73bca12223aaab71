/*
 * Collects the reducers for what members do with their own account: profile, photos, first name,
 * mail confirmation and the popups around them. Requests that change something have slices of
 * their own, moved by their attempt, success and error actions, so a screen can follow one apart
 * from the others. A single action may reach several slices: deletePictureSuccess ends the request
 * in `deletedPicture` and also drops the photo from `monprofil`.
 */
import type { ApiResponse } from '../core/http';
import { initialRequestApiState, type RequestApiState } from '../core/request-state';
import { done, openSlice, requestSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './actions';
import { monprofil } from './profile-slice';

interface UpdateState {
  isFetching: boolean;
  success: boolean;
  error: string;
}

/**
 * A failed profile save spreads this too, which drops the success of an earlier save.
 */
const noUpdate: UpdateState = { isFetching: false, success: false, error: '' };

/** A choice that the worker only confirms; a failure leaves `isFetching`, readers see the error. */
const confirmed = { ...done, success: true };

/**
 * The message has an action of its own because the worker sends it after the success, for a silent
 * save or a changed first name. A new attempt empties it, so an old message isn't taken for the
 * new one's.
 */
const updatedProfil = slice({ ...noUpdate, messageSuccess: '' })
  .on(actions.updateMyProfilAttempt, { isFetching: true, messageSuccess: '' })
  .on(actions.updateMyProfilSuccess, confirmed)
  .on(actions.updateMyProfilError, ({ error }) => ({ ...noUpdate, error, messageSuccess: '' }))
  .on(actions.setMessageSuccessUpdateMyProfile, ({ messageSuccess }) => ({ messageSuccess }))
  .reset(actions.clearStateUpdateMyProfil);

/**
 * The selectors read `state.monprofil.monprofil`, so renaming that key breaks them. The email and
 * phone popups keep their details beside `open`, and closing resets both, so nothing is left over
 * from the last opening.
 */
export const mySlices = {
  monprofil,
  updatedProfil,
  updateAvatar: slice(noUpdate)
    .on(actions.updateMyAvatarAttempt, { isFetching: true })
    .on(actions.updateMyAvatarSuccess, confirmed)
    .on(actions.updateMyAvatarError, ({ error }) => ({ error })),
  updatedFirstname: slice<RequestApiState<ApiResponse>>(initialRequestApiState)
    .on(actions.updateFirstnameAttempt, { isFetching: true })
    .on(actions.updateFirstnameSuccess, ({ success }) => ({ ...done, data: success }))
    .on(actions.updateFirstnameError, ({ error }) => ({ error, isFetching: false })),
  sentValidateEmail: requestSlice<ApiResponse>({
    attempt: actions.sendMailValidationAttempt,
    success: actions.sendMailValidationSuccess,
    failure: actions.sendMailValidationError,
  }).on(actions.sendMailValidationError, ({ error }) => ({ error })),

  uploadProfilPicture: requestSlice<boolean>({
    attempt: actions.uploadPicturesAttempt,
    success: actions.uploadPicturesSuccess,
    failure: actions.uploadPicturesError,
    clear: actions.clearUploadPictures,
  }),
  deletedPicture: requestSlice<number | string>({
    attempt: actions.deletePictureAttempt,
    success: actions.deletePictureSuccess,
    failure: actions.deletePictureError,
    clear: actions.resetDeletePictureState,
  }).on(actions.deletePictureError, ({ error }) => ({ error })),
  setDefaultProfilPicture: slice(noUpdate)
    .on(actions.setDefaultPictureAttempt, { isFetching: true })
    .on(actions.setDefaultPictureSuccess, confirmed)
    .on(actions.setDefaultPictureError, ({ error }) => ({ error }))
    .reset(actions.resetSetDefaultPictureState),

  emailValidationPopup: slice({ open: false, content: '' })
    .on(actions.openEmailValidationPopup, ({ content }) => ({ open: true, content }))
    .reset(actions.closeEmailValidationPopup),
  verifyPhonePopup: slice({ open: false, isUpdate: false })
    .on(actions.openVerifyPhonePopup, ({ isUpdate }) => ({ open: true, isUpdate }))
    .reset(actions.closeVerifyPhonePopup),
  contactServicePopup: openSlice(actions.openContactServicePopup, actions.closeContactServicePopup),
  oAuthVerificationPopup: openSlice(
    actions.openOAuthVerificationPopup,
    actions.closeOAuthVerificationPopup,
  ),
};
