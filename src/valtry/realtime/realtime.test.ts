import { startServer, type RunningServer, type TestAccount } from '../../../local-server/start';
import { ChatDevice, jsonOf } from '../../../local-server/testing/member-client';
import { InvitationStatus } from '../../../local-server/world/records';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let adam: MemberApp;
let layla: MemberApp;
let adamId: number;
let laylaId: number;
const apps: MemberApp[] = [];

async function start(account: TestAccount) {
  const app = startApp(server, account);
  apps.push(app);
  return [app, await app.signIn(account)] as const;
}

const isOnline = ({ getState }: MemberApp) => getState().signin.isConnectedInRealTime === true;
const bodies = (app: MemberApp, partner: number) => app.chatWith(partner).map(({ body }) => body);
const ending = (app: MemberApp, partner: number, { length }: string[]) =>
  bodies(app, partner).slice(-length);
const isSending = (app: MemberApp, partner: number) =>
  app.chatWith(partner).some(({ options }) => options?.sending);
const threadOf = (app: MemberApp, partner: number) =>
  app.getState().messages.data.find(({ user }) => user.uuid === partner);

/** Writes to a partner as the screen would. */
function say(app: MemberApp, partner: number, ...texts: string[]) {
  const threadId = threadOf(app, partner)?.id ?? 0;
  texts.forEach((text) => app.dispatch(app.library.sendMessageXmpp(threadId, partner, text)));
}

const numbered = (name: string, count = 10) =>
  Array.from({ length: count }, (_, index) => `${name} ${index + 1}`);

beforeEach(async () => {
  server = await startServer();
  [[adam, adamId], [layla, laylaId]] = await Promise.all([start('adam'), start('layla')]);
});
afterEach(async () => {
  await Promise.all(apps.splice(0).map((app) => app.stop()));
  await server.close();
});

test('ten messages within a second arrive in order, once, and none stays on its way', async () => {
  const texts = numbered('Salam');
  say(adam, laylaId, ...texts);
  expect(ending(adam, laylaId, texts)).toEqual(texts);
  await adam.until(() => bodies(layla, adamId).includes(texts[9]) && !isSending(adam, laylaId));
  expect(ending(layla, adamId, texts)).toEqual(texts);
  expect(ending(adam, laylaId, texts)).toEqual(texts);
  expect(threadOf(layla, adamId)).toMatchObject({ subject: 'Salam 10', unreadMessage: 10 });
});

test('so do the first ten of a new conversation, in one thread', async () => {
  const [sara, saraId] = await start('sara');
  const { world } = server;
  const accepted = { id: world.nextId(), status: InvitationStatus.accepted };
  world.invitations.push({ ...world.invitations[0], from: adamId, to: saraId, ...accepted });
  const threads = world.threads.size;

  const texts = numbered('First');
  say(adam, saraId, ...texts);
  await adam.until(() => bodies(sara, adamId).length >= 10 && !isSending(adam, saraId));
  expect(bodies(sara, adamId)).toEqual(texts);
  expect(bodies(adam, saraId)).toEqual(texts);
  expect(world.threads.size).toBe(threads + 1);
  expect(threadOf(adam, saraId)?.id).toBe(world.threadBetween(adamId, saraId)?.id);
});

test('after a cut both sides hold the same messages, also those that were under way', async () => {
  adam.dispatch(adam.library.enterChat(threadOf(adam, laylaId)!.id, laylaId));
  say(adam, laylaId, 'Before');
  await adam.until(() => bodies(layla, adamId).includes('Before') && !isSending(adam, laylaId));

  server.chat.setLine(adamId, { isClosed: true });
  server.world.network.failing = 1;
  say(adam, laylaId, ...numbered('Cut', 3));
  await adam.until(() => !isOnline(adam));
  say(adam, laylaId, 'Still cut');
  say(layla, adamId, 'Are you there?', 'Hello?');
  await adam.until(() => !isSending(layla, adamId));
  expect(isSending(adam, laylaId)).toBe(true);

  server.world.network.failing = 0;
  server.chat.setLine(adamId, { isClosed: false });
  await adam.until(() => !isSending(adam, laylaId));
  const all = ['Before', 'Are you there?', 'Hello?', ...numbered('Cut', 3), 'Still cut'];
  await adam.until(() => bodies(adam, laylaId).includes('Hello?'));
  expect(ending(adam, laylaId, all)).toEqual(all);
  expect(ending(layla, adamId, all)).toEqual(all);
});

