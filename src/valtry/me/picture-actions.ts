/*
 * Defines the actions for photos: loading those of a member or one's own, uploading, deleting,
 * choosing the default one and showing the gallery. As with the profile actions, a table of names
 * is bound to `action`, and work for the server has a plain action, an attempt, a success and a
 * failure. Uploading, deleting and choosing a default also have an action that clears their state.
 */
import { actionsOf, failed, fetching, nameTable } from '../core/state/action';
import type { Picture } from '../members/pictures';
import type { PhotoSlots } from './picture-requests';

export const PictureActionsTypes = nameTable(
  'GET_PICTURES_ATTEMPT',
  'GET_PICTURES_SUCCESS',
  'GET_PICTURES_FAIL',
  'GET_PICTURES',
  'GET_MY_PICTURES_ATTEMPT',
  'GET_MY_PICTURES_SUCCESS',
  'GET_MY_PICTURES_FAIL',
  'GET_MY_PICTURES',
  'UPLOAD_PICTURES_ATTEMPT',
  'UPLOAD_PICTURES_SUCCESS',
  'UPLOAD_PICTURES_FAIL',
  'UPLOAD_PICTURES',
  'CLEAR_UPLOAD_PICTURES',
  'DELETE_PICTURE_ATTEMPT',
  'DELETE_PICTURE_SUCCESS',
  'DELETE_PICTURE_FAIL',
  'DELETE_PICTURE',
  'SET_DEFAULT_PICTURE_ATTEMPT',
  'SET_DEFAULT_PICTURE_SUCCESS',
  'SET_DEFAULT_PICTURE_FAIL',
  'SET_DEFAULT_PICTURE',
  'SHOW_GALLERY',
  'RESET_SET_DEFAULT_PICTURE_STATE',
  'RESET_DELETE_PICTURE_STATE',
);

const action = actionsOf(PictureActionsTypes);
/**
 * Shared by both loading successes, which put the list under `pictures`.
 */
const withPictures = (pictures: Picture[]) => ({ pictures });

export const getPictures = action('GET_PICTURES', (uuid: number | string) => ({ uuid }));
export const getPicturesAttempt = action('GET_PICTURES_ATTEMPT', fetching);
export const getPicturesSuccess = action('GET_PICTURES_SUCCESS', withPictures);
export const getPicturesError = action('GET_PICTURES_FAIL', failed);

/**
 * Takes and brings the same as `getPictures`; only the type keeps one's own photos apart from
 * those of the member being looked at.
 */
export const getMyPictures = action('GET_MY_PICTURES', (uuid: number | string) => ({ uuid }));
export const getMyPicturesAttempt = action('GET_MY_PICTURES_ATTEMPT', fetching);
export const getMyPicturesSuccess = action('GET_MY_PICTURES_SUCCESS', withPictures);
export const getMyPicturesError = action('GET_MY_PICTURES_FAIL', failed);

/** Without `files` only `blur` changes: "1" blurs the faces on the photos. */
export const uploadPictures = action(
  'UPLOAD_PICTURES',
  (files: PhotoSlots, blur: '0' | '1', exif?: Record<string, unknown>) => ({ files, blur, exif }),
);
export const uploadPicturesAttempt = action('UPLOAD_PICTURES_ATTEMPT', fetching);
/**
 * One flag under two names: false gives both `data` and `success` as false.
 */
export const uploadPicturesSuccess = action('UPLOAD_PICTURES_SUCCESS', (data: boolean) => ({
  data,
  success: data,
}));
/**
 * Doesn't use `failed` as the other failures here do, since this one carries a `success` field
 * too.
 */
export const uploadPicturesError = action('UPLOAD_PICTURES_FAIL', (error: string) => ({
  error,
  success: '',
}));
export const clearUploadPictures = action('CLEAR_UPLOAD_PICTURES');

export const deletePicture = action('DELETE_PICTURE', (id: number | string) => ({ id }));
export const deletePictureAttempt = action('DELETE_PICTURE_ATTEMPT', fetching);
/**
 * `data` has the type of the id that `deletePicture` takes, not that of a flag.
 */
export const deletePictureSuccess = action('DELETE_PICTURE_SUCCESS', (data: number | string) => ({
  data,
}));
export const deletePictureError = action('DELETE_PICTURE_FAIL', failed);
export const resetDeletePictureState = action('RESET_DELETE_PICTURE_STATE');

export const setDefaultPicture = action('SET_DEFAULT_PICTURE', (id: number | string) => ({ id }));
export const setDefaultPictureAttempt = action('SET_DEFAULT_PICTURE_ATTEMPT', fetching);
/**
 * `id` may be left out, so a handler must be ready for a success that names no picture.
 */
export const setDefaultPictureSuccess = action(
  'SET_DEFAULT_PICTURE_SUCCESS',
  (success: boolean, id?: number | string) => ({ success, id }),
);
export const setDefaultPictureError = action('SET_DEFAULT_PICTURE_FAIL', failed);
export const resetSetDefaultPictureState = action('RESET_SET_DEFAULT_PICTURE_STATE');

/**
 * The index is required even when `open` is false.
 */
export const showGallery = action('SHOW_GALLERY', (open: boolean, initialPictureIndex: number) => ({
  open,
  initialPictureIndex,
}));
