import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** The brands' colours are given, and an app's screens have no landmarks. */
const LEFT_OUT = ['color-contrast', 'region', 'landmark-one-main', 'page-has-heading-one'];

/** "chat-input" and "secretBtn" are ids: nobody wants to hear them. */
const ID_LIKE = /^[a-z]{2,}(-[a-z\d]+|[A-Z][a-z]+)+$/;

async function findFaults(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'] })
    .disableRules(LEFT_OUT)
    .analyze();
  const labels = await page
    .locator('[aria-label]')
    .evaluateAll((all) => all.map((one) => one.ariaLabel ?? ''));
  return [
    ...violations.flatMap(({ id, help, nodes }) =>
      nodes.map(({ html }) => `${id}: ${help}: ${html.replace(/ (class|style)="[^"]*"/g, '')}`),
    ),
    ...labels.filter((label) => ID_LIKE.test(label)).map((label) => `An id as label: ${label}`),
  ];
}

/** Screen readers and keys can use what is shown now. A screen on its way in gets time to arrive. */
export async function expectAccessible(page: Page) {
  let faults = await findFaults(page);
  if (faults.length > 0)
    await expect
      .poll(async () => (faults = await findFaults(page)))
      .toEqual([])
      .catch(() => {});
  expect.soft(faults, `accessibility of ${page.url()}`).toEqual([]);
}
