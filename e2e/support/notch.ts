import { expect, type Locator, type Page } from '@playwright/test';

const INSETS = { top: 47, bottom: 34 };

/** Gives the window the edges of a phone with a notch and a gesture bar. */
export async function addNotch(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: INSETS });
}

/** Nothing of the app shows beside it, under the system's bars neither. */
export async function expectCoversWindow(card: Locator) {
  const findBareEdges = () =>
    card.evaluate((node) => {
      const isPainted = (one: Element | null): boolean =>
        node.contains(one) &&
        (getComputedStyle(one!).backgroundColor !== 'rgba(0, 0, 0, 0)' ||
          isPainted(one!.parentElement));
      const edges = { top: 1, bottom: innerHeight - 1 };
      return Object.entries(edges)
        .filter(([, y]) => !isPainted(document.elementFromPoint(innerWidth / 2, y)))
        .map(([edge]) => edge);
    });
  await expect.poll(findBareEdges, 'edges where the app shows').toEqual([]);
}
