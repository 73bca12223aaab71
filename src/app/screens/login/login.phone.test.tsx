/*
 * Walks one member through the app against the test server, from the e-mail sign-in to the
 * sign-out and back to the login screen. Each step needs the screen that the one before it opened.
 */
import {
  fill,
  find,
  memberOf,
  openApp,
  press,
  server,
  testAccounts,
  until,
} from '@/app/testing/phone';

test('a member signs in, goes online signs out, and is remembered', async () => {
  const { login, password } = testAccounts.adam;
  await openApp();
  await press('login-button');
  await press('login-email');
  await fill('input-username', login);
  await fill('input-password', password);
  await press('login');

  await find('screen-search');
  await until(() => expect(server.chat.devicesOf(memberOf('adam').uuid).size).toBe(1));

  await press('tab-myaccount');
  await press('btn-settings');
  await press('btn-logout');
  await press('remember-device');
  await press('btn-confirm-logout');
  await find('se_reconnect-button');
  // During maintenance the reconnect button leads to a notice; once it is over, the notice's
  // button leads back and the device is still remembered.
  server.world.maintenance = true;
  await press('se_reconnect-button');
  await find('maintenance');
  server.world.maintenance = false;
  await press('maintenance-button');
  await find('se_reconnect-button');
  // The only way to the sign-up on such a device.
  await press('login-button');
  await find('create-account');
});
