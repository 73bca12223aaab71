import { loadAsync } from 'expo-font';

/** Font files by family name, each a file of its own weight. */
export type FontFiles = Record<string, number>;

/** A phone takes the letters that a file lacks from its own fonts, and loads all before it draws. */
export const loadFonts = (files: FontFiles, _greekAndCyrillic?: FontFiles, _first?: string[]) =>
  loadAsync(files);
