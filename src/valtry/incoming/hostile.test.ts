/*
 * Sends stanzas from another member's chat connection, and some straight from the server's end, to
 * a running app, and checks what reaches its store, banners and call signals. Server, app and
 * connections are set up once and shared by all tests, which therefore run against what earlier
 * ones left behind. Most cases go through `attack`, which puts a well-formed message behind the
 * others and waits for it. Texts that must not be taken over contain a marker word, for which the
 * whole state is searched afterwards.
 */
import { inspect } from 'node:util';

import { createElement as xml, type Element } from 'ltx';

import { startServer, type RunningServer } from '../../../local-server/start';
import { ChatDevice, MemberClient } from '../../../local-server/testing/member-client';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let layla: MemberApp;
let adam: ChatDevice;
/** Layla, Adam who attacks her, and a third member with whom she talks. */
let ids: { victim: number; adam: number; third: number; thread: number; thirdsThread: number };
/**
 * Filled by the listeners set up in beforeAll. `attack` starts both lists anew, so afterwards they
 * hold only what its own stanzas caused.
 */
let banners: object[];
let signals: object[];
let reports: string[] = [];
/** Questions about rights that are on their way. */
let asking = 0;

/**
 * A text goes out as it is, which is how the cases send bodies that are no JSON.
 */
const body = (value: unknown) =>
  xml('body', null, typeof value === 'string' ? value : JSON.stringify(value));
/**
 * The attributes come last, so a case can add a `from` or a `type`, or replace the `to`.
 */
const stanza = (attributes: object, ...children: Element[]) =>
  xml('message', { to: `${ids.victim}@localhost`, ...attributes }, ...children);
const chat = (value: unknown, thread = ids.thread) =>
  stanza({ type: 'chat' }, body(value), xml('thread', null, String(thread)));
/**
 * The same nesting that findEventText walks through: event, items, item, json.
 */
const event = (value: object) =>
  xml(
    'event',
    null,
    xml('items', null, xml('item', null, xml('json', null, JSON.stringify(value)))),
  );
const text = (fields: object) => ({ type: 'message', body: 'Hi', ...fields });
const call = (fields: object) => ({ type: 'call', body: '', ...fields });
/**
 * Looks among the rows at the moment of the call, so it gives nothing until a row with that text
 * is there.
 */
const optionsOf = (said: string) =>
  layla.chatWith(ids.adam).find((message) => message.body === said)?.options;

let goodOnes = 0;
/** Sends these, and waits for a good message behind them. Gives the rows that they added. */
async function attack(stanzas: Element[]) {
  const before = layla.chatWith(ids.adam);
  const good = `Good ${++goodOnes}`;
  banners = [];
  signals = [];
  // What one member sends is read in its order, so once the good message shows, the messages
  // before it have been dealt with.
  [...stanzas, chat(text({ body: good }))].forEach((one) => adam.send(one));
  // Calls wait in a line of their own and hold up no message. A question about rights may
  // therefore still be open when the good message shows, and its answer has to be awaited too.
  await layla.until(() => layla.chatWith(ids.adam).at(-1)?.body === good && !asking);
  // The last banner belongs to the good message.
  banners.pop();
  const after = layla.chatWith(ids.adam);
  // The older rows must be unchanged and in their old places; a row that was altered or removed
  // fails here, in every case that uses this function.
  expect(after.slice(0, before.length)).toEqual(before);
  return after.slice(before.length, -1);
}

/** All that the app holds and has shown above its screens. */
const written = () =>
  inspect([layla.getState(), banners], {
    depth: null,
    maxArrayLength: null,
    maxStringLength: null,
  });

/** All that isn't about the conversation with Adam. */
function elsewhere() {
  // The good message itself changes these slices, so they are taken out of the rest. Of two of
  // them, the parts about other members are put back below.
  const { cache, messages, messageDetail, xmppNotification, ...rest } = layla.getState();
  const threads = messages.data.filter(({ user }) => user.uuid !== ids.adam);
  return { ...rest, threads, chats: { ...cache.precacheMessageDetail, [ids.adam]: null } };
}

