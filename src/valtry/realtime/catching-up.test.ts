/*
 * Checks that a member's app ends up with what the server holds after its chat line was cut,
 * requests failed or answers came late. The tests run layla's app against a local server, and some
 * run adam's beside it. Messages are either just stored in the server's world, so that the app has
 * to find them, or also delivered over the line. The app's chat or list is then compared with the
 * server's thread or list.
 */
import { startServer, type RunningServer } from '../../../local-server/start';
import { deliver, threadsOf, unreadCount } from '../../../local-server/world/messaging';
import type { Thread } from '../../../local-server/world/records';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let layla: MemberApp;
let adam: MemberApp | undefined;
let laylaId: number;
let adamId: number;
let thread: Thread;
/**
 * How many messages lay before the newest 20 when the test began. With 25 in the thread it is 5.
 */
let older: number;

const bodies = () => layla.chatWith(adamId).map(({ body }) => body);
/** Nothing is missing, nor there twice, down to the oldest message of the first page. */
function isAsOnServer() {
  const held = bodies();
  const sent = thread.messages.slice(-held.length).map(({ body }) => body);
  // Compares the chat with equally many of the newest messages on the server, so a gap, a repeat
  // or a swap shows. The length rules out a chat that is right but too short: with 25 messages at
  // first and 151 more since, at least 171 must be held.
  return held.length >= thread.messages.length - older && String(held) === String(sent);
}
const row = () => layla.getState().messages.data.find(({ id }) => id === thread.id);
const isOnline = () => layla.getState().signin.isConnectedInRealTime;

/**
 * Stores the messages and also sends them over the line, which reaches her app only while that is
 * connected. The body takes its number from the length of the thread before storing, so the bodies
 * differ and their order can be checked. The stored messages are returned for tests that change
 * them later.
 */
function adamWrites(count: number, options = {}) {
  const { world } = server;
  return Array.from({ length: count }, () => {
    const body = `Message ${thread.messages.length}`;
    const message = world.store(thread, { from: adamId, to: laylaId, body, options });
    deliver(world, world.member(adamId)!, world.member(laylaId)!, thread, message);
    return message;
  });
}

async function enter() {
  layla.dispatch(layla.library.enterChat(thread.id, adamId));
  await layla.until(({ cache }) => cache.precacheMessageDetail[adamId]?.isWhole);
}

/**
 * Waits until the app and the chat server both know of the cut, or something from `happen` could
 * still slip through the old line. It returns once she is online again, not once the app has
 * caught up, so tests wait for the result themselves.
 */
async function duringCut(happen: () => unknown) {
  await layla.library.stopXmpp();
  await layla.until(() => !isOnline() && !server.chat.devicesOf(laylaId).size);
  await happen();
  await layla.library.startXmpp();
  await layla.until(isOnline);
}

/** Keeps back the next answer to such a request, until the function that it gives is called. */
function holdAnswer(path: string) {
  // Call this before the request is sent, and await it afterwards. The server has answered by
  // then, so the held answer shows the state of that moment, whatever changes before its release.
  // The interceptor removes itself at the first match, and later requests to the same path pass
  // freely.
  return new Promise<() => void>((held) => {
    const { response } = layla.library.http.interceptors;
    const id = response.use((answer) => {
      if (!answer.config.url?.includes(path)) return answer;
      response.eject(id);
      return new Promise((release) => held(() => release(answer)));
    });
  });
}

beforeEach(async () => {
  server = await startServer();
  layla = startApp(server, 'layla');
  laylaId = await layla.signIn('layla');
  adamId = server.world.memberByLogin('adam@example.com')!.uuid;
  thread = server.world.threadBetween(adamId, laylaId)!;
  older = thread.messages.length - 20;
});
afterEach(async () => {
  await layla.stop();
  await adam?.stop();
  await server.close();
});

