/**
 * Writes src/app/icons/emoji-parts.ts: the coloured parts of each emoji, back to front, in a box of
 * 32 by 32. Run it like outlines.mjs.
 */
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { createKit } from './kit.mjs';

const EMOJIS = {
  CLAP: 'clapping-hands',
  FROWN: 'frowning-face',
  GRIN: 'grinning-face',
  HEARTS: 'two-hearts',
  LAUGH: 'rolling-on-the-floor-laughing',
  LIKE: 'thumbs-up',
  BULB: 'light-bulb',
  PARTY: 'party-popper',
  PRAY: 'open-hands',
  SMILE: 'smiling-face',
};

/**
 * The folder comes without a check here, and both the icon set and the kit load from it.
 */
const [folder] = process.argv.slice(2);
/**
 * Only the folder of this path counts when modules are looked up, so x.js need not exist.
 */
const load = createRequire(path.resolve(folder, 'x.js'));
const { icons } = load('@iconify-json/noto/icons.json');
const kit = createKit(folder);

const attributes = (text) =>
  Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
  );

/**
 * Walks the tags in document order, which is also painting order, and returns pairs of fill and
 * path data. Shapes and clips are filled on the way, so a use or a clip-path finds just what stood
 * before it.
 */
function parts(body) {
  const shapes = {};
  const clips = {};
  const groups = [];
  const result = [];
  let clip = '';
  let hidden = 0;
  for (const [, closing, tag, text, empty] of body.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    const own = attributes(text);
    // Counts how deep the walk is in defs; an empty defs tag has no closing one, so it must not
    // count.
    if (tag === 'defs') hidden += closing ? -1 : empty ? 0 : 1;
    if (tag === 'clipPath') clip = closing ? '' : own.id;
    if (tag === 'g' && closing) groups.pop();
    if (tag === 'g' && !closing) groups.push(own);
    if (!['path', 'use', 'circle', 'ellipse'].includes(tag) || closing) continue;

    const data =
      tag === 'path'
        ? own.d
        : tag === 'use'
          ? shapes[own.href.slice(1)]
          : kit.disc(+own.cx, +own.cy, +(own.r ?? own.rx), +(own.r ?? own.ry));
    // Noted before the skip below, since shapes in defs are not drawn themselves but a later use
    // asks for them.
    if (own.id) shapes[own.id] = data;
    if (clip) clips[clip] = data;
    // The element's own attributes come last, so they win over its groups, and inner groups win
    // over outer ones.
    const paint = Object.assign({}, ...groups, own);
    if (clip || hidden || !paint.fill || paint.fill === 'none') continue;
    // Cuts the id out of the reference: 'url(#a)' becomes 'a'.
    const mask = paint['clip-path'] && clips[paint['clip-path'].slice(5, -1)];
    result.push([paint.fill, mask ? kit.common(mask, data) : data]);
  }
  return result;
}

let text = '// Written by scripts/icons/emojis.mjs from Noto Emoji; see LICENSES.md.\n\n';
text += '/** Fill and path data; a gradient has a number, counted in each emoji. */\n';
text += 'type Parts = readonly (readonly [fill: string, data: string])[];\n\n';
for (const [name, emoji] of Object.entries(EMOJIS)) {
  const gradients = [];
  const rows = parts(icons[emoji].body).map(([fill, data]) => {
    // Gradients are numbered by first appearance: fills A, red, B, A become '0', red, '1', '0'.
    if (fill.startsWith('url') && !gradients.includes(fill)) gradients.push(fill);
    const paint = fill.startsWith('url') ? String(gradients.indexOf(fill)) : fill;
    return `  ['${paint}', '${kit.scale(data, 0.25)}'],\n`;
  });
  text += `// prettier-ignore\nexport const ${name}: Parts = [\n${rows.join('')}];\n`;
}
writeFileSync(new URL('../../src/app/icons/emoji-parts.ts', import.meta.url), text);
