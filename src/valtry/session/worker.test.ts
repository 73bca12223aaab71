/*
 * Runs the session's workers and slices against a local server, with one app that the tests share.
 * They dispatch the library's actions, wait with until for the state these lead to, and then check
 * the state and the stored keys. A logout after each test takes the session away, so a test that
 * needs one signs in itself. The server's world is shared as well, which is why a flag turned on
 * for a member is turned off again in the same test.
 */
import { SESSION_STORAGE_KEYS } from '@/platform/storage/keys';

import { startServer, testAccounts, type RunningServer } from '../../../local-server/start';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let app: MemberApp;
beforeAll(async () => {
  server = await startServer();
  app = startApp(server, 'device');
});
// The promise is returned, so the next test waits until the logout is through.
afterEach(() => app.library.requestLogout(app.dispatch));
afterAll(() => server.close());

/** Holds back the answers that come from now on; gives what lets them through. */
function holdAnswers() {
  // The executor of a promise runs at once, so release is set before anything can call it.
  let release!: () => void;
  const released = new Promise<void>((resolve) => (release = resolve));
  const { response } = app.library.http.interceptors;
  // Requests still reach the server; it is their answers that wait here before the app sees them.
  const holding = response.use((answer) => released.then(() => answer));
  return async () => {
    // Ejecting stops the holding of later answers. Those already caught still wait for released,
    // so they need the release as well.
    response.eject(holding);
    release();
    await app.settle();
  };
}

test('a sign-in brings what the first screens show', async () => {
  const uuid = await app.signIn('layla');
  // Notifications, photos and preferences come from separate requests, so the test waits for each
  // of them before it reads the state.
  await app.until(({ notifications, monprofil }) => notifications.data && monprofil.photos.length);
  await app.until(({ preference }) => !preference.isFetching);
  const state = app.getState();
  expect(state.signin).toMatchObject({ isFetching: false, error: '', isConnectedInRealTime: true });
  expect(state.sharedInfo).toMatchObject({ uuid, entity: 2, premium: true, name: 'Layla' });
  expect(state.preference.data).toHaveProperty('pushOnlineMessage', true);
  expect(state.highlightedInvitations).toMatchObject({ isFetching: false, error: '' });
});

// The two refusals must stay distinguishable: a wrong password gives some text and no fraud, a
// suspicious device gives fraud and no text.
test.each([
  ['a wrong password', 'wrong', { error: expect.stringMatching(/./), fraud: false }],
  ['a suspicious device', testAccounts.sara.password, { error: '', fraud: true }],
])('a sign-in with %s is refused', async (_case, password, refusal) => {
  const sara = server.world.memberByLogin(testAccounts.sara.login)!;
  server.world.turn(sara.uuid, 'fraud', refusal.fraud);
  app.dispatch(app.library.getSignin({ username: sara.email, password }));
  // A failed sign-in sets this field to null, whereas a fresh state holds a blank record.
  await app.until(({ signin }) => signin.signin === null);
  server.world.turn(sara.uuid, 'fraud', false);
  expect(app.getState().signin).toMatchObject({ ...refusal, isFetching: false });
  // On a fraud reply signInAt returns before it stores anything.
  expect(app.stored.has('token')).toBe(false);
});

test('an app that is too old loads nothing before its update', async () => {
  const sara = server.world.memberByLogin(testAccounts.sara.login)!;
  server.world.turn(sara.uuid, 'showUpdateApp', true);
  // A sign-in by link heeds the update hint because appversion is configured, not deviceOS.
  app.dispatch(app.library.getDeeplinkSignin({ uuid: sara.uuid, secret: sara.puk }));
  await app.until(({ signin }) => signin.shouldUpdateApp);
  server.world.turn(sara.uuid, 'showUpdateApp', false);
  // The shared info is saved before the worker stops for the update. The profile and the chat
  // connection come after that point, so they stay untouched.
  expect(app.getState()).toMatchObject({
    signin: { shouldUpdateApp: true, isConnectedInRealTime: false },
    sharedInfo: { uuid: sara.uuid },
    monprofil: { isFetching: false },
  });
});

test('a renewal brings a new token, and says when the session is lost', async () => {
  await app.signIn('layla');
  const before = app.stored.get('token');
  app.dispatch(app.library.renewToken({ reloadapp: true }));
  // A newer one does what the first was to do.
  app.dispatch(app.library.renewToken());
  await app.until(({ renewToken }) => renewToken.data);
  // The second renewal had no params of its own, so reloadapp can only come from the first.
  expect(app.getState().renewToken.data).toMatchObject({ params: { reloadapp: true } });
  expect(app.getState().sharedInfo).toMatchObject({ name: 'Layla', premium: true });
  expect(app.stored.get('token')).not.toBe(before);

  // Overwrites the stored token with one the server doesn't know, so that the next renewal is
  // refused.
  app.stored.set('token', 'expired'.padEnd(40, '.'));
  app.dispatch(app.library.renewToken());
  await app.until(({ apiError }) => apiError.error);
  expect(app.getState().apiError).toEqual({ error: 401, message: 'bad_token' });
  // A refused renewal leaves the stored token as it was.
  expect(app.stored.get('token')).toMatch(/^expired/);
});

