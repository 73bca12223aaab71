/*
 * Plays one member on two screens, or on one screen left alone for hours, and checks that the
 * stale screen catches up when its owner comes back. The tests share a pattern: open the pages,
 * change something on the other screen or straight in the server's world, call turnTo on the stale
 * page where a return is meant, then compare. What is asserted before turnTo matters as much as
 * what comes after, since it shows that the return brought the change. Messages sent through write
 * are also delivered, while those put in by world.store alone are looked for after a return.
 */
import { deliver, unreadCount } from '../local-server/world/messaging';
import type { World } from '../local-server/world/world';
import { expect, test } from './fixtures';
import { memberOf, record, rowOf, seedChat, turnTo, untilOnline } from './support/chatting';

/**
 * The message has to be stored first, because deliver takes the stored one. Both ids must belong
 * to members of the world, as the `!` would otherwise hand undefined on.
 */
function write(world: World, from: number, to: number, body: string) {
  const thread = world.openThread(from, to);
  const message = world.store(thread, { from, to, body });
  deliver(world, world.member(from)!, world.member(to)!, thread, message);
}

test('what she does in a chat on her phone shows on her computer once she turns to it', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const { adam, layla } = seedChat(world, ['Salam Adam', 'Salam Layla']);
  layla.photoPrivate = true;
  adam.lastSeen = new Date();
  const computer = await begin('layla', `/chat/${adam.uuid}`);
  const phone = await begin('layla', `/chat/${adam.uuid}`);
  await untilOnline(server, layla);
  await expect(computer.getByTestId('reveal-photo')).toBeVisible();
  await expect(computer.getByTestId('screen-Chat').getByText('Online')).toBeVisible();

  await expect(rowOf(phone, 'Salam Layla')).toBeVisible();
  await record(phone, 1);
  await expect(phone.getByTestId('voice-message')).toBeVisible();
  await phone.getByTestId('reveal-photo').click();
  await phone.getByRole('dialog').getByText('Yes, reveal my photos').click();
  await expect(phone.getByTestId('unreveal-photo')).toBeVisible();
  // This message is delivered live, so the computer shows it although nobody has turned to it. The
  // voice message recorded before it is still absent there, which leaves a gap in the middle of
  // the computer's list.
  write(world, adam.uuid, layla.uuid, 'A fine voice');
  await expect(rowOf(computer, 'A fine voice')).toBeInViewport();
  await expect(computer.getByTestId('voice-message')).toHaveCount(0);

  await turnTo(computer);
  await expect(computer.getByTestId('voice-message')).toBeVisible();
  await expect(computer.getByTestId('unreveal-photo')).toBeVisible();
  await expect(rowOf(computer, 'A fine voice')).toBeInViewport();
  // The voice message is older than the answer, so it must be fitted in above the row that was
  // already there. Had it been appended on arrival, its y would be the greater one.
  const voice = await computer.getByTestId('voice-message').boundingBox();
  const answer = await rowOf(computer, 'A fine voice').boundingBox();
  expect(voice!.y).toBeLessThan(answer!.y);

  await test.step('who is gone is not online', async () => {
    adam.active = false;
    // There is no turnTo in this step: the computer has to learn of it from the refresh alone,
    // while it lies open.
    world.refreshThread(layla.uuid, adam);
    await expect(computer.getByTestId('chat-warning')).toBeVisible();
    await expect(computer.getByTestId('screen-Chat').getByText('Online')).toBeHidden();
  });
});

test('a request to call that she has granted on her phone no longer asks on her computer', async ({
  begin,
  server,
}) => {
  const { adam, layla } = seedChat(server.world, ['Salam Adam', 'Salam Layla']);
  const caller = await begin('adam', `/chat/${layla.uuid}`);
  const computer = await begin('layla', `/chat/${adam.uuid}`);
  const phone = await begin('layla', `/chat/${adam.uuid}`);
  await untilOnline(server, adam, layla);
  await caller.getByTestId('call').click();
  await caller.getByTestId('send_request').click();
  // A locator is looked up anew at each use, so this one serves for the question being there and
  // later for its being gone.
  const question = computer.getByTestId('call-receive_first');
  await expect(question).toBeVisible();

  await phone.getByTestId('yes_lets_go').click();
  await expect(phone.getByTestId('CallReceiveAccepted')).toBeVisible();
  await turnTo(computer);
  await expect(question).toBeHidden();
  await expect(computer.getByTestId('CallReceiveAccepted')).toBeVisible();
});

