import { Linking } from 'react-native';

import { wasRestarted } from '../restart/mark';
import type { Links } from './types';

/** The system gives a link of our own site straight back. */
let handedOut: { url: string; at: number } | undefined;
const isEcho = (url: string) => url === handedOut?.url && Date.now() - handedOut.at < 3000;

export const links: Links = {
  // The system still names it after the app has restarted itself.
  getLaunchLink: async () => (wasRestarted() ? null : Linking.getInitialURL()),
  isLaunchLinkShown: false,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => isEcho(url) || listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  open(url) {
    handedOut = { url, at: Date.now() };
    return Linking.openURL(url).then(
      () => true,
      () => false,
    );
  },
  removeFromAddress() {},
  openSettings: () => Linking.openSettings(),
};
