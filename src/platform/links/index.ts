import { Linking } from 'react-native';

import type { Links } from './types';

export const links: Links = {
  getLaunchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  open: (url) =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  removeFromAddress() {},
  openSettings: () => Linking.openSettings(),
};
