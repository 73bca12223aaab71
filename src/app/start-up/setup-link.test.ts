import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { processE2ESetupUrl } from './setup-link';

const link = (secret: string, setup: object) =>
  `vindara://open/e2e-setup?secret=${secret}&config=${btoa(JSON.stringify(setup))}`;
const setup = {
  allowVPN: false,
  language: 'tr',
  asyncStorageSet: { token: null, callGuideDisplay: '1' },
};

beforeEach(async () => {
  Object.assign(settings, { setupLinkCode: 'THE_CODE_2020' });
  await storage.setItem('allowVPN', 'true');
  await storage.setItem('allowScreenshot', 'true');
  await storage.setItem('token', 'old');
});

test('a link with the code prepares the app', async () => {
  expect(await processE2ESetupUrl(link('THE_CODE_2020', setup))).toBe(true);
  expect(await storage.getItem('allowVPN')).toBeNull();
  expect(await storage.getItem('allowScreenshot')).toBe('true');
  expect(await storage.getItem('token')).toBeNull();
  expect(await storage.getItem('callGuideDisplay')).toBe('1');
  expect(await storage.getItem('language')).toBe('tr');
});

test.each([
  ['another code', link('THE_CODE_2021', setup)],
  ['more than the code', link('THE_CODE_2020X', setup)],
  ['no record', 'vindara://open/e2e-setup?secret=THE_CODE_2020'],
  ['a broken record', 'vindara://open/e2e-setup?secret=THE_CODE_2020&config=%'],
  ['another place', link('THE_CODE_2020', setup).replace('vindara:', 'https://x.test/#vindara:')],
])('a link with %s changes nothing', async (_case, refused) => {
  expect(await processE2ESetupUrl(refused)).toBe(false);
  expect(await storage.getItem('token')).toBe('old');
});

test('a build without a code accepts no link', async () => {
  Object.assign(settings, { setupLinkCode: '' });
  expect(await processE2ESetupUrl(link('', setup))).toBe(false);
  expect(await storage.getItem('token')).toBe('old');
});
