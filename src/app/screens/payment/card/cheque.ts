import { readEnvironment } from '@/app/constants/environment';
import { WEB_URL } from '@/app/constants/links';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { storage } from '@/platform/storage';

/** The address signs the member in on the web site: it goes into no log and no analytics. */
export async function openCheckPayment() {
  const [uuid, puk] = await Promise.all([storage.getItem('uuid'), storage.getItem('puk')]);
  const { mode = 'prod' } = await readEnvironment();
  const site = (WEB_URL as Partial<Record<string, string>>)[mode.toUpperCase()];
  if (!uuid || !puk || !site) return;
  const member = [uuid, puk].map(encodeURIComponent).join('/');
  await openLinkInappbrowser(`${site}/deeplink/${member}/check-payment`);
}
