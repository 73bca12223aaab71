import { expect, test, testAccounts, type Page } from './fixtures';
import { openLogin, signIn, signOut, submitLogin } from './steps';

const members = (page: Page) => page.getByTestId('recommend-profile-item');
const welcome = (page: Page) => page.getByTestId('login-button');

for (const brand of ['selvane', 'vindara'] as const) {
  test.describe(brand, () => {
    test.use({ brand });

    test('a member signs in, finds people and stays signed in', async ({ page }) => {
      const { login, password } = testAccounts.adam;
      await openLogin(page);
      await submitLogin(page, login, 'not my password');
      await expect(page.getByTestId('text-login-error')).toBeVisible();
      await submitLogin(page, login, password);

      await expect(page.getByTestId('screen-search')).toBeVisible();
      await page.getByTestId('tab-discovery').click();
      await expect(page.getByTestId('perfect-match')).toBeVisible();
      await expect(members(page).first()).toBeVisible();
      await page.reload();
      await expect(members(page).first()).toBeVisible();
    });
  });
}

test('the app speaks the language that is chosen, also after a reload', async ({ page }) => {
  await page.goto('/');
  await expect(welcome(page)).toHaveText('Sign in');
  await page.getByTestId('btn-language-selector').click();
  await page.getByTestId('item-language-de').click();
  await expect(welcome(page)).toHaveText('Anmelden');
  await page.reload();
  await expect(welcome(page)).toHaveText('Anmelden');
});

test.describe('on a German device', () => {
  test.use({ locale: 'de-DE' });

  test('an account in English is in English from the sign-in on', async ({ page }) => {
    // This server keeps the account's language, whatever the device speaks.
    await page.route(/gate\/login/, (route, request) =>
      route.continue({ postData: request.postData()!.replace(/&language=\w+/, '') }),
    );
    await page.goto('/');
    await expect(welcome(page)).toHaveText('Anmelden');
    await signIn(page, 'adam');
    await page.getByTestId('tab-myaccount').click();
    await page.getByText('Edit my profile').click();
    await expect(page.getByTestId('field-languages')).toContainText('Arabic, French');
  });
});

test('the lists fill, and each holds other people', async ({ begin }) => {
  const page = await begin('adam');
  const names = () => members(page).allInnerTexts();
  await expect(members(page)).toHaveCount(10);
  const recommended = await names();
  await members(page).last().scrollIntoViewIfNeeded();
  await page.getByText('Close to you').click();
  await expect(members(page).first()).toBeVisible();
  await expect.poll(async () => (await names())[0]).not.toBe(recommended[0]);
});

test('each screen has its address, and the browser goes back', async ({ begin }) => {
  const page = await begin('adam');
  await page.getByTestId('tab-messages').click();
  await expect(page).toHaveURL(/messages$/);
  await page.reload();
  await expect(page.getByTestId('screen-Messages')).toBeVisible();
  await page.getByTestId('tab-discovery').click();
  await page.goBack();
  await expect(page.getByTestId('screen-Messages')).toBeVisible();
});

test('a session that ends on the server signs the member out', async ({ begin, server }) => {
  const page = await begin('adam');
  const { uuid } = server.world.memberByLogin(testAccounts.adam.login)!;
  server.world.sessions.closeAll(uuid);
  await page.reload();
  await expect(welcome(page)).toBeVisible();
});

test('nothing of a member is left for the next one', async ({ page, server }) => {
  const asked: string[] = [];
  await signIn(page, 'adam');
  await signOut(page);
  const adam = server.world.memberByLogin(testAccounts.adam.login)!;
  page.on('request', (request) => {
    // The names of scripts are made of any digits.
    if (request.resourceType() !== 'script') asked.push(request.url() + request.postData());
  });

  await signIn(page, 'sara');
  await expect(members(page).first()).toBeVisible();
  const left = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  for (const trace of [String(adam.uuid), adam.email]) {
    expect(left).not.toContain(trace);
    expect(asked.filter((request) => request.includes(trace))).toEqual([]);
  }
});

