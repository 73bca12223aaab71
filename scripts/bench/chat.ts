/*
 * Measures the chat screens with far more data than usual: a thousand threads, and one
 * conversation of 10,000 messages beside one of 20. The server's world is filled before the
 * browser starts, and requests are widened for a while so that the app holds all of it. After that
 * come scrolling the list, opening both chats, sending, typing and scrolling a chat. The steps
 * build on each other, since each one needs the screen and the loaded data that the previous ones
 * leave behind.
 */
import { chromium, type Page } from '@playwright/test';

import { signIn } from '../../e2e/steps';
import { startServer, testAccounts } from '../../local-server/start';
import type { World } from '../../local-server/world/world';
import { median, type Measurement } from './measurement';
import { countDroppedFrames, openSlowPage } from './page';
import { countRedraws, watchRedraws } from './redraws';

/**
 * The keys serve as the members' names and so reappear in the test ids, such as `thread-Long`; the
 * numbers are the messages in each chat.
 */
const CHATS = { Long: 10_000, Short: 20 };
const THREADS = 1_000;
const ROUNDS = 5;
/** Until nothing moves any more. */
const SETTLED = 1_000;

/** The two chats stand first in a list of a thousand. */
function addConversations(world: World) {
  const me = world.memberByLogin(testAccounts.adam.login)!.uuid;
  const women = [...world.members.values()].filter(({ entity, active }) => entity === 2 && active);
  const others = Array.from({ length: THREADS }, (_, i) => [`Member ${i}`, 1] as const);
  [...others, ...Object.entries(CHATS)].forEach(([name, length], i) => {
    const uuid = 10_000 + i;
    // Copies of the first twenty women, each with a uuid, name and email of its own: number 45 is
    // made from the one at index 5. The filter above has to find at least twenty.
    world.members.set(uuid, { ...women[i % 20], uuid, name, email: `${uuid}@example.com` });
    const thread = world.openThread(me, uuid);
    // Counts down, so the oldest message is stored first and "Message 1." is the newest, the one
    // that the opening of a chat waits for.
    for (let left = length; left > 0; left--) {
      const [from, to] = left % 2 ? [me, uuid] : [uuid, me];
      const body = `Message ${left}.${' And so we talk on.'.repeat(left % 5)}`;
      // Messages lie 50 seconds apart, and each later thread ends a second later. The newest
      // message of the first thread is 1,002 seconds old, that of Long (i = 1000) two seconds and
      // that of Short one, which puts these two at the top.
      const sentAt = new Date(Date.now() - (left - 1) * 50_000 - (THREADS + 2 - i) * 1000);
      world.store(thread, { from, to, body, sentAt, isRead: true });
    }
  });
  // Or the sheet of unread invitations would cover the chat.
  for (const invitation of world.invitations) invitation.newFor = undefined;
}

/** Until `unrouteAll`, a page brings so much at once, which the app then holds. */
const widenPages = (page: Page, path: RegExp, size: number) =>
  page.route(path, (route) => {
    const url = new URL(route.request().url());
    url.searchParams.set('size', String(size));
    return route.continue({ url: url.href });
  });

/** Milliseconds from the tap until a message that begins so is painted within the screen. */
const timeMessage = (page: Page, button: string, beginning: string) =>
  page.getByTestId(button).evaluate(async (element: HTMLElement, text) => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    // The text has to be visible, not fully transparent, and to end above the lower edge of the
    // window; a row that is merely in the document does not count.
    const isShown = () =>
      [...document.querySelectorAll('[data-testid="message-text"]')].some(
        (one) =>
          one.textContent?.startsWith(text) &&
          one.checkVisibility({ opacityProperty: true }) &&
          one.getBoundingClientRect().bottom < innerHeight,
      );
    const start = performance.now();
    element.click();
    do await nextFrame();
    while (!isShown());
    // The first task after the frame is painted. Until the next frame the server's answer would
    // be drawn, too, with the message long on the screen.
    await scheduler.postTask(() => {}, { priority: 'user-blocking' });
    return performance.now() - start;
  }, beginning);

async function repeat(page: Page, measure: (round: number) => Promise<number>) {
  const values: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.waitForTimeout(SETTLED);
    values.push(await measure(round));
  }
  return median(values);
}

async function timeOpening(page: Page, name: keyof typeof CHATS) {
  // The full stop matters: without it, "Message 10" would match as well.
  const time = await timeMessage(page, `thread-${name}`, 'Message 1.');
  await page.waitForTimeout(SETTLED);
  await page.getByTestId('back-btn').click();
  return time;
}

/** What a member feels of many and long conversations. */
export async function bench(webApp: string): Promise<Measurement[]> {
  const server = await startServer({ webApp });
  addConversations(server.world);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const page = await openSlowPage(browser, server.url);
    // The hook for React and the wider pages must both be in place before the sign-in loads the
    // app and its first threads.
    await watchRedraws(page);
    await widenPages(page, /thread\/list/, THREADS);
    await signIn(page, 'adam');
    await page.getByTestId('tab-messages').click();
    await page.getByTestId('thread-Long').waitFor();
    await page.waitForTimeout(3 * SETTLED);
    await page.unrouteAll();
    const droppedInList = await repeat(page, () => countDroppedFrames(page));

    // Back to the top, where the rows of the two chats are, since the taps below need them in the
    // document.
    await page.getByTestId('thread-list').evaluate((list) => list.scroll(0, 0));
    await widenPages(page, /thread\/\d+\//, CHATS.Long);
    // These first openings are not counted. The one of Long fetches all 10,000 messages in one
    // page, and Short is opened once too, so that the rounds below compare two chats the app
    // already knows.
    await timeOpening(page, 'Long');
    await page.unrouteAll();
    await timeOpening(page, 'Short');
    const short = await repeat(page, () => timeOpening(page, 'Short'));
    const long = await repeat(page, () => timeOpening(page, 'Long'));

    await page.getByTestId('thread-Long').click();
    const input = page.getByTestId('chat-input');
    // The number keeps each text unique; otherwise the message of an earlier round would be found
    // at once. The pause lets the drawing caused by filling the input end before the tap.
    const own = await repeat(page, async (round) => {
      await input.fill(`Mine ${round}`);
      await page.waitForTimeout(SETTLED / 2);
      return timeMessage(page, 'send', `Mine ${round}`);
    });
    await page.waitForTimeout(SETTLED);
    const redrawn = await countRedraws(page, 'message-list', () =>
      input.pressSequentially('Salam'),
    );
    // Moves away from the newest messages, so that the drags of 2,000 pixels have rows to pass in
    // both directions.
    await page.getByTestId('message-list').evaluate((list) => list.scrollBy(0, -3_000));
    const droppedInChat = await repeat(page, () => countDroppedFrames(page));

    const frames = { unit: 'frames', target: 0 };
    return [
      { name: 'opening a chat of 20 messages', value: short, target: 500 },
      { name: 'one of 10,000', value: long, target: Math.min(500, 1.5 * short) },
      { name: "until one's own message shows there", value: own, target: 100 },
      { name: 'redrawn among the rows by typing', value: redrawn, unit: 'parts', target: 0 },
      { name: 'dropped while scrolling the chat', value: droppedInChat, ...frames },
      { name: 'dropped while scrolling 1,000 threads', value: droppedInList, ...frames },
    ];
  } finally {
    await browser.close();
    await server.close();
  }
}