test('the open chat loads back over many pages, behind a live message and failures', async () => {
  await enter();
  await duringCut(() => {
    adamWrites(150);
    server.world.network.failing = 1;
  });
  // This message comes live while the 150 before it are still missing. The newest message is then
  // there, and the gap lies behind it.
  adamWrites(1);
  // The failure must have happened before the network works again. Nothing is dispatched after
  // that, so the app has to try again by itself.
  await layla.until(({ messageDetail }) => messageDetail.error);
  server.world.network.failing = 0;
  await layla.until(isAsOnServer);
  expect(new Set(layla.chatWith(adamId).map(({ id }) => id)).size).toBe(bodies().length);
  expect(layla.getState().showMessage.message).toBeFalsy();
});

test('a chat that is not open stays unread, also when a message of hers is looked for', async () => {
  await enter();
  layla.dispatch(layla.library.leaveChat(adamId));
  server.world.keepsRepeats = true;
  await duringCut(async () => {
    adamWrites(3);
    // The server takes her message, and its answer is lost.
    const { response } = layla.library.http.interceptors;
    // The error is thrown once the server has answered: her message is stored there, while the app
    // takes the post for failed. Only the first post is hit, as the interceptor removes itself.
    const id = response.use((answer) => {
      if (answer.config.method !== 'post') return answer;
      response.eject(id);
      throw Object.assign(new Error('Network Error'), { isAxiosError: true });
    });
    server.chat.setLine(laylaId, { isClosed: true });
    layla.dispatch(layla.library.sendMessageXmpp(thread.id, adamId, 'Hers'));
    await layla.until(() => !layla.chatWith(adamId).at(-1)?.options?.sending);
    adamWrites(1);
    server.chat.setLine(laylaId, { isClosed: false });
  });
  // Three messages from before hers and one from after it make four; her own does not count. The
  // server must say four as well, so looking for her message may not mark the chat as read.
  await layla.until(() => row()?.unreadMessage === 4);
  expect(unreadCount(thread, laylaId)).toBe(4);
  expect(thread.messages.filter(({ body }) => body === 'Hers')).toHaveLength(1);
  await enter();
  expect(isAsOnServer()).toBe(true);
});

test('what she posts from her phone comes to her computer, and far up nothing is read by that', async () => {
  const { enterChat, noteFarUp } = layla.library;
  // Stored without being delivered, so no live message tells the app of it.
  const post = (uuid: string) =>
    server.world.store(thread, { from: laylaId, to: adamId, body: uuid, options: { uuid } });
  // With all earlier messages read, the unread counts below come from the new ones alone.
  for (const message of thread.messages) message.isRead = true;
  await enter();
  post('A voice');
  adamWrites(1);
  await layla.until(() => bodies().at(-1) === thread.messages.at(-1)?.body);
  layla.dispatch(noteFarUp(adamId, true));
  layla.dispatch(enterChat(thread.id, adamId));
  await layla.until(isAsOnServer);
  // Adam's one message stays unread in her row and on the server, although entering the chat
  // loaded what was missing. Her own post is not counted.
  expect([row()?.unreadMessage, unreadCount(thread, laylaId)]).toEqual([1, 1]);

  layla.dispatch(noteFarUp(adamId, false));
  await layla.until(() => !unreadCount(thread, laylaId));
  post('A second one');
  server.world.network.failing = 1;
  // This look fails, and no other is asked for once the network works, so the second post has to
  // come by the app's own retry.
  layla.dispatch(enterChat(thread.id, adamId));
  await layla.settle();
  server.world.network.failing = 0;
  await layla.until(isAsOnServer);
  await layla.until(() => row()?.subject === 'A second one');
  expect(layla.getState().showMessage.message).toBeFalsy();
});

