/**
 * Writes the three films of the filter tutorial to local-server/media. Only the French brand shows
 * them. Neither the app nor the tests need this; run it, with `ffmpeg` installed, to change one:
 *
 *   node scripts/filter-films.mjs
 */
import { Buffer } from 'node:buffer';
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

// The drawing library takes the app's own fonts, whatever this computer has.
const scratch = mkdtempSync(path.join(tmpdir(), 'films-'));
process.env.FONTCONFIG_FILE = path.join(scratch, 'fonts.conf');
writeFileSync(
  process.env.FONTCONFIG_FILE,
  `<fontconfig><dir>${path.resolve('assets/fonts')}</dir><cachedir>${scratch}</cachedir></fontconfig>`,
);
const { default: sharp } = await import('sharp');

const texts = JSON.parse(readFileSync('src/valtry/dictionaries/texts/fr.json', 'utf8'));
const [INK, LINE, GREEN, GOLD, RED] = ['#1d333b', '#cfdde2', '#488450', '#f2b544', '#e8737a'];
const WIDTH = 300;
const FRAMES_PER_SECOND = 20;

/** From 0 to 1, gently, in the given time. */
function ease(time, start, duration = 0.3) {
  const part = Math.min(Math.max((time - start) / duration, 0), 1);
  return part * part * (3 - 2 * part);
}

const words = (x, y, text, { fill = INK, size = 13, weight = 400, anchor = 'start' } = {}) =>
  `<text x="${x}" y="${y}" fill="${fill}" font-family="Inter" font-size="${size}"
    font-weight="${weight}" text-anchor="${anchor}">${text}</text>`;
const pill = (x, y, width, height, fill, stroke = fill) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}" stroke="${stroke}"/>`;
const faded = (opacity, content) => `<g opacity="${opacity}">${content}</g>`;
const heading = (key) => words(20, 36, texts[key], { size: 14, weight: 600 });

function chip(y, text, isOn) {
  const width = text.length * 6.6 + 48;
  return (
    pill(20, y, width, 34, isOn ? GREEN : '#fff', isOn ? GREEN : LINE) +
    words(34, y + 21.5, text, { fill: isOn ? '#fff' : INK }) +
    words(width + 3, y + 23, isOn ? '×' : '+', {
      fill: isOn ? '#fff' : GREEN,
      size: 18,
      anchor: 'middle',
    })
  );
}

/** The mark of a finger that comes down at this moment. */
function tap(time, moment, x, y) {
  const opacity = 0.3 * (ease(time, moment - 0.4) - ease(time, moment + 0.1));
  const radius = 24 - 8 * ease(time, moment - 0.3);
  return faded(opacity, `<circle cx="${x}" cy="${y}" r="${radius}" fill="${INK}"/>`);
}

const button = (y, key, isMain) =>
  pill(20, y, 260, 40, isMain ? GREEN : '#fff', isMain ? GREEN : LINE) +
  words(150, y + 25, texts[key], { fill: isMain ? '#fff' : INK, weight: 600, anchor: 'middle' });

const CRITERIA = ['De 25 à 35 ans', texts.shall_child, 'Ses origines : Maroc', 'Sa taille : 1m70'];
const rowAt = (row) => 56 + row * 44;

function choosing(time) {
  const moments = [0.9, 2, Infinity, 3.1];
  return [
    heading('label_display_fields_criterial_on_search_filter'),
    ...CRITERIA.map((text, row) => chip(rowAt(row), text, time > moments[row])),
    faded(time > moments[0] ? 1 : 0.3, button(242, 'apply', true)),
    ...moments.map((moment, row) => tap(time, moment, 90, rowAt(row) + 17)),
    tap(time, 4.2, 150, 262),
  ];
}

/** Shown at double speed. */
function adding(time) {
  const editor = [
    `<rect width="${WIDTH}" height="260" fill="#fff"/>`,
    heading('edit_my_criterias'),
    ...['age', 'description_edit_32_my_profile', 'wants_children'].map((key, row) =>
      words(20, rowAt(row) + 30, texts[key]),
    ),
    words(280, rowAt(0) + 30, '25 – 35', { fill: GREEN, anchor: 'end' }),
    words(280, rowAt(1) + 30, '+', { fill: GREEN, size: 18, anchor: 'end' }),
    pill(240, rowAt(2) + 14, 40, 24, time > 5 ? GREEN : LINE),
    `<circle cx="${252 + 16 * ease(time, 5)}" cy="${rowAt(2) + 26}" r="10" fill="#fff"/>`,
  ];
  const shift = WIDTH * (1 - ease(time, 2.4, 0.7) + ease(time, 6.6, 0.7));
  return [
    heading('label_display_fields_criterial_on_search_filter'),
    chip(rowAt(0), CRITERIA[0], true),
    chip(rowAt(1), CRITERIA[2], false),
    faded(ease(time, 7.5, 0.6), chip(rowAt(2), CRITERIA[1], time > 9.5)),
    button(202, 'add_or_modify_a_criterion', false),
    tap(time, 2, 150, 222),
    `<g transform="translate(${shift})">${editor.join('')}</g>`,
    tap(time, 5, 260, rowAt(2) + 26),
    tap(time, 9.5, 90, rowAt(2) + 17),
  ];
}

function gauge(time) {
  const [text, colour] = [
    ['description_advance_5_search', GREEN],
    ['description_advance_6_search', GOLD],
    ['very_few_potential_matches', RED],
  ][Math.floor(time / 1.6) % 3];
  const share = 0.9 - 0.6 * ease(time, 1.6) - 0.2 * ease(time, 3.2) + 0.8 * ease(time, 4.8);
  return [
    words(20, 32, texts[text]),
    pill(20, 46, 260, 12, '#eef3f5'),
    pill(20, 46, 260 * share, 12, colour),
  ];
}

const FILMS = [
  { draw: choosing, height: 300, seconds: 5 },
  { draw: adding, height: 260, seconds: 11.5 },
  { draw: gauge, height: 80, seconds: 5.2 },
];

for (const [index, { draw, height, seconds }] of FILMS.entries()) {
  const frames = [];
  for (let frame = 0; frame < seconds * FRAMES_PER_SECOND; frame++) {
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * WIDTH}" height="${2 * height}"
      viewBox="0 0 ${WIDTH} ${height}"><rect width="100%" height="100%" fill="#fff"/>
      ${draw(frame / FRAMES_PER_SECOND).join('')}</svg>`;
    frames.push(await sharp(Buffer.from(picture)).png().toBuffer());
  }
  const options = `-y -v error -f image2pipe -r ${FRAMES_PER_SECOND} -i - -c:v libx264 -crf 28
    -tune animation -pix_fmt yuv420p -movflags +faststart`;
  execFileSync(
    'ffmpeg',
    [...options.split(/\s+/), `local-server/media/filter-tutorial-${index + 1}.mp4`],
    { input: Buffer.concat(frames) },
  );
}
rmSync(scratch, { recursive: true });
