import { isAxiosError } from 'axios';

import type { UploadFile } from '@/platform/upload';
import { ENDPOINTS } from '../core/endpoints';
import { fold, foldRetriable, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { buildParts } from '../core/multipart';
import { sameId, type Id } from '../core/state/ids';
import { readStored } from '../core/stored-session';
import type { Picture } from '../members/pictures';
import { getProfilMedias } from '../members/requests';

/**
 * New photos by slot. "-1" takes the first place; "0" to "5" are cells of the grid; "-" with a
 * photo's id replaces that photo and takes the first place, its id plus 5 only replaces it.
 */
export type PhotoSlots =
  Readonly<Record<string, UploadFile | undefined>> | readonly (UploadFile | undefined)[];

/** `blur` "1" shows the member's photos with blurred faces. */
export const uploadPictures = (
  files: PhotoSlots,
  blur?: '0' | '1' | '',
  exif: Record<string, unknown> = {},
): Promise<ApiResponse | Failure> =>
  buildParts([
    ...Object.entries(files).map(([slot, file]): [string, unknown] => [`pictures[${slot}]`, file]),
    ['photo_blurred', blur || undefined],
    ...Object.entries(exif),
  ])
    .then((form) => send(ENDPOINTS.PROFIL.UPLOAD_PHOTO, { form }))
    .catch((failure) => (isTimeout(failure) ? UPLOADED_SOON : foldRetriable(failure)));

/** The server has the photos by then and still works on them. */
export const UPLOADED_SOON = { success: { message: 'photos_add_in_moment' } };
const isTimeout = (failure: unknown) =>
  isAxiosError(failure) && failure.message.includes('timeout');

/** Whether the server has a photo of the member that isn't among these. */
export const hasNewPicture = (uuid: Id, known: Picture[]) =>
  getProfilMedias(uuid).then(
    (pictures) => pictures.some(({ id }) => !known.some((one) => one.id === id)),
    () => false,
  );

/** A photo that the server no longer has is deleted, whatever it answered. */
export const deletePicture = (pictureId: Id): Promise<ApiResponse | Failure> =>
  send(ENDPOINTS.PROFIL.MEDIAS_DELETE, { path: { pictureId } }).catch(async (failure) =>
    (await isGone(pictureId)) ? {} : fold(failure),
  );

const isGone = async (pictureId: Id) =>
  getProfilMedias((await readStored('uuid')) ?? '').then(
    (pictures) => !pictures.some(({ id }) => sameId(id, pictureId)),
    () => false,
  );

export const setDefaultPicture = (pictureId: Id) =>
  send(ENDPOINTS.PROFIL.MEDIAS_MAIN, { path: { pictureId }, json: {} }).catch(fold);

/** The same request, for callers that handle a failure themselves. */
export const updateMyAvatar = (pictureId: Id) =>
  send(ENDPOINTS.PROFIL.MEDIAS_MAIN, { path: { pictureId } });
