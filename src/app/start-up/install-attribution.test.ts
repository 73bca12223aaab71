import { attribution } from '@/platform/attribution';
import { storage } from '@/platform/storage';

import { sendInstallAttribution } from './install-attribution';

jest.mock('../helpers/values', () => ({ delay: async () => {} }));
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  deviceOS: 'ios',
}));

test('on an iPhone the advertisement that brought the member is told once', async () => {
  const dispatch = jest.fn();
  const known = { campaign: 'Summer (12)', adgroup: 'regular-user' };
  jest.spyOn(attribution, 'getAttribution').mockResolvedValueOnce(null).mockResolvedValue(known);

  await sendInstallAttribution(dispatch);
  expect(await storage.getItem('SEO_VRA')).toBeNull();

  await sendInstallAttribution(dispatch);
  await sendInstallAttribution(dispatch);
  expect(dispatch).toHaveBeenCalledTimes(1);
  const sent = JSON.stringify(dispatch.mock.lastCall);
  expect(sent).toContain('RN_ios: ');
  expect(sent).toMatch(/iad-campaign-id\W+12\W+iad-campaign-name\W+Summer/);
  expect(sent).not.toContain('iad-adgroup');
});
