import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';

import type { InAppBrowser } from './types';

function close() {
  // Android has no call for it: there a new page takes the place of the old one.
  // It fails where none is open.
  if (Platform.OS === 'ios') WebBrowser.dismissBrowser().catch(() => {});
}

/** Unless Android is told a browser, it hands the links of our own site back to the app. */
async function findBrowser() {
  if (Platform.OS === 'ios') return undefined;
  const found = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return found.preferredBrowserPackage ?? found.browserPackages[0];
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => Platform.OS === 'ios' || Boolean(await findBrowser()),
  async open(url, { toolbarColor } = {}) {
    close();
    try {
      await WebBrowser.openBrowserAsync(url, {
        browserPackage: await findBrowser(),
        toolbarColor,
        secondaryToolbarColor: 'white',
        controlsColor: 'white',
        showTitle: true,
        showInRecents: true,
        enableDefaultShareMenuItem: true,
        enableBarCollapsing: Platform.OS === 'android',
        dismissButtonStyle: 'close',
      });
      return true;
    } catch {
      // The caller hands the page to the system.
      return false;
    }
  },
  close,
};
