import { expect, test } from './fixtures';

/** Unpacked, with the texts of one language. The kit's index or Reanimated at start-up go beyond it. */
const FIRST_SCREEN_CODE = 2_550_000;

test('the first screen comes without the others, and a failed fetch is tried again', async ({
  page,
  faults,
}) => {
  faults.allow(/__common|ERR_FAILED/);
  await page.route(/__common/, (route) => route.abort());
  await page.goto('/');
  await page.getByTestId('login-button').click();
  await expect(page.getByTestId('failure')).toBeVisible();
  const code = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  expect(code).toBeLessThan(FIRST_SCREEN_CODE);

  await page.getByTestId('failure-back').click();
  await expect(page.getByTestId('failure')).toBeHidden();
  await page.getByTestId('login-button').click();
  await expect(page.getByTestId('failure')).toBeVisible();
  await page.unrouteAll();
  await page.getByTestId('failure-retry').click();
  await expect(page.getByTestId('login-email')).toBeVisible();
});
