/*
 * Defines the actions around the member's own profile: loading and updating it, avatar, first
 * name, mail validation and the popups that belong to them. The type names stand in one table, and
 * `action` joins each to a function that builds its payload. Work for the server comes in fours:
 * the plain action carries the input, and an attempt, a success and a failure tell how it goes.
 * The picture actions are passed on from here as well, so both sets can be imported from one
 * place.
 */
import { actionsOf, failed, fetching, nameTable } from '../core/state/action';
import type { ApiResponse } from '../core/http';
import type { ProfilInfo, Utilisateur } from '../members/records';

export * from './picture-actions';

/**
 * A creator below repeats its name from this table, so a renamed entry has to change in both
 * places.
 */
export const MyProfileActionsTypes = nameTable(
  'GET_MYPROFILE_SUCCESS',
  'GET_MYPROFILE_FAIL',
  'GET_MYPROFILE_ATTEMPT',
  'GET_MYPROFILE',
  'RENEW_MYPROFILE',
  'UPDATE_PROFILE_SUCCESS',
  'UPDATE_PROFILE_FAIL',
  'UPDATE_PROFILE_ATTEMPT',
  'UPDATE_PROFILE',
  'CLEAR_STATE_UPDATE_PROFILE',
  'SET_MESSAGE_SUCCESS_UPDATE_PROFILE',
  'UPDATE_PROFILE_FAIL_PHONE_IN_USE',
  'UPDATE_PROFILE_INFO',
  'UPDATE_AVATAR_SUCCESS',
  'UPDATE_AVATAR_FAIL',
  'UPDATE_AVATAR_ATTEMPT',
  'UPDATE_AVATAR',
  'UPDATE_FIRSTNAME_ATTEMPT',
  'UPDATE_FIRSTNAME_SUCCESS',
  'UPDATE_FIRSTNAME_FAIL',
  'UPDATE_FIRSTNAME',
  'SEND_MAIL_VALIDATION_ATTEMPT',
  'SEND_MAIL_VALIDATION_SUCCESS',
  'SEND_MAIL_VALIDATION_FAIL',
  'SEND_MAIL_VALIDATION',
  'OPEN_EMAIL_VALIDATION_POPUP',
  'CLOSE_EMAIL_VALIDATION_POPUP',
  'RESET_MYPROFILE',
  'OPEN_VERIFY_PHONE_POPUP',
  'CLOSE_VERIFY_PHONE_POPUP',
  'OPEN_CONTACT_SERVICE_POPUP',
  'CLOSE_CONTACT_SERVICE_POPUP',
  'UPDATE_PHONE_NUMBER',
  'OPEN_OAUTH_VERIFICATION_POPUP',
  'CLOSE_OAUTH_VERIFICATION_POPUP',
);

/**
 * Stays private to this module; `picture-actions` has an `action` of its own, bound to its own
 * table.
 */
const action = actionsOf(MyProfileActionsTypes);
/**
 * Loading and updating both hand over the profile under `myProfile`, so a reducer can treat the
 * two successes alike.
 */
const withProfile = (myProfile: Utilisateur) => ({ myProfile });

/**
 * `forcepromo` is undefined when left out; `renewMyProfile` can't carry it at all.
 */
export const getMyProfile = action(
  'GET_MYPROFILE',
  (uuid: number | string, forcepromo?: boolean) => ({ uuid, forcepromo }),
);
/** The same behind the member's back: nothing waits for it, and nothing follows from it. */
export const renewMyProfile = action('RENEW_MYPROFILE', (uuid: number | string) => ({ uuid }));
/**
 * All attempts here share the payload builder `fetching`, and all failures share `failed`, so
 * those states are read the same way for every operation.
 */
export const getMyProfileAttempt = action('GET_MYPROFILE_ATTEMPT', fetching);
export const getMyProfileSuccess = action('GET_MYPROFILE_SUCCESS', withProfile);
export const getMyProfileError = action('GET_MYPROFILE_FAIL', failed);
export const resetMyProfile = action('RESET_MYPROFILE');

/** The sections of a profile update: own answers, the wished partner's, settings. */
export interface ProfileUpdate {
  /**
   * Each section may be left out, so an update can carry settings alone. Keys and values aren't
   * checked by the type: a misspelt key compiles.
   */
  me?: Record<string, unknown>;
  you?: Record<string, unknown>;
  account?: Record<string, unknown>;
}

