import { chromium, type Page } from '@playwright/test';

import { signIn } from '../../e2e/steps';
import { startServer } from '../../local-server/start';
import { median, type Measurement } from './measurement';
import { countDroppedFrames, measureCode, openSlowPage, timeTab } from './page';
import { timeStart } from './start-time';

const ROUNDS = 5;
const TABS = ['tab-search', 'tab-messages', 'tab-demandes', 'tab-myaccount', 'tab-discovery'];
/** Until pictures are there and nothing moves any more. */
const SETTLED = 2_000;

async function repeat(measure: () => Promise<number>) {
  const values: number[] = [];
  for (let round = 0; round < ROUNDS; round++) values.push(await measure());
  return median(values);
}

async function openCountries(page: Page) {
  await page.goto('/');
  await page.getByTestId('login-button').click();
  await page.getByTestId('login-phone').click();
  await page.getByTestId('country-code').click();
  await page.getByTestId('country-code-list').waitFor();
  await page.waitForTimeout(SETTLED);
}

async function openDiscovery(page: Page) {
  await page.goto('/discovery');
  await page.getByTestId('recommend-profile-item').first().waitFor();
  await page.waitForTimeout(SETTLED);
}

/** The slowest of the tabs, each opened for the first time. */
async function timeTabs(page: Page) {
  await openDiscovery(page);
  const times: number[] = [];
  for (const tab of TABS) {
    times.push(await timeTab(page, tab));
    await page.waitForTimeout(SETTLED / 4);
  }
  return Math.max(...times);
}

/** What a member feels of the built app on a slow phone. */
export async function bench(webApp: string): Promise<Measurement[]> {
  const server = await startServer({ webApp });
  const { url } = server;
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const page = await openSlowPage(browser, url);
    await page.goto('/');
    await page.getByTestId('login-button').waitFor();
    const code = await measureCode(page);
    await openCountries(page);
    const codeWithLogin = await measureCode(page);
    const droppedInCountries = await repeat(() => countDroppedFrames(page));

    await signIn(page, 'adam');
    const stored = await page.evaluate(() => ({ ...localStorage }));
    const tab = await repeat(() => timeTabs(page));
    await openDiscovery(page);
    const droppedInDiscovery = await repeat(() => countDroppedFrames(page));
    await page.close();

    const welcome = await repeat(() => timeStart(browser, { url, testId: 'login-button' }));
    const members = await repeat(() =>
      timeStart(browser, { url, testId: 'profile-name-bar', stored }),
    );

    const frames = { unit: 'frames', target: 0 };
    return [
      { name: 'until the welcome screen', value: welcome, target: 3_000 },
      { name: 'from a stored session to the first member', value: members, target: 3_000 },
      { name: 'a change of tab, the slowest', value: tab, target: 400 },
      { name: 'dropped while scrolling Discovery', value: droppedInDiscovery, ...frames },
      { name: 'dropped while scrolling the countries', value: droppedInCountries, ...frames },
      {
        name: 'code until the welcome screen, as sent',
        value: code / 1000,
        unit: 'kB',
        target: 917,
      },
      { name: 'with the sign-in and what features share', value: codeWithLogin / 1000, unit: 'kB' },
    ];
  } finally {
    await browser.close();
    await server.close();
  }
}
