/*
 * Drives a signed-in member's app against a local server, so the workers, the store and the server
 * are tested together. A test dispatches an action, waits with `until` for a condition on the
 * state, then looks at the store, the chat or the server's own world. App and server are started
 * once and not reset between tests, so the order matters: invitations answered in one test are
 * used up for the next, and later tests read conversations that are already in the store.
 */
import { startServer, type RunningServer } from '../../../local-server/start';
import { answer } from '../../../local-server/world/inviting';
import { InvitationStatus } from '../../../local-server/world/records';
import { InvitationState } from '../invitations/records';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let layla: MemberApp;
let uuid: number;

beforeAll(async () => {
  server = await startServer();
  layla = startApp(server, 'workers');
  // The member's own id is kept because the tests need it to find her threads and invitations in
  // the server's world.
  uuid = await layla.signIn('layla');
});
afterAll(async () => {
  // The app stops before the server closes, so it does not outlive what it talks to.
  await layla.stop();
  await server.close();
});

const withInvitations = async () => {
  layla.dispatch(layla.library.getReceivedInvitations());
  // An empty list does not end the wait, since a length of 0 is falsy; a filled list left by an
  // earlier test ends it at once.
  await layla.until(({ receivedInvitations }) => receivedInvitations.data?.length);
  return layla.getState().receivedInvitations.data ?? [];
};

test('accepting opens the conversation at once, also when several are accepted in a row', async () => {
  const chosen = (await withInvitations()).slice(0, 2);
  const { updateContactRequest } = layla.library;
  // Nothing is awaited between the two dispatches, so the second acceptance can overlap the first;
  // a worker that dropped or cancelled one of them would leave a partner without a conversation.
  chosen.forEach((item) => layla.dispatch(updateContactRequest(item, InvitationState.Accepted)));
  const partners = chosen.map(({ from }) => from?.uuid);
  // A conversation counts only once it has a truthy id, so an entry that is merely listed for the
  // partner is not enough.
  await layla.until(({ messages }) =>
    partners.every((partner) => messages.data.some(({ user, id }) => user.uuid === partner && id)),
  );
  const left = layla.getState().receivedInvitations.data ?? [];
  expect(left.filter(({ from }) => partners.includes(from?.uuid))).toEqual([]);
});

test('whom a woman gives a heart is among her conversations at once', async () => {
  const { library, dispatch, getState } = layla;
  dispatch(library.getRecommendUsers({ start: 0, size: 1 }, true));
  await layla.until(({ recommendUsers }) => recommendUsers.data.length);
  const { uuid: toId = 0 } = getState().recommendUsers.data[0];
  const message = 'Salam, what do you bake?';
  dispatch(library.sendReactionInvitation({ likeType: 'like', sectionKind: '', toId, message }));
  await layla.until(({ messages }) => messages.data.some(({ user }) => user.uuid === toId));
  // The new conversation must stand first in the list, and its opening message, being her own,
  // must not count as unread.
  expect(getState().messages.data[0]).toMatchObject({ subject: message, isRead: true });
});

test('a first message waits until the server has heard of the acceptance', async () => {
  const [item] = await withInvitations();
  const partner = Number(item.from?.uuid);
  const { library, dispatch } = layla;
  // The promise runs its executor synchronously, so the real resolver has replaced this empty
  // function before anything can call it.
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  const { request } = library.http.interceptors;
  const hold = request.use(async (config) => {
    // Only the request that reports the new invitation state is held back; others pass, so a
    // message sent too early would get through and be noticed.
    if (config.url?.includes('invitation/state')) await held;
    return config;
  });
  dispatch(library.updateContactRequest(item, InvitationState.Accepted));
  dispatch(library.sendMessageXmpp(0, partner, 'Salam'));
  // Had it gone out, its answer would have come before this one.
  const other = Number(layla.getState().messages.data[0].user.uuid);
  dispatch(library.getCanSendMessage(other));
  await layla.until(({ messageDetail }) => other in messageDetail.canSend);
  // While the acceptance is held, the chat already shows the message, marked as sending.
  expect(layla.chatWith(partner)).toMatchObject([{ body: 'Salam', options: { sending: true } }]);
  release();
  await layla.until(() => layla.chatWith(partner).every(({ options }) => !options?.sending));
  // The server's thread is checked too, because the app's own chat showed the text before anything
  // was delivered.
  expect(server.world.threadBetween(uuid, partner)?.messages.at(-1)?.body).toBe('Salam');
  // The tests share this HTTP client, so the interceptor must not stay on it.
  request.eject(hold);
});

