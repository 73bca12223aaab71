/**
 * Writes src/app/icons/outlines/ from the recipes beside this file. The app never needs this;
 * run it after a change to a recipe:
 *
 *   mkdir sets && npm install --prefix sets paper svgpath fontkit @phosphor-icons/core @mdi/svg \
 *     @fortawesome/fontawesome-free @iconify-json/noto @expo-google-fonts/comfortaa \
 *     @expo-google-fonts/nunito @expo-google-fonts/noto-kufi-arabic
 *   node scripts/icons/outlines.mjs sets
 */
import { readdirSync, writeFileSync } from 'node:fs';

import { createKit } from './kit.mjs';

const [folder] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder that the icon sets are installed in.');

const kit = createKit(folder);
const out = new URL('../../src/app/icons/outlines/', import.meta.url);
const groups = readdirSync(new URL('recipes/', import.meta.url)).map((file) => file.slice(0, -4));

for (const group of groups) {
  const { default: recipes, decimals } = await import(`./recipes/${group}.mjs`);
  const lines = Object.entries(recipes(kit))
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([name, data]) => `  ${name}: '${kit.pack(data, decimals)}',\n`);
  const note = '// Written by scripts/icons/outlines.mjs: change the recipe, not this file.\n';
  writeFileSync(
    new URL(`${group}.ts`, out),
    `${note}export const ${group} = {\n${lines.join('')}};\n`,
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
