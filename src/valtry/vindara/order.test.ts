/*
 * Puts requests and answers into awkward orders and checks that the store and the server still end
 * up with the newest state. `hold` stops one matching request or answer at the HTTP client while
 * the test lets something else happen, and its `release` lets the late one through. The tests
 * share one member and one server and build on what earlier ones left. The last two tests sign the
 * member out of the library, so tests that need `layla` signed in belong before them.
 */
import type { InternalAxiosRequestConfig } from 'axios';

import { startServer, type RunningServer } from '../../../local-server/start';
import { invite } from '../../../local-server/world/inviting';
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
  // The first match waits at the gate; the others, and those that come after it, pass untouched.
  // Axios awaits the promise that an interceptor returns, so the whole request stands still
  // meanwhile.
  const pass = async <Value>({ url, ...sent }: InternalAxiosRequestConfig, value: Value) => {
    if (isHeld || sent.method !== method || !url?.includes(path)) return value;
    // Set before the wait, so that a second matching request can overtake the held one.
    isHeld = true;
    return gate.then(() => value);
  };
  if (way === 'request') interceptors.request.use((config) => pass(config, config));
  else interceptors.response.use((response) => pass(response.config, response));
  return {
    // Waiting for this makes sure that the request was caught before the test changes anything;
    // otherwise the change might come first and there would be no race.
    held: () => layla.until(() => isHeld),
    /** Leaves others the time to overtake, and the held one the time to do its harm. */
    async release() {
      await layla.settle();
      release();
      await layla.settle();
    },
  };
}

test('the answer for an older filter writes nothing, and a further page waits for the first', async () => {
  const { getReceivedInvitations } = layla.library;
  const list = () => layla.getState().receivedInvitations;
  const older = hold('response', 'get', '/invitation/list');
  layla.dispatch(getReceivedInvitations({ filter: 'online' }));
  await older.held();

  // `older` has caught its answer already, so this one catches the next, the first page of the new
  // filter.
  const firstPage = hold('response', 'get', '/invitation/list');
  layla.dispatch(getReceivedInvitations({ size: 1 }));
  layla.dispatch(getReceivedInvitations({ size: 1, start: 1 }));
  await firstPage.release();
  // Each page has one row, so a length of 2 shows that the further page was added behind the first
  // and neither got lost.
  await layla.until(() => list().data?.length === 2);
  await older.release();
  expect(list()).toMatchObject({ filter: '', isFetching: false, data: { length: 2 } });
});

test('of two saves the later one holds, at the server and in the store', async () => {
  // The first save is stopped before the server sees it. If the second did not wait, the server
  // would get `false` and then `true`, and would keep the older choice.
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
  // An empty list and null are real values here; code that takes them for missing would fall back
  // to the old ones.
  layla.dispatch(layla.library.updateMyProfil(uuid, { me: { hobbies: [], smoke: null } }));
  await layla.until(({ updatedProfil }) => updatedProfil.success);
  // The answer let through now was written before the save, so it still carries the old hobbies
  // and smoking habit.
  await load.release();
  await layla.until(({ monprofil }) => !monprofil.isFetching);
  const { myProfilInfo } = layla.getState().monprofil.monprofil;
  expect(myProfilInfo).toMatchObject({ hobbies: [], smoke: null });
});

test('an invitation that arrives while the list loads stays in it', async () => {
  const { world } = server;
  const isListed = ({ receivedInvitations }: ReturnType<typeof layla.getState>) =>
    receivedInvitations.data?.some(({ from }) => from?.uuid === man.uuid);
  // Without an earlier invitation between the two, the check below can't pass on a row that was
  // there before.
  const man = [...world.members.values()].find(
    (one) => one.entity === 1 && one.active && !world.invitationBetween(one.uuid, uuid),
  )!;
  const load = hold('response', 'get', '/invitation/list');
  layla.dispatch(layla.library.getReceivedInvitations());
  await load.held();
  invite(world, man, world.member(uuid)!, {});
  await layla.until(isListed);
  // This answer was made before the invitation existed; taken as the whole list, it would drop the
  // new row.
  await load.release();
  expect(isListed(layla.getState())).toBe(true);
});

test('a list that was asked for before something left it does not bring it back', async () => {
  const { getReceivedInvitations, updateContactRequest, getMyPictures, deletePicture } =
    layla.library;
  await layla.until(({ receivedInvitations }) => receivedInvitations.data?.length);
  const [invitation] = layla.getState().receivedInvitations.data!;
  const invitations = hold('response', 'get', '/invitation/list');
  layla.dispatch(getReceivedInvitations());
  await invitations.held();
  layla.dispatch(updateContactRequest(invitation, 2));
  await layla.until((state) => state.updateContactRequests.success);
  // The late answer still has the invitation in it, as it was written before the update.
  await invitations.release();
  const { data } = layla.getState().receivedInvitations;
  expect(data?.map(({ id }) => id)).not.toContain(invitation.id);

  await layla.until(({ monprofil }) => monprofil.arePhotosKnown);
  const [photo, ...others] = layla.getState().monprofil.photos;
  const photos = hold('response', 'get', `/photos/${uuid}`);
  layla.dispatch(getMyPictures(uuid));
  await photos.held();
  layla.dispatch(deletePicture(photo.id!));
  await layla.until(({ deletedPicture }) => deletedPicture.data === photo.id);
  // Again the answer is older than the deletion and still names the photo.
  await photos.release();
  expect(layla.getState().monprofil.photos).toHaveLength(others.length);
});

test('whoever sends a request hears how that very one ended, also when the member has left', async () => {
  const { updateMyProfil, onOutcome, resetMemberData } = layla.library;
  const send = (params: Parameters<typeof updateMyProfil>[1]) => {
    const action = updateMyProfil(uuid, params);
    const outcome = new Promise((resolve) => onOutcome(action, resolve));
    layla.dispatch(action);
    return outcome;
  };
  // With no boosts left the first save is refused, while the second, sent right behind it,
  // succeeds. Each sender must hear its own result: some message for the one, '' for the other.
  server.world.member(uuid)!.boostsLeft = 0;
  const [refused, taken] = [send({ account: { mise_avant: 1 } }), send({ me: { smoke: 0 } })];
  expect([await refused, await taken]).toEqual([expect.stringMatching(/./), '']);

  // The first save's answer is held, so both are still open when the member's data goes. Neither
  // sender may be left waiting, so both hear an error.
  const last = hold('response', 'put', `/profile/${uuid}`);
  const lost = [send({ me: { smoke: 1 } }), send({ me: { smoke: 2 } })];
  await last.held();
  layla.dispatch(resetMemberData());
  expect(await Promise.all(lost)).toEqual(['error_try_again', 'error_try_again']);
  await last.release();
});

test('a waiting save is not sent for a member who has left', async () => {
  const first = hold('response', 'put', `/profile/${uuid}`);
  const save = (smoke: number) =>
    layla.library.updateMyProfile({ uuid, params: { me: { smoke } } });
  // The second save waits for the first. When the member leaves in between, it is dropped: the
  // server keeps 4 and never gets 5, and the promise of the dropped save still settles.
  const saves = Promise.all([save(4), save(5)]);
  await first.held();
  await layla.library.resetLocalStorage();
  await first.release();
  await saves;
  expect(server.world.member(uuid)?.me.smoke).toBe(4);
});
