import { chromium, type Page } from '@playwright/test';

import { signIn } from '../../e2e/steps';
import { startServer } from '../../local-server/start';
import type { World } from '../../local-server/world/world';
import { median, type Measurement } from './measurement';
import { openSlowPage } from './page';

const PROFILES = 200;
/** So many skips around the 10th and the 200th profile are compared. */
const SAMPLE = 9;
/** The skip animation has ended, and the next member has been fetched. */
const READING = 1_500;
/** Two measurements of the same thing differ by as much. */
const NOISE = 1.25;

/** Enough women that no list ends. They share their photos, which are slow to draw. */
function addWomen(world: World) {
  const women = [...world.members.values()].filter(
    ({ entity, uuid }) => entity === 2 && uuid > 2000,
  );
  for (let i = 0; i < 3 * PROFILES; i++) {
    const uuid = 10_000 + i;
    world.members.set(uuid, { ...women[i % women.length], uuid, email: `${uuid}@example.com` });
  }
}

/** Milliseconds from the tap until another member's name and first words are painted. */
const timeProfile = (page: Page, button: string, { index = 0, withPhoto = false } = {}) =>
  page
    .getByTestId(button)
    .nth(index)
    .evaluate(async (element: HTMLElement, withPhoto) => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      const find = () => document.querySelector('[data-testid="profile-content"]');
      const before = find();
      const start = performance.now();
      element.click();
      while (find() === before || !find()?.checkVisibility()) await nextFrame();
      const photo = () => find()?.parentElement?.querySelector('img');
      while (withPhoto && photo()?.complete === false) await nextFrame();
      // A frame is painted when the next one begins.
      await nextFrame();
      return performance.now() - start;
    }, withPhoto);

async function timeCards(page: Page) {
  const times: number[] = [];
  // Backwards, because the member behind the one shown last has been fetched ahead.
  for (const index of [6, 5, 4, 3, 2]) {
    await page.getByTestId('tab-discovery').click();
    await page.waitForTimeout(2 * READING);
    times.push(await timeProfile(page, 'recommend-profile-item', { index }));
  }
  return median(times);
}

async function timeSkips(page: Page) {
  const times: number[] = [];
  for (let skip = 0; skip < SAMPLE; skip++) {
    await page.waitForTimeout(READING);
    times.push(await timeProfile(page, 'skip', { withPhoto: true }));
  }
  await page.waitForTimeout(READING);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return { time: median(times), memory: usedSize / 1e6 };
}

/** What a member feels of a long evening among the profiles. */
export async function bench(webApp: string): Promise<Measurement[]> {
  const server = await startServer({ webApp });
  addWomen(server.world);
  // Or the sheet of unread invitations would cover the profiles.
  for (const invitation of server.world.invitations) invitation.newFor = undefined;
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const page = await openSlowPage(browser, server.url);
    await signIn(page, 'adam');
    const card = await timeCards(page);
    const early = await timeSkips(page);
    for (let seen = 6 + 2 * SAMPLE; seen < PROFILES; seen++) await timeProfile(page, 'skip');
    const late = await timeSkips(page);

    return [
      { name: 'from a card to a readable profile', value: card, target: 400 },
      { name: 'from a skip to the 10th member', value: early.time, target: 200 },
      { name: 'to the 200th', value: late.time, target: Math.min(200, early.time * NOISE) },
      { name: 'memory at the 10th', value: early.memory, unit: 'MB' },
      { name: 'at the 200th', value: late.memory, unit: 'MB', target: early.memory * NOISE },
    ];
  } finally {
    await browser.close();
    await server.close();
  }
}
