import { links } from '@/platform/links';
import { createSignal } from '@/platform/signal';
import { hasSession } from '@/app/helpers/session';

import { openLinkInappbrowser } from '../in-app-browser';
import { isTracked, parseOwnLink } from './own-links';
import { readLink } from './read-link';

const pressed = createSignal<string>();

export const onPressedLink = pressed.on;

/**
 * Opens a web address that the member pressed in the app. One of our own is followed here: the
 * system would only hand it back, and a browser would start the app once more.
 */
export async function openAddress(address: string) {
  const url = parseOwnLink(address);
  if (!url) await links.open(address);
  else if (isTracked(url) || readLink(url, await hasSession())) pressed.emit(address);
  else await openLinkInappbrowser(address);
}
