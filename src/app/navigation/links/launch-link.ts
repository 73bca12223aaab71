import type { LinkCredentials } from '@dmrdev/valtry';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { parseOwnLink } from './own-links';
import { isDeeplink, readLink } from './read-link';

interface LaunchLink {
  url: string;
  /** There when it signs a visitor in. */
  credentials?: LinkCredentials;
}

let launchLink: LaunchLink | undefined;

/** Comes before the first screen, so that a link that signs in doesn't show the welcome first. */
export async function readLaunchLink() {
  const url = parseOwnLink((await links.getLaunchLink()) ?? '');
  if (!url) return;
  if (isDeeplink(url)) links.removeFromAddress();
  const to = readLink(url, Boolean(await storage.getItem('token')));
  launchLink = { url: url.href, ...(to?.kind === 'signIn' && { credentials: to.credentials }) };
}

export function takeLaunchLink() {
  const taken = launchLink;
  launchLink = undefined;
  return taken;
}
