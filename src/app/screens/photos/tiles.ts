import type { Picture } from '@dmrdev/valtry';
import type { PickedPicture } from '@/app/hooks/use-image-picker';

/** A picture that lies on the device until the member saves. */
export interface NewPhoto extends PickedPicture {
  /** The tile that was tapped for it. */
  indexPhoto: number;
  /** The stored photo in whose place it comes. */
  idOldPhoto?: number;
  isMain?: boolean;
}

export type Tile = Picture | NewPhoto;

/** The tapped tile, and what it held then: the list can change before the member has decided. */
export interface Place {
  slot: number;
  held?: Tile;
}

export const isNew = (tile: Tile): tile is NewPhoto => 'uri' in tile;

export const addressOf = (tile: Tile) =>
  (isNew(tile) ? tile.uri : tile.thumbnail || tile.url) ?? '';

/** The photos in the order that the server will hold after saving. */
export function listTiles(stored: Picture[], picked: NewPhoto[]): Tile[] {
  const kept = stored.map(
    (photo) => picked.find(({ idOldPhoto }) => idOldPhoto === photo.id) ?? photo,
  );
  const tiles = [...kept, ...picked.filter((photo) => !kept.includes(photo))];
  const main = picked.find(({ isMain }) => isMain);
  return main ? [main, ...tiles.filter((tile) => tile !== main)] : tiles;
}

/** Takes the place of what the tapped tile held, or else comes last. */
export function place(picked: NewPhoto[], picture: PickedPicture, indexPhoto: number, held?: Tile) {
  if (held && isNew(held))
    return picked.map((photo) => (photo === held ? { ...photo, ...picture } : photo));
  return [...picked, { ...picture, indexPhoto, idOldPhoto: held?.id ?? undefined }];
}

export const withoutMain = (picked: NewPhoto[]) =>
  picked.map((photo) => ({ ...photo, isMain: false }));

export const withMain = (picked: NewPhoto[], main: NewPhoto) => [
  { ...main, isMain: true },
  ...withoutMain(picked.filter((photo) => photo !== main)),
];

/** One photo that others can see, or soon will, has to stay. */
export const hasOneVisible = (tiles: Tile[]) =>
  tiles.filter((tile) => !isNew(tile) && ['APPROVED', 'DEFAULT'].includes(tile.state ?? ''))
    .length === 1;

/** The tapped tiles' numbers, a free one in place of each that is taken; rising, as the server sorts by them. */
function numberTiles(added: NewPhoto[], storedCount: number) {
  const numbers: number[] = [];
  for (const { indexPhoto } of added) {
    let number = indexPhoto;
    if (numbers.includes(number)) for (number = storedCount; numbers.includes(number);) number++;
    numbers.push(number);
  }
  return numbers.sort((a, b) => a - b);
}

/** Each new picture under the key that tells the server where it goes. */
export function toPictureSlotMap(stored: Picture[], picked: NewPhoto[]) {
  const tiles = listTiles(stored, picked);
  const replaces = ({ idOldPhoto }: NewPhoto) => stored.some(({ id }) => id === idOldPhoto);
  const added = tiles
    .slice(1)
    .filter(isNew)
    .filter((photo) => !replaces(photo));
  const numbers = numberTiles(added, Math.max(stored.length, 1));

  function keyOf(photo: NewPhoto) {
    if (!replaces(photo)) return numbers[added.indexOf(photo)] ?? -1;
    return photo.isMain ? -photo.idOldPhoto! : photo.idOldPhoto! + 5;
  }
  return Object.fromEntries(
    picked.map((photo) => {
      const { name, uri, size, type } = photo;
      return [keyOf(photo), { name, uri, size, type }];
    }),
  );
}
