import type { PickedPicture } from '@/app/hooks/use-image-picker';

/** The photos gathered so far, the main one first, and the confidential mode. */
export interface ParamPhotos {
  data: PickedPicture[];
  /** The mode's switch is offered. */
  showBlurParam?: boolean;
  isBlurParam?: boolean;
}

/** In place of the slot's photo; one for an empty slot takes the first that is free. */
export const putIn = <Photo>(photos: Photo[], slot: number, photo: Photo) => [
  ...photos.slice(0, slot),
  photo,
  ...photos.slice(slot + 1),
];

export const takeOut = <Photo>(photos: Photo[], slot: number) =>
  photos.filter((_, i) => i !== slot);

export const putFirst = <Photo>(photos: Photo[], slot: number) => [
  photos[slot],
  ...takeOut(photos, slot),
];

/** The server knows the main photo by the key -1. */
export const toPhotoSlotMap = (photos: PickedPicture[]) =>
  Object.fromEntries(
    photos.map(({ name, uri, size, type }, slot) => [slot || -1, { name, uri, size, type }]),
  );
