/*
 * Shows, uploads, deletes and reorders the photos of a profile. The array on the member is both
 * store and order, with the main photo at the front, so the routes work by moving entries within
 * it. An upload is converted by `readPhoto` and then put where the app asked by `place`; a file
 * that cannot be read is reported in `failed` without stopping the others.
 */
import sharp from 'sharp';

import { isUpload, type UploadedFile } from '../http/form';
import { Refusal } from '../http/refusal';
import type { PhotoReply } from '../types';
import type { Member, Photo } from '../world/member';
import { photoReply, seesBlurred } from '../world/photos';
import { say } from '../world/texts';
import type { World } from '../world/world';
import { done, type Area } from './area';

type WithId = { Params: { id: string } };
type Upload = { Body: { pictures?: Record<string, UploadedFile>; photo_blurred?: string } };

const MOST_PHOTOS = 6;

export const photoArea: Area = (app, world) => {
  app.get<{ Params: { uuid: string } }>('/v4/photos/:uuid', ({ member, params }) => {
    const owner = world.member(params.uuid);
    if (!owner) throw new Refusal(404, 'error_invalid_photo');
    const isOwn = owner.uuid === member.uuid;
    const blurred = seesBlurred(world, owner, member);
    // Owners see their photos in every state, other members only the approved ones.
    const shown = owner.photos.filter(({ state }) => isOwn || state === 'APPROVED');
    const PICTURES: PhotoReply[] = shown.map((photo) => photoReply(photo, blurred));
    return { CONTENT: { PICTURES } };
  });

  app.post<Upload>('/v4/photos/upload', async ({ member, body }) => {
    const failed: string[] = [];
    const sent = Object.entries(body.pictures ?? {}).filter(([, file]) => isUpload(file));
    // One at a time and in order, because each placed photo shifts the positions the next one
    // works with.
    for (const [slot, file] of sent) {
      const photo = await readPhoto(world, file);
      if (photo) place(member, slot, photo);
      else failed.push('error_invalid_photo');
    }
    // Trimmed once, after all are placed. A seventh photo put in front pushes the last one out.
    // `Math.min` matters because setting a greater length would stretch the array with empty
    // entries.
    member.photos.length = Math.min(member.photos.length, MOST_PHOTOS);
    // Leaving the field out keeps the present setting; of the values sent, only 1 makes the photos
    // private.
    if (body.photo_blurred !== undefined) member.photoPrivate = Number(body.photo_blurred) === 1;
    const message = say(member.language, sent.length === 1 ? 'photoAdded' : 'photosAdded');
    return { success: { message, failed } };
  });

  app.delete<WithId>('/v4/photos/single/:id', ({ member, params }) => {
    member.photos.splice(indexOf(member, params.id), 1);
    return done(say(member.language, 'photoDeleted'));
  });

  app.put<WithId>('/v4/photos/main/:id', ({ member, params }) => {
    // The photo is taken out before it is put in front, so the others keep their order and none is
    // doubled.
    member.photos.unshift(...member.photos.splice(indexOf(member, params.id), 1));
    return done(say(member.language, 'photoMain'));
  });
};

/**
 * Throws instead of returning -1, which `splice` would read as the last photo.
 */
function indexOf(member: Member, id: string): number {
  const index = member.photos.findIndex((photo) => photo.id === Number(id));
  if (index < 0) throw new Refusal(404, 'error_invalid_photo');
  return index;
}

async function readPhoto(world: World, file: UploadedFile): Promise<Photo | undefined> {
  try {
    // `rotate` without an angle turns the picture as its orientation tag says. This is needed
    // because the new JPEG does not carry that tag along. Smaller pictures are not enlarged.
    const picture = sharp(file.data).rotate().resize(1600, 1600, {
      fit: 'inside',
      withoutEnlargement: true,
    });
    const { data, info } = await picture.jpeg().toBuffer({ resolveWithObject: true });
    const size = { width: info.width, height: info.height };
    // The id is drawn only after the conversion has succeeded, and the size is that of the
    // converted picture.
    return { id: world.nextPhotoId(), state: 'APPROVED', data, size };
  } catch {
    return undefined;
  }
}

/**
 * The app names where a photo goes: "-1" in front, "-<id>" in front instead of that photo, 0 to 5
 * a free place, a greater number (id + 5) instead of that photo.
 */
function place(member: Member, slot: string, photo: Photo) {
  const { photos } = member;
  const key = Number(slot);
  // Both forms lead back to a photo id: "-7" and "12" each mean photo 7. From 0 to 5 the result is
  // not used. If the id is not found, a negative slot still puts the photo in front, and a greater
  // one adds it at the end.
  const replaced = photos.findIndex(({ id }) => id === (key < 0 ? -key : key - 5));
  if (key < 0) {
    if (replaced >= 0) photos.splice(replaced, 1);
    photos.unshift(photo);
  } else if (key > 5 && replaced >= 0) photos[replaced] = photo;
  else photos.push(photo);
}
