import type { InAppBrowser } from './types';

/** A new tab. The web site's pages may share the app's own origin. */
export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => true,
  async open(url) {
    const isPage = /^https?:\/\//i.test(url);
    if (isPage) window.open(url, '_blank', 'noopener');
    return isPage;
  },
};
