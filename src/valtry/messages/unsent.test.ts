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
  await restart();
  await adam.until(isSending);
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
