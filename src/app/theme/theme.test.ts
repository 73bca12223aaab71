import { getColourScheme } from '@/platform/colour-scheme';
import { FONT_FILES } from '@/platform/fonts/files';

import { FONT_TOKENS } from './fonts';

jest.mock('@/platform/colour-scheme', () => ({ getColourScheme: jest.fn() }));

/** The theme as it is after a start with this choice on a device with these colours. */
function start(choice: string, device: 'light' | 'dark') {
  jest.mocked(getColourScheme).mockReturnValue(device);
  let theme!: typeof import('.');
  jest.isolateModules(() => {
    jest.requireActual('@/platform/sync-storage').syncStorage.setItem('themeMode', choice);
    theme = jest.requireActual('.');
  });
  return theme;
}

test.each([
  ['', 'dark', true],
  ['system', 'light', false],
  ['light', 'dark', false],
  ['dark', 'light', true],
  ['purple', 'dark', false],
] as const)('choice "%s" on a %s device: dark is %s', (choice, device, isDark) => {
  const theme = start(choice, device);
  expect(theme.isDarkMode).toBe(isDark);
  expect(theme.themeModeText).toBe(isDark ? 'dark' : 'light');
  expect(theme.STYLES.WHITE).toBe(isDark ? '#212429' : '#FFFFFF');
  expect(theme.STYLES.BLACK).toBe(isDark ? '#FFFFFF' : '#16181C');
});

test('each token has a colour in both themes', () => {
  const { LIGHT_COLORS, LIGHT_STYLES, DARK_STYLES } = start('light', 'light');
  expect(Object.keys(LIGHT_COLORS)).not.toHaveLength(0);
  const colour = /^(#[\dA-F]{6}([\dA-F]{2})?|rgba\(.+\)|transparent)$/;
  for (const name of Object.keys(LIGHT_COLORS) as (keyof typeof LIGHT_COLORS)[]) {
    expect([name, LIGHT_STYLES[name]]).toEqual([name, expect.stringMatching(colour)]);
    expect([name, DARK_STYLES[name]]).toEqual([name, expect.stringMatching(colour)]);
  }
});

test.each([
  ['GREEN_050', '#EFF6F0', '#325C38'],
  ['GREEN_800', '#244228', '#122114'],
  ['SUCCESS_700', '#126E12', '#126E12'],
  ['NEUTRAL_BLUE_000', '#FFFFFF', '#212429'],
  ['NEUTRAL_BLUE_400', '#A6ADBA', '#848E9F'],
  ['NEUTRAL_GREEN_950', '#141712', '#F5F6F4'],
  ['NEUTRAL_BLUE_ALPHA_A50', '#848E9F17', '#848E9FE8'],
  ['SEA_ALPHA_A200', '#2A4B5552', '#2A4B5599'],
  ['BLUE_COLOR_6', '#1877F2', '#1877F2'],
  ['SHADOW_COLOR_2', 'rgba(58,64,74, 0.16)', 'rgba(0, 0, 0, 0.5)'],
  ['SEARCH_NOT_MATCH_BG', 'rgba(255,255,255, 0.9)', 'rgba(22,24,28, 0.9)'],
] as const)('%s is %s, in the dark %s', (name, light, dark) => {
  const { LIGHT_STYLES, DARK_STYLES } = start('light', 'light');
  expect([LIGHT_STYLES[name], DARK_STYLES[name]]).toEqual([light, dark]);
});

test('every font family has its own file', () => {
  const families = Object.values(FONT_TOKENS).filter((value) => typeof value === 'string');
  expect(Object.keys(FONT_FILES).sort()).toEqual([...new Set(families)].sort());
});