test('a line that only seems to be there loses nothing', async () => {
  server.chat.setLine(adamId, { isSilent: true });
  say(adam, laylaId, 'Into the void');
  // Hers arrives; his would have, too.
  say(layla, adamId, 'Are you there?');
  await layla.until(() => !isSending(layla, adamId));
  expect(isSending(adam, laylaId)).toBe(true);
  // Whoever comes back to the app doesn't wait for the next ping to find it out.
  await adam.library.reconnectXmpp();
  await adam.until(() => !isOnline(adam));
  server.chat.setLine(adamId, { isSilent: false });
  await adam.until(() => !isSending(adam, laylaId));
  expect(bodies(layla, adamId).filter((body) => body === 'Into the void')).toHaveLength(1);
});

test('a message whose arrival stayed uncertain goes again, and is there once', async () => {
  server.chat.setLine(adamId, { delayMs: 100 });
  say(adam, laylaId, 'Once');
  await layla.until(() => bodies(layla, adamId).includes('Once'));
  server.chat.cut(adamId);
  expect(isSending(adam, laylaId)).toBe(true);
  await adam.until(() => !isSending(adam, laylaId));
  say(adam, laylaId, 'Twice');
  await layla.until(() => bodies(layla, adamId).includes('Twice'));
  expect(ending(layla, adamId, ['Once', 'Twice'])).toEqual(['Once', 'Twice']);
  expect(threadOf(layla, adamId)?.unreadMessage).toBe(2);
});

test('a renewed session is the one with which the connection comes back', async () => {
  adam.dispatch(adam.library.renewToken());
  const { token } = server.world.sessions.find(adam.stored.get('puk')!, adam.stored.get('token')!)!;
  await adam.until(() => adam.stored.get('token') !== token);
  server.chat.cut(adamId);
  await adam.until(() => !isOnline(adam));
  await adam.until(() => isOnline(adam));

  // Renewed behind its back, the old session is refused until the app asks for the new one.
  const session = server.world.sessions.find(adam.stored.get('puk')!, adam.stored.get('token')!)!;
  server.world.sessions.renew(session);
  server.chat.cut(adamId);
  await adam.until(() => adam.library.getXmppStatus() === 'offline');
  adam.dispatch(adam.library.renewToken());
  await adam.until(() => isOnline(adam));
  say(layla, adamId, 'Welcome back');
  await adam.until(() => bodies(adam, laylaId).includes('Welcome back'));
});

test('nothing of a member who signed out is sent, shown or stored under the next one', async () => {
  server.chat.setLine(adamId, { isClosed: true });
  await adam.until(() => !isOnline(adam));
  server.world.network.delayMs = 300;
  say(adam, laylaId, 'On its way');
  say(adam, laylaId, 'Next in the queue');
  adam.dispatch(adam.library.getMessages());
  await adam.library.requestLogout(adam.dispatch);
  server.world.network.delayMs = 0;

  const saraId = await adam.signIn('sara');
  await adam.settle();
  const known = JSON.stringify([adam.getState(), ...adam.stored]);
  for (const trace of ['On its way', 'Next in the queue', 'adam@example.com']) {
    expect(known).not.toContain(trace);
  }
  const ownThreads = [...server.world.threads.values()]
    .filter(({ members }) => members.includes(saraId))
    .map(({ id }) => id);
  expect(ownThreads).toEqual(
    expect.arrayContaining(adam.getState().messages.data.map(({ id }) => id)),
  );
  const sent = [...server.world.threads.values()].flatMap(({ messages }) => messages);
  expect(sent.filter(({ body }) => body === 'Next in the queue')).toEqual([]);
});

