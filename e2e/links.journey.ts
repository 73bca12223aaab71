import type { RunningServer } from '../local-server/start';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible } from './steps';

const memberOf = ({ world }: RunningServer, account: keyof typeof testAccounts) =>
  world.memberByLogin(testAccounts[account].login)!;

const stored = (page: Page, key: string) => page.evaluate((key) => localStorage.getItem(key), key);

test('a link signs in, leads on to a profile and leaves no key behind', async ({
  page,
  server,
}) => {
  const [adam, sara] = [memberOf(server, 'adam'), memberOf(server, 'sara')];
  await page.goto(`/deeplink/${adam.uuid}/wrong/fiche/${sara.uuid}`);
  await expect(page.getByTestId(/^xmpp-message-/)).toBeVisible();
  await expect(page.getByTestId('login-button')).toBeVisible();

  await page.goto('/forget-password-email?from=mail');
  await expect(page.getByTestId('input-email')).toBeVisible();

  await page.goto(`/deeplink/${adam.uuid}/${adam.puk}/fiche/${sara.uuid}`);
  await expect(page.getByTestId('screen-profile')).toContainText(sara.name);
  await expect(page).toHaveURL(`/profile/${sara.uuid}`);
  await page.goBack();
  await expect(page.getByTestId('tab-discovery')).toBeVisible();
  expect(page.url()).not.toContain(adam.puk);

  // The key of another member counts for nothing now.
  await page.goto(`/deeplink/${sara.uuid}/${sara.puk}/edit-my-profile`);
  await expect(page).toHaveURL('/edit-my-profile');
  expect(await stored(page, 'uuid')).toBe(String(adam.uuid));
});

