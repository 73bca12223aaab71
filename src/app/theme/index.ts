import { getColourScheme } from '@/platform/colour-scheme';

import { DARK_COLORS, LIGHT_COLORS } from './colours';
import { FONT_TOKENS } from './fonts';
import { getThemeMode } from './mode';

export { LIGHT_COLORS };

export const LIGHT_STYLES = { ...LIGHT_COLORS, ...FONT_TOKENS };
export const DARK_STYLES: typeof LIGHT_STYLES = { ...LIGHT_STYLES, ...DARK_COLORS };

const mode = getThemeMode();

export const isDarkMode = mode === 'dark' || (mode === 'system' && getColourScheme() === 'dark');
export const themeModeText = isDarkMode ? 'dark' : 'light';
export const STYLES = isDarkMode ? DARK_STYLES : LIGHT_STYLES;

export const SPACING = {
  SPACE_4: 4,
  SPACE_8: 8,
  SPACE_12: 12,
  SPACE_16: 16,
  SPACE_18: 18,
  SPACE_24: 24,
  SPACE_32: 32,
  SPACE_48: 48,
  SPACE_64: 64,
  SPACE_96: 96,
} as const;

export const MODAL_MAX_HEIGHT = 640;

/** The elevation casts the shadow on Android, the other fields everywhere else. */
export const getBoxShadow = (
  shadowColor: string = STYLES.NEUTRAL_BLUE_400,
  width = 0,
  elevation = 4,
) => ({
  elevation,
  shadowOpacity: elevation / 10,
  shadowOffset: { width, height: elevation },
  shadowRadius: elevation,
  shadowColor,
});

// No screen uses these at the moment.

export const PADDING_TOP = { ANDROID: 5, IOS: 15, IOS_IPX: 34 } as const;

export const BEHAVIOR_TEXT = {
  fontFamily: STYLES.FONT_AVENIR,
  fontSize: STYLES.BASE_FONTSIZE,
  fontWeight: '600',
} as const;

export const getTopSpacing = (offset = 0) => offset;