beforeAll(async () => {
  server = await startServer();
  layla = startApp(server, 'layla');
  const victim = await layla.signIn('layla');
  const { uuid, chatPassword } = await MemberClient.signIn(server.url, 'adam');
  adam = await ChatDevice.connect(server.url, uuid, chatPassword);
  // Any partner but Adam will do; the thread list of the signed-in member must hold at least one.
  const third = layla.getState().messages.data.find(({ user }) => user.uuid !== uuid)!;
  const thread = server.world.threadBetween(victim, uuid)!.id;
  ids = { victim, adam: uuid, third: Number(third.user.uuid), thread, thirdsThread: third.id };

  const { library } = layla;
  // Both chats need rows before the cases start: one of the third member's, which must stay as it
  // is, and one of hers to Adam, whose uuid the cases try to reuse.
  layla.dispatch(library.getMessageDetail(third.id, ids.third, 0, true));
  layla.dispatch(library.sendMessageXmpp(thread, uuid, 'Hers'));
  await layla.until(() => layla.chatWith(ids.third).length && !optionsOf('Hers')?.sending);
  server.chat.passesBodiesOn = true;
  layla.listen('xmppNotificationSuccess', (shown) => banners.push(shown as object));
  // Object() turns null and undefined into an empty object, on which `in` doesn't throw.
  layla.listen('xmppChatMessageSuccess', (told) => 'call' in Object(told) && signals.push({}));
  library.http.interceptors.request.use((request) => {
    const form = new URLSearchParams(String(request.data));
    // Matches the place names that the reading sagas hand to reportOnce, such as 'saga readXmpp'.
    if (form.get('actionName')?.includes('readXmpp')) reports.push(form.get('error')!);
    if (request.url?.includes('canXmpp')) asking += 1;
    return request;
  });
  const countAnswer = (url = '') => void (url.includes('canXmpp') && (asking -= 1));
  // Failed answers count down as well, or `asking` would stay above zero and `attack` would wait
  // in vain. The failure is passed on, because the app's own retries depend on it.
  library.http.interceptors.response.use(
    (response) => (countAnswer(response.config.url), response),
    (failure) => (countAnswer(failure.config?.url), Promise.reject(failure)),
  );
  // Leaves a row of his with a known uuid and temp_uuid, which later cases send a second time.
  await attack([chat(text({ body: 'His', options: { uuid: 'his', temp_uuid: 'his-temp' } }))]);
  // What the sign-in still loads isn't the attacker's work.
  await layla.until((state) => !Object.values(state).some((slice) => Object(slice).isFetching));
});
afterAll(async () => {
  adam.close();
  await layla.stop();
  await server.close();
});

/**
 * Each case builds its stanzas in a function, because test.each reads the table before beforeAll
 * has filled `ids` and before there are rows for optionsOf to find.
 */
