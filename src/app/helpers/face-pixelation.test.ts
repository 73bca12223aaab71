import sharp, { type Sharp } from 'sharp';
import { zlibSync } from 'fflate';

import { findFaces } from '@/platform/faces';

import { decodePNG } from './face-pixelation-decode-png';
import { detectAndPixelateFaces } from './face-pixelation-detect';

jest.mock('@/platform/faces', () => ({ findFaces: jest.fn() }));
jest.mock('@/platform/pictures', () => ({
  resizePicture: async (uri: string) => ({ uri, width: 1080, height: 720 }),
  readShrunkPart: () => Promise.reject(new Error('No colours')),
}));

const toColours = (grid: ReturnType<typeof decodePNG>) =>
  grid.flat().flatMap(({ r, g, b }) => [r, g, b]);
const base64 = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');

test.each([
  ['colour', (picture: Sharp) => picture.removeAlpha()],
  ['colour with alpha', (picture: Sharp) => picture.ensureAlpha()],
  ['grey', (picture: Sharp) => picture.removeAlpha().toColourspace('b-w')],
])('a picture in %s is read as another decoder reads it', async (_, convert) => {
  const photo = sharp('e2e/photos/astronaut.png').resize(12, 40, { fit: 'fill' });
  const png = await convert(photo).png({ adaptiveFiltering: true }).toBuffer();
  const expected = await sharp(png).removeAlpha().toColourspace('srgb').raw().toBuffer();
  expect(toColours(decodePNG(base64(png), 12, 40))).toEqual([...expected]);
});

function greyPng(width: number, lines: number[][]) {
  const chunk = (type: string, data: number[]) => [
    0,
    0,
    0,
    data.length,
    ...Buffer.from(type),
    ...data,
    0,
    0,
    0,
    0,
  ];
  return base64(
    Uint8Array.from([
      ...Array(8).fill(0),
      ...chunk('IHDR', [0, 0, 0, width, 0, 0, 0, lines.length, 8, 0, 0, 0, 0]),
      ...chunk('IDAT', [...zlibSync(Uint8Array.from(lines.flat()))]),
    ]),
  );
}

test.each([
  [0, [10, 200]],
  [1, [10, 210]],
  [2, [110, 250]],
  [3, [60, 255]],
  [4, [110, 250]],
  [7, [10, 200]],
])('filter %i is undone', (filter, expected) => {
  const png = greyPng(2, [
    [0, 100, 50],
    [filter, 10, 200],
  ]);
  expect(decodePNG(png, 2, 2)[1].map(({ g }) => g)).toEqual(expected);
});

test('boxes are brought inside the photo, tiny ones dropped, and none stays uncovered', async () => {
  jest.mocked(findFaces).mockResolvedValue([
    { x: -20, y: 10.4, width: 100, height: 200 },
    { x: 1020, y: 0, width: 100, height: 60 },
    { x: 1075, y: 0, width: 100, height: 100 },
  ]);
  const { faces } = await detectAndPixelateFaces('file:///photo.jpg');
  expect(faces).toMatchObject([
    { x: 0, y: 10, width: 100, height: 200, pixelHeight: 12 },
    { x: 1020, width: 60, pixelHeight: 6 },
  ]);
  expect(toColours(faces[1].pixelColors)).toEqual(Array(6 * 6 * 3).fill(128));
});
