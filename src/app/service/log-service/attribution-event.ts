import { isIos } from '@/app/helpers/screen';
import { attribution, type AttributionEvent } from '@/platform/attribution';
import { storage } from '@/platform/storage';

import {
  ADJUST_CALLBACK_ACCESS_KEY,
  ADJUST_EVENTS,
  type AttributionEventKey,
} from './attribution-events';

type Parameters = Record<string, string | undefined>;

/** The advertisement that brought this member, as kept since the first start. */
export async function getStoredCampaign(): Promise<string | undefined> {
  const stored = await storage.getItem('adjust_attribution');
  return stored ? JSON.parse(stored)?.campaign || undefined : undefined;
}

/** What most events tell; parameters without a value are left out. */
export const getCommonParameters = async (): Promise<Parameters> => ({
  access_key: ADJUST_CALLBACK_ACCESS_KEY,
  platform: 'android',
  id_user: (await storage.getItem('uuid')) ?? undefined,
  id_campaign: await getStoredCampaign(),
});

interface Details extends Pick<AttributionEvent, 'revenue' | 'deduplicationId'> {
  callbackId?: string;
}

export async function trackAttribution(
  key: AttributionEventKey,
  name: string,
  parameters: Parameters,
  { callbackId = `${name}_callback`, ...details }: Details = {},
) {
  const token = ADJUST_EVENTS[key][isIos ? 'IOS' : 'ANDROID'];
  if (!token) return;
  const given = Object.entries({ event_name: name, ...parameters }).filter(([, value]) => value);
  await attribution.trackEvent({
    token,
    callbackId,
    callbackParameters: Object.fromEntries(given) as Record<string, string>,
    ...details,
  });
}