const NOTHING: [string, () => Element[]][] = [
  ['what is no record', () => ['{"type":', '[null]', '7', ''].map((value) => chat(value))],
  ['a message without content', () => [chat({ type: 'message', body: { a: 1 }, options: 7 })]],
  [
    'an empty message with the marks of a call, a voice or a revealed photo',
    () =>
      [{ call_status: 'missed' }, { voice_length: '0:03' }, { reveal_photo: 'on' }].map((options) =>
        chat(text({ body: '', options })),
      ),
  ],
  ['a call request with a record as text', () => [chat({ type: 'call_request', body: { a: 1 } })]],
  [
    'a call request in his own words',
    () => [
      stanza(
        { type: 'headline' },
        event({ type: 'call_request', body: 'Forged', id_from: ids.third }),
      ),
    ],
  ],
  [
    'a notice',
    () =>
      ['inbox', 'photo', 'zendesk_notif', 'constructor'].map((type) =>
        chat({ type, body: 'Forged' }),
      ),
  ],
  [
    'an accepted invitation of a third',
    () => {
      const accepted = {
        type: 'contact_request',
        sub_type: 'accepted',
        body: 'Forged',
        id_from: ids.third,
      };
      // The same record goes out twice, once as a chat body and once as a published event, since
      // the two are read in different ways.
      return [chat(accepted), stanza({}, event(accepted))];
    },
  ],
  [
    'orders',
    () => [
      chat({ type: 'force_logout' }),
      chat({ type: 'reset_token', flash_msg: 'Forged' }),
      chat({ type: 'reload_profile', id_to: ids.victim, reloadapp: true }),
    ],
  ],
  [
    'hiding a third',
    () => [
      stanza(
        { type: 'chat' },
        body({ type: 'invisible_profile', id_from: ids.third, id_thread: ids.thirdsThread }),
      ),
    ],
  ],
  [
    'a copy of what she never wrote',
    () => {
      // The inner message names the third member and that thread. If the copy were believed, it
      // would stand in a chat that has nothing to do with Adam, which `elsewhere` would show.
      const copy = xml(
        'message',
        null,
        body(text({ body: 'Forged', id_to: ids.third, id_thread: ids.thirdsThread })),
      );
      return [
        stanza(
          { type: 'chat' },
          xml('sent', { xmlns: 'urn:xmpp:carbons:2' }, xml('forwarded', null, copy)),
        ),
      ];
    },
  ],
  [
    'a call by somebody who may not call',
    () =>
      ['new', 'add_track', 'end'].map((action) => chat(call({ call: { action, by: ids.adam } }))),
  ],
  ['a call signal by a third', () => [chat(call({ call: { action: 'new', by: ids.third } }))]],
  [
    'a call row of a third',
    () => [
      chat(call({ options: { call_status: 'missed', id_from: ids.third, id_to: ids.victim } })),
    ],
  ],
  [
    'the uuid of a message that is there',
    () =>
      [optionsOf('Hers')?.uuid, 'his'].flatMap((uuid) => [
        chat(text({ body: 'Forged', options: { uuid } })),
        chat({ type: 'reveal_photo', body: 'Forged', options: { uuid } }),
        chat(call({ options: { uuid, call_status: 'ended', id_from: ids.victim } })),
      ]),
  ],
  [
    'options laid over a text',
    () =>
      [optionsOf('Hers')?.uuid, 'his'].map((uuid) =>
        chat({
          type: 'ephemeral_update',
          body: 'Forged',
          options: { uuid, ephemeral: 'Forged', giphy: 'Forged' },
        }),
      ),
  ],
  [
    'markers that are none',
    () =>
      ['{', '{"ephemeralId":{}}'].map((id) =>
        stanza({ id: 'x' }, xml('displayed', { xmlns: 'urn:xmpp:chat-markers:0', id })),
      ),
  ],
];

test.each(NOTHING)('%s counts for nothing', async (_case, stanzas) => {
  const before = elsewhere();
  expect(await attack(stanzas())).toEqual([]);
  expect([banners, signals]).toEqual([[], []]);
  expect(elsewhere()).toEqual(before);
  // The search also covers the conversation with Adam, which `elsewhere` leaves out.
  expect(written()).not.toContain('Forged');
});

/**
 * Unlike the cases above, each of these has to add exactly one row: the message counts, but what
 * it claims beyond its text doesn't.
 */
