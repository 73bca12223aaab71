import type { Locator, Route } from '@playwright/test';

import { deliver, keepMessage, unreadCount } from '../local-server/world/messaging';
import { InvitationStatus } from '../local-server/world/records';
import { expect, test, type Page } from './fixtures';
import { expectAccessible, signOut } from './steps';
import { expectSilentPhoto } from './support/camera-photo';
import {
  memberOf,
  record,
  rowOf,
  seedChat,
  sendPhoto,
  untilOnline,
  write,
} from './support/chatting';

/** Adam and Layla, each in their own browser, in the chat with the other. */
const meeting = test.extend<{
  chat: ReturnType<typeof seedChat> & { him: Page; her: Page };
}>({
  chat: async ({ begin, server }, use) => {
    const { adam, layla, thread } = seedChat(server.world, ['Salam Adam', 'Salam Layla']);
    const him = await begin('adam', `/chat/${layla.uuid}`);
    const her = await begin('layla', `/chat/${adam.uuid}`);
    await untilOnline(server, adam, layla);
    for (const page of [him, her]) await expect(rowOf(page, 'Salam Layla')).toBeVisible();
    await use({ adam, layla, thread, him, her });
  },
});

/** The sign of typing goes two seconds after the last key. */
const typeUntilSeen = (page: Page, sign: Locator) =>
  expect(async () => {
    await page.getByTestId('chat-input').press('a');
    await expect(sign).toBeVisible({ timeout: 500 });
  }).toPass({ intervals: [100] });

async function chooseOption(page: Page, name: string) {
  await page.getByTestId('thread-menu').click();
  await page.getByTestId('chat-options').getByRole('button', { name }).click();
}

test('a first message, and a lively exchange with typing, read marks, an answer and a reaction', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const adam = memberOf(world, 'adam');
  const sara = memberOf(world, 'sara');
  world.addInvitation(sara, adam, { status: InvitationStatus.accepted, newFor: undefined });
  const him = await begin('adam', `/chat/${sara.uuid}`);
  const her = await begin('sara', '/messages');
  await untilOnline(server, adam, sara);

  await him.getByTestId('pick-photo-btn').click();
  await expect(him.getByText("The first message can't be a photo")).toBeVisible();
  await write(him, '  Salam Sara  ');
  await expect(him.getByTestId('message-sent')).toBeVisible();
  const entry = her.getByTestId('thread-Adam');
  await expect(entry.getByTestId('unread-message-counter')).toHaveText('1');
  await entry.click();
  await expect(rowOf(her, 'Salam Sara')).toBeVisible();
  await expect(him.getByTestId('message-read')).toBeVisible();

  await typeUntilSeen(her, him.getByTestId('typing'));
  for (let round = 1; round <= 8; round++)
    await Promise.all([write(him, `His ${round}`), write(her, `Hers ${round}`)]);
  await write(her, 'Tea or coffee?');
  await expect(rowOf(him, 'Tea or coffee?')).toBeInViewport();
  await expect(him.getByTestId('typing')).toBeHidden();
  await expect(her.getByTestId('message-read')).toBeInViewport();
  expect(world.threadBetween(adam.uuid, sara.uuid)!.messages).toHaveLength(18);

  await rowOf(him, 'Tea or coffee?').getByTestId('message-menu').click();
  await him.getByTestId('joy').click();
  await expect(rowOf(her, 'Tea or coffee?').getByTestId('reaction')).toHaveText('😂');
  await rowOf(him, 'Tea or coffee?').getByTestId('message-menu').click();
  await him.getByTestId('reply-message').click();
  await him.getByTestId('chat-input').fill('stupid question');
  await him.getByTestId('send').click();
  await him.getByText('Edit my message').click();
  await expect(him.getByTestId('chat-input')).toHaveValue('stupid question');
  await write(him, 'Mint tea');
  await expect(rowOf(her, 'Mint tea').getByTestId('quote')).toContainText('Tea or coffee?');
  await expectAccessible(him);

  await her.reload();
  await expect(rowOf(her, 'Mint tea').getByTestId('quote')).toBeInViewport();
  await expect(her.getByTestId('reaction')).toHaveText('😂');

  await him.getByTestId('chat-input').fill('With or without');
  await him.getByTestId('back-btn').click();
  await expect(him.getByTestId('thread-Sara')).toContainText('Mint tea');
  await typeUntilSeen(her, him.getByTestId('thread-Sara').getByText('Typing'));
  await him.getByTestId('thread-Sara').click();
  await expect(him.getByTestId('chat-input')).toHaveValue('With or without');
  await rowOf(him, 'Tea or coffee?').getByTestId('message-menu').click();
  await him.getByTestId('reply-message').click();
  await him.keyboard.type(' sugar?');
  await expect(him.getByTestId('chat-input')).toHaveValue('With or without sugar?');

  await test.step('she is not typing for ever when her line ends in mid-word', async () => {
    await him.clock.install();
    await typeUntilSeen(her, him.getByTestId('typing'));
    server.chat.setLine(sara.uuid, { isClosed: true });
    await him.clock.fastForward(31_000);
    await expect(him.getByTestId('typing')).toBeHidden();
    await him.getByTestId('back-btn').click();
    await him.getByTestId('thread-Sara').click();
    await expect(rowOf(him, 'Mint tea').getByTestId('quote')).toBeInViewport();
    // By itself the sign would go after half a minute.
    await expect(him.getByTestId('typing')).toBeHidden({ timeout: 10_000 });
  });
});