test('who signs out without a network is signed out at the server once it is back', async ({
  begin,
  server,
}) => {
  const page = await begin('adam', '/settings');
  const session = await page.evaluate(() => ({
    'x-orvane-token': localStorage.getItem('token')!,
    'x-orvane-puk': localStorage.getItem('puk')!,
  }));
  await page.getByTestId('btn-logout').click();
  await expect(page.getByTestId('btn-confirm-logout')).toBeVisible();
  await page.context().setOffline(true);
  await page.getByTestId('btn-confirm-logout').click();
  await expect(welcome(page)).toBeVisible();
  expect(server.world.sessionOf(session)).toBeDefined();

  await page.context().setOffline(false);
  await expect.poll(() => server.world.sessionOf(session)).toBeUndefined();
});

for (const isFull of [true, false])
  test(`a browser that ${isFull ? 'is full' : 'blocks site data'} serves a member until the page is left`, async ({
    page,
  }) => {
    await page.addInitScript((isFull) => {
      const refuse = () => {
        throw new DOMException('Refused');
      };
      Storage.prototype.setItem = refuse;
      if (!isFull) Object.defineProperty(window, 'localStorage', { get: refuse });
    }, isFull);
    // Nor does it know that it has shown this before.
    const tour = page.getByTestId('tour-reaction-close-btn');
    await page.addLocatorHandler(tour, () => tour.click());
    await signIn(page, 'adam');
    await page.getByTestId('tab-myaccount').click();
    await expect(page.getByText('Adam').first()).toBeVisible();
    await page.reload();
    await expect(welcome(page)).toBeVisible();
  });

test('two tabs are one member, and become another together', async ({ page, server }) => {
  await signIn(page, 'adam');
  const other = await page.context().newPage();
  await other.goto('/my-account');
  await expect(other.getByText('Adam').first()).toBeVisible();

  let starts = 0;
  other.on('load', () => (starts += 1));
  // The new session is on its way to one tab while the other is refused with the old one.
  const token = await page.evaluate(() => localStorage.getItem('token'));
  const visit = (status: number) =>
    other.waitForResponse((reply) => /visit/.test(reply.url()) && reply.status() === status);
  const [refusal, success] = [visit(401), visit(200)];
  const { uuid } = server.world.memberByLogin(testAccounts.adam.login)!;
  const line = new Promise<void>((refuse) =>
    other.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => /not-authorized/.test(`${payload}`) && refuse()),
    ),
  );
  await page.route(/resettoken/, async (route) => {
    const response = await route.fetch();
    server.chat.cut(uuid);
    await Promise.all([refusal, line]);
    await route.fulfill({ response });
  });
  await page.evaluate(() => localStorage.removeItem('LAST_RENEW_TOKEN'));
  const renewal = page.waitForRequest(/resettoken/);
  await page.reload();
  await renewal;
  await other.route(/v4/, async (route) => {
    const isOld = (await route.request().headerValue('x-orvane-token')) === token;
    await (isOld ? route.fulfill({ status: 401, json: {} }) : route.continue());
  });
  await other.getByTestId('tab-discovery').click();
  await members(other).first().click();
  await success;
  await expect.poll(() => server.chat.devicesOf(uuid).size).toBe(2);
  expect(starts).toBe(0);

  await signOut(page);
  await expect(welcome(other)).toBeVisible();
  await signIn(page, 'sara');
  await other.getByTestId('tab-myaccount').click();
  await expect(other.getByText('Sara').first()).toBeVisible();
});

test('maintenance covers the app and goes away again', async ({ begin, server }) => {
  const page = await begin('adam');
  server.world.maintenance = true;
  // The start asks once more by itself.
  const start = page.waitForResponse(/check-maintenance/);
  await page.reload();
  await expect(page.getByTestId('maintenance')).toBeVisible();
  await start;
  await page.waitForLoadState('networkidle');

  // One question is enough: nothing else is loaded again before the server is back.
  let loads = 0;
  page.on(
    'request',
    (request) => (loads += Number(/offers|v4\/(profile|users)/.test(request.url()))),
  );
  await page.getByTestId('maintenance-button').click();
  await expect(page.getByText('We are carrying out maintenance')).toBeVisible();
  expect(loads).toBe(0);
  server.world.maintenance = false;
  await page.getByTestId('maintenance-button').click();
  await expect(members(page).first()).toBeVisible();
});
