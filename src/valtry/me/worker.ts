/*
 * Carries out the actions that load or change the member's own profile and photos. A worker asks
 * the server through the request functions, then its success step puts the result into the store;
 * some also copy parts of it to the shared session info. One worker leans on another: a changed
 * first name is followed by a full profile load. The saga at the end ties action types to workers.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';

import { everyAction, latestAction, orderedAction } from '../core/listeners';
import { tellOutcome } from '../core/outcome';
import { refusal, serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import type { Utilisateur } from '../members/records';
import { getProfilMedias } from '../members/requests';
import { updateSharedInfo } from '../session/actions';
import { readStored } from '../core/stored-session';
import { displayError, displaySuccess } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import {
  deletePicture,
  sendMyPictures,
  setDefaultPicture,
  updateMyAvatar,
} from './picture-requests';
import { getMyProfile, sendMailValidation, updateFirstname, updateMyProfil } from './requests';

/**
 * A record without a uuid isn't a loaded profile, so null is returned rather than an empty
 * Utilisateur that could pass for one.
 */
async function askForMyProfile({ uuid, forcepromo }: ReturnType<typeof actions.getMyProfile>) {
  const profile = await getMyProfile(uuid, forcepromo);
  return profile.uuid ? profile : null;
}

function* storeMyProfile(profile: Utilisateur): WorkerStep {
  yield put(actions.getMyProfileSuccess(profile));
  const { emailOk, country, isHijab, phoneNumber, premium, thumbnail, name } = profile;
  // The session keeps its own copy of these fields, so both have to be updated together.
  // `requestedValidateEmail` is included only for a confirmed address: spreading a false `emailOk`
  // adds nothing, and a request that is still open stays marked.
  yield put(
    updateSharedInfo({
      emailOk: Boolean(emailOk),
      country,
      isHijab,
      phoneNumber,
      premium,
      thumbnail,
      name,
      ...(emailOk && { requestedValidateEmail: false }),
    }),
  );
}

const loadMyProfile = serverWorker('getMyProfil', {
  event: 'monprofil',
  attempt: actions.getMyProfileAttempt,
  ask: askForMyProfile,
  success: storeMyProfile,
  failure: actions.getMyProfileError,
  trouble: 'Error ocured while fethcing My profile information.',
});

/**
 * Has no attempt or failure action, so a renewal doesn't touch `isFetching` or `error`, and when
 * it fails the held profile simply stays.
 */
const renewMyProfile = serverWorker('renewMyProfile', {
  ask: askForMyProfile,
  *success(profile: Utilisateur): WorkerStep {
    // Read after the answer has come, not before asking, since an ordinary load may have started
    // in between.
    const { monprofil }: ApplicationState = yield select();
    // Somebody waits for a load of their own, which would seem to have ended.
    if (!monprofil.isFetching) yield* storeMyProfile(profile);
  },
});

/**
 * An empty list is a success too: it sets `arePhotosKnown`, which tells it from photos that
 * haven't been loaded.
 */
const loadMyPictures = serverWorker('getMyProfilMedias', {
  event: 'profilePhotos',
  attempt: actions.getMyPicturesAttempt,
  ask: ({ uuid }: ReturnType<typeof actions.getMyPictures>) => getProfilMedias(uuid),
  success: actions.getMyPicturesSuccess,
  failure: actions.getMyPicturesError,
  trouble: 'Error ocured while fethcing My profile Medias information',
});

const saveMyProfile = serverWorker('updateMyProfil', {
  event: 'updatedProfil',
  attempt: actions.updateMyProfilAttempt,
  async ask({ uuid, params }: ReturnType<typeof actions.updateMyProfil>) {
    const reply = await updateMyProfil(uuid, params);
    // The check for `errors` has to come first, because a failure has no `utilisateur` to read a
    // uuid from. A reply with neither errors nor a uuid is turned into a refusal, so an empty
    // profile doesn't overwrite the held one.
    return 'errors' in reply || reply.utilisateur.uuid ? reply : refusal('error_try_again');
  },
  *success({ utilisateur, success }, { silent }): WorkerStep {
    yield put(actions.updateMyProfilSuccess(utilisateur));
    const { country, isHijab } = utilisateur;
    yield put(updateSharedInfo({ country, isHijab }));
    // A silent save shows no toasts, so its message goes to the `updatedProfil` slice, where a
    // screen can pick it up. It follows the success action, as the attempt has emptied the old
    // message.
    if (silent && success?.message) {
      yield put(actions.setMessageSuccessUpdateMyProfile(success.message));
    }
  },
  failure: actions.updateMyProfilError,
  trouble: 'Error ocured while update My profile information',
  toasts: ({ silent }) => (silent ? 'none' : 'all'),
});

/** Time to read one toast before the next. */
const FIRST_ERROR_MS = 4_800;
/**
 * Counted from the first error, not from the start: with two refused photos the errors appear 4.8
 * and 14.4 seconds after the success message.
 */
const SECOND_ERROR_MS = 9_600;

