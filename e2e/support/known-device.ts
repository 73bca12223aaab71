import type { BrowserContext, Page } from '@playwright/test';

import { SEEN_OFFERS } from '../../src/app/testing/seen-offers';

/** Half a minute after each start a man is shown his unread invitations, once no dialog is open. */
function putHighlightAside(page: Page) {
  const sheet = page.getByTestId('modal-highlightInvitation');
  const close = () => sheet.getByTestId('modal-close-btn').click();
  return page.addLocatorHandler(sheet, close);
}

/** Keeps what the app offers by itself out of a journey that is about something else. */
export async function knowOffers(context: BrowserContext) {
  await context.addInitScript((seen) => {
    // An empty page and a sandboxed frame have no storage.
    if (origin !== 'null') Object.assign(localStorage, seen);
  }, SEEN_OFFERS);
  context.on('page', (page) => void putHighlightAside(page).catch(() => {}));
}
