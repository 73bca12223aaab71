import { Asset } from 'expo-asset';

import { whenIdle } from '../idle';
import { FONT_FILES, type FontFiles } from './files';

const SANS = require('../../../assets/fonts/Inter_400Regular_GreekCyrillic.ttf');
const BOLD_SANS = require('../../../assets/fonts/Inter_600SemiBold_GreekCyrillic.ttf');
const SERIF = require('../../../assets/fonts/Literata_600SemiBold_GreekCyrillic.ttf');

/** Few families hold these letters, and a browser would draw them in its own serif. */
const GREEK_AND_CYRILLIC: FontFiles = Object.fromEntries(
  Object.keys(FONT_FILES).map((family) => {
    if (family.startsWith('RecifeDisplay')) return [family, SERIF];
    return [family, family.includes('Bold') ? BOLD_SANS : SANS];
  }),
);

/** What the screens begin with that a start can show. */
const FIRST = [
  'RecifeDisplay-SemiBold',
  'RecifeDisplay-Bold',
  'WorkSans-Regular',
  'WorkSans-SemiBold',
];

function register(
  files: FontFiles,
  isWanted: (family: string) => boolean,
  letters?: FontFaceDescriptors,
) {
  for (const [family, file] of Object.entries(files)) {
    if (!isWanted(family)) continue;
    const source = `url(${JSON.stringify(Asset.fromModule(file).uri)})`;
    // Registered for all weights, or the browser thickens a file that is already bold.
    // The browser fetches each when a text first needs it.
    const use = { weight: '1 1000', display: 'swap', ...letters } as const;
    document.fonts.add(new FontFace(family, source, use));
  }
}

function registerAll(isWanted: (family: string) => boolean) {
  register(FONT_FILES, isWanted);
  // Of several files for a letter the last one counts.
  register(GREEK_AND_CYRILLIC, isWanted, { unicodeRange: 'U+0370-045F, U+0490-0491' });
}

/** The first families are fetched at once, so that no text moves when they come. */
export async function loadFonts() {
  const isFirst = (family: string) => FIRST.includes(family);
  registerAll(isFirst);
  // A font that doesn't come is asked for again by the first text in it.
  for (const family of FIRST) document.fonts.load(`1em "${family}"`).catch(() => {});
  requestAnimationFrame(() => whenIdle(() => registerAll((family) => !isFirst(family))));
}
