/**
 * Writes the tutorial's portrait and its message animation to assets/. The app never needs this;
 * run it to change either:
 *
 *   mkdir sets && npm install --prefix sets fontkit
 *   node scripts/tutorial-pictures.mjs sets
 */
import { Buffer } from 'node:buffer';
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { avataaars } from '@dicebear/collection';
import { createAvatar } from '@dicebear/core';
import sharp from 'sharp';

const [folder] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder that fontkit is installed in.');
const fontkit = createRequire(path.resolve(folder, 'x.js'))('fontkit');

const face = createAvatar(avataaars, {
  top: ['hijab'],
  hatColor: ['8e6f7e'],
  skinColor: ['edb98a'],
  clothing: ['collarAndSweater'],
  clothesColor: ['3e6b73'],
  eyes: ['happy'],
  eyebrows: ['defaultNatural'],
  mouth: ['smile'],
  accessoriesProbability: 0,
  facialHairProbability: 0,
})
  .toString()
  .replace('<svg ', '<svg x="70" y="80" width="640" height="640" ');
const portrait = `<svg xmlns="http://www.w3.org/2000/svg" width="780" height="720">
  <rect width="780" height="720" fill="#f1e6da"/><circle cx="640" cy="200" r="64" fill="#fff8ee"/>
  <path d="M0 440Q220 320 440 420T780 390V720H0Z" fill="#d8c3ab"/>${face}</svg>`;
await sharp(Buffer.from(portrait))
  .jpeg({ quality: 82 })
  .toFile('assets/images/tutorial-reaction-profile-photo.jpg');

// The greeting needs no translation, so one drawing serves every language.
const LINES = ['Assalamu alaykum wa rahmatullahi', 'wa barakatuh!'];
const [WIDTH, HEIGHT, FRAMES, FONT_SIZE] = [355, 95, 240, 19];
const font = fontkit.openSync('assets/fonts/Figtree_400Regular.ttf');
const unit = FONT_SIZE / font.unitsPerEm;

const fixed = (k) => ({ a: 0, k });
const round = (numbers) => numbers.map((number) => Math.round(100 * number) / 100);
const placed = (x = 0, y = 0, o = fixed(100)) => ({
  o,
  r: fixed(0),
  p: fixed([...round([x, y]), 0]),
  a: fixed([0, 0, 0]),
  s: fixed([100, 100, 100]),
});
const layer = (ty, ind, more) => ({
  ty,
  ind,
  sr: 1,
  ip: 0,
  op: FRAMES,
  st: 0,
  ks: placed(),
  ...more,
});
const filled = (shapes, grey) =>
  layer(4, 99, {
    shapes: [...shapes, { ty: 'fl', c: fixed([grey, grey, grey, 1]), o: fixed(100), r: 1 }],
  });

/** The font's quadratic contours as Lottie's cubic paths, with the baseline at `FONT_SIZE`. */
function outline(word) {
  const contours = [];
  let left = 0;
  for (const glyph of font.layout(word).glyphs) {
    const point = (x, y) => [(left + x) * unit, FONT_SIZE - y * unit];
    for (const { command, args } of glyph.path.commands) {
      if (command === 'closePath') continue;
      if (command === 'moveTo') contours.push({ c: true, v: [], i: [], o: [] });
      const { v, i, o } = contours.at(-1);
      const to = point(...args.slice(-2));
      const control = command === 'quadraticCurveTo' && point(...args);
      const tangent = (at) =>
        round(at.map((value, n) => (control ? (2 * (control[n] - value)) / 3 : 0)));
      if (v.length) o[v.length - 1] = tangent(v.at(-1));
      v.push(round(to));
      i.push(tangent(to));
      o.push([0, 0]);
    }
    left += glyph.advanceWidth;
  }
  return contours.map((contour) => ({ ty: 'sh', ks: fixed(contour) }));
}

const words = LINES.flatMap((text, line) =>
  [...text.matchAll(/\S+/g)].map(({ 0: word, index }) => ({
    word,
    line,
    left: font.layout(text.slice(0, index)).advanceWidth * unit,
  })),
);
const evenly = { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } };
const fadeIn = (t) => ({
  a: 1,
  k: [
    { t, s: [0], ...evenly },
    { t: t + 30, s: [100] },
  ],
});

const animation = {
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  assets: words.map(({ word }, n) => ({ id: `word${n}`, layers: [filled(outline(word), 0)] })),
  layers: [
    ...LINES.map((_, line) => layer(3, 1 + line, { ks: placed(20, 20 + 29 * line) })),
    ...words.map(({ line, left }, n) =>
      layer(0, 10 + n, {
        refId: `word${n}`,
        parent: 1 + line,
        w: WIDTH,
        h: 29,
        ks: placed(left, 0, fadeIn(15 * n)),
      }),
    ),
    filled(
      [{ ty: 'rc', p: fixed([WIDTH / 2, HEIGHT / 2]), s: fixed([WIDTH, HEIGHT]), r: fixed(0) }],
      1,
    ),
  ],
};
writeFileSync('assets/animations/tutorial-message.json', `${JSON.stringify(animation)}\n`);
