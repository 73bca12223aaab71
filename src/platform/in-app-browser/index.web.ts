import { links } from '../links';
import type { InAppBrowser } from './types';

/** A new tab. */
export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => true,
  open: (url) => links.open(url),
  close() {},
};
