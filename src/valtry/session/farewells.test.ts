import { SESSION_STORAGE_KEYS } from '@/platform/storage/keys';

import { startServer, testAccounts, type RunningServer } from '../../../local-server/start';
import { startApp } from '../testing/member-app';

let server: RunningServer;
beforeAll(async () => (server = await startServer()));
afterAll(() => server.close());

const DEVICE = { deviceUuid: 'phone' };

test('a session that ended without a network ends at the server later, and no other one', async () => {
  const { sessionOf, services } = server.world;
  const isAlive = ([token, puk]: string[]) =>
    sessionOf.call(server.world, { 'x-orvane-token': token, 'x-orvane-puk': puk }) !== undefined;
  const app = startApp(server, 'phone');
  const { dispatch, library, stored } = app;
  const { request } = library.http.interceptors;
  request.use((config) => {
    if (config.url?.includes('/gate/logout')) throw new Error('Network Error');
    return config;
  });

  async function begin(account: 'adam' | 'layla') {
    await app.signIn(account);
    dispatch(library.updateNotifier({ token: 'push', ...DEVICE } as never));
    const { uuid } = server.world.memberByLogin(testAccounts[account].login)!;
    await app.until(() => services.pushTokens.get('push')?.member === uuid);
    return [stored.get('token')!, stored.get('puk')!];
  }
  const ended = [await begin('adam')];
  await library.requestLogout(dispatch, DEVICE);
  expect(SESSION_STORAGE_KEYS.filter((key) => stored.has(key))).toEqual([]);
  // She doesn't sign out: the next one takes her place.
  ended.push(await begin('layla'));
  const present = await begin('adam');
  expect([...ended, present].map(isAlive)).toEqual([true, true, true]);

  // The app is closed, and opened with a network. One of the sessions has run out.
  server.world.sessions.close({ token: ended[0][0], puk: ended[0][1], uuid: 0, signIn: '' });
  const later = startApp(server, 'phone');
  stored.forEach((value, key) => later.stored.set(key, value));
  await later.library.deliverFarewells(DEVICE);

  expect([...ended, present].map(isAlive)).toEqual([false, false, true]);
  expect(services.pushTokens.has('push')).toBe(true);
  expect(later.stored.has('farewells')).toBe(false);

  await later.library.requestLogout(later.dispatch, DEVICE);
  await later.until(() => !isAlive(present) && !services.pushTokens.has('push'));
  await app.stop();
});