test('a chat never loaded before puts an unconfirmed message of hers in its place', async () => {
  const options = { uuid: 'hers', temp_uuid: 'hers' };
  layla.dispatch(
    layla.library.sendMessageAttempt(true, {
      uuid: adamId,
      threadId: thread.id,
      body: 'Hers',
      options,
    }),
  );
  // The server has the message under the same uuid, but nothing has confirmed that to the app.
  server.world.store(thread, {
    from: laylaId,
    to: adamId,
    body: 'Hers',
    options: { uuid: 'hers' },
  });
  // Thirty newer messages push hers out of the newest 20. To pass, the chat must reach back past
  // them and hold at least 51: the first 20, hers and these 30.
  await duringCut(() => adamWrites(30));
  await enter();
  expect(isAsOnServer()).toBe(true);
});

test('what comes while the first page is on its way stays, though that knows nothing of it', async () => {
  const { world } = server;
  const hers = world.store(thread, { from: laylaId, to: adamId, body: 'Hers' });
  world.member(adamId)!.photoPrivate = true;
  thread.revealedBy.add(adamId);
  adam = startApp(server, 'adam');
  await adam.signIn('adam');
  // The held page is made before the reaction and before adam hides his photo again, so it is out
  // of date on both.
  const answer = holdAnswer(`/thread/${thread.id}/`);
  layla.dispatch(layla.library.enterChat(thread.id, adamId));
  const release = await answer;

  const options = { feeling: 'joy', parent_uuid: String(hers.options.uuid) };
  adam.dispatch(adam.library.sendMessageXmpp(thread.id, laylaId, '', options));
  // Each change must have reached her app before the page is released; otherwise the page would
  // not be the older of the two.
  await layla.until(({ messageDetail }) => messageDetail.newMessage?.options?.feeling);
  adam.dispatch(adam.library.setRevealPhoto(laylaId, 'off'));
  const partner = () => layla.getState().cache.precacheMessageDetail[adamId]?.you;
  await layla.until(() => partner()?.thumbnail?.includes('blurred'));
  release();
  await layla.until(({ cache }) => cache.precacheMessageDetail[adamId].isWhole);
  expect(layla.chatWith(adamId).at(-2)?.options?.feeling).toBe('joy');
  expect(partner()?.thumbnail).toContain('blurred');
});

const REVEAL = { type: 0, options: { reveal_photo: 'on' } };
const CALL = { type: 3, options: { call_status: 'missed' } };

// The columns say when the line brings the night, the kind under which message 10 is delivered,
// and the fields that make it such a message in the store.
test.each([
  ['before', 'message', {}],
  ['after', 'message', {}],
  ['after', 'reveal_photo', REVEAL],
  ['after', 'call', CALL],
])(
  'a long night comes over the line %s the first page, whose oldest is a %s',
  async (when, kind, oldest) => {
    const { world } = server;
    const [adam, her] = [world.member(adamId)!, world.member(laylaId)!];
    const night = Array.from({ length: 30 }, (_, i) => {
      const message = { from: adamId, to: laylaId, body: `Night ${i}` };
      // Of 30 messages the newest 20 are numbers 10 to 29, so number 10 is the oldest on the first
      // page. For the others `false` is spread, which adds nothing.
      return world.store(thread, { ...message, ...(i === 10 && oldest) });
    });
    async function comeOverLine() {
      night.forEach((message, i) =>
        deliver(world, adam, her, thread, message, i === 10 ? kind : 'message'),
      );
      adamWrites(1);
      await layla.until(() => bodies().at(-1) === thread.messages.at(-1)?.body);
    }
    const answer = holdAnswer(`/thread/${thread.id}/`);
    layla.dispatch(layla.library.enterChat(thread.id, adamId));
    const release = await answer;
    if (when === 'before') await comeOverLine();
    release();
    await layla.until(({ cache }) => cache.precacheMessageDetail[adamId]?.isWhole);
    if (when === 'after') {
      await comeOverLine();
      await layla.until(() => row()?.unreadMessage === 1);
    }
    // The 21 are Night 10 to Night 29 and the live message. The line brought Night 0 to Night 9
    // too, but these are older than the page and may not stand in the chat, whichever came first.
    expect(bodies()).toEqual(thread.messages.slice(-21).map(({ body }) => body));
  },
);

