/*
 * Builds the actions of sign-up and of the face check. Each group has a table of names, and a
 * creator joins one of those names with a function that shapes the action's further fields;
 * `fetching` and `failed` do this for attempts and failures in both groups. The check and recovery
 * actions are passed on from here too, so callers can import them all from one place.
 */
import { actionsOf, failed, fetching, nameTable } from '../core/state/action';
import type { Utilisateur } from '../members/records';
import type { FaceCapture } from './requests';

export * from './check-actions';
export * from './recovery-actions';

export const RegisterActionsTypes = nameTable(
  'GET_REGISTRATION_SUCCESS',
  'GET_REGISTRATION_FAIL',
  'GET_REGISTRATION_ATTEMPT',
  'GET_REGISTRATION',
  'CHECK_EMAIL_SUCCESS',
  'GET_REGISTRATION_DUPLICATE_USER',
  'CLEAR_GET_REGISTRATION',
);

const action = actionsOf(RegisterActionsTypes);

/** Registers the member of the sign-up form; `payload` is laid over what the form says. */
export const getRegistration = action('GET_REGISTRATION', (payload: object) => ({ payload }));
export const getRegistrationAttempt = action('GET_REGISTRATION_ATTEMPT', fetching);
export const getRegistrationSuccess = action('GET_REGISTRATION_SUCCESS', (data: Utilisateur) => ({
  data,
}));
export const getRegistrationCheckSuccess = action('CHECK_EMAIL_SUCCESS', (data: unknown) => ({
  data,
}));
export const getRegistrationError = action('GET_REGISTRATION_FAIL', failed);
/**
 * An outcome of its own beside success and failure: the sign-up request can resolve with
 * `duplicate_user` and no new member.
 */
export const getRegistrationDuplicateUser = action(
  'GET_REGISTRATION_DUPLICATE_USER',
  (duplicateUser: unknown) => ({ duplicateUser }),
);
export const clearRegistrationState = action('CLEAR_GET_REGISTRATION');

export const LivelessActionsTypes = nameTable(
  'POST_LIVELESS_SUCCESS',
  'POST_LIVELESS_FAIL',
  'POST_LIVELESS_ATTEMPT',
  'POST_LIVELESS',
  'RESET_LIVELESS',
);

const faceAction = actionsOf(LivelessActionsTypes);

/** Sends the photos that show that a face is alive and the member's own. */
export const postLiveless = faceAction('POST_LIVELESS', (data: FaceCapture) => ({ data }));
export const postLivelessAttempt = faceAction('POST_LIVELESS_ATTEMPT', fetching);
/**
 * `success` may be an empty object, as when the profile shows that the face has passed, so test
 * whether it is truthy and not whether it equals `true`.
 */
export const postLivelessSuccess = faceAction(
  'POST_LIVELESS_SUCCESS',
  (data: { success?: unknown }) => ({ data }),
);
export const postLivelessError = faceAction('POST_LIVELESS_FAIL', failed);
export const resetLiveless = faceAction('RESET_LIVELESS');
