import { http } from '@dmrdev/valtry';
import { device, deviceOS } from '@/platform/device';
import { canNameItself } from '@/platform/server';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { isSelvane } from '../constants/brand';

const version = deviceOS === 'ios' ? device.build : `${device.version} android`;

async function getUserAgent() {
  const isVpnAllowed = (await storage.getItem('allowVPN')) === 'true';
  const maker = isVpnAllowed && settings.userAgentSuffix ? ` ${settings.userAgentSuffix}` : '';
  return `${isSelvane ? 'selvane' : 'vindara'}/${version}${maker}`;
}

/** Tells the servers with every request which app is asking. */
export function nameRequests() {
  if (!canNameItself) return;
  http.interceptors.request.use(async (request) => {
    // A request without the name is better than none.
    const userAgent = await getUserAgent().catch(() => undefined);
    if (userAgent) request.headers.set('User-Agent', userAgent);
    return request;
  });
}
