/*
 * Measures the built app in a throttled browser: how long it takes to start and to change tabs,
 * how much script it fetches, and how many frames it drops while scrolling. One slowed page goes
 * from the welcome screen through the list of countries to a signed-in member, and the session
 * stored on the way serves the later measurement of starts. Rounds are reduced to medians, which
 * become lines with a target where there is one. The steps share that page and its session, so
 * their order matters.
 */
import { chromium, type Browser, type Page } from '@playwright/test';

import { signIn } from '../../e2e/steps';
import { startServer } from '../../local-server/start';
import { median, type Measurement } from './measurement';
import { countDroppedFrames, measureCode, openSlowPage, timeTab } from './page';
import { timeStart, type Start } from './start-time';

const ROUNDS = 5;
/** A start differs more from the next one. */
const STARTS = 15;
/** Each tab's icon and screen. */
const TABS = [
  ['tab-search', 'screen-search'],
  ['tab-messages', 'screen-Messages'],
  ['tab-demandes', 'screen-invitations'],
  ['tab-myaccount', 'screen-my-account'],
  ['tab-discovery', 'screen-discovery'],
];
/** Until pictures are there and nothing moves any more. */
const SETTLED = 2_000;

/** The median of each value that is measured. */
async function repeat(measure: () => Promise<number | number[]>, times = ROUNDS) {
  // One row for each round, one column for each value. A measurement that gives a single number is
  // wrapped, so both kinds are handled alike. Rounds of [10, 90], [30, 70] and [20, 80] give [20,
  // 80]: the median is taken column by column, and the results need not stem from the same round.
  const rounds: number[][] = [];
  for (let round = 0; round < times; round++) rounds.push([await measure()].flat());
  return rounds[0].map((_, i) => median(rounds.map((values) => values[i])));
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

/** The slowest of the tabs: when each is opened for the first time, and when it is opened again. */
async function timeTabs(page: Page) {
  // Loading the page anew drops the screens that an earlier round has opened; without it, only the
  // first round would meet unopened tabs.
  await openDiscovery(page);
  const times: number[][] = [];
  // Two passes in the same order: the first five times belong to the first pass, the last five to
  // the second. With Discovery at the end, no tap falls on the tab that is already selected, which
  // would end the wait at once.
  for (const [icon, screen] of [...TABS, ...TABS]) {
    times.push(await timeTab(page, icon, screen));
    await page.waitForTimeout(SETTLED / 2);
  }
  const slowest = (all: number[][], what: number) => Math.max(...all.map((time) => time[what]));
  const [newTabs, knownTabs] = [times.slice(0, TABS.length), times.slice(TABS.length)];
  // Index 0 is the time until the tab is marked as selected, index 1 the time until its screen is
  // painted. The third result is therefore about the screen of a known tab, not only its icon.
  return [slowest(newTabs, 0), slowest(newTabs, 1), slowest(knownTabs, 1)];
}

/** In turns, so that a busy moment of the machine hits all of them alike. */
async function timeStarts(browser: Browser, starts: Start[]) {
  const times: number[] = [];
  for (const start of starts) times.push(await timeStart(browser, start));
  return times;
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
    // Opening the countries loads the page again, and the browser's list of resources starts over
    // with it. This sum thus contains the start as well as the sign-in, and is not to be added to
    // the one before.
    const codeWithLogin = await measureCode(page);
    const [droppedInCountries] = await repeat(() => countDroppedFrames(page));

    await signIn(page, 'adam');
    // Copied into a plain object, because only serializable data can leave the page. It has to be
    // read after the sign-in and before the page is closed.
    const stored = await page.evaluate(() => ({ ...localStorage }));
    const [newTab, newScreen, knownTab] = await repeat(() => timeTabs(page));
    await openDiscovery(page);
    const [droppedInDiscovery] = await repeat(() => countDroppedFrames(page));
    await page.close();

    const starts = [
      { url: `${url}/one-line.html`, testId: 'one-line' },
      { url, testId: 'login-button' },
      { url, testId: 'profile-name-bar', stored },
    ];
    // Each of the 15 rounds makes all three starts, so the ratios below compare medians gathered
    // over the same stretch of time.
    const [oneLine, welcome, member] = await repeat(() => timeStarts(browser, starts), STARTS);

    const frames = { unit: 'frames', target: 0 };
    const ratio = { name: '  against the page of one line', unit: 'times' };
    return [
      { name: 'a page of one line on the same stack', value: oneLine },
      { name: 'until the welcome screen', value: welcome },
      { ...ratio, value: welcome / oneLine, target: 3 },
      { name: 'from a stored session to the first member', value: member },
      { ...ratio, value: member / oneLine, target: 5 },
      { name: 'script of the first visit, as sent', value: code / 1000, unit: 'kB', target: 700 },
      { name: 'with the sign-in and what features share', value: codeWithLogin / 1000, unit: 'kB' },
      { name: 'a change of tab, the slowest', value: knownTab, target: 100 },
      { name: '  to one not opened before', value: newTab, target: 100 },
      { name: '  until its screen stands', value: newScreen, target: 100 },
      { name: 'dropped while scrolling Discovery', value: droppedInDiscovery, ...frames },
      { name: 'dropped while scrolling the countries', value: droppedInCountries, ...frames },
    ];
  } finally {
    await browser.close();
    await server.close();
  }
}
