/**
 * Writes src/app/icons/outlines/ from the recipes beside this file. The app never needs this;
 * run it after a change to a recipe:
 *
 *   mkdir sets && npm install --prefix sets paper svgpath fontkit @phosphor-icons/core @mdi/svg \
 *     @fortawesome/fontawesome-free @iconify-json/noto @expo-google-fonts/comfortaa \
 *     @expo-google-fonts/nunito @expo-google-fonts/noto-kufi-arabic
 *   node scripts/icons/outlines.mjs sets
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

import { createKit } from './kit.mjs';

const [folder] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder that the icon sets are installed in.');

const kit = createKit(folder);
const out = new URL('../../src/app/icons/outlines/', import.meta.url);
const recipeFiles = readdirSync(new URL('recipes/', import.meta.url));

/** What draws the icons of a first visit: their outlines come with it, the others with a feature. */
const FIRST = [
  'components/Glyph.tsx',
  'icons/brand.ts',
  'icons/illustrations/vpn.ts',
  'icons/navigation.ts',
  'icons/settings.ts',
  'icons/verification.ts',
  'screens/status/pictures.ts',
];
const firstCode = FIRST.map((file) =>
  readFileSync(new URL(`../../src/app/${file}`, import.meta.url), 'utf8'),
).join('');

const lines = { first: [] };
for (const file of recipeFiles) {
  const group = file.slice(0, -4);
  lines[group] = [];
  const { default: recipes, decimals } = await import(`./recipes/${file}`);
  for (const [name, data] of Object.entries(recipes(kit)))
    lines[firstCode.includes(`'${name}'`) ? 'first' : group].push(
      `  ${name}: '${kit.pack(data, decimals)}',\n`,
    );
}

const nameOf = (line) => line.split(':')[0];
const groups = Object.keys(lines).filter((group) => lines[group].length);
for (const group of groups) {
  const sorted = lines[group].sort((a, b) => (nameOf(a) < nameOf(b) ? -1 : 1));
  const note = '// Written by scripts/icons/outlines.mjs: change the recipe, not this file.\n';
  writeFileSync(
    new URL(`${group}.ts`, out),
    `${note}export const ${group} = {\n${sorted.join('')}};\n`,
  );
}

writeFileSync(
  new URL('index.ts', out),
  `${groups.map((group) => `import { ${group} } from './${group}';\n`).join('')}
/** "width height path" of each outline, drawn from 0 0. */
export const OUTLINES = { ${groups.map((group) => `...${group}`).join(', ')} };
export type OutlineName = keyof typeof OUTLINES;
`,
);