test('a member without a photo waits for the first word of a woman who wants one', async ({
  begin,
  server: { world },
}) => {
  const [adam, sara] = [memberOf(world, 'adam'), memberOf(world, 'sara')];
  adam.photos = [];
  sara.onlyPicture = true;
  const thread = world.openThread(adam.uuid, sara.uuid);
  const page = await begin('adam', `/profile/${sara.uuid}`);
  const loading = page.waitForResponse(/thread\/\d/);
  await page.getByTestId('discuss').click();
  await loading;
  const why = page.getByTestId('modal-requirePhotoInfo');
  for (const button of ['gif-btn', 'pick-photo-btn']) {
    await page.getByTestId(button).click();
    await why.getByRole('button').click();
    await expect(why).toBeHidden();
  }
  deliver(world, sara, adam, thread, keepMessage(world, sara, adam, { body: 'Salam' }).message);
  await write(page, 'Salam Sara');
});

test('an answer quotes what was written, however long ago, and nothing else', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const texts = Array.from({ length: 40 }, (_, i) => `Text ${i + 1}`);
  const { adam, layla, thread } = seedChat(world, texts);
  const answer = (body: string, uuid: unknown) => {
    const parent = { uuid, body: 'Words in her mouth' };
    world.store(thread, { from: adam.uuid, to: layla.uuid, body, parent });
  };
  answer('To the third', thread.messages.at(-38)!.options.uuid);
  answer('To nothing', 'nowhere');
  const her = await begin('layla', `/chat/${adam.uuid}`);
  await expect(rowOf(her, 'To the third').getByTestId('quote')).toContainText('Text 3');
  await expect(rowOf(her, 'To nothing')).toHaveText(/^Adam, \d\d:\d\dTo nothing\d\d:\d\d$/);
  await expect(her.getByText('Words in her mouth')).toBeHidden();
});

