import { Linking } from 'react-native';

import { wasRestarted } from '../restart/mark';
import type { Links } from './types';

/** The system gives a link of our own site straight back. */
let handedOut: { url: string; at: number } | undefined;
const isEcho = (url: string) => url === handedOut?.url && Date.now() - handedOut.at < 3000;

/** The bank's page leads back with it: that is for the card service. */
const isFromBank = (url: string) => /^\w+:\/\/safepay\b/.test(url);

/** The system still names the launch link after the app has restarted itself. */
let followedBefore: string | undefined;

export const links: Links = {
  async getLaunchLink() {
    const url = await Linking.getInitialURL();
    if (wasRestarted()) followedBefore ??= url ?? '';
    return url === followedBefore ? null : url;
  },
  isLaunchLinkShown: false,
  onLink(listener) {
    const subscription = Linking.addEventListener(
      'url',
      ({ url }) => isEcho(url) || isFromBank(url) || listener(url),
    );
    return () => subscription.remove();
  },
  open(url) {
    handedOut = { url, at: Date.now() };
    return Linking.openURL(url).then(
      () => true,
      () => false,
    );
  },
  removeFromAddress() {},
  openSettings: () => Linking.openSettings().then(() => true),
};