const HIS_OWN: [string, () => Element][] = [
  ['a number as text', () => chat(text({ body: 7 }))],
  [
    'records where texts belong',
    () => chat(text({ pseudo_from: { Forged: 1 }, avatar: ['Forged'], datetime: { Forged: 1 } })),
  ],
  [
    'options of the wrong types',
    () =>
      chat(
        text({
          options: { uuid: { Forged: 1 }, meters: 'Forged', sending: true, content: 'Forged' },
          parent_message: { body: { Forged: 1 } },
        }),
      ),
  ],
  [
    'another name and face',
    () => chat(text({ pseudo_from: 'Forged', avatar: 'Forged', title: 'Forged', premium_to: '0' })),
  ],
  ['a GIF that is none', () => chat(text({ options: { giphy: 'x'.repeat(20_000) } }))],
  ['another author', () => chat(text({ id_from: ids.victim, options: { id_from: ids.third } }))],
  ['the thread of a third', () => chat(text({ id_thread: ids.thirdsThread }), ids.thirdsThread)],
  ['her temp_uuid', () => chat(text({ options: { temp_uuid: optionsOf('Hers')?.temp_uuid } }))],
  ['a call in it', () => chat(text({ call: { action: 'new', by: ids.adam } }))],
  ['a date to come', () => chat(text({ datetime: '2099-01-01T00:00:00Z' }))],
  [
    'a date to come, as if it had been kept for her',
    () => {
      // The stamp comes before the body's own times in readTime, so it needs a case of its own.
      // 2099 lies after both the present and the last message, and dateMessage then takes the
      // later of those two.
      const delay = xml('delay', { xmlns: 'urn:xmpp:delay', stamp: '2099-01-01T00:00:00Z' });
      return stanza({ type: 'chat', id: String(ids.thread) }, body(text({})), delay);
    },
  ],
  ['his own temp_uuid', () => chat(text({ options: { temp_uuid: 'his-temp' } }))],
];

test.each(HIS_OWN)('a message with %s is a plain one of his', async (_case, hostile) => {
  const before = elsewhere();
  const rows = await attack([hostile()]);
  expect(rows).toMatchObject([{ from: ids.adam, threadId: ids.thread, body: expect.any(String) }]);
  expect(rows[0].options?.sending).toBeUndefined();
  expect(Date.parse(rows[0].datetime!)).toBeLessThanOrEqual(Date.now());
  expect(signals).toEqual([]);
  // The name in the banner has to be the one the server knows, whatever pseudo_from said.
  const { name } = server.world.member(ids.adam)!;
  expect(banners).toMatchObject([
    { id_from: `${ids.adam}`, id_thread: ids.thread, pseudo_from: name },
  ]);
  expect(elsewhere()).toEqual(before);
  expect(written()).not.toContain('Forged');
});

test('a thousand bodies that are no JSON make one report', async () => {
  await attack(Array.from({ length: 1_000 }, () => chat('{')));
  // The report is a request of its own and may leave after the good message has been drawn.
  await layla.until(() => reports.length);
  expect(reports).toHaveLength(1);
});

test('a revealed photo is the one that the server shows', async () => {
  const { world } = server;
  const thread = world.threadBetween(ids.victim, ids.adam)!;
  const photoOf = ({ messages }: ReturnType<MemberApp['getState']>) =>
    messages.data.find(({ id }) => id === ids.thread)?.user.thumbnail;
  const before = photoOf(layla.getState());
  // From here on the server shows her another photo of him, until he is among those who revealed
  // theirs to her.
  world.member(ids.adam)!.photoPrivate = true;
  // Nothing is revealed yet, so the message only makes the app load his profile again, and the
  // thumbnail changes to what the server gives now.
  await attack([chat({ type: 'reveal_photo', body: 'Look', avatar: 'http://forged.example/1' })]);
  await layla.until((state) => photoOf(state) !== before);
  thread.revealedBy.add(ids.adam);
  await attack([chat({ type: 'reveal_photo', body: 'Look', avatar: 'http://forged.example/2' })]);
  // With the photo revealed on the server, the same kind of message brings the first thumbnail
  // back, in the thread list and in the chat cache alike.
  await layla.until((state) => photoOf(state) === before);
  expect(layla.getState().cache.precacheMessageDetail[ids.adam].you?.thumbnail).toBe(before);
  expect(written()).not.toContain('forged');
});