test('an invitation that was accepted on another device counts as accepted, and not as declined', async () => {
  const [item, declined] = await withInvitations();
  const { world } = server;
  // Both invitations are accepted directly in the server's world, while the app's list still has
  // them open, as if another device had answered.
  for (const { id } of [item, declined]) {
    const known = world.invitations.find((one) => one.id === id)!;
    const [inviter, invited] = [world.member(known.from)!, world.member(uuid)!];
    answer(world, known, inviter, invited, InvitationStatus.accepted);
  }
  layla.dispatch(layla.library.updateContactRequest(item, InvitationState.Accepted));
  await layla.until(({ updateContactRequests }) => !updateContactRequests.isFetching);
  // Accepting what is already accepted ends as a success with no error.
  expect(layla.getState().updateContactRequests).toMatchObject({ success: true, error: '' });

  layla.dispatch(layla.library.updateContactRequest(declined, InvitationState.Refused));
  await layla.until(({ showMessage }) => showMessage.message === 'invitation_already_accepted');
  await layla.until(({ messages }) =>
    messages.data.some(({ user }) => user.uuid === declined.from?.uuid),
  );
  const { updateContactRequests, receivedInvitations, refusedContactRequests } = layla.getState();
  // Refusal was asked for, yet the recorded status is the one the server already had.
  expect(updateContactRequests.status).toBe(InvitationState.Accepted);
  // The declined invitation must be in neither list; a list that was never loaded counts as empty.
  for (const { data } of [receivedInvitations, refusedContactRequests])
    expect(data?.map(({ id }) => id) ?? []).not.toContain(declined.id);
});

test('nobody is shown both as recommended and as a reverse match', async () => {
  const { getRecommendUsers, getReverseMatchUsers } = layla.library;
  const criteria = { start: 0, size: 100 };
  // Reverse matches are loaded both before and after the recommendations, so the rule is checked
  // whichever list arrives last.
  for (const load of [getReverseMatchUsers, getRecommendUsers, getReverseMatchUsers]) {
    layla.dispatch(load(criteria, true));
    await layla.until((state) => !state.reverseMatchUsers.isFetching);
    await layla.until((state) => !state.recommendUsers.isFetching);
    const { recommendUsers, reverseMatchUsers } = layla.getState();
    const recommended = new Set(recommendUsers.data.map((member) => member.uuid));
    expect(reverseMatchUsers.data.filter((member) => recommended.has(member.uuid))).toEqual([]);
  }
  // Without any recommended members the comparison above would pass without proving anything.
  expect(layla.getState().recommendUsers.data.length).toBeGreaterThan(0);
});

test('a conversation is shown although the GIF service is silent', async () => {
  const { id, user } = layla.getState().messages.data[0];
  const thread = server.world.threadBetween(uuid, user.uuid as number)!;
  const gif = { from: user.uuid as number, to: uuid, body: '', options: { giphy: 'gone' } };
  // The message goes straight into the server's thread, so the app learns of it only by loading
  // the conversation.
  server.world.store(thread, gif);
  layla.dispatch(layla.library.getMessageDetail(id, user.uuid as number, 0, true));
  // `isFetching` being false does not by itself show that anything was loaded, hence the check for
  // data as well.
  await layla.until(({ messageDetail }) => messageDetail.data && !messageDetail.isFetching);
  expect(layla.chatWith(user.uuid as number).at(-1)).toMatchObject({ options: { giphy: 'gone' } });
});

test('what may be sent is known for each partner by himself', async () => {
  const [one, other] = layla.getState().messages.data.map(({ user }) => user.uuid as number);
  layla.dispatch(layla.library.getCanSendMessage(one));
  layla.dispatch(layla.library.getCanSendMessage(other));
  // `in` looks for the key and not its value, so a negative answer would end the wait too.
  await layla.until(({ messageDetail: { canSend } }) => one in canSend && other in canSend);
  // The partner asked about first is checked, since a single shared slot would have been
  // overwritten by the second answer.
  expect(layla.getState().messageDetail.canSend[one]).toMatchObject({ can: true, forceApi: false });
});
