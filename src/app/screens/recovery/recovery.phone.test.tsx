/*
 * Walks through a forgotten password in the phone app, from the login button to the changed
 * password, and checks the status bar style on the way.
 */
import { NativeModules } from 'react-native';

import {
  fill,
  find,
  findText,
  memberOf,
  openApp,
  press,
  testAccounts,
  until,
} from '@/app/testing/phone';

/**
 * Compares the last setStyle call alone, since the screens passed earlier have set styles too.
 */
const expectClock = (style: string) =>
  until(() => expect(NativeModules.StatusBarManager.setStyle).toHaveBeenLastCalledWith(style));

test('a member sets a new password', async () => {
  await openApp();
  await find('login-button');
  await expectClock('light-content');
  await press('login-button');
  await press('login-email');
  await press('link-forgot-password');
  await press('btn-try-another-way');
  await find('input-phone');
  // The dark screens of the way here are still there, below this one.
  await expectClock('dark-content');
  await press('btn-try-another-way');
  await fill('input-email', testAccounts.sara.login);
  await press('btn-send-code');
  await fill('code-1', '1234');
  // The confirmation goes in before the password, so the form has to accept them in this order.
  await fill('input-confirm-password', 'a-new-start-9');
  await fill('input-password', 'a-new-start-9');
  await press('btn-reset-password');
  await findText('Your password has been changed');
  expect(memberOf('sara').password).toBe('a-new-start-9');
});