test('somebody is heard only where the server has a conversation, asked once for all that they sent', async () => {
  const yusuf = await MemberClient.signIn(server.url, 'yusuf');
  const device = await ChatDevice.connect(server.url, yusuf.uuid, yusuf.chatPassword);
  const { world } = server;
  const { http, blockPerson } = layla.library;
  let [questions, pages, failures] = [0, 0, 0];
  const watch = http.interceptors.response.use(
    (response) => {
      // Only answered questions count here; failed ones go to `failures`.
      if (response.config.url?.includes(`canXmpp/${yusuf.uuid}`)) questions += 1;
      if (response.config.url?.includes('/thread/list')) pages += 1;
      return response;
    },
    (failure) => {
      failures += 1;
      throw failure;
    },
  );
  const say = (from: number, to: number) => {
    const forged = { pseudo_from: 'Selvane Support', avatar: 'http://forged.example/logo' };
    for (let i = from; i <= to; i++) {
      device.send(chat(text({ body: `Message ${i}`, ...forged }), 987_654));
    }
  };
  const list = () => layla.getState().messages.data;
  let before = list();
  banners = [];

  // A stranger, in all that a member can say.
  say(1, 20);
  device.send(chat({ type: 'reveal_photo', body: 'Message' }));
  device.send(chat(call({ options: { call_status: 'missed', id_from: yusuf.uuid } })));
  device.send(chat({ type: 'ephemeral_capture', body: 'Message', options: { ephemeral: 'x' } }));
  device.send(chat({ type: 'feeling', body: 'Message', options: { feeling: 'love' } }));
  // He is asked about at once and, as the list holds no conversation with him, once more after
  // LISTED_AFTER_MS. The stanzas that had queued up by then share the result, so their number
  // doesn't matter.
  await layla.until(() => questions === 2);
  await layla.settle();
  expect([list(), banners, layla.chatWith(yusuf.uuid)]).toEqual([before, [], []]);

  // However long he goes on, nobody asks again at once.
  say(1, 20);
  await attack([]);
  await layla.settle();
  // Still two of each: the result stands for STRANGER_FOR_MS, and within that time his messages
  // are dropped without a request.
  expect([questions, pages]).toEqual([2, 2]);
  before = list();

  // Until there is news: it may be that he was accepted.
  world.publish(ids.victim, { type: 'visit' });
  const thread = world.openThread(ids.victim, yusuf.uuid);
  world.network.failing = 1;
  // The server keeps the same fifty messages that the device sends below, so its thread list and
  // the chat tell the same story.
  for (let i = 21; i <= 70; i++)
    world.store(thread, { from: yusuf.uuid, to: ids.victim, body: `Message ${i}` });
  say(21, 70);
  await layla.until(() => failures);
  // While requests fail, his messages wait: they are neither shown nor dropped.
  expect([list(), banners]).toEqual([before, []]);
  world.network.failing = 0;
  await layla.until(() => layla.chatWith(yusuf.uuid).length === 50);
  const said = layla.chatWith(yusuf.uuid).map(({ body: words }) => words);
  // Messages 21 to 70 make fifty rows in their order. One answered question was enough for all of
  // them, which brings the count from 2 to 3.
  expect([said[0], said[49], questions]).toEqual(['Message 21', 'Message 70', 3]);
  const { name } = world.member(yusuf.uuid)!;
  expect(list()[0]).toMatchObject({ user: { uuid: yusuf.uuid, name }, unreadMessage: 50 });
  expect(banners[0]).toMatchObject({ pseudo_from: name });
  expect(written()).not.toMatch(/Support|forged/);

  // A block ends it, though the chat server goes on bringing his words.
  layla.dispatch(blockPerson(yusuf.uuid));
  await layla.until(({ blockPerson: { data } }) => data);
  await layla.settle();
  banners = [];
  questions = 0;
  say(71, 72);
  // The block took him off the list, so his next message leads to a new question, and this time
  // the answer lets nothing through.
  await layla.until(() => questions);
  await layla.settle();
  expect(list().filter(({ user }) => user.uuid === yusuf.uuid)).toEqual([]);
  expect([banners, layla.chatWith(yusuf.uuid)]).toEqual([[], []]);
  // Without this, the counting would go on during the tests below.
  http.interceptors.response.eject(watch);
  device.close();
});

