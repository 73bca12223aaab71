import { splitCampaignName } from '@/app/helpers/search';
import { appConsentStatus } from '@/app/helpers/consent';
import { readEnvironment } from '@/app/constants/environment';
import { isCurrencyCode } from '@dmrdev/valtry';
import { analytics, type AnalyticsValues } from '@/platform/analytics';
import { storage } from '@/platform/storage';

import { ANALYTIC_EVENTS } from './analytic-events';
import { getCommonParameters, getStoredCampaign, trackAttribution } from './attribution-event';

export { ANALYTIC_EVENTS } from './analytic-events';
export { ADJUST_CALLBACK_ACCESS_KEY, ADJUST_EVENTS } from './attribution-events';

interface Purchase {
  price: number | string;
  currency: string;
  transactionId?: string;
  sku?: string;
  /** Paid by card, not through a store. */
  credit?: boolean;
}

const DEFAULT_CAMPAIGN = 'regular-user';

/** Measuring must never get in the member's way: what fails here ends here. */
export const quietly =
  <Arguments extends unknown[]>(send: (...values: Arguments) => Promise<void>) =>
  async (...values: Arguments) => {
    try {
      await send(...values);
    } catch {
      // Lost, and nobody waits for it.
    }
  };

const hasConsent = async () => (await appConsentStatus()).firebase === true;

export const isProduction = async () => (await readEnvironment()).mode === 'prod';

const SECRET = /(phone|password|token|puk)\w*\\*"?\s*[=:]/i;

/** Phone numbers and sign-in secrets stay with us, whoever passes them in. */
const withoutSecrets = (values: AnalyticsValues): AnalyticsValues =>
  Object.fromEntries(Object.entries(values).filter((pair) => !SECRET.test(pair.join('='))));

async function sendLogConfirmRegisterEventFirebase(
  campaign = DEFAULT_CAMPAIGN,
  userId?: string | number,
  entity?: string | number,
  profile?: { mode: string },
) {
  if (!(await hasConsent()) || profile?.mode !== 'prod') return;
  if (userId) await analytics.setUserId(String(userId));
  if (entity) {
    await analytics.setUserProperties({ gender: String(entity) === '1' ? 'Male' : 'Female' });
  }
  const [, campaignId] = splitCampaignName(campaign);
  await analytics.logEvent('inscription_android', { campaignid: String(campaignId) });
}

/** Counts a payment that began at the "my criteria" prompt, once. */
const sendLogFromClickMyCriteria = quietly(async () => {
  const stored = await storage.getItem('fromClickMyCriteria');
  if (!stored) return;
  if (stored === 'true') await analytics.logEvent(ANALYTIC_EVENTS.PAY_ADVANCE_FILTER);
  await storage.removeItem('fromClickMyCriteria');
});

/**
 * Events for analytics and attribution. Production only, and analytics only with the member's
 * consent, save where a method does otherwise; attribution never asks.
 */
