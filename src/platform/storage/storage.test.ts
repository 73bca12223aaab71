import AsyncStorage from '@react-native-async-storage/async-storage';

import { storage } from '.';

test('secrets are read back, but never lie beside the ordinary values', async () => {
  await storage.setItem('puk', 'secret');
  await storage.setItem('uuid', '42');

  expect(await storage.getItem('puk')).toBe('secret');
  expect(await AsyncStorage.getAllKeys()).toEqual(['uuid']);

  await storage.removeItem('puk');
  expect(await storage.getItem('puk')).toBeNull();
});
