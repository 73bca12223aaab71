import { loadAsync } from 'expo-font';

import { FONT_FILES } from './files';

/**
 * Registered by the names that the styles use. Built in, a file would go by its own name, under
 * which React Native draws every weight as the heaviest.
 */
export const loadFonts = () => loadAsync(FONT_FILES);
