import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';

import type { InAppBrowser } from './types';

function close() {
  // Android has no call for it: there a new page takes the place of the old one.
  if (Platform.OS === 'ios') WebBrowser.dismissBrowser().catch(() => {});
}

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    if (Platform.OS === 'ios') return true;
    const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  async open(url, { toolbarColor } = {}) {
    close();
    try {
      await WebBrowser.openBrowserAsync(url, {
        toolbarColor,
        showTitle: true,
        enableBarCollapsing: true,
        dismissButtonStyle: 'close',
      });
      return true;
    } catch {
      return false;
    }
  },
  close,
};
