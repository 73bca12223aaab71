import { Asset } from 'expo-asset';

import { whenIdle } from '../idle';

export type FontFiles = Record<string, number>;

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

/**
 * Font files by family name, each a file of its own weight. The `first` families are fetched at
 * once, so that no text moves when they come.
 */
export async function loadFonts(
  files: FontFiles,
  greekAndCyrillic: FontFiles = {},
  first: string[] = [],
) {
  const isFirst = (family: string) => first.includes(family);
  const registerAll = (isWanted: (family: string) => boolean) => {
    register(files, isWanted);
    // Of several files for a letter the last one counts.
    register(greekAndCyrillic, isWanted, { unicodeRange: 'U+0370-045F, U+0490-0491' });
  };
  registerAll(isFirst);
  // A font that doesn't come is asked for again by the first text in it.
  for (const family of first) document.fonts.load(`1em "${family}"`).catch(() => {});
  requestAnimationFrame(() => whenIdle(() => registerAll((family) => !isFirst(family))));
}
