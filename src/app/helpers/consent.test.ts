import { sendDataAppConsent } from '@dmrdev/valtry';
import { consent } from '@/platform/consent';

import { appConsentStatus, askConsent } from './consent';

jest.mock('@dmrdev/valtry', () => ({ sendDataAppConsent: jest.fn(async () => ({})) }));
jest.mock('@/app/constants/brand', () => ({ IS_SELVANE_ANDROID: true }));
jest.mock('@/app/constants/service-keys', () => ({ APP_CONSENT_KEY: 'key' }));

test('the server hears of an answer once, and again when it changes', async () => {
  const answer = { consentUuid: 'a', status: 'given', isGoogleVendor755: true } as const;
  const init = jest.spyOn(consent, 'init').mockResolvedValue(answer);
  await askConsent();
  await askConsent();
  expect(sendDataAppConsent).toHaveBeenCalledTimes(1);
  expect(sendDataAppConsent).toHaveBeenCalledWith({ consentUuid: 'a', consentState: answer });
  init.mockResolvedValue({ ...answer, consentUuid: 'b' });
  await askConsent();
  expect(sendDataAppConsent).toHaveBeenCalledTimes(2);
});

test('without an answer nothing may be measured', async () => {
  expect(await appConsentStatus()).toEqual({ firebase: false });
});
