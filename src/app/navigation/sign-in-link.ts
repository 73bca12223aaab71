import type { LinkCredentials } from '@dmrdev/valtry';
import { links } from '@/platform/links';
import { serverAddress } from '@/platform/server';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { WEB_URL } from '../constants/links';

const HOSTS = [...Object.values(WEB_URL), serverAddress].map((address) => new URL(address).host);
const OWN_SCHEME = `${settings.brand}:`;

/** Anybody can write a link: only those to our own sites, or to this app, count. */
export function parseOwnLink(link: string): URL | null {
  if (!URL.canParse(link)) return null;
  const url = new URL(link);
  return url.protocol === OWN_SCHEME || HOSTS.includes(url.host) ? url : null;
}

/** The member's id and key out of `/deeplink/<id>/<key>/…`, as the service's e-mails have it. */
export function readCredentials(link: string): LinkCredentials | null {
  const [, uuid, secret] =
    /^\/deeplink\/(\d+)\/([^/]+)/.exec(parseOwnLink(link)?.pathname ?? '') ?? [];
  return uuid ? { uuid, secret } : null;
}

let launchCredentials: LinkCredentials | null = null;

/** Comes before the first screen, so that a link that signs in doesn't show the welcome first. */
export async function readLaunchLink() {
  const credentials = readCredentials((await links.getLaunchLink()) ?? '');
  if (!credentials) return;
  links.removeFromAddress();
  if (!(await storage.getItem('token'))) launchCredentials = credentials;
}

export function takeLaunchCredentials() {
  const credentials = launchCredentials;
  launchCredentials = null;
  return credentials;
}