test('a message that comes once more takes none away', async () => {
  const { world } = server;
  // The emptied thread makes the bodies predictable: after "First", `adamWrites` counts on with
  // "Message 1". `older` no longer fits it, so the bodies are compared directly.
  thread.messages.splice(0);
  const first = world.store(thread, { from: adamId, to: laylaId, body: 'First' });
  await enter();
  adamWrites(1);
  await layla.until(() => bodies().length === 2);
  deliver(world, world.member(adamId)!, world.member(laylaId)!, thread, first);
  // Sent after the repeat, so that its arrival shows the repeat has been dealt with.
  adamWrites(1);
  await layla.until(() => bodies().includes('Message 2'));
  expect(bodies()).toEqual(['First', 'Message 1', 'Message 2']);
});

test('older pages join on, however many messages came since', async () => {
  await duringCut(() => adamWrites(50));
  await enter();
  adamWrites(130);
  await layla.until(() => bodies().length === 150);
  // Asks for the page that starts behind what is held, until a round adds nothing. The first round
  // starts at 150, although the chat was opened with 20.
  for (let held = 0; held < bodies().length;) {
    held = bodies().length;
    layla.dispatch(layla.library.getMessageDetail(thread.id, adamId, held, true));
    await layla.until(({ messageDetail }) => !messageDetail.isFetching);
  }
  expect(isAsOnServer()).toBe(true);
  // The last request went past the oldest message, so its page is empty.
  expect(layla.getState().messageDetail.data?.messages).toEqual([]);
});

test('what became of view-once photos during a cut is known on both sides', async () => {
  const photo = (ephemeral: string) => ({ ephemeral, read: '0' });
  const hers = server.world.store(thread, {
    from: laylaId,
    to: adamId,
    body: '',
    options: photo('hers'),
  });
  const [his] = adamWrites(1, photo('his'));
  await enter();
  // Forty messages push both photos out of the newest 20, so a look at the first page alone would
  // not tell what became of them.
  adamWrites(40);
  await duringCut(() => {});
  await layla.until(({ cache }) => cache.precacheMessageDetail[adamId].isWhole);
  await duringCut(() => {
    Object.assign(hers.options, { read: '1', ephemeral_captured: 1 });
    layla.dispatch(layla.library.seenEphemeralMessageXmpp(thread.id, adamId, 'his'));
  });
  const photos = () => layla.chatWith(adamId).filter(({ options }) => options?.ephemeral);
  // Each side has to learn something: the server that she has seen his photo, the app that hers
  // was opened. Hers was stored first and is therefore `photos()[0]`.
  await layla.until(() => his.options.read === '1' && photos()[0].options?.read);
  expect(photos()).toMatchObject([
    { options: { ephemeral_captured: true } },
    { options: { read: true } },
  ]);

  // The newest one she opens on her phone.
  const [newest] = adamWrites(1, photo('newest'));
  await layla.until(() => photos().length === 3);
  expect(photos()[2].options?.read).toBeFalsy();
  // Changed on the server alone, with nothing sent over the line, so the app can learn it only by
  // asking when the chat is entered again.
  newest.options.read = '1';
  await enter();
  await layla.until(() => photos()[2].options?.read);
});

test('a message that arrives while the list loads stays in its row', async () => {
  const answer = holdAnswer('/thread/list');
  layla.dispatch(layla.library.getMessages());
  const release = await answer;
  // The held list was made before this message, so its row for the thread is older than the one
  // the line has just brought.
  const [{ body }] = adamWrites(1);
  await layla.until(() => row()?.subject === body);
  release();
  await layla.until(({ messages }) => !messages.isFetching);
  expect(layla.getState().messages.data[0]).toMatchObject({ subject: body, isRead: false });
});