test('much that she wrote on her phone moves nothing that she reads on her computer', async ({
  begin,
  server,
}) => {
  const { world, chat } = server;
  const texts = Array.from({ length: 20 }, (_, i) => `Line ${i}.`);
  texts[10] += ' And so on.'.repeat(120);
  const { adam, layla, thread } = seedChat(world, texts);
  const page = await begin('layla', `/chat/${adam.uuid}`);
  const list = page.getByTestId('message-list');
  await expect(rowOf(page, 'Line 19.')).toBeInViewport();
  const after = rowOf(page, 'Line 11.');
  // The block repeats until nothing in it throws, wheeling up 100 pixels a time. The trial hover
  // waits until the row stands still, so y isn't read in mid-scroll. Above 500, the row is low
  // enough for part of the tall one to be seen over it.
  await expect(async () => {
    await list.hover();
    await page.mouse.wheel(0, -100);
    await after.hover({ trial: true });
    expect((await after.boundingBox())!.y).toBeGreaterThan(500);
  }).toPass();
  const before = (await after.boundingBox())!.y;
  const length = await list.evaluate((element) => element.scrollHeight);

  // Stored but not delivered, unlike what write does, so the page has yet to fetch these when she
  // turns to it.
  for (let i = 0; i < 45; i++)
    world.store(thread, { from: layla.uuid, to: adam.uuid, body: `From my phone ${i}` });
  await turnTo(page);
  // Growth of more than 1000 pixels proves that the new messages are in the list. Without this
  // wait, the check that nothing moved could pass before anything had arrived.
  const expectMore = (than: number) =>
    expect
      .poll(() => list.evaluate((element) => element.scrollHeight))
      .toBeGreaterThan(than + 1000);
  await expectMore(length);
  await after.hover({ trial: true });
  expect(Math.abs((await after.boundingBox())!.y - before)).toBeLessThan(2);

  await test.step('what he wrote while the line was cut stays unread until she comes down', async () => {
    // Measured anew, since the 45 messages have already made the list longer.
    const now = await list.evaluate((element) => element.scrollHeight);
    chat.setLine(layla.uuid, { isClosed: true });
    for (let i = 0; i < 30; i++) write(world, adam.uuid, layla.uuid, `Missed ${i}`);
    chat.setLine(layla.uuid, { isClosed: false });
    await expectMore(now);
    // The messages have been loaded but lie below what she is reading, so loading alone must not
    // count as reading. Her own 45 don't count either: the number is exactly the 30 he wrote.
    expect(unreadCount(thread, layla.uuid)).toBe(30);
    await page.getByTestId('scroll-to-bottom').click();
    await expect(rowOf(page, 'Missed 29')).toBeInViewport();
    expect(unreadCount(thread, layla.uuid)).toBe(0);
  });
});

test('after a night with the app open all is as he left it on his phone', async ({
  begin,
  page,
  server: { world },
}) => {
  const [yusuf, sara] = [memberOf(world, 'yusuf'), memberOf(world, 'sara')];
  write(world, sara.uuid, yusuf.uuid, 'Only for your eyes');
  yusuf.boostsLeft = 0;
  for (const member of world.members.values()) member.lastSeen = new Date();
  const lastMessage = page.getByTestId('last-message').first();
  // Nine hours pass in one jump, in which a timer that is due fires at most once. Then he turns to
  // the page, as after a night's sleep.
  async function sleep() {
    await page.clock.fastForward('09:00:00');
    await turnTo(page);
  }

  // The clock must be in place before the app starts, so that the app's timers and dates run on it
  // and can be moved forward.
  await page.clock.install();
  await begin('yusuf', '/messages');
  await expect(lastMessage).toContainText('Read the message');

  await test.step('a profile that was left open no longer says "Online"', async () => {
    await page.getByTestId('tab-discovery').click();
    await page.getByTestId('perfect-match-profile-btn').click();
    const bar = page.getByTestId('profile-name-bar').filter({ visible: true });
    await expect(bar).toContainText('Online');
    // The start of 1970, so nobody counts as seen lately. The page keeps its old "Online" until it
    // asks again.
    for (const member of world.members.values()) member.lastSeen = new Date(0);
    await sleep();
    await expect(bar).not.toContainText('Online');
    await page.goBack();
  });

  await test.step('whom he has met or put aside is gone, and boosts wait', async () => {
    const unread = page.getByTestId('highlighted-invitation');
    await expect(page.getByTestId('perfect-match')).toBeVisible();
    await expect(unread).toBeVisible();
    await expect(page.getByTestId('use-boost-btn')).toHaveCount(0);
    // All members are put aside at once, which leaves nobody to be proposed as the perfect match.
    world.skipped.set(yusuf.uuid, new Set(world.members.keys()));
    Object.assign(yusuf, { premium: true, boostsLeft: 3 });
    for (const invitation of world.invitations) delete invitation.newFor;
    await sleep();
    await expect(page.getByTestId('use-boost-btn')).toBeVisible();
    await expect(page.getByTestId('perfect-match')).toBeHidden();
    await expect(unread).toBeHidden();
  });

  await test.step('his messages can be read, for as long as the pass lasts', async () => {
    await page.getByTestId('tab-messages').click();
    await expect(lastMessage).toContainText('Only for your eyes');
    yusuf.premium = false;
    await sleep();
    await expect(lastMessage).toContainText('Read the message');
    // One minute, and on purpose without turnTo: the page has no return by which to notice the new
    // pass.
    await page.clock.fastForward('01:00');
    // He buys one on his phone, and never turned away from the computer.
    yusuf.premium = true;
    await lastMessage.click();
    await expect(page.getByText('Winning packs')).toBeVisible();
    await page.goBack();
    await expect(lastMessage).toContainText('Only for your eyes');
  });

  await test.step('the window about his pass says that he has cancelled it', async () => {
    yusuf.premium = true;
    await page.goto('/settings');
    await page.getByTestId('btn-mon-compte-section').click();
    await page.getByTestId('menu-my_pass').click();
    await expect(page.getByTestId('btn-cancel-subscription')).toBeEnabled();
    // Cancelled in the server's books while the window stays open, so its buttons are out of date
    // until he returns.
    world.books.cancelPass(yusuf);
    await sleep();
    await expect(page.getByTestId('btn-withdraw-cancellation')).toBeVisible();
  });
});