test('the lab sends a push, messages and a remote parameter', async ({
  begin,
  server,
  context,
}) => {
  const page = await begin('adam');
  const { services } = server.world;
  const reports = () => JSON.stringify(services.records);
  await expect
    .poll(() => [...services.pushTokens.values()].map(({ member }) => member))
    .toEqual([memberOf(server, 'adam').uuid]);
  await expect.poll(reports).toMatch(/Payment_method/);
  await expect.poll(reports).toMatch(/"firstname":"Adam"/);
  const lab = await context.newPage();
  await lab.goto('/lab');

  const click = page.waitForRequest(/firebaseClickEvent/);
  await lab.getByRole('button', { name: 'The member taps a push message' }).click();
  await expect(page.getByTestId('screen-Chat')).toBeVisible();
  expect((await click).postDataJSON()).toMatchObject({ payload: { deeplink: 'Discussion' } });

  async function choose(code: string) {
    await lab.locator('#code').fill(code);
    await lab.getByRole('button', { name: 'Show a message inside the app' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Good' }).click();
  }
  await choose('night-game/yes');
  await expect(page.getByTestId('survey-thanks')).toContainText('this evening on Selvane');
  await expectAccessible(page);
  await page.getByTestId('survey-close').click();
  await choose('notificationsList');
  await expect(page.getByTestId('screen-notifications')).toBeVisible();
  await expect.poll(reports).toMatch(/seen_Batch_screen.*click_Batch_screen/);

  // The tab's header, once it is there, leads on to the filters.
  for (let visit = 1; visit <= 2; visit++) {
    await choose('searchScreen');
    await expect(page).toHaveURL('/search-filter');
    await choose('discovery');
    await expect(page).toHaveURL('/discovery');
  }

  const paymentOptions = page.waitForRequest(/payment\/can/);
  await lab.locator('#parameter').fill('paywall_Live=b');
  await lab.getByRole('button', { name: 'Publish' }).click();
  await paymentOptions;
  expect(await stored(page, 'remoteConfig')).toBe('{"paywall_Live":"b"}');
});

test('the developer screen changes the environment and survives bad input', async ({
  page,
  server,
}) => {
  async function open() {
    await page.getByTestId('secretBtn').dblclick();
    await expect(page.getByText('Secret Setup App')).toBeVisible();
  }
  async function save() {
    await Promise.all([page.waitForEvent('load'), page.getByTestId('btn-secret-validate').click()]);
    await expect(page.getByTestId('login-button')).toBeVisible();
  }
  await page.goto('/');
  await page.evaluate(() => localStorage.setItem('envSet', '{no JSON'));
  await page.reload();
  await open();
  await page.getByTestId('btn-secret-validate').click();
  await expect(page.getByText('Field is required')).toHaveCount(8);

  await page.getByTestId('radio-group-mode-stage').click();
  await expect(page.getByTestId('secret-apiv2')).toHaveValue(`${server.url}/v2`);
  await page.getByTestId('secret-prosody_port').fill('eighty');
  await page.getByTestId('btn-secret-validate').click();
  await expect(page.getByText(/Must be a number/)).toBeVisible();
  await page.getByTestId('secret-prosody_port').fill('5281');
  await page.getByTestId('secret-prosody_domain').fill('no host at all');
  await page.getByTestId('secret-apiv3').fill('http://[');
  await page.getByTestId('switch-Allow VPN').click();
  await save();
  expect(await stored(page, 'allowVPN')).toBe('true');
  await expect.poll(() => JSON.stringify(server.world.services.records)).toMatch(/sandbox/);

  await open();
  await expect(page.getByTestId('secret-prosody_port')).toHaveValue('5281');
  await page.getByTestId('radio-group-mode-prod').click();
  await expect(page.getByTestId('secret-prosody_port')).toHaveValue(String(server.port));
  await page.getByTestId('switch-Allow VPN').click();
  await save();
  expect(await stored(page, 'allowVPN')).toBeNull();
});

test('a build without the developer screen keeps to its own servers', async ({ page }) => {
  const elsewhere = 'http://elsewhere.test';
  const api = { v2: elsewhere, v3: elsewhere, v3k8s: elsewhere, v4: elsewhere };
  const calls: string[] = [];
  page.on('request', (request) => calls.push(request.url()));
  await page.route('**/index*.js', async (route) => {
    const code = await (await route.fetch()).text();
    const body = code.replace(/(developerPage\W+)on\b/g, '$1off');
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  await page.addInitScript(
    (stored) => localStorage.setItem('envSet', stored),
    JSON.stringify({ mode: 'prod', api, Configs: {} }),
  );

  await page.goto('/Secret');
  await expect(page.getByTestId('login-button')).toBeVisible();
  await expect(page.getByTestId('secretBtn')).toHaveCount(0);
  await expect.poll(() => calls.some((url) => /\/v\d\//.test(url))).toBe(true);
  expect(calls.filter((url) => url.startsWith(elsewhere))).toEqual([]);
});

test('without the stand-in a browser has nothing to ask consent for, and never calls the lab', async ({
  page,
  begin,
}) => {
  const calls: string[] = [];
  page.on('request', (request) => calls.push(request.url()));
  page.on('websocket', (socket) => calls.push(socket.url()));
  await page.route('/settings', async (route) => {
    const html = await (await route.fetch()).text();
    await route.fulfill({ contentType: 'text/html', body: html.replace('name="stand-in"', '') });
  });
  const row = page.getByTestId('menu-consent_title');

  await begin('adam', '/settings');
  await expect(page.getByTestId('btn-logout')).toBeVisible();
  // It would wait for an answer.
  await expect.poll(() => stored(page, 'firstLaunched')).toBe('1');
  await expect(row).toHaveCount(0);
  expect(calls.filter((url) => url.includes('/lab'))).toEqual([]);

  // What the stand-in has answered holds until the member takes it back.
  await page.unrouteAll();
  await page.reload();
  await expect(row).toContainText('Yes');
  await row.click();
  const report = page.waitForRequest(/app-consent/);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Decline' }).click();
  expect((await report).postDataJSON().consentState.status).toBe('refused');
  await page.reload();
  await expect(row).toContainText('No');
});