describe('a list of many conversations', () => {
  const partners = () => layla.getState().messages.data.map(({ user }) => Number(user.uuid));
  // The server's own order of her conversations, against which the app's rows are checked.
  const listed = () => {
    const her = server.world.member(laylaId)!;
    return threadsOf(server.world, her).map((one) => server.world.partner(one, her).uuid);
  };
  async function load(start?: number) {
    layla.dispatch(layla.library.getMessages(start));
    await layla.settle();
  }
  /** Each writes a moment after the one before: what is equally old has no order. */
  function hearFrom(first: number, end: number) {
    // The end is not included, and later places get later times: after `hearFrom(0, 60)` the man
    // at 59 is the newest. The messages are stored but not delivered, so the app sees them when it
    // loads the list.
    const { world } = server;
    const men = [...world.members.values()].filter(({ entity }) => entity === 1);
    men.slice(first, end).forEach(({ uuid: from }, place) => {
      const sentAt = new Date(Date.now() + place);
      world.store(world.openThread(from, laylaId), { from, to: laylaId, body: 'Salam', sentAt });
    });
  }

  beforeEach(async () => {
    hearFrom(0, 60);
    await load();
  });

  test('loses who left during a cut, and nobody whom others have pushed down', async () => {
    const [gone, ...others] = partners();
    await duringCut(() => {
      // The outer key is the member who blocks, the inner one the member who is blocked: here the
      // partner at the top of her list blocks her.
      server.world.blocked.set(gone, new Map([[laylaId, new Date()]]));
      hearFrom(60, 90);
    });
    await layla.until(() => !partners().includes(gone));
    expect(partners()).toEqual(expect.arrayContaining(others));
    // Her rows must be the beginning of the server's list without a hole, so the 30 new
    // conversations have to be there above the old ones.
    expect(partners()).toEqual(listed().slice(0, partners().length));
  });

  test('keeps all others when some are deleted elsewhere while it loads', async () => {
    await load(20);
    const answer = holdAnswer('/thread/list');
    layla.dispatch(layla.library.renewThreads());
    const release = await answer;
    // The held answer still has these five. With them gone, what stood at 20 to 24 moves up to 15
    // to 19, where a page that starts at 20 would miss it. Of the 40 rows loaded, 35 are left to
    // be found.
    for (const { hiddenFor } of threadsOf(server.world, server.world.member(laylaId)!).slice(3, 8))
      hiddenFor.add(laylaId);
    release();
    await layla.settle();
    expect(partners()).toEqual(expect.arrayContaining(listed().slice(0, 35)));
  });

  test('loses nobody when it is refreshed while it catches up', async () => {
    const answer = holdAnswer('/thread/list');
    layla.dispatch(layla.library.renewThreads());
    // Between those who were on show and those who are now there is one who never was.
    for (const place of [10, 45]) hearFrom(place, place + 1);
    hearFrom(60, 90);
    const release = await answer;
    // Only the first answer is held, so this refresh is done before the catching up goes on with
    // its older list.
    await load();
    release();
    await layla.settle();
    expect(partners()).toEqual(listed().slice(0, partners().length));
  });

  test('keeps its order when it is scrolled while it loads', async () => {
    const answer = holdAnswer('/thread/list');
    layla.dispatch(layla.library.renewThreads());
    const release = await answer;
    // The second page arrives while the renewed first one is held back, so the two come in the
    // wrong order.
    await load(20);
    release();
    await layla.settle();
    // More than the two pages, if the catching up after the sign-in still ran as they came.
    expect(partners().length).toBeGreaterThanOrEqual(40);
    expect(partners()).toEqual(listed().slice(0, partners().length));
  });
});

