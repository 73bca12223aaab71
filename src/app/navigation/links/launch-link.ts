import { report, type LinkCredentials } from '@dmrdev/valtry';
import { engagement } from '@/platform/engagement';
import { links } from '@/platform/links';
import { push, type PushMessage } from '@/platform/push';
import { hasSession } from '@/app/helpers/session';

import { parseOwnLink } from './own-links';
import { isDeeplink, readLink } from './read-link';

interface LaunchLink {
  url: string;
  isShown: boolean;
  /** There when it signs a visitor in. */
  credentials?: LinkCredentials;
}

let launchLink: LaunchLink | undefined;
let launchTap: PushMessage | null = null;

/**
 * Reads what started the app: a link, or a tapped notification, which may carry one. Comes before
 * the first screen, so that a link that signs in doesn't show the welcome first.
 */
export async function readLaunchLink() {
  launchTap = await push.getInitialMessage().catch(report('reading the launch message', null));
  const tapped = engagement.linkOf(launchTap);
  const url = parseOwnLink(tapped ?? (await links.getLaunchLink()) ?? '');
  if (!url) return;
  if (isDeeplink(url)) links.removeFromAddress();
  const to = readLink(url, await hasSession());
  launchLink = {
    url: url.href,
    isShown: !tapped && links.isLaunchLinkShown,
    ...(to?.kind === 'signIn' && { credentials: to.credentials }),
  };
}

export function takeLaunchLink() {
  const taken = launchLink;
  launchLink = undefined;
  return taken;
}

export function takeLaunchTap() {
  const taken = launchTap;
  launchTap = null;
  return taken;
}
