import { isAxiosError } from 'axios';

import type { UploadFile } from '@/platform/upload';
import { ENDPOINTS } from '../core/endpoints';
import { foldRetriable, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { briefly } from '../core/briefly';
import { buildParts } from '../core/multipart';
import { sendOrFind } from '../core/lost-answers';
import { sameId, type Id } from '../core/state/ids';
import { readStored } from '../core/stored-session';
import type { Picture } from '../members/pictures';
import { getProfilMedias } from '../members/requests';
import { getMyProfile } from './requests';
import { SAVED } from './saved-changes';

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

/** The same for the store: what the server took without an answer needn't be sent again. */
export const sendMyPictures = (
  files: PhotoSlots,
  blur: '0' | '1',
  exif?: Record<string, unknown>,
): Promise<ApiResponse | Failure> =>
  sendOrFind('photos', () => uploadPictures(files, blur, exif), {
    findDone: takeStock(files, blur),
  });

/** Gives a way to find out later whether these were taken: as many photos must be new as were sent. */
function takeStock(files: PhotoSlots, blur: '0' | '1') {
  const { length } = Object.values(files).filter(Boolean);
  // The photos needn't wait for it.
  const stock = length ? briefly(getMyPictures).catch(() => undefined) : undefined;
  return async (): Promise<ApiResponse | undefined> => {
    if (!length) {
      const { photoPrivate } = await getMyProfile(await readUuid());
      return photoPrivate === (blur === '1') ? SAVED : undefined;
    }
    const [before, now] = [await stock, await getMyPictures()];
    const isNew = ({ id, state }: Picture) =>
      state !== 'REFUSED' && !before?.some((known) => sameId(known.id, id));
    return before && now.filter(isNew).length >= length ? UPLOADED_SOON : undefined;
  };
}

const readUuid = async () => (await readStored('uuid')) ?? '';
const getMyPictures = async () => getProfilMedias(await readUuid());

/** A photo that the server no longer has is deleted, whatever it answered. */
export const deletePicture = (pictureId: Id): Promise<ApiResponse | Failure> =>
  sendOrFind(
    `photo ${pictureId}`,
    () => send(ENDPOINTS.PROFIL.MEDIAS_DELETE, { path: { pictureId } }),
    {
      refusesDone: true,
      findDone: async () =>
        (await getMyPictures()).some(({ id }) => sameId(id, pictureId)) ? undefined : {},
    },
  );

export const setDefaultPicture = (pictureId: Id): Promise<ApiResponse | Failure> =>
  sendOrFind(
    'main photo',
    () => send(ENDPOINTS.PROFIL.MEDIAS_MAIN, { path: { pictureId }, json: {} }),
    {
      async findDone() {
        const [main] = await getMyPictures();
        return sameId(main?.id, pictureId) ? SAVED : undefined;
      },
    },
  );

/** The same request, for callers that handle a failure themselves. */
export const updateMyAvatar = (pictureId: Id) =>
  send(ENDPOINTS.PROFIL.MEDIAS_MAIN, { path: { pictureId } });
