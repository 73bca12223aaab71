import type { Links } from './types';

const OUTSIDE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];

function isOutside(url: string) {
  if (!URL.canParse(url, location.href)) return false;
  const { origin, protocol } = new URL(url, location.href);
  // Our own address in a new tab would be this app once more.
  return OUTSIDE.includes(protocol) && origin !== location.origin;
}

export const links: Links = {
  getLaunchLink: async () => location.href,
  isLaunchLinkShown: true,
  onLink: () => () => {},
  async open(url) {
    if (isOutside(url)) window.open(url, '_blank', 'noopener');
    return isOutside(url);
  },
  removeFromAddress: () => history.replaceState(history.state, '', '/'),
  // A browser shows a page's permissions in its own address bar only.
  openSettings: async () => false,
};
