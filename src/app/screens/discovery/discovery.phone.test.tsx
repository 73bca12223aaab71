/*
 * Opens the app for a returning member and waits for both parts of the page.
 */
import { find, openApp } from '@/app/testing/phone';

test('a member who comes back finds the match of the day and people to discover', async () => {
  await openApp('layla');
  await find('perfect-match');
  await find('recommend-profile-item');
});
