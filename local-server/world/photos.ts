import { createHmac, randomBytes } from 'node:crypto';

import type { PhotoReply } from '../types';
import type { Member, Photo } from './member';
import type { World } from './world';

/** The size of drawn portraits, where their faces are, and the square that thumbnails show. */
export const PORTRAIT = {
  width: 900,
  height: 1200,
  face: { x: 280, y: 440, w: 340, h: 340 },
  thumbnail: { x: 50, y: 290, w: 800, h: 800 },
};

/** Another member sees private photos blurred until they are shown to them. */
export function seesBlurred(world: World, owner: Member, viewer: Member): boolean {
  if (!owner.photoPrivate || owner.uuid === viewer.uuid) return false;
  return !world.threadBetween(owner.uuid, viewer.uuid)?.revealedBy.has(owner.uuid);
}

const SECRET = randomBytes(32);

/** Part of a clear photo's address, so that it can't be guessed from the blurred one. */
export const clearKey = (id: number) =>
  createHmac('sha256', SECRET).update(String(id)).digest('hex').slice(0, 24);

export function photoReply(photo: Photo, blurred: boolean): PhotoReply {
  const path = `/media/photos/${photo.id}`;
  const clear = `${path}/${clearKey(photo.id)}`;
  const { width, height, face } = photo.size ? wholePicture(photo.size) : PORTRAIT;
  return {
    id: photo.id,
    url: blurred ? `${path}/blurred.png` : `${clear}/whole.png`,
    thumbnail: blurred ? `${path}/blurred-face.png` : `${clear}/face.png`,
    state: photo.state,
    crop_region: { ow: width, oh: height, ...face },
    is_blurred: blurred ? 1 : 0,
    origin_blurred: `${path}/blurred.png`,
    thumb_blurred: `${path}/blurred-face.png`,
  };
}

export const mainPhoto = (member: Member): Photo | undefined =>
  member.photos.find(({ state }) => state === 'APPROVED');

export function findPhoto(world: World, id: number): { owner: Member; photo: Photo } | undefined {
  for (const owner of world.members.values()) {
    const photo = owner.photos.find((one) => one.id === id);
    if (photo) return { owner, photo };
  }
  return undefined;
}

/** The middle square of an uploaded picture. */
export function wholePicture({ width, height }: { width: number; height: number }) {
  const side = Math.min(width, height);
  const face = {
    x: Math.round((width - side) / 2),
    y: Math.round((height - side) / 3),
    w: side,
    h: side,
  };
  return { width, height, face };
}
