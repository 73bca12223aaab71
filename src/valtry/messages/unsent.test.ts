import { startServer, type RunningServer } from '../../../local-server/start';
import type { Thread } from '../../../local-server/world/records';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let adam: MemberApp;
let adamId: number;
let laylaId: number;
let thread: Thread;

const sent = () => thread.messages.slice(-3).map(({ body }) => body);
const shown = () => adam.chatWith(laylaId).map(({ body }) => body);
const isSending = () => adam.chatWith(laylaId).some(({ options }) => options?.sending);
const YEAR_MS = 365 * 24 * 60 * 60_000;
const QUOTE = { parent_uuid: 'tea' };
const isOnline = () => adam.getState().signin.isConnectedInRealTime;

const say = (...texts: string[]) =>
  texts.forEach((text) =>
    adam.dispatch(adam.library.sendMessageXmpp(thread.id, laylaId, text, QUOTE, { uuid: 'tea' })),
  );

async function loseConnection() {
  server.chat.setLine(adamId, { isClosed: true });
  server.world.network.failing = 1;
  await adam.until(() => !isOnline());
}

function findConnection() {
  server.chat.setLine(adamId, { isClosed: false });
  server.world.network.failing = 0;
}

/** The app ends; on the next start its device still knows the session. */
async function restart() {
  const { library, stored } = adam;
  // A request that is under way would go on without it.
  await adam.settle();
  await adam.stop();
  adam = startApp(server, 'adam', library);
  stored.forEach((value, key) => adam.stored.set(key, value));
  adam.dispatch({ type: 'START_UP_RN' });
}

beforeEach(async () => {
  server = await startServer();
  server.world.keepsRepeats = true;
  adam = startApp(server, 'adam');
  adamId = await adam.signIn('adam');
  laylaId = server.world.memberByLogin('layla@example.com')!.uuid;
  thread = server.world.threadBetween(adamId, laylaId)!;
  const options = { uuid: 'tea' };
  server.world.store(thread, { from: laylaId, to: adamId, body: 'Tea?', options });
});
afterEach(async () => {
  await adam.library.requestLogout();
  await adam.stop();
  await server.close();
});

test('what waits when the app ends goes out after its next start, once and in its order', async () => {
  server.chat.setLine(adamId, { isClosed: true });
  await adam.until(() => !isOnline());
  // The first arrives, but nobody says so.
  const { response } = adam.library.http.interceptors;
  const losing = response.use((answer) => {
    if (answer.config.method !== 'post') return answer;
    server.world.network.failing = 1;
    throw Object.assign(new Error('Network Error'), { isAxiosError: true });
  });
  say('Yes', 'With mint', 'Please');
  await adam.until(() => server.world.network.failing);
  response.eject(losing);
  // The device has had a wrong clock so far.
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + YEAR_MS);
  await restart();
  await adam.until(isSending);
  clock.mockRestore();
  expect(shown()).toEqual(['Yes', 'With mint', 'Please']);

  findConnection();
  say('At last');
  await adam.until(() => !isSending());
  expect(thread.messages.slice(-5).map(({ body }) => body)).toEqual([
    'Tea?',
    'Yes',
    'With mint',
    'Please',
    'At last',
  ]);
  expect(thread.messages.at(-2)!.parent).toMatchObject({ body: 'Tea?' });
});

test('a text from months ago stands in the field, and goes out only by its writer', async () => {
  await loseConnection();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - YEAR_MS / 2);
  say('See you tomorrow');
  clock.mockRestore();
  await restart();
  await adam.until(isSending);
  findConnection();
  await adam.until(({ cache }) => cache.precacheMessageDetail[laylaId]?.returned?.length);
  expect(adam.getState().cache.precacheMessageDetail[laylaId].returned).toMatchObject([
    { body: 'See you tomorrow', parentMessage: { uuid: 'tea' } },
  ]);
  expect(sent()).not.toContain('See you tomorrow');
});

test('a session that the server ends keeps what waits, for its member alone', async () => {
  await loseConnection();
  say('Promised');
  await adam.library.requestLogout(adam.dispatch, { force: true });
  await adam.settle();
  findConnection();

  await adam.signIn('sara');
  await adam.settle();
  expect(JSON.stringify(adam.getState())).not.toContain('Promised');
  await adam.library.requestLogout(adam.dispatch);
  expect(sent()).not.toContain('Promised');

  await adam.signIn('adam');
  await adam.until(() => sent().includes('Promised'));
});

test('a photo that the app took with it is told as not sent', async () => {
  await loseConnection();
  const ephemeral = new Blob(['a photo']) as never;
  const { sendMessage } = adam.library;
  adam.dispatch(sendMessage(thread.id, laylaId, '', { ephemeral, ephemeral_delay: 5 }));
  await restart();
  await adam.until(isSending);
  findConnection();
  await adam.until(({ showMessage }) => showMessage.message === 'message_not_sent');
  expect(isSending()).toBe(false);
});

test('a text from outside the chat counts as any other, though the conversation is not loaded', async () => {
  const isListed = ({ uuid }: { uuid: number }) =>
    adam.getState().messages.data.some(({ user }) => user.uuid === uuid);
  const others = [...server.world.members.values()].filter(
    ({ uuid }) => uuid !== adamId && server.world.threadBetween(adamId, uuid)?.messages.length,
  );
  const { uuid, name } = others.find((one) => !isListed(one))!;
  const { messages } = server.world.threadBetween(adamId, uuid)!;
  const before = messages.length;
  await loseConnection();
  const summary = { pseudo_to: name };
  const { sendMessageXmpp } = adam.library;
  adam.dispatch(sendMessageXmpp(0, uuid, 'With all my heart', summary));
  adam.dispatch(sendMessageXmpp(0, uuid, '', { ...summary, giphy: 'rose' }));
  await restart();
  await adam.until(() => adam.chatWith(uuid).length);
  findConnection();
  await adam.until(() => isListed({ uuid }) && messages.length === before + 2);
  expect(messages.slice(before)).toMatchObject([
    { body: 'With all my heart' },
    { body: '', options: { giphy: 'rose' } },
  ]);
  const [first] = adam.getState().messages.data;
  expect(first).toMatchObject({ subject: 'With all my heart', user: { uuid, name } });

  adam.dispatch(adam.library.enterChat(first.id, uuid));
  await adam.until(() => adam.chatWith(uuid).length > 1);
  const shown = adam.chatWith(uuid).map(({ body }) => body);
  expect(shown).toEqual(messages.map(({ body }) => body).slice(-shown.length));
});
