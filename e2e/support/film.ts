import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import sharp from 'sharp';

import { test } from '../fixtures';
import { PHOTOS } from './sign-up';

/** In the astronaut's photo: the part that the camera sees, and the centres of the eyes. */
const VIEW = { left: 64, top: 0, width: 320, height: 240 };
const EYES = [
  [203.4, 101],
  [246.9, 103.5],
];

const lid = ([x, y]: number[]) => `<g transform="translate(${x} ${y}) rotate(3)">
  <ellipse rx="13" ry="7" fill="#cfa98c" filter="url(#soft)"/>
  <path d="M-10 1 Q0 6 10 1" fill="none" stroke="#3a2a1c" stroke-width="1.6" stroke-linecap="round"/></g>`;
const LIDS = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="480" viewBox="${Object.values(VIEW).join(' ')}">
  <filter id="soft"><feGaussianBlur stdDeviation="1"/></filter>${EYES.map(lid).join('')}</svg>`;

/** Chromium's camera plays an .mjpeg file, which is JPEGs end to end: 30 a second, in a loop. */
export async function writeFilm(file: string, { blinks }: { blinks: boolean }) {
  const open = await sharp(PHOTOS.astronaut).extract(VIEW).resize(640, 480).jpeg().toBuffer();
  const shut = await sharp(open)
    .composite([{ input: Buffer.from(LIDS) }])
    .jpeg()
    .toBuffer();
  const frames = [...Array(45).fill(open), ...Array(30).fill(blinks ? shut : open)];
  await writeFile(file, Buffer.concat(frames));
}

/** Of one loop, in seconds. */
export const FILM_LENGTH = 2.5;

/** `film` is the file that the camera plays. It is read whenever the camera opens. */
export const testWithCamera = test.extend<object, { film: string }>({
  film: [
    // eslint-disable-next-line no-empty-pattern -- the runner reads a fixture's needs from it
    async ({}, use) => {
      const folder = await mkdtemp(join(tmpdir(), 'film-'));
      const film = join(folder, 'camera.mjpeg');
      await writeFilm(film, { blinks: false });
      await use(film);
      await rm(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    ({ launchOptions: { args = [], ...options }, film }, use) =>
      use({ ...options, args: [...args, `--use-file-for-fake-video-capture=${film}`] }),
    { scope: 'worker' },
  ],
});
