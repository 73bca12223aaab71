import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import { forgetFormerInstallation, storage } from '.';

const { storage: browserStorage } = jest.requireActual<typeof import('.')>('./index.web');

test('secrets are read back, but never lie beside the ordinary values', async () => {
  await storage.setItem('puk', 'secret');
  await storage.setItem('uuid', '42');

  expect(await storage.getItem('puk')).toBe('secret');
  expect(await SecureStore.getItemAsync('puk')).toBe('secret');
  expect(await AsyncStorage.getAllKeys()).toEqual(['uuid']);

  await storage.removeItem('puk');
  expect(await storage.getItem('puk')).toBeNull();
  expect(await SecureStore.getItemAsync('puk')).toBeNull();
});

test('a secret is decrypted once, however many ask, and again after a failure', async () => {
  await SecureStore.setItemAsync('token', 'kept');
  const read = jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('locked'));
  const ask = () => Promise.all([storage.getItem('token'), storage.getItem('token')]);
  expect(await ask()).toEqual([null, null]);
  expect([await ask(), await ask()].flat()).toEqual(Array(4).fill('kept'));
  expect(read).toHaveBeenCalledTimes(2);
});

test.each([
  ['first start of an installation', async () => [], null],
  ['update', async () => ['platform'], 'former'],
  ['start that cannot read', async () => Promise.reject(new Error('locked')), 'former'],
])('the keychain after the %s', async (_start, getAllKeys, left) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await storage.setItem('token', 'former');
  jest.mocked(AsyncStorage.getAllKeys).mockImplementationOnce(getAllKeys);
  await forgetFormerInstallation();
  expect(await SecureStore.getItemAsync('token')).toBe(left);
});

const refuse = () => {
  throw new Error('refused');
};

test.each([
  [
    'a full phone',
    storage,
    () => jest.mocked(AsyncStorage.setItem).mockImplementation(async () => refuse()),
  ],
  [
    'a browser that blocks site data',
    browserStorage,
    () => Object.defineProperty(globalThis, 'localStorage', { get: refuse }),
  ],
])('%s costs only what it would have kept', async (_device, store, block) => {
  block();
  expect(await store.getItem('entity')).toBeNull();
  await store.setItem('entity', '2');
  expect(await store.getItem('entity')).toBe('2');
  await store.removeItem('entity');
  expect(await store.getItem('entity')).toBeNull();
});