/** A silent update shows no toast; its confirmation waits in `updatedProfil.messageSuccess`. */
export const updateMyProfil = action(
  'UPDATE_PROFILE',
  (uuid: number | string, params: ProfileUpdate, silent?: boolean) => ({ uuid, params, silent }),
);
export const updateMyProfilAttempt = action('UPDATE_PROFILE_ATTEMPT', fetching);
export const updateMyProfilSuccess = action('UPDATE_PROFILE_SUCCESS', withProfile);
export const updateMyProfilError = action('UPDATE_PROFILE_FAIL', failed);
/**
 * Takes no payload, so whoever handles it must know by itself what to go back to.
 */
export const clearStateUpdateMyProfil = action('CLEAR_STATE_UPDATE_PROFILE');
/**
 * Separate from the success action, which has room for the profile only.
 */
export const setMessageSuccessUpdateMyProfile = action(
  'SET_MESSAGE_SUCCESS_UPDATE_PROFILE',
  (messageSuccess: string) => ({ messageSuccess }),
);

/**
 * Unlike `ProfileUpdate`, this is tied to the fields of `ProfilInfo`: a wrong name fails to
 * compile, and `Partial` lets a single answer through.
 */
export interface AnswerChanges {
  myProfilInfo?: Partial<ProfilInfo>;
  yourProfilInfo?: Partial<ProfilInfo>;
}

/** Corrects single answers of the profile held, without asking the server. */
export const updateProfileInfo = action('UPDATE_PROFILE_INFO', (params: AnswerChanges) => ({
  params,
}));
/**
 * Stands alone, without attempt, success or failure: it just carries the number.
 */
export const updatePhoneNumber = action('UPDATE_PHONE_NUMBER', (phoneNumber: string) => ({
  phoneNumber,
}));

/**
 * Names a picture by its id; no file travels with this action.
 */
export const updateMyAvatar = action('UPDATE_AVATAR', (pictureId: number | string) => ({
  pictureId,
}));
export const updateMyAvatarAttempt = action('UPDATE_AVATAR_ATTEMPT', fetching);
/**
 * Only a flag comes back. Whoever needs the new avatar can't take it from this action.
 */
export const updateMyAvatarSuccess = action('UPDATE_AVATAR_SUCCESS', (success: boolean) => ({
  success,
}));
export const updateMyAvatarError = action('UPDATE_AVATAR_FAIL', failed);

export const updateFirstname = action('UPDATE_FIRSTNAME', (firstname: string) => ({ firstname }));
export const updateFirstnameAttempt = action('UPDATE_FIRSTNAME_ATTEMPT', fetching);
/**
 * Here `success` is the whole reply, not a flag as for the avatar, so comparing it with `true`
 * would never match.
 */
export const updateFirstnameSuccess = action(
  'UPDATE_FIRSTNAME_SUCCESS',
  (success: ApiResponse) => ({
    success,
  }),
);
export const updateFirstnameError = action('UPDATE_FIRSTNAME_FAIL', failed);

/**
 * Has no payload: the handler has to find out by itself whose address is meant.
 */
export const sendMailValidation = action('SEND_MAIL_VALIDATION');
export const sendMailValidationAttempt = action('SEND_MAIL_VALIDATION_ATTEMPT', fetching);
/**
 * The reply goes under `data` this time, not under `success` as for the first name.
 */
export const sendMailValidationSuccess = action(
  'SEND_MAIL_VALIDATION_SUCCESS',
  (data: ApiResponse) => ({ data }),
);
export const sendMailValidationError = action('SEND_MAIL_VALIDATION_FAIL', failed);

/**
 * The one popup here that is opened with a text; closing it takes nothing.
 */
export const openEmailValidationPopup = action(
  'OPEN_EMAIL_VALIDATION_POPUP',
  (content: string) => ({ content }),
);
export const closeEmailValidationPopup = action('CLOSE_EMAIL_VALIDATION_POPUP');
/** With `isUpdate` the member changes a number, without it they add one. */
export const openVerifyPhonePopup = action(
  'OPEN_VERIFY_PHONE_POPUP',
  (isUpdate: boolean = false) => ({ isUpdate }),
);
export const closeVerifyPhonePopup = action('CLOSE_VERIFY_PHONE_POPUP');
/**
 * Opening and closing are two actions, not one with a flag, and neither carries anything.
 */
export const openContactServicePopup = action('OPEN_CONTACT_SERVICE_POPUP');
export const closeContactServicePopup = action('CLOSE_CONTACT_SERVICE_POPUP');
export const openOAuthVerificationPopup = action('OPEN_OAUTH_VERIFICATION_POPUP');
export const closeOAuthVerificationPopup = action('CLOSE_OAUTH_VERIFICATION_POPUP');
