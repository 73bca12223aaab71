/*
 * Plays one member's way through the whole app and checks the outcome in the test server's own
 * records, not only on the screen.
 */
import { fill, find, memberOf, openApp, press, server, until } from '@/app/testing/phone';

test('a man browses, skips, goes back, reports, and opens his match', async () => {
  const { world } = server;
  const { uuid } = memberOf('adam');
  // Waits until the server has recorded visits to this many profiles: the second appears only once
  // the skip has brought up the next one.
  const reach = (count: number) => until(() => expect(world.visits.get(uuid)?.size).toBe(count));
  await openApp('adam');
  await find('profile-details');
  await press('skip');
  await reach(2);
  await press('second-chance');

  await press('profile-menu');
  await press('menu-report_abuse');
  await press('report-reason-15');
  await press('submit');
  // These 53 characters just pass the form's minimum of 50.
  await fill('textarea', 'She asked me for money in her very first words to me.');
  await press('submit-report');
  await until(() => expect(world.blocked.get(uuid)?.size).toBe(1));

  await press('tab-discovery');
  await press('perfect-match-profile-btn');
  await find('screen-profile');
  await press('heart-photo');
  await find('btn-send-like');
});