test('a cut line comes back by itself or when asked, a stopped one stays away', async () => {
  const { disconnectXmpp, getXmppStatus, reconnectXmpp, stopXmpp } = adam.library;
  await disconnectXmpp();
  expect(getXmppStatus()).toBe('disconnect');
  await adam.until(() => getXmppStatus() === 'online');
  await disconnectXmpp();
  expect(await reconnectXmpp()).toMatchObject({ status: 'online' });
  await stopXmpp();
  expect(await reconnectXmpp()).toMatchObject({ status: 'offline' });
});

test('what was not sent by the logout does not go out at the next sign-in', async () => {
  await adam.library.stopXmpp();
  server.chat.setLine(adamId, { isClosed: true });
  server.world.network.failing = 1;
  say(adam, laylaId, 'Regretted');
  await adam.library.requestLogout(adam.dispatch);
  server.chat.setLine(adamId, { isClosed: false });
  server.world.network.failing = 0;
  await adam.signIn('adam');
  say(adam, laylaId, 'Salam');
  await layla.until(() => bodies(layla, adamId).includes('Salam'));
  expect(bodies(layla, adamId)).toEqual(['Salam']);
});

test('a message that finds the session over signs the member out', async () => {
  server.chat.setLine(adamId, { isClosed: true });
  await adam.until(() => !isOnline(adam));
  adam.stored.set('token', 'expired'.padEnd(40, '.'));
  say(adam, laylaId, 'Too late');
  await adam.until(({ apiError }) => apiError.error === 401);
  expect(isSending(adam, laylaId)).toBe(false);
});

test('a message that the server fails to take goes, and the member is told', async () => {
  server.chat.setLine(adamId, { isClosed: true });
  await adam.until(() => !isOnline(adam));
  const { response } = adam.library.http.interceptors;
  response.use((answer) => {
    if (answer.config.method !== 'post') return answer;
    const failure = { isAxiosError: true, response: { status: 500, data: '<h1>Oops</h1>' } };
    throw Object.assign(new Error('Request failed with status code 500'), failure);
  });
  say(adam, laylaId, 'Lost');
  await adam.until(({ showMessage }) => showMessage.message === 'error_invalid_response_object');
  expect(bodies(adam, laylaId)).not.toContain('Lost');
});

test('a slow line connects, and without stream management', async () => {
  const [device] = server.chat.devicesOf(adamId);
  expect(device.wantsStreamManagement).toBe(false);
  // Nobody is signed in yet on a line that is being opened.
  server.chat.setLine(0, { delayMs: 1_100 });
  server.chat.cut(adamId);
  await adam.until(() => !isOnline(adam));
  await adam.until(() => isOnline(adam));
});

test('of two devices with one name the one that was thrown out stays out until it writes', async () => {
  const [twin] = await start('adam');
  await adam.until(() => !isOnline(adam));
  // Whoever only lost the line later is back by then.
  server.chat.cut(laylaId);
  await layla.until(() => !isOnline(layla));
  await layla.until(() => isOnline(layla));
  expect([isOnline(adam), isOnline(twin)]).toEqual([false, true]);
  say(adam, laylaId, 'Here again');
  await adam.until(() => isOnline(adam));
});

test('a private photo travels blurred until it is known to be revealed', async () => {
  const { library } = layla;
  server.world.member(laylaId)!.photoPrivate = true;
  layla.dispatch(library.getMyProfile(laylaId));
  await layla.until(({ monprofil }) => monprofil.monprofil.photoPrivate);
  const { thumbnailBlurred, thumbnailCleaned } = layla.getState().monprofil.monprofil;
  const device = await ChatDevice.connect(
    server.url,
    adamId,
    `${adam.stored.get('puk')},${adam.stored.get('token')}`,
  );
  async function nextAvatar() {
    say(layla, adamId, 'Salam');
    while (true) {
      const { type, avatar } = jsonOf(await device.next());
      if (type === 'message') return avatar;
    }
  }

  expect(await nextAvatar()).toBe(thumbnailBlurred);
  layla.dispatch(library.setRevealPhoto(adamId, 'on'));
  await layla.until((state) => library.selectCanSend(state, adamId).canBlurAvatar);
  expect(await nextAvatar()).toBe(thumbnailCleaned);
  expect(thumbnailCleaned).not.toBe(thumbnailBlurred);
  device.close();
});
