import { expect, test, testAccounts, type Page } from './fixtures';
import { openLogin, submitLogin } from './steps';

const { adam } = testAccounts;
const REQUESTS = /\/v[234]\//;

/** Holds the answers of one address until the returned function is called. */
async function hold(page: Page, address: RegExp) {
  let release = () => {};
  const gate = new Promise<void>((resolve) => (release = resolve));
  await page.route(address, async (route) => {
    const response = await route.fetch();
    await gate;
    await route.fulfill({ response });
  });
  return release;
}

const countPhotos = (page: Page) =>
  page.evaluate(
    () =>
      [...document.images].filter((one) => one.src.includes('/media/photos') && one.naturalWidth)
        .length,
  );

test('a sign-in whose screen is left is called off', async ({ page }) => {
  const release = await hold(page, /gate\/login/);
  await openLogin(page);
  const asked = page.waitForRequest(/gate\/login/);
  await submitLogin(page, adam.login, adam.password);
  await asked;
  // The form lies over the screen, and closes first.
  await page.goBack();
  await expect(page.getByTestId('input-username')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('login-email')).toBeHidden();
  const answered = page.waitForResponse(/gate\/login/);
  release();
  await answered;

  await page.getByTestId('login-button').click();
  await page.getByTestId('login-email').click();
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBeNull();
  await submitLogin(page, adam.login, adam.password);
  await expect(page.getByTestId('tab-messages')).toBeVisible();
});

test('odd answers leave the login usable, and its help opens', async ({ page, context }) => {
  await page.route(/atlas\/countries/, (route) => route.abort());
  await page.route(/countryCodeByIP/, (route) => route.fulfill({ json: { countryCode: 'AQ' } }));
  await page.route(/checkvpn/, (route) =>
    route.fulfill({ contentType: 'application/json', body: 'null' }),
  );
  await page.goto('/');
  await page.getByTestId('login-button').click();
  await page.getByRole('button', { name: /Google/ }).click();
  await expect(page.getByText(/try again/i)).toBeVisible();

  const opened = context.waitForEvent('page');
  await page.getByText(/help cent/i).click();
  await expect((await opened).getByRole('heading')).toHaveText('Help centre');

  await page.unroute(/atlas\/countries/);
  const listed = page.waitForResponse(/atlas\/countries/);
  await page.getByTestId('login-phone').click();
  await listed;
  await expect(page.getByText('+33')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.route(/checkvpn/, (route) =>
    route.fulfill({ status: 403, json: { CONTENT: { fraud: true } } }),
  );
  await page.getByRole('button', { name: /Google/ }).click();
  await expect(page.getByText(/VPN/).first()).toBeVisible();
});

test('an account check that says nothing gives the buttons back', async ({
  page,
  context,
  faults,
}) => {
  // The connection has to be checked first. A released page has no such button.
  faults.allow(/wouldn't open \S+\/lab\/identities/);
  await page.route(/v4\/authentication/, (route) => route.fulfill({ json: {} }));
  await page.goto('/');
  await page.getByTestId('login-button').click();
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: /Google/ }).click();
  await (await opened).getByText(adam.login).click();
  await expect(page.getByText(/try again/i)).toBeVisible();
  await expect(page.getByTestId('login-email')).toBeEnabled();
});

test('the promotion opens at a start with a stored session', async ({ begin, server }) => {
  server.world.turn(server.world.memberByLogin(adam.login)!.uuid, 'promotion', true);
  const page = await begin('adam');
  await expect(page).toHaveURL(/promo/i);
});

test('what a start without the server missed comes with "Refresh"', async ({ page, begin }) => {
  await page.route(REQUESTS, (route) => route.abort());
  await begin('adam');
  await page.getByTestId('perfect-match-retry').waitFor();
  await page.getByTestId('tab-messages').click();
  await expect(page).toHaveURL(/messages$/);
  await page.getByTestId('tab-discovery').click();
  await page.waitForEvent('requestfailed', (request) => /perfect-match/.test(request.url()));
  await page.getByTestId('perfect-match-retry').waitFor();
  await page.unroute(REQUESTS);
  await page.route(/\/media\/photos/, (route) => route.abort());
  const invitations = page.waitForResponse(/unread=true/);
  const failedPhoto = () =>
    page.waitForEvent('requestfailed', (request) => /media\/photos/.test(request.url()));
  const photoFailed = failedPhoto();
  await page.getByTestId('perfect-match-retry').click();
  await Promise.all([invitations, photoFailed]);
  await expect(page.getByTestId('use-boost-btn')).toBeVisible();

  expect(await countPhotos(page)).toBe(0);
  await Promise.all([failedPhoto(), page.getByTestId('tab-myaccount').click()]);
  const portrait = page.getByTestId('btn-camera-profile').locator('img');
  await expect(portrait).toHaveCount(0);
  await page.unroute(/\/media\/photos/);
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(portrait).toHaveCount(1);
  await page.getByTestId('tab-discovery').click();
  await expect.poll(() => countPhotos(page)).toBeGreaterThan(3);
});

test('a heart pressed before his own profile has come waits for it', async ({ begin, page }) => {
  const release = await hold(page, /v4\/profile\/1001/);
  await begin('adam', '/search');
  await page.getByTestId('heart-photo').first().click();
  release();
  await expect(page.getByTestId('input-invitation-message')).toBeVisible();
});

test('a skip pressed before his own profile has come waits for it', async ({ begin, page }) => {
  const release = await hold(page, /v4\/profile\/1001/);
  await begin('adam', '/search');
  const name = page.getByTestId('profile-name-bar');
  const [first] = (await name.innerText()).split('\n');
  await page.getByTestId('skip').click();
  release();
  await expect(name).not.toContainText(first);
});

test('failing counters and photos hold nothing else up', async ({ page, begin }) => {
  await page.route(/account\/statistic|v4\/photos/, (route) => route.abort());
  await page.route(/v4\/profile\/\d+/, async (route) => {
    const json = await (await route.fetch()).json();
    json.CONTENT.VISIBILITY.mandatory_photo = true;
    await route.fulfill({ json });
  });
  await begin('adam');
  await page.getByTestId('service-message-card').getByRole('button').click();
  await expect(page).toHaveURL(/service/i);
});

test('a late first visit to Discovery brings new lists and the true boost time', async ({
  page,
  begin,
  server,
}) => {
  const member = server.world.memberByLogin(adam.login)!;
  member.boostUntil = new Date(Date.now() + 60 * 60_000);
  await page.clock.install();
  const listed = page.waitForResponse(/users\/recommend/);
  await begin('adam', '/messages');
  await listed;
  await page.waitForLoadState('networkidle');
  member.boostUntil = new Date(Date.now() + 40 * 60_000);
  await page.clock.fastForward('20:00');

  const reloaded = page.waitForRequest(/users\/recommend/);
  await page.getByTestId('tab-discovery').click();
  await reloaded;
  await expect(page.getByRole('timer').filter({ hasText: '🚀' })).toContainText('00:40');
});
