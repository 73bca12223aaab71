/*
 * Measures how long a call stays silent after it is answered. Two members sign in on slowed pages
 * of one browser that plays fake media, open the chat with each other and agree to calls once;
 * then one calls the other several times, and the median counts. Every call is hung up before the
 * next one begins.
 */
import { chromium, type Page } from '@playwright/test';

import { signIn } from '../../e2e/steps';
import { agreeToCalls, AUDIBLE, hangUp, readSound, watchMedia } from '../../e2e/support/calls';
import { FAKE_MEDIA } from '../../e2e/support/fake-media';
import { startServer } from '../../local-server/start';
import { median, type Measurement } from './measurement';
import { openSlowPage } from './page';

const CALLS = 5;

/** From the tap on "answer" until both hear the other, the wait for the next beep included. */
async function timeAnswer(caller: Page, callee: Page) {
  await caller.getByTestId('call').click();
  // Hovering waits until the button is there and stands still, so the ringing is not part of the
  // time.
  await callee.getByTestId('call-answer').hover();
  // The clock is read within the page, right before the click, which leaves out the way from this
  // script to the browser. It must be Date.now: the end is read in Node, and performance.now
  // counts from a different origin in each.
  const start = await callee.getByTestId('call-answer').evaluate((button: HTMLElement) => {
    const now = Date.now();
    button.click();
    return now;
  });
  const hear = async (page: Page) => {
    while ((await readSound(page)).energy < AUDIBLE)
      if (Date.now() - start > 10_000) throw new Error('The call stays silent');
  };
  // The slower side decides: if one hears after 600 ms and the other after 800, the call counts as
  // 800 or slightly more.
  await Promise.all([caller, callee].map(hear));
  const time = Date.now() - start;
  await hangUp(caller, callee);
  return time;
}

export async function bench(webApp: string): Promise<Measurement[]> {
  const server = await startServer({ webApp });
  for (const invitation of server.world.invitations) invitation.newFor = undefined;
  const args = ['--disable-gpu', ...FAKE_MEDIA];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args });
  async function openChat(account: 'adam' | 'layla', partner: string) {
    const page = await openSlowPage(browser, server.url);
    await signIn(page, account);
    await page.goto(`/chat/${server.world.memberByLogin(`${partner}@example.com`)!.uuid}`);
    await watchMedia(page);
    return page;
  }
  try {
    const [adam, layla] = [await openChat('adam', 'layla'), await openChat('layla', 'adam')];
    await agreeToCalls(adam, layla);
    const times: number[] = [];
    for (let call = 0; call < CALLS; call++) times.push(await timeAnswer(adam, layla));
    return [{ name: 'from the answer to the first sound', value: median(times), target: 1000 }];
  } finally {
    await browser.close();
    await server.close();
  }
}
