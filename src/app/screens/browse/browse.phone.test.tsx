/*
 * Drives the app as the member adam against the test server and checks what the browsing screens
 * show and say. The first test starts a search by dispatching its action, then sends a super
 * invitation that fails once and goes through once. The second listens for the announcement that
 * follows a skip.
 */
import { AccessibilityInfo } from 'react-native';

import { fill, find, findText, memberOf, openApp, press, server, until } from '@/app/testing/phone';

test('a search takes over the browsing, and a refused super invitation keeps its words', async () => {
  const { world } = server;
  // Object.assign returns the very object it changes, so raising the count on adam further down
  // changes the same member.
  const adam = Object.assign(memberOf('adam'), { superInvitationsLeft: 0 });
  await openApp('adam');
  await find('profile-details');
  const library: typeof import('@dmrdev/valtry') = require('@dmrdev/valtry');
  const {
    NavigationService,
  }: typeof import('@/app/navigation/navigation-service') = require('@/app/navigation/navigation-service');

  const criteria = {
    ...new library.DiscoveryCriteria(),
    criteria_fields: { age: { min: 40, max: 45 } },
  };
  NavigationService.getDispatch()?.(library.getDiscoveryGetUsers(criteria, true));
  // An age of 40 to 45 on display shows that the search's result has come up, so the navigate info
  // is read only after that.
  await findText(/^4[0-5] years/);
  const { uuid, user: profile, list } = library.ListUserService.getNavigateInfo();
  expect(list).toBe('search');

  const onNext = jest.fn();
  NavigationService.navigate('SendSuperInvitation', { uuid, profile, onNext });
  await fill('super-invitation-input', '  Salaam!  ');
  await press('super-invitation-send');
  await findText(/please try again/);
  expect(onNext).not.toHaveBeenCalled();

  // Nothing is typed again: the second press sends what the input kept, and the message arrives
  // without its outer spaces.
  adam.superInvitationsLeft = 1;
  await press('super-invitation-send');
  await until(() => expect(NavigationService.getCurrentScreen()).toBe('Search'));
  expect(world.invitationBetween(adam.uuid, Number(uuid))).toMatchObject({ message: 'Salaam!' });
  expect(onNext).toHaveBeenCalledTimes(1);
});

test('after a skip a screen reader says who comes next', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await openApp('adam');
  await find('profile-details');
  await press('skip');
  await until(() =>
    expect(say).toHaveBeenCalledWith(expect.stringMatching(/^\S+, \d+ years old$/), {
      queue: true,
    }),
  );
});
