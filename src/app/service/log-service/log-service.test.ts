import { appConsentStatus } from '@/app/helpers/consent';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { storage, type StoredKey } from '@/platform/storage';

import { LogService } from '.';

jest.mock('@/app/helpers/consent', () => ({ appConsentStatus: jest.fn() }));
jest.mock('@/platform/analytics', () => ({
  analytics: { logEvent: jest.fn(), setUserId: jest.fn(), setUserProperties: jest.fn() },
}));
jest.mock('@/platform/attribution', () => ({ attribution: { trackEvent: jest.fn() } }));

const logEvent = jest.mocked(analytics.logEvent);
const trackEvent = jest.mocked(attribution.trackEvent);
const settle = () => new Promise((resolve) => setTimeout(resolve));

const STORED = {
  uuid: '7',
  entity: '1',
  adjust_attribution: '{"campaign":"Summer (12)"}',
  fromClickMyCriteria: 'true',
};

async function start({ mode = 'prod', hasConsent = true, stored = {} }) {
  jest.clearAllMocks();
  jest.mocked(appConsentStatus).mockResolvedValue({ firebase: hasConsent });
  await storage.removeItem('isSentPaywallEngagedEvent');
  const values = { ...STORED, ...stored, envSet: JSON.stringify({ mode }) };
  for (const [name, value] of Object.entries(values) as [StoredKey, string][])
    await storage.setItem(name, value);
}

const purchase = { price: '9.99', currency: 'EUR', sku: 'offer', credit: true };

/** The analytics and attribution events of each method: always, without consent, in development. */
const rules: [string, () => Promise<void>, string, string, string][] = [
  ['first launch', () => LogService.sendLogFirstLaunchEvent(), '1 0', '0 0', '0 0'],
  ['any event', () => LogService.sendLogAnalyticEvent('login_ema'), '1 0', '0 0', '1 0'],
  [
    'subscription',
    () => LogService.sendSubscriptionEventAdjust(purchase, true),
    '1 1',
    '1 1',
    '0 0',
  ],
  ['paywall', () => LogService.sendPaywallEngagedEvent(), '1 1', '1 1', '0 0'],
  ['payment', () => LogService.sendLogPaymentSucessEvent(), '2 0', '0 0', '1 0'],
  ['failed payment', () => LogService.sendLogPaymentErrorEvent(), '1 0', '0 0', '0 0'],
  [
    'registration',
    () => LogService.sendLogConfirmRegisterEvent(undefined, 7, 1, true, true),
    '1 2',
    '0 2',
    '0 0',
  ],
  ['cancellation', () => LogService.sendSubscriptionCancelledAdjust(), '0 1', '0 1', '0 0'],
  ['reactivation', () => LogService.reactivationUser(), '0 1', '0 1', '0 0'],
  ['criteria', () => LogService.sendLogFromClickMyCriteria(), '1 0', '1 0', '1 0'],
];

test.each(rules)('%s keeps its rule', async (_, send, always, withoutConsent, inDevelopment) => {
  const count = async (situation: Parameters<typeof start>[0]) => {
    await start(situation);
    await send();
    await settle();
    return `${logEvent.mock.calls.length} ${trackEvent.mock.calls.length}`;
  };
  expect([
    await count({}),
    await count({ hasConsent: false }),
    await count({ mode: 'dev' }),
  ]).toEqual([always, withoutConsent, inDevelopment]);
});

test('a purchase carries its price and campaign', async () => {
  await start({});
  await LogService.sendSubscriptionEventAdjust(purchase, false);
  expect(trackEvent).toHaveBeenCalledWith({
    token: '5kqz3x',
    callbackId: 'subscription_callback',
    callbackParameters: {
      event_name: 'subscription',
      platform: 'android',
      id_user: '7',
      id_campaign: 'Summer (12)',
      amount: '9.99',
      currency: 'EUR',
      credit_card: 'Yes',
      sku: 'offer',
    },
    revenue: { amount: 9.99, currency: 'EUR' },
    deduplicationId: undefined,
  });
  expect(logEvent).toHaveBeenCalledWith(
    'subscription_woman',
    expect.objectContaining({ sub_id: 'offer', alternative: 'yes' }),
  );
  await LogService.sendSubscriptionEventAdjust({ ...purchase, price: 'free' }, false);
  expect(trackEvent).toHaveBeenLastCalledWith(expect.objectContaining({ revenue: undefined }));
});

test('a registration tells its campaign', async () => {
  await start({});
  await LogService.sendLogConfirmRegisterEvent('Winter (34)', 7, 2, true, true);
  await settle();
  expect(logEvent).toHaveBeenCalledWith('inscription_android', { campaignid: '34' });
  expect(trackEvent.mock.calls.map(([{ token }]) => token)).toEqual(['t5vb1n', 'x6wd2m']);
  expect(trackEvent.mock.calls[0][0].callbackParameters).toMatchObject({
    id_campaign: 'Winter (34)',
    claimType: 'Click',
  });
});

test('the paywall counts once, and for men only', async () => {
  await start({ stored: { entity: '2' } });
  await LogService.sendPaywallEngagedEvent();
  await storage.setItem('entity', '1');
  await LogService.sendPaywallEngagedEvent();
  await LogService.sendPaywallEngagedEvent();
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

test('phone numbers and sign-in secrets stay out of analytics', async () => {
  await start({});
  await LogService.sendLogAnalyticEvent('any', {
    phoneNumber: '+33612345678',
    payload: JSON.stringify({ link: 'app://in?userid=7&puk=abc' }),
    trackingId: JSON.stringify({ accessToken: 'abc' }),
    fieldName: 'phoneNumber',
  });
  expect(logEvent).toHaveBeenCalledWith('any', { fieldName: 'phoneNumber' });
});

test('a service that fails fails nobody else', async () => {
  await start({ stored: { adjust_attribution: 'no JSON' } });
  logEvent.mockRejectedValueOnce(new Error('offline'));
  await expect(LogService.sendLogAnalyticEvent('any')).resolves.toBeUndefined();
  await expect(LogService.reactivationUser()).resolves.toBeUndefined();
});
