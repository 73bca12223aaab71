/*
 * Keeps the member's photos while they are being edited: the stored ones from the Redux store,
 * overlaid with local picks and a local choice of mode. `listTiles` merges the photos into one
 * grid, and `save` sends picks and mode in one upload. When it succeeds the picks are cleared;
 * when it is refused they stay, so that saving can be tried again.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  deletePicture,
  displayError,
  resetDeletePictureState,
  resetSetDefaultPictureState,
  setDefaultPicture,
  uploadPictures,
  type ApplicationState,
} from '@dmrdev/valtry';
import type { PickedPicture } from '@/app/hooks/use-image-picker';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { useRequestDone } from '@/app/hooks/use-request-done';

import {
  isNew,
  listTiles,
  place,
  toPictureSlotMap,
  withMain,
  withoutMain,
  type NewPhoto,
  type Place,
  type Tile,
} from './tiles';

/** These two requests still say that they run after they have failed. */
const selectIsChanging = ({ deletedPicture, setDefaultProfilPicture }: ApplicationState) =>
  [deletedPicture, setDefaultProfilPicture].some(({ isFetching, error }) => isFetching && !error);

export type MyPhotos = ReturnType<typeof useMyPhotos>;

/** Stored photos are deleted and made main at once. New pictures and the mode wait for `save`. */
export function useMyPhotos() {
  const dispatch = useDispatch();
  const stored = useSelector((state: ApplicationState) => state.monprofil.photos);
  const isPrivate = useSelector((state: ApplicationState) =>
    Boolean(state.monprofil.monprofil.photoPrivate),
  );
  const isUploading = useSelector(
    (state: ApplicationState) => state.uploadProfilPicture.isFetching,
  );
  const upload = useOwnRequest('uploadProfilPicture');
  const isChanging = useSelector(selectIsChanging);
  const [picked, setPicked] = useState<NewPhoto[]>([]);
  // Undefined until the member makes a choice; till then the server's value shows through.
  const [chosenMode, setIsBlur] = useState<boolean>();
  const isBlur = chosenMode ?? isPrivate;
  const tiles = listTiles(stored, picked);
  // A changed mode counts only when there are stored photos. With none, at least one pick is
  // needed before anything is sent.
  const hasChanges = picked.length > 0 || (isBlur !== isPrivate && stored.length > 0);

  // Once the server's mode changes, the local choice is dropped and the switch follows the server
  // again.
  useOnChange(isPrivate, () => setIsBlur(undefined));
  // A pick still flagged as main would go on standing first in the grid after a stored photo has
  // become main, so the flag is taken off all picks.
  useRequestDone('setDefaultProfilPicture', ({ success }) => success && setPicked(withoutMain));

  function makeMain(tile: Tile) {
    // The tile must be the very object held in `picked`, as `withMain` compares by identity; a
    // copy would be added as a second picture.
    if (isNew(tile)) return setPicked(withMain(picked, tile));
    dispatch(resetSetDefaultPictureState());
    dispatch(setDefaultPicture(tile.id!));
  }

  function remove(tile: Tile) {
    if (isNew(tile)) return setPicked(picked.filter((photo) => photo !== tile));
    dispatch(resetDeletePictureState());
    dispatch(deletePicture(tile.id!));
  }

  /** Gives how it ended, or nothing when there was nothing to send. */
  async function save(): Promise<'taken' | 'refused' | undefined> {
    if (isUploading) return undefined;
    if (!hasChanges) {
      dispatch(displayError('you_not_add_photo'));
      if (!stored.length) setIsBlur(false);
      return undefined;
    }
    // Empty when only the mode has changed; the request then carries no picture, just the mode.
    const files = toPictureSlotMap(stored, picked);
    const { error } = await upload.send(uploadPictures(files, isBlur ? '1' : '0'));
    if (error) return 'refused';
    setPicked([]);
    return 'taken';
  }

  return {
    tiles,
    picked,
    /** The confidential mode as the server holds it, and as the switch shows it. */
    isPrivate,
    isBlur,
    setIsBlur,
    hasChanges,
    isUploading,
    isChanging,
    // `held` is what the tile showed when it was tapped, so a grid that has shifted since doesn't
    // change which photo is replaced.
    put: (picture: PickedPicture, { slot, held }: Place) =>
      setPicked(place(picked, picture, slot, held)),
    makeMain,
    remove,
    save,
  };
}
