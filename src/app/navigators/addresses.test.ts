import { getStateFromPath } from '@react-navigation/native';

import { getAddresses } from './addresses';

const { config, getPathFromState, getStateFromPath: readPath } = getAddresses(true);

test('of what a screen is given only the id of a member shows in its address', () => {
  const params = { uuid: 12, guest: { name: 'Rayan' }, source: 'search' };
  const state = { routes: [{ name: 'Main', state: { routes: [{ name: 'Profile', params }] } }] };
  expect(getPathFromState?.(state, config)).toBe('/profile/12');
});

test('a screen that is opened by its address has the tabs beneath it', () => {
  expect(
    readPath?.('/chat/12?isAddressed=&fromPush=navigate', config)?.routes[0].state,
  ).toMatchObject({
    routes: [
      { name: 'MainTab', state: { routes: [{ name: 'Messages' }] } },
      { name: 'Chat', params: { uuid: 12, isAddressed: true } },
    ],
  });
});

test.each(['/sale-promo', '/email-duplicated'])('%s is left by a reload', (path) => {
  expect(readPath?.(path, config)).toEqual({ routes: [{ name: 'Main' }] });
});

test.each(['/login', '/deeplink/12/key/msg', '/'])('%s leads a member to the first tab', (path) => {
  expect(getStateFromPath(path, config)).toBeUndefined();
  expect(readPath?.(path, config)).toEqual({ routes: [{ name: 'Main' }] });
});
