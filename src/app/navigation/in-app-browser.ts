import { report } from '@dmrdev/valtry';
import { STYLES } from '@/app/theme';
import { inAppBrowser } from '@/platform/in-app-browser';
import { links } from '@/platform/links';

const showInside = async (url: string) =>
  /^https?:/i.test(url) &&
  (await inAppBrowser.isAvailable()) &&
  inAppBrowser.open(url, { toolbarColor: STYLES.GREEN_400 });

/** Shows a web page inside the app. What can't be shown there goes to the system, if it wants it. */
export async function openLinkInappbrowser(url: string) {
  if (await showInside(url).catch(report('showing a page', false))) return;
  await links.open(url).catch(report('opening a page'));
}
