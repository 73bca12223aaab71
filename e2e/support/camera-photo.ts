import { expect } from '@playwright/test';
import sharp from 'sharp';

import type { RunningServer } from '../../local-server/start';

/** Upright, though its pixels lie on their side; it tells where it was taken, and with what. */
export const takeCameraPhoto = async () => ({
  name: 'IMG_2041.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp('e2e/photos/rocket.jpg')
    .withExif({
      IFD0: { Make: 'A phone', Artist: 'A name' },
      IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '24/1 28/1 0/1' },
    })
    .withMetadata({ orientation: 6 })
    .toBuffer(),
});

/** The last file that the server keeps is that photo, upright by its pixels and silent. */
export async function expectSilentPhoto({ world }: RunningServer) {
  const { data } = [...world.files.values()].at(-1)!;
  const { width, height, ...photo } = await sharp(data).metadata();
  expect([width, height]).toEqual([427, 640]);
  expect(photo).not.toHaveProperty('exif');
  expect(photo).not.toHaveProperty('xmp');
}
