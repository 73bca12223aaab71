import type { Dispatch } from 'redux';

import { pushAppReferrer } from '@dmrdev/valtry';
import { attribution } from '@/platform/attribution';
import { device, deviceOS } from '@/platform/device';
import { getPreferredLocales } from '@/platform/locale';
import { storage } from '@/platform/storage';

import { splitCampaignName } from '../helpers/search';
import { delay } from '../helpers/values';

const SENT = 'SEO_VRA';

function describePart(part: string, title?: string) {
  const [name, id] = splitCampaignName(title);
  return name && id ? { [`iad-${part}-id`]: `${id}`, [`iad-${part}-name`]: name } : {};
}

/** An iPhone knows no link of the store, only the advertisement that brought the member. */
async function describeAdvertisement() {
  const known = await attribution.getAttribution();
  if (!known) return '';
  const now = new Date().toISOString();
  return JSON.stringify({
    'iad-org-name': 'Dunmere',
    'iad-country-or-region': getPreferredLocales()[0]?.region ?? '',
    'iad-attribution': 'true',
    'iad-click-date': now,
    'iad-conversion-date': now,
    idfa: '',
    device: device.deviceId,
    ...describePart('campaign', known.campaign),
    ...describePart('adgroup', known.adgroup),
    ...describePart('creative', known.creative),
  });
}

async function describeReferrer() {
  const referrer = await device.getInstallReferrer();
  if (!referrer || referrer === 'unknown') return '';
  const id = await attribution.getAdvertisingId();
  return id ? `${referrer}&googleAdId=${id}` : referrer;
}

/** Tells the server, once, what brought the member to the store. */
export async function sendInstallAttribution(dispatch: Dispatch) {
  if (await storage.getItem(SENT)) return;
  const origin = deviceOS === 'ios' ? await describeAdvertisement() : await describeReferrer();
  if (!origin) return;
  // The first screen goes before.
  await delay(2000);
  await storage.setItem(SENT, origin);
  dispatch(pushAppReferrer(`RN_${deviceOS}: ${origin}`));
}
