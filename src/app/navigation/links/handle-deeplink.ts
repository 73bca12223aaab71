/*
 * Takes a link from its arrival to its effect in the app. Links that aren't our own are dropped,
 * the rest wait until the app is free, and are then read in the light of the session. A tracked
 * link is first asked for its real address. The outcome is a navigation, a call of one of the
 * caller's handlers, a web page, or nothing.
 */
import { report } from '@dmrdev/valtry';
import { hasSession } from '@/app/helpers/session';

import { openLinkInappbrowser } from '../in-app-browser';
import { NavigationService } from '../navigation-service';
import { closeWindows, untilFree } from '../open-windows';
import { navigateToScreen, openFromMyAccount } from '../shortcuts';
import { isTracked, isWebPage, parseOwnLink } from './own-links';
import { readDeeplink, readLink, type Destination } from './read-link';

interface Arrival {
  url: string;
  /** The link is the address of the page on display, in a browser. */
  isShown?: boolean;
  setDeeplink: (code: string) => void;
  navigatePublicScreen: () => void;
  handleLoginDeeplink: (uuid: string, puk: string) => void;
}

async function handleSendingblueUrl({ href }: URL, isSignedIn: boolean): Promise<Destination> {
  const reply = await fetch(href, { headers: { accept: 'application/json' } });
  const { url } = (await reply.json()) as { url?: unknown };
  // The reply comes from outside, so its shape is checked before use.
  if (!url || typeof url !== 'string') return null;
  const destination = parseOwnLink(url);
  // Somebody else's site can be looked at, but steers nothing in the app.
  return destination ? readDeeplink(destination, isSignedIn) : { kind: 'web' };
}

/** Follows a link that opened the app, or reached it. One that leads nowhere says nothing. */
export async function handleDeeplink({ url: link, isShown, ...on }: Arrival) {
  const url = parseOwnLink(link);
  if (!url) return;
  await untilFree();
  // Asked after the wait, as the member may have signed in or out during it.
  const isSignedIn = await hasSession();
  const to = isTracked(url)
    ? await handleSendingblueUrl(url, isSignedIn).catch(report('following a tracked link', null))
    : readLink(url, isSignedIn);

  if (!to) return;
  // A web page leaves the open windows alone, and a link to nowhere has returned before this.
  if (to.kind !== 'web') await closeWindows();
  switch (to.kind) {
    case 'screen':
      if (to.screen === 'EditMyProfile') return openFromMyAccount(to.screen);
      return navigateToScreen(to.screen, to.params);
    case 'public':
      return NavigationService.navigate(to.route.root, to.route.params, { pop: true });
    case 'code':
      return on.setDeeplink(to.code);
    case 'signIn':
      return on.handleLoginDeeplink(String(to.credentials.uuid), to.credentials.secret);
    case 'login':
      return on.navigatePublicScreen();
    case 'web':
      // Opens the link as it came, not the address behind a tracked one. Links with the app's own
      // scheme aren't web pages and end here, as does a page already on display.
      if (isWebPage(url) && !isShown) await openLinkInappbrowser(link);
  }
}
