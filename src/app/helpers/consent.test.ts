import { sendDataAppConsent } from '@dmrdev/valtry';
import { showDialog } from '@/platform/dialogs';
import { storage } from '@/platform/storage';

import { appConsentStatus, askConsent, askConsentAgain } from './consent';

jest.mock('@dmrdev/valtry', () => ({
  createUuid: () => String(Math.random()),
  report: (_task: string, instead: unknown) => () => instead,
  sendDataAppConsent: jest.fn(async () => ({})),
}));
jest.mock('@/platform/dialogs');
jest.mock('./dictionary', () => ({ displayXmppMessage: (key: string) => key }));
jest.mock('@/app/constants/brand', () => ({ IS_SELVANE_ANDROID: true, getAppname: () => 'App' }));
jest.mock('@/app/constants/service-keys', () => ({ APP_CONSENT_KEY: 'key' }));

const press = (label: string) =>
  jest
    .mocked(showDialog)
    .mockImplementation(async (_, __, buttons) =>
      buttons?.find(({ text }) => text === label)?.onPress?.(),
    );
const reported = () => jest.mocked(sendDataAppConsent).mock.calls.map(([record]) => record);

beforeEach(async () => {
  jest.clearAllMocks();
  await Promise.all((['consentAnswer', 'consentUuid'] as const).map(storage.removeItem));
});

test('an answer is asked for and reported once, until the member changes it', async () => {
  press('accept');
  expect([await askConsent(), await askConsent()]).toEqual([true, true]);
  expect(showDialog).toHaveBeenCalledTimes(1);

  press('refuse');
  await askConsentAgain();
  expect([await askConsent(), await appConsentStatus()]).toEqual([false, { firebase: false }]);
  expect(showDialog).toHaveBeenCalledTimes(2);
  expect(reported()).toMatchObject([
    { consentState: { status: 'given' } },
    { consentState: { status: 'refused' } },
  ]);
});

test('a question that is closed allows nothing, and comes again at the next start', async () => {
  press('the back key');
  expect([await askConsent(), await appConsentStatus()]).toEqual([false, { firebase: false }]);
  press('accept');
  expect(await askConsent()).toBe(true);
});