test('of a member who leaves during a request nothing reaches the next one', async () => {
  const { library, dispatch, getState, stored } = app;
  const adam = await app.signIn('adam');
  // Holding starts after the sign-in, so that just the answers to the requests below are kept
  // back.
  const letThrough = holdAnswers();
  dispatch(library.getMyProfile(adam));
  dispatch(library.getMessages());
  dispatch(library.renewToken());
  dispatch(library.getMyProfilePreferences());
  dispatch(library.updateMyProfil(adam, { me: { summary: 'mine' } }));
  // All that was asked has its answer.
  await app.settle();

  await library.requestLogout(dispatch, { force: false });
  await app.until(({ monprofil }) => !monprofil.monprofil.uuid);
  // The answers now arrive for a member who has already left, the renewal's new keys among them.
  await letThrough();
  expect(getState().monprofil.monprofil.uuid).toBeUndefined();
  expect(getState().messages.data).toEqual([]);
  expect(getState().renewToken).toMatchObject({ isFetching: false, data: null });
  // Had the late renewal stored its keys, some of them would show up here.
  expect(SESSION_STORAGE_KEYS.filter((key) => stored.has(key))).toEqual([]);

  // Another member signs in on the same app, so anything left of the first would show in this
  // state or storage.
  const layla = await app.signIn('layla');
  expect(getState()).toMatchObject({
    monprofil: { monprofil: { uuid: layla } },
    sharedInfo: { uuid: layla },
    updatedProfil: { isFetching: false, success: false },
    apiError: { error: 0 },
  });
  expect([...stored.values()]).not.toContain(testAccounts.adam.login);
});

test('a sign-in by link takes the place of whoever was signed in', async () => {
  await app.signIn('adam');
  const yusuf = server.world.memberByLogin(testAccounts.yusuf.login)!;
  const { getSignin, getDeeplinkSignin } = app.library;
  // Overtaken by the link before its answer comes.
  app.dispatch(getSignin({ username: testAccounts.adam.login, password: 'wrong' }));
  // Both actions are dispatched without a pause. They share one turn in the session's saga, so the
  // link takes over and the wrong password must leave no error behind.
  app.dispatch(getDeeplinkSignin({ uuid: yusuf.uuid, secret: yusuf.puk }));
  await app.until(({ monprofil }) => monprofil.monprofil.uuid === yusuf.uuid);
  expect(app.getState().signin).toMatchObject({ error: '', signin: { uuid: yusuf.uuid } });
  // Storage holds text, hence the conversion.
  expect(app.stored.get('uuid')).toBe(String(yusuf.uuid));
});

test('the next start finds the member still signed in', async () => {
  const uuid = await app.signIn('sara');
  // A second app with a copy of the stored keys plays the part of the same device after a restart.
  const next = startApp(server, 'device');
  app.stored.forEach((value, key) => next.stored.set(key, value));
  next.dispatch({ type: 'START_UP_RN' });
  await next.until(
    ({ monprofil, messages, origins, signin }) =>
      monprofil.monprofil.uuid &&
      messages.data.length &&
      origins.data &&
      signin.isConnectedInRealTime,
  );
  expect(next.getState()).toMatchObject({
    monprofil: { monprofil: { uuid } },
    sharedInfo: { uuid, entity: 2, premium: true },
    signin: { isConnectedInRealTime: true },
  });
  // The logout after each test reaches the shared app alone, so this one is stopped here.
  await next.stop();
});

test('a start without a session asks only for what everybody sees', async () => {
  // Keys are present here, yet they must not count as a session: the shared uuid has to stay null.
  app.stored.set('token', 'x'.repeat(39)).set('puk', 'x'.repeat(32)).set('uuid', '1');
  app.dispatch({ type: 'START_UP_RN' });
  // startUp requests these lists before it looks for a session, so they arrive without one.
  await app.until(({ origins, countries }) => origins.data && countries.data);
  expect(app.getState()).toMatchObject({ sharedInfo: { uuid: null }, monprofil: { error: '' } });
});

test('a push token that the server did not get is forgotten', async () => {
  const storage = app.library.ClientConfiguration.getInstance().getStorage();
  await storage.setItem('fcmToken', 'lost');
  // Without a session the server refuses it.
  app.dispatch(app.library.updateNotifier({ token: 'lost' }));
  await app.until(({ notifier }) => notifier.error);
  // The worker removes the token before its request can end as an error in the state, so it is
  // already gone here.
  expect(await storage.getItem('fcmToken')).toBeNull();
});