test('an older answer about the rights does not undo a block', async () => {
  const { getCanSendMessage, selectCanSend } = layla.library;
  const answer = holdAnswer('/canXmpp');
  layla.dispatch(getCanSendMessage(adamId));
  const release = await answer;
  // The first answer was made before this block and still allows writing; the second one knows of
  // it. Released last, the older answer must not win.
  server.world.blocked.set(laylaId, new Map([[adamId, new Date()]]));
  layla.dispatch(getCanSendMessage(adamId));
  await layla.until((state) => selectCanSend(state, adamId).blocked_partner);
  release();
  await layla.settle();
  expect(selectCanSend(layla.getState(), adamId).can).toBe(false);
});

test('a page gets the images of its GIF, though another chat loads meanwhile', async () => {
  const other = layla.getState().messages.data.find(({ id }) => id !== thread.id)!;
  await duringCut(() => adamWrites(1, { giphy: 'late' }));
  await enter();
  layla.dispatch(layla.library.enterChat(other.id, other.user.uuid!));
  await layla.until(() => layla.chatWith(other.user.uuid!).length);
  const images = { fixed_width: { url: 'late.gif' } };
  // The images come while the other chat is open, so they have to reach adam's chat where it is
  // kept, not just the one on show.
  layla.dispatch(layla.library.getGifsByIdSuccess([{ id: 'late', images }]));
  expect(layla.chatWith(adamId).at(-1)?.options?.giphyImages).toEqual(images);
});

test('the open chat learns what became of its rights during a cut', async () => {
  await enter();
  layla.dispatch(layla.library.getCanSendMessage(adamId));
  // Her rights are known before the cut, so the block has to replace an answer that the app
  // already holds. Nothing asks for them again afterwards but the app itself.
  await layla.until((state) => layla.library.selectCanSend(state, adamId).utcNow);
  await duringCut(() => void server.world.blocked.set(adamId, new Map([[laylaId, new Date()]])));
  await layla.until((state) => layla.library.selectCanSend(state, adamId).blocked_me);
});

test('an invitation of the time of a cut is among the new ones', async () => {
  const { world } = server;
  const [yusuf, her] = [world.memberByLogin('yusuf@example.com')!, world.member(laylaId)!];
  await duringCut(() => void world.addInvitation(yusuf, her, { newFor: laylaId }));
  // Nothing is dispatched after the cut: the app has to fetch the new invitations by itself when
  // it is online again.
  await layla.until(({ highlightedInvitations: { data } }) =>
    data?.some(({ from }) => from?.uuid === yusuf.uuid),
  );
});

test('a notification of the time of a cut comes with the next look at the list', async () => {
  const { world } = server;
  const [adam, her] = [world.member(adamId)!, world.member(laylaId)!];
  const kinds = () => layla.getState().notifications.data.map(({ child_kind }) => child_kind);
  await duringCut(() =>
    world.notify(her, adam, { type: 'smile', subType: 'unheard', text: 'smiled' }),
  );
  // Being online again does not bring the notification by itself, which shows that the renewed
  // list below does.
  expect(kinds()).not.toContain('unheard');
  layla.dispatch(layla.library.renewNotifications());
  await layla.until(() => kinds().includes('unheard'));
});

test('a conversation comes back to both when a block is lifted, wherever it stands', async () => {
  // Assigned to the shared `adam` as well, so that `afterEach` stops his app.
  const his = (adam = startApp(server, 'adam'));
  await his.signIn('adam');
  // Taken before the block, because her row leaves his list with it and lifting the block needs
  // her profile.
  const her = his.getState().messages.data.find(({ user }) => user.uuid === laylaId)!.user;
  const isListed = (app: MemberApp, uuid: number) =>
    app.getState().messages.data.some(({ user }) => user.uuid === uuid);
  const bothList = () => [isListed(his, laylaId), isListed(layla, adamId)];

  his.dispatch(his.library.blockPerson(laylaId));
  // Both rows must be gone first, or the wait after the block is lifted would end at once and
  // prove nothing.
  await layla.until(() => !bothList().includes(true));
  his.dispatch(his.library.removeBlocklist({ profil: her, time: new Date() }));
  await layla.until(() => !bothList().includes(false));
});
