import { readFileSync } from 'node:fs';
import path from 'node:path';

import { DARK_STYLES, LIGHT_STYLES } from '.';

const page = readFileSync(path.join(__dirname, '../../../public/index.html'), 'utf8');
const script = /<script>(.*?)<\/script>/s.exec(page)![1];

/** The colours that the page takes before the app is there. */
function open(stored: Record<string, string>, isSystemDark: boolean) {
  const colours: Record<string, string> = {};
  const style = {
    set colorScheme(scheme: string) {
      colours.scheme = scheme;
    },
    setProperty: (name: string, value: string) => (colours[name] = value),
  };
  new Function('localStorage', 'matchMedia', 'document', script)(
    { getItem: (name: string) => stored[name] ?? null },
    () => ({ matches: isSystemDark }),
    { documentElement: { style } },
  );
  return colours;
}

test.each([
  ['system', true, 'dark'],
  ['system', false, 'light'],
  ['', true, 'dark'],
  ['light', true, 'light'],
  ['dark', false, 'dark'],
])('a member who chose "%s" on a device that is dark: %s', (themeMode, isSystemDark, scheme) => {
  const stored = { token: 'a', 'theme-storage.themeMode': themeMode };
  expect(open(stored, isSystemDark)).toEqual(
    scheme === 'dark'
      ? { scheme, '--page': DARK_STYLES.WHITE, '--beside': LIGHT_STYLES.BLACK }
      : { scheme, '--page': LIGHT_STYLES.WHITE, '--beside': LIGHT_STYLES.NEUTRAL_BLUE_100 },
  );
});

test('a visitor sees the colour of the welcome screen', () => {
  expect(open({}, true)['--page']).toBe(LIGHT_STYLES.SEA_700);
});
