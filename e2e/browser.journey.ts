import { expect, test } from './fixtures';
import { expectAccessible, mouseDrag, touchDrag } from './steps';
import { memberOf } from './support/chatting';

test('a pull loads the members anew', async ({ begin }) => {
  const page = await begin('adam');
  await expect(page.getByTestId('recommend-profile-item').first()).toBeVisible();
  const asked = page.waitForRequest(/perfect/i);
  await touchDrag(page.getByTestId('boost-pager'), {
    y: 150,
    beforeRelease: () => expect(page.getByTestId('pull-to-refresh')).toBeVisible(),
  });
  await asked;
  await expect(page.getByTestId('pull-to-refresh')).toBeHidden();
});

test.describe('on a desktop', () => {
  test.use({ hasTouch: false, viewport: { width: 1280, height: 1000 } });

  test('keys and a wheel beside the app move its page', async ({ begin }) => {
    const page = await begin('adam');
    const top = page.getByTestId('boost-pager');
    await expect(page.getByTestId('recommend-profile-item').first()).toBeVisible();
    await page.mouse.move(100, 500);
    await page.mouse.wheel(0, 2000);
    await expect(top).not.toBeInViewport();
    await page.keyboard.press('Home');
    await expect(top).toBeInViewport();
    await page.getByTestId('tab-discovery').click();
    await page.keyboard.press('PageDown');
    await expect(top).not.toBeInViewport();
  });

  test('a mouse moves rows and pagers, and a drag is no click', async ({ begin }) => {
    const page = await begin('adam');

    const pager = page.getByTestId('boost-pager');
    const [first, second] = [0, 1].map((i) => pager.getByTestId('boost-page').nth(i));
    await mouseDrag(pager, { x: -100 });
    await expect(second).toBeInViewport({ ratio: 0.99 });
    await mouseDrag(pager, { x: 100 });
    await expect(first).toBeInViewport({ ratio: 0.99 });

    const row = page.getByTestId('recommendation-lists');
    const members = row.getByTestId('recommend-profile-item');
    await expect(members.first()).toBeVisible();
    for (let i = 0; i < 4; i++) await mouseDrag(row, { x: -500 });
    await expect(members.first()).not.toBeInViewport();
    await expect(page).toHaveURL(/discovery$/);
    await row.click();
    await expect(page).not.toHaveURL(/discovery$/);
  });
});

test('a page from before an update gets on with the new version', async ({ page, faults }) => {
  faults.allow(/^Console: Failed to load/);
  // The older page shares a script that the newer one doesn't name, and its texts have gone.
  let isOlder = true;
  await page.route('**/older.js', (route) => route.fulfill({ contentType: 'text/javascript' }));
  await page.route(/\/de-\w+\.js$/, (route) =>
    isOlder ? route.fulfill({ status: 404 }) : route.continue(),
  );
  await page.route(
    (url) => url.pathname === '/',
    async (route) => {
      const response = await route.fetch();
      const body = (await response.text()).replace('name="later-code" content="', '$&/older.js ');
      await route.fulfill({ response, body });
    },
    { times: 1 },
  );
  await page.goto('/');
  page.once('framenavigated', () => (isOlder = false));
  await page.getByTestId('btn-language-selector').click();
  await page.getByTestId('item-language-de').click();
  await expect(page.getByTestId('login-button')).toHaveText(/anmelden/i);
});

test('a released page names the phone app for what it lacks, and offers no push messages', async ({
  begin,
  page,
  server: { world },
}) => {
  // By this mark a page knows that its server stands in for the outside services.
  await page.addInitScript(() => {
    const release = () => document.querySelector('meta[name=stand-in]')?.remove();
    document.addEventListener('readystatechange', release);
  });
  await page.goto('/');
  await page.getByTestId('register-button').click();
  await expect(page.getByRole('heading', { name: 'Download our app' })).toBeVisible();
  await expectAccessible(page);

  await page.goto('/login');
  await expect(page.getByText('Download our app')).toBeVisible();
  await expectAccessible(page);

  await begin('yusuf', '/subscription');
  await page.getByTestId('btn-purchase').click();
  await expect(page.getByTestId('screen-card-payment')).toContainText('Download our app');
  await expectAccessible(page);

  world.turn(memberOf(world, 'yusuf').uuid, 'mustVerify', true);
  await page.goto(`/profile/${memberOf(world, 'sara').uuid}`);
  await page.getByTestId('heart-photo').filter({ visible: true }).first().click();
  await page.getByRole('button', { name: 'Verify', exact: true }).click();
  await expect(page.getByText('For the verification, download our app')).toBeVisible();

  await page.goto('/setting-notification');
  await expect(page.getByText('Email notifications')).toBeVisible();
  await expect(page.getByText('Push notifications')).toHaveCount(0);

  memberOf(world, 'yusuf').connectBy = 'google';
  await page.goto('/settings');
  await page.getByTestId('btn-logout').click();
  await expect(page.getByText('Next time, sign in with your email address')).toBeVisible();
});

test('whoever has to update gets the new version by the button', async ({ page }) => {
  const refuse = (version: string) =>
    page.evaluate((refused) => localStorage.setItem('forceUpdate', refused), version);
  await page.goto('/');
  await refuse('99.0.0');
  await page.reload();
  await page.getByRole('button', { name: 'Update', exact: true }).waitFor();
  // What comes now is newer than what the server has refused.
  await refuse('0.0.1');
  await page.getByTestId('force-update-button').click();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test.describe("whoever leaves the browser's question for the position open", () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 48.86, longitude: 2.35 } });

  test('finds people, and those around from the next load on', async ({ begin, page }) => {
    // Without a window a browser answers such a question by itself, and at once.
    await page.addInitScript(() => {
      const { geolocation, permissions } = navigator;
      const locate = geolocation.getCurrentPosition.bind(geolocation);
      const query = permissions.query.bind(permissions);
      const asked: Parameters<typeof locate>[] = [];
      permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
      geolocation.getCurrentPosition = (...question) => void asked.push(question);
      const allow = () => {
        Object.assign(permissions, { query });
        Object.assign(geolocation, { getCurrentPosition: locate });
        asked.forEach((question) => locate(...question));
      };
      Object.assign(window, { allow });
    });
    const searches: boolean[] = [];
    page.on('request', (request) => {
      if (/users\/recommend\?/.test(request.url())) searches.push(/latitude/.test(request.url()));
    });
    await page.clock.install();
    await begin('adam', '/search');
    await expect(page.getByTestId('profile-name-bar')).toBeVisible();
    await page.getByTestId('tab-discovery').click();
    await expect(page.getByTestId('recommend-profile-item').first()).toBeVisible();
    // By then this counts as a visit, and nobody waits for his answer any more.
    await page.clock.runFor(5000);
    await page.evaluate('allow()');
    await page.getByTestId('tab-messages').click();
    await expect(page.getByTestId(/^thread-/).first()).toBeVisible();
    expect(searches).toEqual([false]);
    await page.getByTestId('tab-discovery').click();
    await expect.poll(() => searches).toEqual([false, true]);
  });
});
