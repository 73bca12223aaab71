import type { Route } from '@playwright/test';

import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, openLogin, submitLogin } from './steps';

const { adam } = testAccounts;

const press = async (page: Page, ...testIDs: string[]) => {
  for (const testID of testIDs) await page.getByTestId(testID).filter({ visible: true }).click();
};

/** The next request of this kind is refused. */
/** Refuses the next change, not what is read at the same address. */
async function refuseOnce(page: Page, address: string, message: string) {
  let isOver = false;
  await page.route(address, (route) => {
    if (isOver || route.request().method() === 'GET') return route.fallback();
    isOver = true;
    return route.fulfill({ status: 400, json: { errors: [{ message }] } });
  });
}

async function expectNoWayIn(page: Page, login: string, password: string) {
  const answer = page.waitForResponse('**/gate/login*');
  await submitLogin(page, login, password);
  expect((await answer).status()).toBe(400);
}

test('a new password and a new address sign in, and the old ones don’t', async ({ begin }) => {
  const page = await begin('adam', '/settings');
  await press(page, 'menu-password');
  await page.getByTestId('input-passwd').fill(adam.password);
  await page.getByTestId('input-new_data').fill('two words');
  await press(page, 'btn-change-password');
  await expect(page.getByTestId('modal-change-password')).toContainText(/space/i);
  await page.getByTestId('input-new_data').fill('New-secret1');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Saved')).toBeVisible();

  await press(page, 'menu-email');
  await page.getByTestId('input-passwd').fill('pässword');
  await page.getByTestId('input-new-email').fill(testAccounts.sara.login);
  await press(page, 'btn-change-email');
  await expect(page.getByText("This password contains a character that isn't")).toBeVisible();
  await page.getByTestId('input-passwd').fill(adam.password);
  await press(page, 'btn-change-email');
  await expect(page.getByText('The password is missing or incorrect')).toBeVisible();
  await page.getByTestId('input-passwd').fill('New-secret1');
  await press(page, 'btn-change-email');
  await expect(page.getByText('sara@example.com is already in use')).toBeVisible();
  await page.goBack();

  // The server changes the address, and nobody hears of it.
  const address = page.getByTestId('input-new-email');
  await address.fill('adam@lost.example');
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort());
  await page.route('**/account/email*', loseAnswer, { times: 1 });
  await press(page, 'btn-change-email');
  await expect(page.getByTestId('menu-email')).toContainText('adam@lost.example');
  await press(page, 'menu-email');
  await page.getByTestId('input-passwd').fill('New-secret1');
  await address.fill('adam@new.example');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('menu-email')).toContainText('adam@new.example');

  await press(page, 'btn-logout', 'btn-confirm-logout');
  await page.getByTestId('login-button').waitFor();
  await openLogin(page);
  await expectNoWayIn(page, adam.login, 'New-secret1');
  await expectNoWayIn(page, 'adam@new.example', adam.password);
  await submitLogin(page, 'adam@new.example', 'New-secret1');
  await expect(page.getByTestId('tab-discovery')).toBeVisible();
});

test('units, appearance and language hold after the restart', async ({ begin }) => {
  // Adam lives where distances are told in miles.
  const page = await begin('adam', '/settings');
  await expect(page.getByTestId('menu-show_distance_in')).toContainText('Mi');
  await press(page, 'menu-show_distance_in', 'unit-km');
  await expect(page.getByTestId('menu-show_distance_in')).toContainText('Km');

  await press(page, 'menu-dark_mode', 'theme-dark');
  await Promise.all([page.waitForEvent('load'), press(page, 'btn-close-appearance')]);
  await page.goto('/settings');

  await press(page, 'menu-language', 'item-language-tr');
  await refuseOnce(page, '**/v4/preferences*', 'Not now');
  await press(page, 'btn-validate-language');
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(page.getByTestId('item-language-en')).toBeChecked();
  await press(page, 'item-language-fr');
  await Promise.all([page.waitForEvent('load'), press(page, 'btn-validate-language')]);

  await expect(page.getByTestId('menu-password')).toHaveText('Mot de passe');
  await expect(page.getByTestId('menu-show_distance_in')).toContainText('Km');
  await expect(page.getByTestId('menu-password')).toHaveCSS('background-color', 'rgb(33, 36, 41)');
  await expectAccessible(page);
});

test('the blocklist comes page by page, and skips nobody after an unblocking', async ({
  begin,
  server: { world },
}) => {
  const me = world.memberByLogin(adam.login)!;
  const women = [...world.members.values()].filter(({ entity }) => entity === 2).slice(-45);
  world.blocked.set(me.uuid, new Map(women.toReversed().map(({ uuid }) => [uuid, new Date()])));
  const page = await begin('adam', '/settings');
  const row = (i: number) => page.getByTestId(`blocked-${women[i].uuid}`);
  await press(page, 'menu-blacklist');

  for (const i of [0, 1]) await row(i).getByTestId('btn-blocked-options').click();
  await refuseOnce(page, '**/users/bans*', 'Not now');
  await row(0).getByTestId('btn-unblock').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await row(1).getByTestId('btn-unblock').click();
  await expect(row(1)).toBeHidden();
  await expect(row(0)).toBeVisible();
  expect([0, 1].map((i) => world.hasBlocked(me.uuid, women[i].uuid))).toEqual([true, false]);

  await row(0).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(row(44)).toBeInViewport({ timeout: 500 });
  }).toPass();
  await row(40).getByTestId('blocked-member').click();
  await expect(page).toHaveURL(`/profile/${women[40].uuid}`);
});

