import type { Page } from '@playwright/test';

import { TEST_CARDS } from '../../local-server/payments/card-service';

export { TEST_CARDS };

export async function fillCard(page: Page, number = TEST_CARDS.pays) {
  await page.getByTestId('card-number').fill(number);
  await page.getByTestId('card-expiration').fill('12/49');
  await page.getByTestId('card-cvc').fill('123');
  await page.getByTestId('card-country').fill('FR');
}

/** On the card screen. */
export async function payByCard(page: Page, number?: string) {
  await fillCard(page, number);
  await page.getByTestId('btn-pay').click();
}

/** Presses the confirmation's button, and waits for the app to be back. */
export async function restartAfterPayment(page: Page) {
  await Promise.all([page.waitForEvent('load'), page.getByTestId('btn-restart').click()]);
  await page.getByTestId('tab-discovery').waitFor();
}

/** From the plan comparison or the paywall, with the offer that is chosen, until after the restart. */
export async function buyPass(page: Page) {
  const [compare, purchase] = [
    page.getByTestId('btn-choose-plan'),
    page.getByTestId('btn-purchase'),
  ];
  await compare.or(purchase).first().waitFor();
  if (!(await purchase.isVisible())) await compare.click();
  await purchase.click();
  await payByCard(page);
  await restartAfterPayment(page);
}
