import type { Utilisateur } from '@dmrdev/valtry';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { crashReports } from '@/platform/crash-reports';
import { getPreferredLocales } from '@/platform/locale';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { appConsentStatus } from '@/app/helpers/consent';
import { isProduction, quietly } from './log-service';

const toTruth = (value: unknown) => (value ? 'True' : 'False');
const toGender = (entity: unknown) => (Number(entity) === 2 ? 'Female' : 'Male');

const mayDescribeMember = async () => (await appConsentStatus()).firebase && isProduction();

/** Lets analytics and crash reports begin, or takes back what an earlier answer allowed. */
export const applyConsent = quietly(async (isAllowed: boolean) => {
  await crashReports.allow(isAllowed);
  await analytics.setConsents({
    analytics_storage: isAllowed,
    ad_storage: isAllowed,
    ad_user_data: isAllowed,
    ad_personalization: isAllowed,
  });
  const [uuid, premium, entity] = await Promise.all(
    (['uuid', 'premium', 'entity'] as const).map(storage.getItem),
  );
  if (!isAllowed || !uuid) return;
  await crashReports.setUserId(uuid);
  if (!(await isProduction())) return;
  await analytics.setUserId(uuid);
  await analytics.setUserProperties({
    subscription: toTruth(premium === 'true'),
    gender: toGender(entity),
  });
});

export const startAttribution = quietly(async () =>
  attribution.start({
    appToken: settings.adjustAppToken,
    environment: (await isProduction()) ? 'production' : 'sandbox',
    onAttribution: (known) => void storage.setItem('adjust_attribution', JSON.stringify(known)),
  }),
);

function describeMember(me: Partial<Utilisateur>, country?: string | null) {
  // The record holds it in the device's own time.
  const createdAt = new Date(me.dateCreate?.replace(' ', 'T') ?? NaN).getTime();
  return {
    Birthday: me.isBirthday ? 'Today' : 'Not today',
    Pictures: toTruth(me.thumbnail),
    Subscription_exists: toTruth(me.typeabId && me.abId),
    subscription: toTruth(me.premium),
    gender: toGender(me.entity),
    Payment_method: String(me.abMethodId || 0),
    ...(me.dateCreate && {
      Registration_date: me.dateCreate,
      Created_Time: String(createdAt / 1000),
    }),
    ...(country && { country }),
  };
}

export const setAnalyticsUserProperties = quietly(async (me: Partial<Utilisateur>) => {
  if (!me.uuid || !(await mayDescribeMember())) return;
  const country = await storage.getItem('countryCodeGoogleAccount');
  await analytics.setUserId(String(me.uuid));
  await analytics.setUserProperties(
    describeMember(me, country || getPreferredLocales()[0]?.region),
  );
});

/** What the next visitor does is not counted as this member's. */
export const resetAnalyticsUser = quietly(async () => {
  if (!(await mayDescribeMember())) return;
  const names = [
    ...Object.keys(describeMember({})),
    'Registration_date',
    'Created_Time',
    'country',
  ];
  await analytics.setUserId('0');
  await analytics.setUserProperties(Object.fromEntries(names.map((name) => [name, null])));
});
