import { serverAddress } from '@/platform/server';
import { serviceAddress } from '@/platform/service-link/address';
import { settings } from '@/platform/settings';

import { WEB_URL } from '@/app/constants/links';

const SITES = [...Object.values(WEB_URL), serverAddress, serviceAddress].flatMap((address) =>
  address ? new URL(address).host : [],
);

export const isWebPage = ({ protocol }: URL) => protocol === 'https:' || protocol === 'http:';

/** A link of an e-mail, which tells where it leads only when it is asked. */
export const isTracked = ({ host }: URL) =>
  host === settings.trackingHostSelvane || host === settings.trackingHostVindara;

export const isShortLink = ({ host }: URL) => host === settings.shortLinkHost;

/** Anybody can write a link: only those to our own hosts, or to this app, count. */
export function parseOwnLink(link: string): URL | null {
  if (!URL.canParse(link)) return null;
  const url = new URL(link);
  const isOwn = isWebPage(url)
    ? SITES.includes(url.host) || isTracked(url) || isShortLink(url)
    : url.protocol === `${settings.brand}:`;
  return isOwn ? url : null;
}
