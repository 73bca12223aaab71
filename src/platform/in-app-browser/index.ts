import * as WebBrowser from 'expo-web-browser';

import { deviceOS } from '../device';
import { showScreen } from '../dialogs/screens';
import type { InAppBrowser } from './types';

/** An iPhone closes no page that is still opening. */
const OPENING = 600;
/** How long one takes to leave. */
const CLOSING = 1000;

interface Page {
  url: string;
  since: number;
  gone: Promise<boolean>;
  giveUp: () => void;
}

let page: Page | undefined;
const getOpeningTime = () => (page ? page.since + OPENING - Date.now() : 0);

/** Android has no call for it: there a new page takes the place of the old one. */
async function close() {
  if (!page || deviceOS !== 'ios') return;
  const { gone, giveUp } = page;
  await new Promise((resolve) => setTimeout(resolve, getOpeningTime()));
  // Where the member has just closed the page this may never answer.
  WebBrowser.dismissBrowser().catch(() => {});
  // Nor does a page that couldn't open: nothing else must wait for it.
  setTimeout(giveUp, CLOSING);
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
    const browserPackage = await findBrowser();
    // Another may have opened in place of the one that closed.
    while (page && deviceOS === 'ios') await close();
    let giveUp = () => {};
    const givenUp = new Promise<void>((resolve) => (giveUp = resolve));
    const open = () =>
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
    const show = () => Promise.race([open(), givenUp]);
    // The caller hands a page that can't be shown to the system.
    const gone = showScreen(show, close)
      .then(
        // The phone still waits for one that never opened.
        (answer) => String(answer?.type) !== 'locked',
        () => false,
      )
      .finally(() => (page = undefined));
    page = { url, since: Date.now(), gone, giveUp };
    return gone;
  },
};