const sendPictures = serverWorker('uploadPictures', {
  event: 'uploadProfilPicture',
  attempt: actions.uploadPicturesAttempt,
  // A timeout arrives as a success: uploadPictures then answers with UPLOADED_SOON, whose message
  // is shown like any other.
  ask: ({ files, blur, exif }: ReturnType<typeof actions.uploadPictures>) =>
    sendMyPictures(files, blur, exif),
  *success(reply, action): WorkerStep {
    yield put(actions.uploadPicturesSuccess(true));
    // Told before the delays below, which would otherwise hold the outcome back by up to 14.4
    // seconds.
    tellOutcome(action, '');
    yield put(actions.showGallery(false, 0));
    if (reply.success?.message) yield put(displaySuccess(reply.success.message));
    // A reply can be a success and still list photos that were refused, so the errors are shown
    // from here and not by the failure action. Without a list the worker ends at the next line.
    const refused: string[] = (reply.success as { failed?: string[] })?.failed ?? [];
    if (!refused.length) return;
    yield delay(FIRST_ERROR_MS);
    yield put(displayError(refused[0]));
    if (refused.length !== 2) return;
    yield delay(SECOND_ERROR_MS);
    yield put(displayError(refused[1]));
  },
  failure: actions.uploadPicturesError,
  trouble: 'Error ocured while upload picture',
  toasts: 'errors',
});

const removePicture = serverWorker('deletePicture', {
  event: 'deletedPicture',
  attempt: actions.deletePictureAttempt,
  ask: ({ id }: ReturnType<typeof actions.deletePicture>) => deletePicture(id),
  // The id comes from the action, because the reply may be a bare {} when the photo was found to
  // be gone already. `monprofil` needs it to drop the photo from its list.
  success: (_, { id }) => actions.deletePictureSuccess(id),
  failure: actions.deletePictureError,
  trouble: 'Error ocured while delete picture',
  toasts: 'all',
});

const chooseMainPicture = serverWorker('setDefaultPicture', {
  attempt: actions.setDefaultPictureAttempt,
  ask: ({ id }: ReturnType<typeof actions.setDefaultPicture>) => setDefaultPicture(id),
  // The id goes along so that `monprofil` can move that photo to the front without loading the
  // list again.
  success: (_, { id }) => actions.setDefaultPictureSuccess(true, id),
  failure: actions.setDefaultPictureError,
  trouble: 'Error ocured while set Default picture',
  toasts: 'all',
});

/**
 * Unlike the choice of a main picture, this sends the request without looking up afterwards
 * whether an unanswered one was taken, and it leaves the order of the held photos alone.
 */
const changeAvatar = serverWorker('updateMyAvatar', {
  event: 'updateAvatar',
  attempt: actions.updateMyAvatarAttempt,
  ask: ({ pictureId }: ReturnType<typeof actions.updateMyAvatar>) => updateMyAvatar(pictureId),
  success: () => actions.updateMyAvatarSuccess(true),
  failure: actions.updateMyAvatarError,
  trouble: 'Error ocured while update avatar',
});

const changeFirstname = serverWorker('updateFirstname', {
  event: 'updatedFirstname',
  attempt: actions.updateFirstnameAttempt,
  ask: ({ firstname }: ReturnType<typeof actions.updateFirstname>) => updateFirstname(firstname),
  *success(reply, action): WorkerStep {
    yield put(actions.updateFirstnameSuccess(reply));
    tellOutcome(action, '');
    const uuid: string | null = yield call(readStored, 'uuid');
    // The reply brings no profile, so the new name reaches the store through a fresh load. Without
    // a stored uuid there is nothing to load, and the message follows at once.
    if (uuid) {
      yield put(actions.getMyProfile(uuid));
      // Waits for either end of the load: with the success alone, a failed load would leave this
      // worker waiting and the message unsent. The message thus comes when the new name is already
      // in the store.
      yield take([actions.getMyProfileSuccess.type, actions.getMyProfileError.type]);
    }
    const message = reply.success?.message;
    if (message) yield put(actions.setMessageSuccessUpdateMyProfile(message));
  },
  failure: actions.updateFirstnameError,
  trouble: 'Error ocured while update firstname',
  toasts: 'errors',
});

const requestValidation = serverWorker('sendMailValidation', {
  event: 'sentValidateEmail',
  attempt: actions.sendMailValidationAttempt,
  ask: sendMailValidation,
  *success(reply): WorkerStep {
    yield put(actions.sendMailValidationSuccess(reply));
    // sendMailValidation has noted this on the device; here the running session learns it too.
    // storeMyProfile takes it back once the address is confirmed.
    yield put(updateSharedInfo({ requestedValidateEmail: true }));
  },
  failure: actions.sendMailValidationError,
  trouble: 'Error ocured while send email validation',
  toasts: 'all',
});

/**
 * A worker runs only for the action type it is registered with here. Loading and renewing the
 * profile have separate listeners, so they can overlap, which is why renewMyProfile checks
 * `isFetching` itself.
 */
export function* monprofilSaga(): SagaIterator {
  yield latestAction(actions.getMyProfile.type, loadMyProfile);
  yield latestAction(actions.renewMyProfile.type, renewMyProfile);
  yield latestAction(actions.getMyPictures.type, loadMyPictures);
  yield everyAction(actions.uploadPictures.type, sendPictures);
  yield orderedAction(actions.updateMyProfil.type, saveMyProfile);
  yield orderedAction(actions.updateMyAvatar.type, changeAvatar);
  yield everyAction(actions.deletePicture.type, removePicture);
  yield orderedAction(actions.setDefaultPicture.type, chooseMainPicture);
  yield orderedAction(actions.updateFirstname.type, changeFirstname);
  yield latestAction(actions.sendMailValidation.type, requestValidation);
}
