import { isSelvane } from '@/app/constants/brand';
import { WEB_URL } from '@/app/constants/links';

import { SELVANE, VINDARA } from './texts/facts';

const NOTICE_PATH = 'legal-notices';

const DOMAIN = String.raw`(?:[a-z\d-]+\.)+[a-z]{2,}`;
const ADDRESS = new RegExp(
  String.raw`([\w.+-]+@${DOMAIN}|(?:https?://)?${DOMAIN}(?:/[\w/-]*)?)`,
  'i',
);

/** Cuts a text at its web and e-mail addresses; they are the pieces at the odd places. */
export const splitAtAddresses = (text: string) => text.split(ADDRESS);

/** Whether a heading names the French brand's site. */
export const isHaslink = (text = '') =>
  [VINDARA.webHost, VINDARA.site, NOTICE_PATH].some((pattern) => text.includes(pattern));

/** What the member reads in the place of an address. */
export function getLinkText(address: string) {
  if (!address.includes(VINDARA.webHost)) return address;
  return address.includes(NOTICE_PATH) ? 'ici' : VINDARA.domain;
}

/** The brand's own pages are those of the web site that this build belongs to. */
export function getLinkTarget(address: string) {
  if (address.includes('@')) return `mailto:${address}`;
  const [host, ...path] = address.replace(/^https?:\/\//, '').split('/');
  const { domain, webHost } = isSelvane ? SELVANE : VINDARA;
  const isOwn = [domain, webHost].includes(host.toLowerCase());
  return [isOwn ? WEB_URL.PROD : `https://${host}`, ...path].join('/');
}
