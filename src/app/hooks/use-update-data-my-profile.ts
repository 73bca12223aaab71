import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearUploadPictures,
  getMyPictures,
  getMyProfile,
  type ApplicationState,
} from '@dmrdev/valtry';
import { readSession } from '@dmrdev/valtry/core/stored-session';
import { storage } from '@/platform/storage';

import { deleteImagePickerTempFiles } from '../helpers/picture-copies';
import { useOnChange } from './use-on-change';
import { useRequestDone } from './use-request-done';

/** Keeps the member's own profile and pictures loaded, and fresh after a change of the pictures. */
export function useUpdateDataMyProfile() {
  const dispatch = useDispatch();
  const queries = useQueryClient();
  const { monprofil, photos, isFetching, isFetchingMedias } = useSelector(
    (state: ApplicationState) => state.monprofil,
  );
  const upload = useSelector((state: ApplicationState) => state.uploadProfilPicture);
  const hasAskedForPictures = useRef(false);

  async function reload(isPicturesOnly: boolean) {
    const session = await readSession(storage);
    if (!session) return;
    // Also while a load runs: it may have been answered before the change.
    if (!isPicturesOnly) dispatch(getMyProfile(session.uuid));
    dispatch(getMyPictures(session.uuid));
  }

  function forgetShownProfile() {
    for (const key of ['profilePhoto', 'profile'])
      void queries.invalidateQueries({ queryKey: [key] });
  }

  function refresh() {
    void reload(false);
    forgetShownProfile();
  }

  useRequestDone('deletedPicture', ({ data }) => data && refresh());
  useRequestDone('setDefaultProfilPicture', ({ success }) => success && refresh());
  useOnChange(isFetching, (wasFetching) => {
    if (!wasFetching || isFetchingMedias || photos.length || hasAskedForPictures.current) return;
    hasAskedForPictures.current = true;
    void reload(true);
  });
  useOnChange(upload.isFetching, (wasFetching) => {
    if (!wasFetching || upload.error) return;
    dispatch(clearUploadPictures());
    void deleteImagePickerTempFiles();
    refresh();
  });
  useOnChange(monprofil?.faceVerified, (wasVerified) => {
    if (wasVerified === false && monprofil?.faceVerified) forgetShownProfile();
  });
}
