import * as WebBrowser from 'expo-web-browser';

import { deviceOS } from '../device';
import { showScreen } from '../dialogs/screens';
import type { InAppBrowser } from './types';

/** An iPhone closes no page that is still opening. */
const OPENING = 600;

let page: { url: string; since: number; gone: Promise<boolean> } | undefined;
const getOpeningTime = () => (page ? page.since + OPENING - Date.now() : 0);

/** Android has no call for it: there a new page takes the place of the old one. */
async function close() {
  if (!page || deviceOS !== 'ios') return;
  const { gone } = page;
  await new Promise((resolve) => setTimeout(resolve, getOpeningTime()));
  // Where the member has just closed the page this may never answer.
  WebBrowser.dismissBrowser().catch(() => {});
  await gone;
}

/** Unless Android is told a browser, it hands the links of our own site back to the app. */
async function findBrowser() {
  if (deviceOS === 'ios') return undefined;
  const found = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return found.preferredBrowserPackage ?? found.browserPackages[0];
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => deviceOS === 'ios' || Boolean(await findBrowser()),
  async open(url, { toolbarColor } = {}) {
    // The second press of a quick double one.
    if (page?.url === url && getOpeningTime() > 0) return page.gone;
    await close();
    const browserPackage = await findBrowser();
    const show = () =>
      WebBrowser.openBrowserAsync(url, {
        browserPackage,
        toolbarColor,
        secondaryToolbarColor: 'white',
        controlsColor: 'white',
        showTitle: true,
        showInRecents: true,
        enableDefaultShareMenuItem: true,
        enableBarCollapsing: deviceOS === 'android',
        dismissButtonStyle: 'close',
      });
    // The caller hands a page that can't be shown to the system.
    const gone = showScreen(show, close).then(
      () => true,
      () => false,
    );
    page = { url, since: Date.now(), gone };
    const wasShown = await gone;
    page = undefined;
    return wasShown;
  },
};