export const LogService = {
  sendLogFirstLaunchEvent: quietly(async () => {
    if ((await hasConsent()) && (await isProduction())) {
      await analytics.logEvent(ANALYTIC_EVENTS.FIRST_LAUNCH);
    }
  }),

  /** In every environment. */
  sendLogAnalyticEvent: quietly(async (name: string, parameters: AnalyticsValues = {}) => {
    if (await hasConsent()) await analytics.logEvent(name, withoutSecrets(parameters));
  }),

  /** Without asking for consent. */
  sendSubscriptionEventAdjust: quietly(async (purchase: Purchase, isMan: boolean) => {
    if (!(await isProduction())) return;
    const { currency, transactionId, sku, credit = false } = purchase;
    const amount = String(purchase.price);
    const price = parseFloat(amount);
    const event = isMan ? 'SUBSCRIPTION_MAN' : 'SUBSCRIPTION_WOMAN';
    await trackAttribution(
      event,
      'subscription',
      {
        ...(await getCommonParameters()),
        amount,
        currency,
        credit_card: credit ? 'Yes' : 'No',
        sku,
      },
      {
        // The service knows currencies by their codes only.
        revenue:
          Number.isFinite(price) && isCurrencyCode(currency)
            ? { amount: price, currency }
            : undefined,
        deduplicationId: transactionId,
      },
    );
    await analytics.logEvent(ANALYTIC_EVENTS[event], {
      platform: 'android',
      ...(sku && { sub_id: sku }),
      ...(transactionId && { trans_id: transactionId }),
      alternative: credit ? 'yes' : 'no',
      amount,
      currency,
    });
  }),

  /** For men only, once until they log out, without asking for consent. */
  sendPaywallEngagedEvent: quietly(async () => {
    const isSent = await storage.getItem('isSentPaywallEngagedEvent');
    if (isSent || (await storage.getItem('entity')) !== '1' || !(await isProduction())) return;
    await storage.setItem('isSentPaywallEngagedEvent', '1');
    await trackAttribution('PAYWALL_ENGAGED', 'paywall_engaged', await getCommonParameters());
    await analytics.logEvent(ANALYTIC_EVENTS.PAYWALL_ENGAGED);
  }),

  sendLogPaymentSucessEvent: quietly(async () => {
    if (!(await hasConsent())) return;
    if (await isProduction()) await analytics.logEvent(ANALYTIC_EVENTS.CONFIRM_PAYMENT);
    void sendLogFromClickMyCriteria();
  }),

  sendLogConfirmPayment: quietly(async (amount: number) => {
    if ((await hasConsent()) && (await isProduction())) {
      await analytics.logEvent(ANALYTIC_EVENTS.CONFIRM_PAYMENT_AMOUNT, { amount });
    }
  }),

  sendLogPaymentErrorEvent: quietly(async () => {
    if ((await hasConsent()) && (await isProduction())) {
      await analytics.logEvent(ANALYTIC_EVENTS.ERROR_PAYMENT);
    }
  }),

  sendLogConfirmRegisterEventFirebase,

  sendLogConfirmRegisterEvent: quietly(
    async (
      campaign: string = DEFAULT_CAMPAIGN,
      userId: string | number | undefined,
      entity: number,
      isForAttribution: boolean,
      isForAnalytics: boolean,
    ) => {
      if (!(await isProduction())) return;
      if (isForAnalytics) {
        const profile = { mode: 'prod' };
        // Measuring that fails ends there, as above.
        sendLogConfirmRegisterEventFirebase(campaign, userId, entity, profile).catch(() => {});
      }
      if (!isForAttribution) return;
      const { access_key, platform } = await getCommonParameters();
      const parameters = { access_key, id_user: userId?.toString(), id_campaign: campaign };
      await trackAttribution('REGISTRATION', 'register', {
        ...parameters,
        platform,
        claimType: campaign && 'Click',
      });
      const callbackId = entity === 1 ? 'man_register' : 'woman_register';
      const event = entity === 1 ? 'MAN_REGISTRATION' : 'WOMAN_REGISTRATION';
      await trackAttribution(event, callbackId, parameters, { callbackId });
    },
  ),

  sendSubscriptionCancelledAdjust: quietly(async () => {
    if (!(await isProduction())) return;
    const parameters = await getCommonParameters();
    await trackAttribution('SUBSCRIPTION_CANCELLED', 'subscription_cancelled', parameters, {
      callbackId: 'subscription_cancel_callback',
    });
  }),

  /** The member's answer to the system's question about tracking. */
  userTracking: quietly(async (isAccepted: boolean) => {
    if (!(await isProduction())) return;
    const name = isAccepted ? 'accepted_tracking' : 'refused_tracking';
    const event = isAccepted ? 'USER_ACCEPTED_TRACKING' : 'USER_REFUSED_TRACKING';
    await trackAttribution(event, name, await getCommonParameters());
  }),

  /** A sign-up brought a deleted account back. */
  reactivationUser: quietly(async () => {
    if (!(await isProduction())) return;
    await trackAttribution('REACTIVATION', 'reactivation', {
      platform: 'android',
      id_campaign: await getStoredCampaign(),
    });
  }),

  sendLogFromClickMyCriteria,
};
