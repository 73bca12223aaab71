/** Draws the icons of both brands from the app mark: `tsx scripts/icons/app-icons.ts`. */
import { mkdirSync } from 'node:fs';
import path from 'node:path';

import sharp from 'sharp';

import { first } from '../../src/app/icons/outlines/first';

const SIZE = 1024;
const TONES = { selvane: ['#7BB783', '#488450'], vindara: ['#437889', '#192D33'] };
const mark = first.appMark.replace(/^\S+ \S+ /, '');

/** The mark in white, `share` of the canvas wide. */
const drawMark = (share: number) => {
  const scale = (SIZE * share) / 100;
  const inset = (SIZE * (1 - share)) / 2;
  return `<path fill="#fff" fill-rule="evenodd" transform="translate(${inset} ${inset}) scale(${scale})" d="${mark}"/>`;
};

const write = (file: string, content: string, size = SIZE) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${content}</svg>`,
    ),
  )
    .resize(size)
    .png({ compressionLevel: 9 })
    .toFile(file);

for (const [brand, [light, deep]] of Object.entries(TONES)) {
  const folder = path.join('assets', brand);
  mkdirSync(folder, { recursive: true });
  const ground = `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient><rect width="100%" height="100%" fill="url(#g)"/>`;
  void write(path.join(folder, 'icon.png'), ground + drawMark(0.62));
  void write(path.join(folder, 'icon-foreground.png'), drawMark(0.46));
  // Android keeps only the outline of this one, and tints it.
  void write(path.join(folder, 'icon-notification.png'), drawMark(1), 96);
}