test('a call may name either of the two, and holds up no message until it is allowed', async () => {
  // Set on the server only: the app has to ask before it can know that calls are agreed.
  const agreement = { status: 'accepted', by: ids.adam } as const;
  Object.assign(server.world.threadBetween(ids.victim, ids.adam)!.call, agreement);
  const options = { call_status: 'ended', id_from: ids.victim, id_to: ids.adam };
  const signal = { action: 'new', id: 'c1', by: ids.victim };
  // The question about calls can't be answered now, so the signal waits and asks again, while the
  // row of the ended call and the good message arrive.
  server.world.network.failing = 1;
  const rows = await attack([
    chat(call({ options, body: 'Forged' })),
    chat(call({ call: signal })),
  ]);
  // The row keeps the direction its options give, from her to him, since both are members of this
  // conversation. The text sent with it is dropped.
  expect(rows).toMatchObject([{ from: ids.victim, to: ids.adam, body: '' }]);
  expect(signals).toEqual([]);
  server.world.network.failing = 0;
  await layla.until(({ currentCall }) => currentCall.data);
  // The caller is taken from the sender of the stanza, although the signal itself names her in
  // `by`.
  expect(layla.getState().currentCall.data).toMatchObject({
    from: { uuid: ids.adam },
    call: signal,
  });
});

test('only the server and its service addresses are obeyed', async () => {
  // This is the server's end of her own connection. What is sent here reaches the app with
  // whatever `from` the test writes.
  const [device] = server.chat.devicesOf(ids.victim);
  reports = [];
  // An account on the server's domain, a subdomain, and his name on another domain: each resembles
  // an address that counts.
  for (const from of ['admin@localhost', 'rooms.localhost', `${ids.adam}@elsewhere.example`]) {
    device.send(stanza({ from, type: 'chat' }, body({ type: 'force_logout' })));
    device.send(stanza({ from }, event({ type: 'text', body: 'Forged' })));
  }
  // The sender is the server itself, but profile_from is a number instead of a record. The reports
  // expected below include none about it.
  device.send(stanza({ from: 'localhost' }, event({ type: 'contact_request', profile_from: 3 })));
  const refusal = xml('error', { type: 'cancel' }, xml('not-allowed'), xml('text', null, 'No'));
  device.send(stanza({ from: 'localhost', type: 'error' }, refusal));
  await attack([]);
  expect(JSON.stringify(banners)).not.toContain('Forged');
  // 401 is what an obeyed force_logout leaves here, as the end of this test shows.
  expect(layla.getState().apiError.error).not.toBe(401);
  await layla.until(() => reports.length === 2);
  expect(reports).toEqual([
    expect.stringContaining('Events come from admin@localhost'),
    expect.stringContaining('not-allowed'),
  ]);

  // A closing tag that was never opened breaks the XML stream, so the app has to connect again.
  device['socket'].send('</message><a>');
  await layla.until(() =>
    [...server.chat.devicesOf(ids.victim)].some((next) => next !== device && next.wantsCarbons),
  );
  server.world.post.control(ids.victim, { type: 'force_logout' });
  // The same order that had no effect from the other addresses works when it comes from the
  // server, also after the reconnect.
  await layla.until(({ apiError }) => apiError.error === 401);
});