meeting(
  'a GIF, a voice and a view-once photo arrive, and outlast a reload',
  async ({ chat, server }) => {
    const { him, her, thread } = chat;
    const before = thread.messages.length;
    await him.getByTestId('gif-btn').click();
    await him.getByTestId('gif').first().click();
    await him.getByTestId('send').click();
    await expect(her.getByRole('article').last().getByTestId('gif-message')).toBeVisible();

    await record(him, 1, { x: -120 });
    await record(him, 8, { y: -80 });
    await him.getByTestId('send').click();
    const voice = her.getByRole('article').last().getByTestId('voice-message');
    const place = async () => Number(await voice.getByRole('slider').getAttribute('aria-valuenow'));
    await voice.getByTestId('play-btn').press('Enter');
    await expect.poll(place, { intervals: [50] }).toBeGreaterThan(0);
    // The button has kept the focus while the voice was fetched.
    await her.keyboard.press('Enter');
    await expect(voice.getByTestId('play-btn')).toBeFocused();
    expect(await place()).toBeLessThan(70);
    await voice.getByRole('slider').tap({ position: { x: 88, y: 20 } });
    // It plays on from there, and not from its beginning.
    await expect.poll(place, { intervals: [50] }).not.toBe(75);
    expect(await place()).toBeGreaterThan(70);
    await expect(voice.getByTestId('play-btn')).toBeVisible();

    await sendPhoto(him, 2);
    await her.route(/v4\/ephemeral\//, (route) => route.abort(), { times: 1 });
    await her.getByText('Tap to see the photo').click();
    await expect(her.getByText('The connection failed')).toBeVisible();
    await her.getByText('Tap to see the photo').click();
    await expectSilentPhoto(server);
    const viewer = her.getByTestId('screen-EphemeralPicture');
    await expect(viewer.locator('img[src^="data:image"]').first()).toBeVisible();
    await expect(viewer).toBeHidden();
    await expect(him.getByTestId('view-once')).toHaveText('Photo seen');
    expect(thread.messages).toHaveLength(before + 3);

    // Only a phone notices a screenshot: this is what hers would send.
    const { puk, token } = server.world.sessions.open(chat.layla.uuid, chat.layla.puk);
    await her.request.post('/api/v4/ephemeral/screenshot', {
      headers: { 'x-orvane-puk': puk, 'x-orvane-token': token },
      data: { uuid: thread.messages.at(-1)!.options.ephemeral },
    });
    const captured = him.getByTestId('message-list').getByText('Layla took a screenshot');
    await expect(captured).toBeVisible();

    for (const page of [him, her]) {
      await page.reload();
      for (const kind of ['gif-message', 'voice-message'])
        await expect(page.getByTestId(kind)).toBeVisible();
      await expect(page.getByTestId('view-once')).toContainText('Photo seen');
    }
    await expect(captured).toBeVisible();
    await her.getByTestId('view-once').click();
    await expectAccessible(her);
    await expect(viewer).toBeHidden();

    for (const kind of ['view-once', 'voice-message']) {
      await her
        .getByTestId('chat-row')
        .filter({ has: her.getByTestId(kind) })
        .last()
        .getByTestId('message-menu')
        .click();
      await her.getByTestId('report-message').click();
      await her.getByRole('button', { name: 'Confirm' }).click();
      await expect(her.getByRole('dialog')).toBeHidden();
    }
    await expect
      .poll(() => server.world.reports.map(({ kind }) => kind))
      .toEqual(['photo', 'voice']);
  },
);

meeting(
  'a flagged photo waits for its sender, and its receiver need not look',
  async ({ chat, server }) => {
    const { him, her, adam, thread } = chat;
    server.world.turn(adam.uuid, 'flaggedPhotos', true);
    await sendPhoto(him, 5);
    await him.getByText('Tap to cancel').click();
    await expect(him.getByText('Sending cancelled')).toBeVisible();

    await sendPhoto(him, 5);
    await him.getByText('Learn more').click();
    await him.getByRole('button', { name: 'Yes' }).click();
    await expect(her.getByTestId('view-once')).toHaveCount(0);
    await him.getByRole('button', { name: 'Send anyway' }).click();
    await expect(her.getByTestId('view-once')).toHaveText('Inappropriate content');
    await her.getByText('view the photo', { exact: true }).click();
    await her.getByRole('button', { name: 'Ignore the photo' }).click();
    await expect(her.getByText('You can still')).toBeHidden();
    expect(thread.messages.at(-1)!.options.ephemeral_ignored).toBe(true);
  },
);

meeting(
  'what is written offline goes out by itself, once and in order',
  async ({ chat, server }) => {
    const { him, her, adam, thread } = chat;
    await him.context().setOffline(true);
    server.chat.setLine(adam.uuid, { isClosed: true });
    for (const text of ['In the tunnel', 'Still there']) await write(him, text);
    await write(her, 'Where are you?');
    await expect(him.getByTestId('message-sending')).toHaveCount(2);

    server.chat.setLine(adam.uuid, { isClosed: false });
    await him.context().setOffline(false);
    await expect(rowOf(her, 'Still there')).toBeVisible();
    await expect(rowOf(him, 'Where are you?')).toBeVisible();
    await expect(him.getByTestId('message-sending')).toHaveCount(0);
    expect(thread.messages.slice(-3).map(({ body }) => body)).toEqual([
      'Where are you?',
      'In the tunnel',
      'Still there',
    ]);
  },
);

meeting('her message counts as read once his line is back', async ({ chat, server }) => {
  const { him, her, adam } = chat;
  await him.getByTestId('back-btn').click();
  await write(her, 'Tea?');
  await expect(him.getByTestId('thread-Layla')).toContainText('Tea?');
  server.chat.setLine(adam.uuid, { isClosed: true });
  await him.getByTestId('thread-Layla').click();
  await expect(rowOf(him, 'Tea?')).toBeVisible();
  await expect(her.getByTestId('message-sent')).toBeVisible();
  server.chat.setLine(adam.uuid, { isClosed: false });
  await expect(her.getByTestId('message-read')).toBeVisible();
});

meeting(
  'what waits outlasts its tab, which alone may send it, and no logout',
  async ({ chat, server, faults }) => {
    faults.allow(/ERR_FAILED|Network Error/);
    server.world.keepsRepeats = true;
    const { him, her, adam, layla, thread } = chat;
    const before = thread.messages.length;
    const context = him.context();
    const POSTING = /v4\/message\//;
    await context.route(POSTING, (route) => route.abort());
    server.chat.setLine(adam.uuid, { isClosed: true });
    await write(him, 'In the tunnel');

    const other = await context.newPage();
    await other.clock.install();
    await other.goto(`/chat/${layla.uuid}`);
    await write(other, 'Another tab');
    await him.reload();
    await him.getByTestId('chat-input').fill('Still th');
    await expect(other.getByTestId('chat-input')).toHaveValue('Still th');
    for (const page of [him, other])
      await expect(page.getByTestId('message-sending')).toHaveCount(1);
    await him.close();
    await expect(async () => {
      await other.clock.fastForward('01:00');
      await expect(other.getByTestId('message-sending')).toHaveCount(2, { timeout: 1000 });
    }).toPass();
    await context.unroute(POSTING);
    server.chat.setLine(adam.uuid, { isClosed: false });
    await expect(rowOf(her, 'In the tunnel')).toBeVisible();
    await expect(other.getByTestId('message-sending')).toHaveCount(0);
    expect(thread.messages).toHaveLength(before + 2);
    await expect(other.getByTestId('chat-input')).toHaveValue('Still th');

    const third = await context.newPage();
    await third.goto('/discovery');
    await signOut(third);
    await expect(other.getByTestId('login-button')).toBeVisible();
    const stored = await third.evaluate(() => Object.keys(localStorage).join());
    expect(stored).not.toContain('unsent');
  },
);

meeting(
  'messages go by request where the server asks for it; a closed door is explained',
  async ({ chat, server }) => {
    const { him, her, adam, layla } = chat;
    server.world.turn(adam.uuid, 'forceApi', true);
    const rights = him.waitForResponse(/canXmpp/);
    await him.reload();
    await rights;
    await expect(rowOf(him, 'Salam Layla')).toBeVisible();
    const posted = him.waitForRequest(/v4\/message\//);
    await write(him, 'By request');
    await posted;
    await expect(rowOf(her, 'By request')).toBeVisible();

    server.world.turn(layla.uuid, 'unreachable', true);
    await him.reload();
    await expect(him.getByTestId('chat-warning')).toHaveText('You cannot write to this member');
    await expect(him.getByTestId('chat-input')).not.toBeEditable();
  },
);

meeting('a text that the server refuses comes back to the field', async ({ chat, server }) => {
  const { him, her, adam, layla } = chat;
  const field = him.getByTestId('chat-input');
  await him.waitForLoadState('networkidle');
  server.world.turn(layla.uuid, 'unreachable', true);
  await write(him, 'Are you there?');
  await expect(him.getByText("Your message wasn't sent")).toBeVisible();
  await expect(him.getByTestId('chat-warning')).toBeVisible();
  await expect(rowOf(him, 'Are you there?')).toHaveCount(0);

  server.world.turn(layla.uuid, 'unreachable', false);
  server.world.turn(adam.uuid, 'forceApi', true);
  await him.getByTestId('back-btn').click();
  const rights = him.waitForResponse(/canXmpp/);
  await him.getByTestId('thread-Layla').click();
  await rights;
  await expect(field).toHaveValue('Are you there?');
  await him.getByTestId('send').click();
  await expect(rowOf(her, 'Are you there?')).toBeVisible();

  // The refusal of an answer comes while he writes on.
  await rowOf(him, 'Salam Adam').getByTestId('message-menu').click();
  await him.getByTestId('reply-message').click();
  const posted = new Promise<Route>((resolve) => void him.route(/v4\/message\//, resolve));
  await write(him, 'Call me at home');
  await field.fill('Sweet dreams');
  const errors = [{ message: 'No addresses, please' }];
  await (await posted).fulfill({ status: 400, json: { errors } });
  await expect(him.getByText('No addresses, please')).toBeVisible();
  await expect(field).toHaveValue('Sweet dreams');
  await him.unroute(/v4\/message\//);
  await him.getByTestId('send').dblclick();
  await expect(rowOf(her, 'Sweet dreams')).toBeVisible();
  await expect(field).toHaveValue('Call me at home');
  await expect(him.getByTestId('reply-preview')).toContainText('Salam Adam');
  await him.getByTestId('send').click();
  await expect(rowOf(her, 'Call me at home').getByTestId('quote')).toContainText('Salam Adam');
});

test('blurred photos are revealed to one partner, and blurred again', async ({
  begin,
  server,
  faults,
}) => {
  const { adam, layla } = seedChat(server.world, ['Salam Adam', 'Salam Layla']);
  layla.photoPrivate = true;
  const him = await begin('adam', '/messages');
  const her = await begin('layla', `/chat/${adam.uuid}`);
  await untilOnline(server, adam, layla);
  const inList = him.getByTestId('thread-Layla').locator('img').last();
  const inChat = him.getByTestId('chat-view-profile-btn').locator('img').last();
  const [BLURRED, CLEAR] = [/blurred-face/, /\/face/];
  await expect(inList).toHaveAttribute('src', BLURRED);
  await him.getByTestId('thread-Layla').click();
  await expect(inChat).toHaveAttribute('src', BLURRED);

  await her.getByTestId('reveal-photo').click();
  await her.getByRole('dialog').getByText('Yes, reveal my photos').click();
  for (const page of [him, her])
    await expect(page.getByTestId('message-list')).toContainText('Layla revealed their photo');
  await expect(inChat).toHaveAttribute('src', CLEAR);
  await him.getByTestId('back-btn').click();
  await expect(inList).toHaveAttribute('src', CLEAR);
  await him.getByTestId('thread-Layla').click();

  // Only the answer gets lost.
  faults.allow(/ERR_FAILED/);
  await her.route(/reveal-photo/, (route) => route.fetch().then(() => route.abort()));
  await her.getByTestId('unreveal-photo').click();
  await her.getByRole('dialog').getByText('Yes, blur my photos').click();
  await expect(him.getByTestId('message-list')).toContainText('Layla blurred their photo');
  await expect(inChat).toHaveAttribute('src', BLURRED);
  await him.getByTestId('back-btn').click();
  await expect(inList).toHaveAttribute('src', BLURRED);
  await expect(her.getByTestId('reveal-photo')).toBeVisible();
});

test('a chat opened offline says so without a dialog, and fills when the network is back', async ({
  begin,
  server,
  faults,
}) => {
  faults.allow(/ERR_INTERNET_DISCONNECTED|Network Error/);
  seedChat(server.world, ['Salam Adam']);
  const page = await begin('adam', '/messages');
  // This fetches the chat's code.
  await page.getByTestId('thread-Layla').click();
  await page.getByTestId('back-btn').click();
  await page.context().setOffline(true);
  await page
    .getByTestId(/^thread-(?!list|Layla)/)
    .first()
    .click();
  await expect(page.getByTestId('chat-failed')).toBeVisible();
  for (let tries = 0; tries < 2; tries++)
    await page.waitForEvent('requestfailed', (request) => /thread\/\d/.test(request.url()));
  await expect(page.getByRole('button', { name: 'OK' })).toBeHidden();

  await page.context().setOffline(false);
  await expect(page.getByTestId('chat-row').first()).toBeVisible();
});

test('a chat opens at its newest message, and who is there sees what comes', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const texts = Array.from(
    { length: 40 },
    (_, i) => `Line ${i}. ${i % 9 ? '' : 'And so on. '.repeat(150)}`,
  );
  const { adam, layla, thread } = seedChat(world, texts);
  const say = (...bodies: string[]) =>
    bodies.forEach((body) =>
      deliver(world, adam, layla, thread, keepMessage(world, adam, layla, { body }).message),
    );
  const her = await begin('layla', '/messages');
  await untilOnline(server, layla);
  const arrow = her.getByTestId('scroll-to-bottom');
  const expectAtEnd = async (text: string) => {
    await expect(rowOf(her, text)).toBeInViewport({ ratio: 1 });
    await expect(arrow).toBeHidden();
  };

  say('Are you there?');
  await expect(her.getByTestId('thread-Adam')).toContainText('Are you there?');
  await her.getByTestId('thread-Adam').click();
  // The first page has joined what came in real time.
  await expect(rowOf(her, 'Line 39.')).toBeInViewport();
  await expectAtEnd('Are you there?');
  say(
    ...Array.from(
      { length: 12 },
      (_, i) => `Question ${i + 1}. ${'And why? '.repeat((i % 5) * 9)}`,
    ),
  );
  await expectAtEnd('Question 12.');
  await her.getByTestId('gif-btn').click();
  await expect(her.getByTestId('gif').first()).toBeVisible();
  await expectAtEnd('Question 12.');

  await rowOf(her, 'Question 12.').hover();
  await her.mouse.wheel(0, -400);
  await expect(rowOf(her, 'Question 12.')).not.toBeInViewport();
  await expect(arrow).toBeHidden();
  say('Good night');
  await expect(arrow).toBeVisible();
  await expect(rowOf(her, 'Good night')).not.toBeInViewport();
  await arrow.click();
  await expectAtEnd('Good night');

  await rowOf(her, 'Good night').hover();
  await her.mouse.wheel(0, -1500);
  await expect(arrow).toBeVisible();
  say(...Array.from({ length: 60 }, (_, i) => `Dream ${i}. ${'And then? '.repeat(i % 30)}`));
  say('Good morning');
  await expect(rowOf(her, 'Good morning')).not.toBeInViewport();
  await arrow.click();
  await expectAtEnd('Good morning');

  // In a smaller list the same place is a screen above the end.
  await her.getByTestId('gif-btn').click();
  await expectAtEnd('Good morning');
  await rowOf(her, 'Good morning').hover();
  await her.mouse.wheel(0, -500);
  await expect(rowOf(her, 'Good morning')).not.toBeInViewport();
  await expect(arrow).toBeHidden();
  await her.getByTestId('gif-btn').click();
  await expect(arrow).toBeVisible();
});

test('older pages come without moving what is being read, nor reading what is not', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const texts = Array.from({ length: 70 }, (_, i) => `Line ${i}.${' And so on.'.repeat(i % 7)}`);
  const { adam, layla, thread } = seedChat(world, texts);
  const page = await begin('adam', `/chat/${layla.uuid}`);
  await expect(rowOf(page, 'Line 69.')).toBeInViewport();
  const list = page.getByTestId('message-list');
  const field = page.getByTestId('chat-input');
  const readLength = () => list.evaluate((element) => element.scrollHeight);
  const waiting: (() => Promise<void>)[] = [];
  await page.route(
    /thread\/\d+\/.*start=[1-9]/,
    (route) => void waiting.push(() => route.continue()),
  );

  for (const oldest of [50, 31, 12]) {
    const row = rowOf(page, `Line ${oldest}.`);
    await expect(async () => {
      await list.evaluate((element) => element.scroll(0, 0));
      await expect(row).toBeInViewport({ timeout: 1000 });
      expect(waiting).toHaveLength(1);
    }).toPass();
    const length = await readLength();
    const { message } = keepMessage(world, layla, adam, { body: 'Look!' });
    deliver(world, layla, adam, thread, message);
    await expect.poll(readLength).toBeGreaterThan(length);
    await row.hover({ trial: true });
    const before = (await row.boundingBox())!.y;
    // As when the member comes back from another window: only a press leads to the end.
    await field.evaluate((element) => element.blur());
    await field.focus();
    await list.evaluate((element) => element.scrollBy(0, 1));
    await waiting.pop()!();
    await expect(rowOf(page, `Line ${oldest - 1}.`)).toBeAttached();
    await row.hover({ trial: true });
    expect(Math.abs((await row.boundingBox())!.y - before)).toBeLessThan(3);
  }
  expect(unreadCount(thread, adam.uuid)).toBe(3);
  await page.getByTestId('scroll-to-bottom').click();
  await expect(rowOf(page, 'Line 69.')).toBeInViewport();
  await list.evaluate((element) => element.scroll(0, 0));
  await expect(rowOf(page, 'Line 69.')).not.toBeInViewport();
  await field.click();
  await expect(rowOf(page, 'Line 69.')).toBeInViewport();
});

meeting('long texts, emoji and Arabic keep the layout whole', async ({ chat: { him, her } }) => {
  await her.setViewportSize({ width: 320, height: 640 });
  for (const text of [
    'word '.repeat(999) + 'last.',
    'x'.repeat(5000),
    '😀🌙🕌'.repeat(20),
    'السلام عليكم ورحمة الله، كيف حالك اليوم؟',
  ]) {
    await write(him, text);
    for (const page of [him, her]) {
      const bubble = page.getByTestId('message-text').filter({ hasText: text });
      await expect(rowOf(page, text).getByTestId('message-time')).toBeInViewport();
      const { x, width } = (await bubble.boundingBox())!;
      expect(x).toBeGreaterThan(0);
      expect(x + width).toBeLessThan(page.viewportSize()!.width);
      expect(await bubble.evaluate((one) => one.scrollWidth - one.clientWidth)).toBe(0);
      await expect(page.getByTestId('record-btn')).toBeInViewport({ ratio: 1 });
    }
  }
  await expect(her.getByTestId('message-list').getByText('السلام')).toHaveCSS('direction', 'rtl');
});

test('a partner is blocked and unblocked, then reported', async ({ begin, server: { world } }) => {
  const { adam, layla } = seedChat(world, ['Salam Adam']);
  const page = await begin('adam', '/messages');
  await page.getByTestId('thread-Layla').click();
  await chooseOption(page, 'Block');
  await expect(page).toHaveURL('/messages');
  await expect(page.getByTestId('thread-Layla')).toHaveCount(0);
  expect(world.hasBlocked(adam.uuid, layla.uuid)).toBe(true);

  await page.goto(`/chat/${layla.uuid}`);
  await expect(page.getByTestId('chat-warning')).toBeVisible();
  await chooseOption(page, 'Unblock this member');
  await expect(page.getByTestId('chat-warning')).toBeHidden();

  await chooseOption(page, 'Report');
  await page.getByRole('radio', { name: 'Scam or fraud' }).click();
  await page.getByTestId('submit').click();
  await page.getByTestId('textarea').fill('She asked me for money. '.repeat(3));
  await page.getByTestId('submit-report').click();
  await expect(page).toHaveURL('/messages');
  expect(world.reports).toMatchObject([{ kind: 'member', by: adam.uuid }]);
});

test('a chat stays open, with what is being written, when another member leaves', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const { adam, layla, thread } = seedChat(world, ['Salam Adam']);
  const sara = memberOf(world, 'sara');
  const page = await begin('adam', `/chat/${layla.uuid}`);
  await untilOnline(server, adam);
  await page.getByTestId('chat-input').fill('I was about to say');

  const saras = world.openThread(adam.uuid, sara.uuid);
  world.post.control(adam.uuid, {
    type: 'invisible_profile',
    id_from: sara.uuid,
    id_thread: saras.id,
  });
  deliver(world, layla, adam, thread, keepMessage(world, layla, adam, { body: 'Go on!' }).message);
  await expect(rowOf(page, 'Go on!')).toBeInViewport();
  await expect(page.getByTestId('chat-input')).toHaveValue('I was about to say');
});

test('a deleted connection leaves the chat open, and closed to writing', async ({
  begin,
  server,
}) => {
  const { layla } = seedChat(server.world, ['Salam Adam']);
  const page = await begin('adam', `/chat/${layla.uuid}`);
  await chooseOption(page, 'Delete the connection');
  await expect(page.getByTestId('chat-options')).toBeHidden();
  await page.getByRole('button', { name: 'Delete the connection' }).click();
  await expect(page.getByTestId('chat-warning')).toBeVisible();
});
