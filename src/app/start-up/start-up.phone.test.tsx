import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import {
  fill,
  find,
  findText,
  memberOf,
  openApp,
  press,
  server,
  testAccounts,
  until,
} from '@/app/testing/phone';

const refuse = async () => {
  throw new Error('The disk is full');
};

test('on a full phone a member starts at the second try, and can sign in anew', async () => {
  const { uuid, puk } = memberOf('adam');
  const { token } = server.world.sessions.open(uuid, puk);
  await AsyncStorage.multiSet(Object.entries({ uuid: String(uuid), entity: '1' }));
  await SecureStore.setItemAsync('token', token);
  await SecureStore.setItemAsync('puk', puk);
  jest.mocked(AsyncStorage.setItem).mockImplementation(refuse);
  jest.spyOn(SecureStore, 'setItemAsync').mockImplementation(refuse);
  const read = jest.spyOn(SecureStore, 'getItemAsync');
  const { Vindara } = jest.requireActual<typeof import('@dmrdev/valtry')>('@dmrdev/valtry');
  jest.spyOn(Vindara, 'load').mockImplementationOnce(() => {
    throw new Error('Not now');
  });
  jest.mocked(console.warn).mockImplementationOnce(() => {});

  await openApp();
  await press('failure-retry');
  await find('screen-search');
  await until(() => expect(server.chat.devicesOf(uuid).size).toBe(1));
  // Decrypting takes a phone some 20 ms each time, and one comes after the other.
  const secrets = read.mock.calls.map(([name]) => name);
  expect(secrets.filter((name) => name === 'token' || name === 'puk')).toHaveLength(2);
  expect(secrets).toHaveLength(new Set(secrets).size);

  await press('tab-myaccount');
  await press('btn-settings');
  await press('btn-logout');
  await press('btn-confirm-logout');
  await press('login-button');
  await press('login-email');
  await fill('input-username', testAccounts.sara.login);
  await fill('input-password', testAccounts.sara.password);
  await press('login');
  await press('tab-myaccount');
  await findText(/^Sara/);
});
