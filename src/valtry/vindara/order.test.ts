import type { InternalAxiosRequestConfig } from 'axios';

import { startServer, type RunningServer } from '../../../local-server/start';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let layla: MemberApp;
let uuid: number;

beforeAll(async () => {
  server = await startServer();
  layla = startApp(server, 'order');
  uuid = await layla.signIn('layla');
});
afterAll(async () => {
  await layla.stop();
  await server.close();
});

/** Holds the next matching request on its way there, or its answer on the way back. */
function hold(way: 'request' | 'response', method: string, path: string) {
  const { interceptors } = layla.library.http;
  let release = () => {};
  const gate = new Promise<void>((resolve) => (release = resolve));
  let isHeld = false;
  const pass = async <Value>({ url, ...sent }: InternalAxiosRequestConfig, value: Value) => {
    if (isHeld || sent.method !== method || !url?.includes(path)) return value;
    isHeld = true;
    return gate.then(() => value);
  };
  if (way === 'request') interceptors.request.use((config) => pass(config, config));
  else interceptors.response.use((response) => pass(response.config, response));
  return {
    held: () => layla.until(() => isHeld),
    /** Leaves others the time to overtake, and the held one the time to do its harm. */
    async release() {
      await pause();
      release();
      await pause();
    },
  };
}
const pause = () => new Promise((resolve) => setTimeout(resolve, 200));

test('the answer for an older filter writes nothing, and a further page waits for the first', async () => {
  const { getReceivedInvitations } = layla.library;
  const list = () => layla.getState().receivedInvitations;
  const older = hold('response', 'get', '/invitation/list');
  layla.dispatch(getReceivedInvitations({ filter: 'online' }));
  await older.held();

  const firstPage = hold('response', 'get', '/invitation/list');
  layla.dispatch(getReceivedInvitations({ size: 1 }));
  layla.dispatch(getReceivedInvitations({ size: 1, start: 1 }));
  await firstPage.release();
  await layla.until(() => list().data?.length === 2);
  await older.release();
  expect(list()).toMatchObject({ filter: '', isFetching: false, data: { length: 2 } });
});

test('of two saves the later one holds, at the server and in the store', async () => {
  const first = hold('request', 'put', '/preferences');
  layla.dispatch(layla.library.putMyProfilePreferences({ emailVisit: true }));
  layla.dispatch(layla.library.putMyProfilePreferences({ emailVisit: false }));
  await first.release();
  await layla.until(({ preference }) => preference.data?.emailVisit === false);
  expect(server.world.member(uuid)?.preferences.email_visit).toBe(false);
});

test('a load begun before a save does not undo it', async () => {
  const load = hold('response', 'get', `/profile/${uuid}`);
  layla.dispatch(layla.library.getMyProfile(uuid));
  await load.held();
  layla.dispatch(layla.library.updateMyProfil(uuid, { me: { hobbies: [], smoke: null } }));
  await layla.until(({ updatedProfil }) => updatedProfil.success);
  await load.release();
  await layla.until(({ monprofil }) => !monprofil.isFetching);
  const { myProfilInfo } = layla.getState().monprofil.monprofil;
  expect(myProfilInfo).toMatchObject({ hobbies: [], smoke: null });
});

test('each save of the profile gets its own verdict', async () => {
  const verdicts: string[] = [];
  const emitter = layla.library.ClientConfiguration.getInstance().getStoreEmitter();
  for (const name of ['updatedProfilFail', 'updatedProfilSuccess']) {
    emitter?.subscribe(name, () => verdicts.push(name));
  }
  server.world.member(uuid)!.boostsLeft = 0;
  layla.dispatch(layla.library.updateMyProfil(uuid, { account: { mise_avant: 1 } }));
  layla.dispatch(layla.library.updateMyProfil(uuid, { me: { smoke: 0 } }));
  await layla.until(() => verdicts.length === 2);
  expect(verdicts).toEqual(['updatedProfilFail', 'updatedProfilSuccess']);
});

test('a waiting save is not sent for a member who has left', async () => {
  const first = hold('response', 'put', `/profile/${uuid}`);
  const save = (smoke: number) =>
    layla.library.updateMyProfile({ uuid, params: { me: { smoke } } });
  const saves = Promise.all([save(4), save(5)]);
  await first.held();
  await layla.library.resetLocalStorage();
  await first.release();
  await saves;
  expect(server.world.member(uuid)?.me.smoke).toBe(4);
});
