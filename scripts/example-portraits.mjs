/** Writes the three portraits that show what a good photo is to assets/. Run it to change them. */
import { Buffer } from 'node:buffer';

import { avataaars } from '@dicebear/collection';
import { createAvatar } from '@dicebear/core';
import sharp from 'sharp';

const MEN = [
  ['shortFlat', 'edb98a', 'blazerAndShirt', 'beardLight', 'dfeee0'],
  ['shortCurly', 'ae5d29', 'collarAndSweater', 'beardMedium', 'faeed7'],
  ['shortWaved', 'd08b5b', 'shirtCrewNeck', 'beardLight', 'cce0e6'],
];

for (const [i, [top, skin, clothing, beard, ground]] of MEN.entries()) {
  const face = createAvatar(avataaars, {
    size: 216,
    top: [top],
    skinColor: [skin],
    clothing: [clothing],
    clothesColor: ['3e6b73'],
    facialHair: [beard],
    facialHairProbability: 100,
    facialHairColor: ['2c1b18'],
    hairColor: ['2c1b18'],
    backgroundColor: [ground],
    eyes: ['default'],
    eyebrows: ['defaultNatural'],
    mouth: ['smile'],
    accessoriesProbability: 0,
  });
  await sharp(Buffer.from(face.toString()))
    .jpeg({ quality: 82 })
    .toFile(`assets/images/man-pic-example-${i + 1}.jpg`);
}
