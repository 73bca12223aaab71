import { act } from '@testing-library/react-native';

import { getMyProfileAttempt, getMyProfileSuccess, type Utilisateur } from '@dmrdev/valtry';
import { askService, sendRecord } from '@/platform/service-link';
import { storage } from '@/platform/storage';

import { renderInApp } from '@/app/testing/render-in-app';
import { FirebaseProvider } from './FirebaseProvider';

jest.mock('@/platform/service-link', () => ({
  ...jest.createMockFromModule<object>('@/platform/service-link'),
  hasServices: true,
}));
jest.useFakeTimers();

const CREATED = '2020-05-01 10:00:00';
const NAMES_MEMBER = ['"userId":"7"', '"Birthday":"Not today"'];

test.each([
  ['given', true, 'prod', true],
  ['not_required', true, 'prod', true],
  ['given', false, 'prod', false],
  ['refused', true, 'prod', false],
  ['given', true, 'stage', false],
])('consent %s, vendor %s, in %s', async (status, isGoogleVendor755, mode, isMeasured) => {
  jest.mocked(sendRecord).mockClear();
  jest.mocked(askService).mockResolvedValue({ status, isGoogleVendor755 });
  await storage.setItem('uuid', '7');
  await storage.setItem('envSet', JSON.stringify({ mode }));
  const { dispatch } = renderInApp(<FirebaseProvider>{null}</FirebaseProvider>);
  await act(() => jest.advanceTimersByTimeAsync(1200));
  dispatch(getMyProfileAttempt(true));
  dispatch(getMyProfileSuccess({ uuid: 7, dateCreate: CREATED } as Utilisateur));
  await act(() => jest.advanceTimersByTimeAsync(10));

  const toldTo = (service: string) =>
    JSON.stringify(jest.mocked(sendRecord).mock.calls.filter(([name]) => name === service));
  const created = `"Created_Time":"${new Date(2020, 4, 1, 10).getTime() / 1000}"`;
  for (const part of [...NAMES_MEMBER, created])
    expect(toldTo('analytics').includes(part)).toBe(isMeasured);
  const hasConsent = isMeasured || mode === 'stage';
  expect(toldTo('analytics').includes('"ad_storage":true')).toBe(hasConsent);
  expect(toldTo('crash-reports').includes('"userId":"7"')).toBe(hasConsent);
  expect(toldTo('attribution')).toContain(mode === 'prod' ? 'production' : 'sandbox');
  expect(toldTo('engagement')).toContain('opt-in');
});
