/*
 * Makes the PNG files for photos and flags and keeps them in memory. A photo comes from the
 * member's own upload if it has data and is otherwise drawn as a portrait; both ways give a sharp
 * pipeline, which `photoPicture` then encodes or blurs. Everything passes through `keep`, whose
 * name for a picture must contain whatever changes its pixels, or one version would be served for
 * another.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';

import sharp from 'sharp';

import type { Member, Photo } from '../world/member';
import { PORTRAIT, wholePicture } from '../world/photos';
import { drawPortrait } from './portrait';

const MOST_KEPT = 3000;
/**
 * Holds promises rather than finished buffers, so requests that arrive during a drawing share it.
 */
const kept = new Map<string, Promise<Buffer>>();

/** Draws each picture once; the oldest goes when there are too many. */
function keep(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const known = kept.get(name);
  if (known) return known;
  const drawn = draw();
  kept.set(name, drawn);
  // A failure is forgotten, so the next request tries again; the present callers still get the
  // error.
  drawn.catch(() => kept.delete(name));
  // The first key is the one drawn longest ago. Being asked for again does not move a picture back
  // in the line.
  if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value as string);
  return drawn;
}

export interface Version {
  /** Only the square around the face. */
  face: boolean;
  blurred: boolean;
  width?: number;
}

/** Few pixels hold no secret: a blurred copy is made of a picture this wide. */
const BLURRED_WIDTH = 14;

export function photoPicture(owner: Member, photo: Photo, version: Version): Promise<Buffer> {
  const { face, blurred, width = face ? 600 : 900 } = version;
  return keep(`photo ${photo.id} ${face} ${blurred} ${width}`, async () => {
    const plain = await (photo.data ? resized : drawn)(
      owner,
      photo,
      face,
      blurred ? BLURRED_WIDTH : width,
    );
    if (!blurred) return plain.png({ compressionLevel: 7 }).toBuffer();
    // Encoded and opened again because a sharp pipeline resizes only once: a second `resize` would
    // replace the shrinking to 14 pixels.
    const small = await plain.png().toBuffer();
    // A blurred copy is at most 480 wide: 256 stays 256, and the default of 900 becomes 480.
    return sharp(small)
      .resize({ width: Math.min(width, 480), kernel: 'cubic' })
      .blur(10)
      .png()
      .toBuffer();
  });
}

async function resized(_owner: Member, photo: Photo, face: boolean, width: number) {
  const picture = sharp(photo.data);
  // The face is cut out before resizing, in the photo's own pixels. Without a known size the whole
  // photo is used.
  if (face && photo.size) {
    const { x, y, w, h } = wholePicture(photo.size).face;
    picture.extract({ left: x, top: y, width: w, height: h });
  }
  // A photo narrower than the wished width keeps its size.
  return picture.resize({ width, withoutEnlargement: true });
}

/** Drawings are made at the size asked for, which is much quicker than shrinking a big one. */
async function drawn(owner: Member, photo: Photo, face: boolean, width: number) {
  const { x, y, w, h } = face
    ? PORTRAIT.thumbnail
    : { x: 0, y: 0, w: PORTRAIT.width, h: PORTRAIT.height };
  // The height follows the proportions of the view box: a part of 300 by 400 drawn 600 wide
  // becomes 800 high.
  const frame = `<svg width="${width}" height="${(width * h) / w}" viewBox="${x} ${y} ${w} ${h}" `;
  const drawing = await drawPortrait(owner, photo);
  // `replace` with a string changes only the first match, the outer svg tag, and leaves the
  // avatar's nested one alone.
  return sharp(Buffer.from(drawing.replace('<svg ', frame)));
}

const flagsFolder = path.dirname(require.resolve('country-flag-icons/package.json'));
const FLAG_WIDTH = 96;

export function flagPicture(country: string, isRound: boolean, width = FLAG_WIDTH) {
  return keep(`flag ${country} ${isRound} ${width}`, async () => {
    const folder = isRound ? '1x1' : '3x2';
    const drawing = await readFile(path.join(flagsFolder, folder, `${country}.svg`));
    // The higher density renders the SVG with more pixels before it is resized, which keeps its
    // edges crisp.
    const flag = sharp(drawing, { density: 300 }).resize({ width });
    if (isRound) {
      const disc = `<svg width="${width}" height="${width}"><circle cx="50%" cy="50%" r="50%"/></svg>`;
      // 'dest-in' keeps the flag only where the disc covers it, so the corners turn transparent.
      flag.composite([{ input: Buffer.from(disc), blend: 'dest-in' }]);
    }
    return flag.png().toBuffer();
  });
}

/** Stands beside "no matter" in the list of origins. */
export const anyCountryPicture = () =>
  keep('any country', () => {
    const globe = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="64">
      <rect width="96" height="64" fill="#dfe8ee"/>
      <g fill="none" stroke="#5b7f95" stroke-width="3"><circle cx="48" cy="32" r="20"/>
      <ellipse cx="48" cy="32" rx="9" ry="20"/><path d="M28 32H68"/></g></svg>`;
    return sharp(Buffer.from(globe)).png().toBuffer();
  });
