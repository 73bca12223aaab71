import type { Page } from '@playwright/test';

import { testAccounts, type TestAccount } from '../local-server/start';

export { expectAccessible } from './support/accessibility';
export { buyPass } from './support/buying';
export { mouseDrag, tapTwice, touchDrag } from './support/drags';
export { signUp } from './support/sign-up';

export async function openLogin(page: Page) {
  await page.goto('/');
  await page.getByTestId('login-button').click();
  await page.getByTestId('login-email').click();
}

export async function submitLogin(page: Page, login: string, password: string) {
  await page.getByTestId('input-username').fill(login);
  await page.getByTestId('input-password').fill(password);
  await page.getByTestId('login').click();
}

export async function signIn(page: Page, account: TestAccount) {
  const { login, password } = testAccounts[account];
  await openLogin(page);
  await submitLogin(page, login, password);
  await page.getByTestId('tab-discovery').click();
  await page.getByTestId('screen-discovery').waitFor();
}

export async function signOut(page: Page) {
  await page.getByTestId('tab-myaccount').click();
  await page.getByTestId('btn-settings').click();
  await page.getByTestId('btn-logout').click();
  await page.getByTestId('btn-confirm-logout').click();
  await page.getByTestId('login-button').waitFor();
}