test('a notification switch survives leaving at once, and falls back when refused', async ({
  begin,
  server,
}) => {
  const { preferences } = server.world.memberByLogin(adam.login)!;
  preferences.email_visit = false;
  const page = await begin('adam', '/setting-notification');
  const smile = page.getByTestId('switch-emailSmile');
  await expect(smile).toBeChecked();
  await refuseOnce(page, '**/v4/preferences*', 'Not now');
  await smile.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(smile).toBeChecked();

  await press(page, 'switch-emailMessage');
  await page.keyboard.press('Escape');
  await expect
    .poll(() => preferences)
    .toMatchObject({ email_message: false, email_smile: true, email_visit: false });
});

test('the chaperone is named, and stopped only when the server says so', async ({ begin }) => {
  const page = await begin('sara', '/settings');
  const [address, row] = [page.getByTestId('input-email'), page.getByTestId('menu-chaperone')];
  await row.click();
  await address.fill('Sara@example.com');
  await press(page, 'btn-chaperone');
  await expect(page.getByText('This address seems to be your own')).toBeVisible();
  await address.fill('wali@example.com');
  await page.keyboard.press('Enter');
  await expect(row).toContainText('Active');

  await row.click();
  await refuseOnce(page, '**/v4/profile/*', 'Not now');
  await press(page, 'btn-chaperone');
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(address).toHaveValue('wali@example.com');
  await press(page, 'btn-chaperone');
  await expect(row).toBeVisible();
  await expect(row).not.toContainText('Active');
});

test('the first name can be changed once', async ({ begin }) => {
  const page = await begin('sara', '/change-firstname');
  const name = page.getByTestId('input-pseudo');
  await expect(name).toHaveValue(/Sara/);
  await name.fill('Sa rah');
  await press(page, 'btn-save-pseudo');
  await expect(page.getByText('only contain the letters a to z')).toBeVisible();
  await name.fill('Sarah');
  await page.keyboard.press('Enter');
  await expect(name).toBeHidden();

  await page.goto('/change-firstname');
  await expect(name).toHaveValue('Sarah');
  await expect(name).not.toBeEditable();
  await press(page, 'btn-deactive-username');
  await expect(page.getByText('Why can you only change')).toBeVisible();
  const help = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Help', exact: true }).click();
  await expect((await help).getByRole('heading')).toHaveText('Help centre');
});

test('a suspended member is signed out, also behind a closed modal, and comes back', async ({
  begin,
}) => {
  const page = await begin('adam', '/settings');
  const suspend = ['btn-mon-compte-section', 'menu-suspend_my_account', 'btn-confirm-suspend'];
  await press(page, ...suspend, 'btn-log-back-in', 'login-button', 'login-email');
  await submitLogin(page, adam.login, adam.password);
  await expect(page.getByTestId('modal-comeBack')).toBeVisible();

  await page.goto('/settings');
  await page.route('**/account/suspend*', async (route) => {
    await press(page, 'btn-back-leaving');
    await route.continue();
  });
  await press(page, ...suspend);
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('a deleted account leaves no session and no way in', async ({ begin, context, server }) => {
  const { uuid, puk } = server.world.memberByLogin(adam.login)!;
  const page = await begin('adam', '/settings');
  await press(page, 'btn-mon-compte-section', 'btn-delete-my-account-settings');
  const token = await page.evaluate(() => localStorage.getItem('token'));
  await press(page, 'btn-delete-my-account');
  await page.getByTestId('input-confirm-delete').fill('del ete');
  await press(page, 'btn-confirm-delete');
  await expect(page.getByTestId('text-error-confirm')).toContainText('You didn’t type');
  await page.getByTestId('input-confirm-delete').fill(' DÉLETE ');
  await press(page, 'btn-confirm-delete');
  await expect(page.getByTestId('screen-delete-account-success')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBeNull();
  await expect.poll(() => server.world.sessions.find(puk, token!)).toBeUndefined();

  const opened = context.waitForEvent('page');
  await press(page, 'btn-deletion-feedback');
  await expect(await opened).toHaveURL(
    new RegExp(`/unregister/${uuid}/\\w+\\?deviceOs=android&user_id=${uuid}&gender=1$`),
  );
  await press(page, 'login-button', 'login-email');
  await expectNoWayIn(page, adam.login, adam.password);
  expect((await page.request.get(`/api/v4/deeplink/${uuid}/${puk}`)).status()).toBe(400);
});

test('a deletion comes to its end, though its answer is lost and the session is over', async ({
  begin,
  page,
  server: { world },
}) => {
  const { uuid } = world.memberByLogin(adam.login)!;
  await page.clock.install();
  await begin('adam', '/settings');
  await press(page, 'btn-mon-compte-section', 'btn-delete-my-account-settings');
  await press(page, 'btn-delete-my-account');
  await page.getByTestId('input-confirm-delete').fill('delete');
  await page.route(
    '**/account/unregister*',
    async (route) => {
      await route.fetch();
      world.sessions.closeAll(uuid);
      // The counters, read twice a minute, are refused first.
      const refused = page.waitForResponse((response) => response.status() === 401);
      await page.clock.fastForward(31_000);
      await refused;
      await route.abort();
    },
    { times: 1 },
  );
  await press(page, 'btn-confirm-delete');
  await expect(page.getByTestId('screen-delete-account-success')).toBeVisible();
  await press(page, 'btn-back-delete-success');
  await expect(page.getByTestId('login-button')).toBeVisible();
});
