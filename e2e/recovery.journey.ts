import type { Route } from '@playwright/test';

import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, openLogin, submitLogin } from './steps';

const NEW_PASSWORD = 'a-new-start-9';
const WRONG = 'This code is incorrect';

async function openRecovery(page: Page) {
  await openLogin(page);
  await page.getByTestId('link-forgot-password').click();
}

async function askByEmail(page: Page, address: string) {
  await page.getByTestId('input-email').fill(address);
  await page.getByTestId('btn-send-code').click();
}

const editTarget = (page: Page) => page.getByRole('link', { name: 'Edit' }).click();

/** As a keyboard hands over a code that it has read. */
const enterCode = (page: Page, code: string) => page.getByTestId('code-1').fill(code);

/** Key by key, as soon as the boxes are free for it. */
async function typeCode(page: Page, code: string) {
  await expect(page.getByTestId('code-4')).toHaveValue('');
  await expect(page.getByTestId('code-1')).toBeFocused();
  await page.keyboard.type(code);
}

async function enterWrongCode(page: Page, code: string) {
  const answer = page.waitForResponse(/\/verify\/\w+\/check/);
  await enterCode(page, code);
  expect((await answer).status()).toBe(400);
}

async function setPassword(page: Page, confirmation = NEW_PASSWORD) {
  await page.getByTestId('input-password').last().fill(NEW_PASSWORD);
  await page.getByTestId('input-confirm-password').fill(confirmation);
  await page.keyboard.press('Enter');
}

async function signInAnew(page: Page, login: string) {
  await page.getByTestId('login-button').click();
  await page.getByTestId('login-email').click();
  await submitLogin(page, login, NEW_PASSWORD);
  await expect(page.getByTestId('tab-myaccount')).toBeVisible();
}

test('a member gets a new password by e-mail, after a few slips', async ({ page }) => {
  const { login } = testAccounts.sara;
  await openRecovery(page);
  await page.getByTestId('btn-send-code').click();
  await expect(page.getByTestId('error-content-forgot-password')).toHaveText(
    'Enter your email address',
  );
  await expectAccessible(page);
  await askByEmail(page, 'nobody@example.com');
  await expect(page.getByText('This email address is incorrect')).toBeVisible();

  await askByEmail(page, login);
  await expect(page.getByText(login)).toBeVisible();
  await expectAccessible(page);
  await enterWrongCode(page, '1111');
  await expect(page.getByText(WRONG)).toBeVisible();
  await expect(page.getByText(WRONG)).toBeHidden();
  // Corrected while the wrong one is being checked, a code stays and goes out next.
  const correct = async (route: Route) => {
    await page.getByTestId('code-2').fill('2');
    await route.continue();
  };
  await page.route(/email\/check/, correct, { times: 1 });
  await typeCode(page, '1934');
  await page.getByTestId('btn-reset-password').waitFor();
  await expect(page.getByText(WRONG)).toBeHidden();
  await page.goBack();
  const typeOver = async (route: Route) => {
    await page.getByTestId('code-1').focus();
    await page.keyboard.type('1234');
    await expect(page.getByTestId('code-4')).toBeFocused();
    await route.continue();
  };
  await page.route(/email\/check/, typeOver, { times: 1 });
  await typeCode(page, '1234');
  await page.getByTestId('btn-reset-password').waitFor();
  await page.goBack();
  // Nothing is said either to whoever is only half through with it.
  const erase = async (route: Route) => {
    await page.getByTestId('code-2').fill('');
    await route.continue();
  };
  await page.route(/email\/check/, erase, { times: 1 });
  const answer = page.waitForResponse(/email\/check/);
  await typeCode(page, '1934');
  await answer;
  await page.getByTestId('code-2').fill('2');
  await page.getByTestId('btn-reset-password').waitFor();
  expect(await page.getByText(WRONG).isVisible()).toBe(false);
  await page.goBack();
  await typeCode(page, '1234');

  await page.getByTestId('btn-reset-password').waitFor();
  await setPassword(page, 'another-one');
  await expect(page.getByText('The two passwords are different')).toBeVisible();
  await expectAccessible(page);
  await page.route(
    /reset-password/,
    (route) => route.fulfill({ status: 400, json: { errors: [{ message: 'invalid_token' }] } }),
    { times: 1 },
  );
  await setPassword(page);
  await expect(page.getByText('Your code has expired')).toBeVisible();
  await setPassword(page);
  await page.getByTestId('btn-go-to-login').waitFor();
  await page.goBack();
  await signInAnew(page, login);
});

test('by phone: the code comes again twice, and three wrong ones mean a wait', async ({
  page,
  server,
}) => {
  const { login } = testAccounts.layla;
  const phone = server.world.memberByLogin(login)!.phone;
  await page.clock.install();
  await openRecovery(page);
  await page.getByTestId('btn-try-another-way').click();
  await page.getByRole('button', { name: 'Choose your country' }).click();
  const countries = page.getByTestId('country-code-list');
  await countries.hover();
  await page.mouse.wheel(0, 4000);
  await expect(countries.getByText('Afghanistan')).not.toBeInViewport();
  await page.getByTestId('country-search-input').fill('an');
  await expect(countries.getByText('Afghanistan')).toBeInViewport();
  await page.getByTestId('country-search-input').fill('France');
  await page.getByText('France', { exact: true }).click();
  await expect(page.getByTestId('country-search-input')).toBeHidden();
  const field = page.getByTestId('input-phone');
  const digits = phone.replace('+33', '0');
  await field.pressSequentially(digits.replace(/(?<=^.{4})../, '00'));
  // The cursor stays where a digit is corrected.
  await field.press('Home');
  for (const key of [...Array(6).fill('ArrowRight'), 'Delete', 'Delete', ...digits.slice(4, 6)])
    await field.press(key);
  await expect(field).toHaveValue(digits.match(/../g)!.join(' '));
  await expectAccessible(page);
  await page.getByTestId('btn-send-code').click();

  const resend = page.getByTestId('btn-resend-code');
  async function askAgain(label: string) {
    await expect(page.getByText(/receive the code\? \d+s/)).toBeVisible();
    await page.clock.runFor(61_000);
    await expect(resend).toHaveText(label);
    await resend.click();
  }
  await askAgain('Send again');
  await expect(page.getByText('The code is on its way')).toBeVisible();
  await askAgain('Get the code by phone call');
  await askAgain('Get the code by phone call');
  await expect(page.getByText("You can't get a new code")).toBeVisible();

  for (const code of ['1111', '2222', '3333']) await enterWrongCode(page, code);
  await enterCode(page, '1234');
  await expect(page.getByText('Too many attempts')).toBeVisible();

  await page.clock.fastForward('16:00');
  await typeCode(page, '1234');
  await page.getByTestId('btn-reset-password').waitFor();
  await setPassword(page);
  await page.getByTestId('btn-go-to-login').click();
  await signInAnew(page, login);
});

test('a fourth address is refused, and a step without its request starts over', async ({
  page,
}) => {
  await openRecovery(page);
  for (const name of ['adam', 'yusuf', 'layla'] as const) {
    await askByEmail(page, testAccounts[name].login);
    await editTarget(page);
  }
  await askByEmail(page, testAccounts.sara.login);
  await expect(page.getByText('more than 3 times')).toBeVisible();

  await page.goto('/change-new-password');
  await expect(page.getByTestId('input-email')).toBeVisible();
});
