import { startServer, type RunningServer } from '../../../local-server/start';
import { answer, invite } from '../../../local-server/world/inviting';
import { InvitationStatus } from '../../../local-server/world/records';
import { startApp, type MemberApp } from '../testing/member-app';

// A phone's own FormData reads files; here a file has to bring its bytes.
jest.mock('@/platform/upload', () => ({
  toFormPart: async ({ name, type }: { name: string; type: string }) =>
    new File(['bytes of a photo'], name, { type }),
}));
const mockDelete = jest.fn();
jest.mock('@/platform/files', () => ({ files: { deleteCopy: (uri: string) => mockDelete(uri) } }));

let server: RunningServer;
let adam: MemberApp;
let layla: MemberApp;
let adamId: number;
let laylaId: number;
let threadId: number;
const apps: MemberApp[] = [];

const start = (device: string) => {
  const app = startApp(server, device);
  apps.push(app);
  return app;
};
const last = (app: MemberApp, partner: number) => app.chatWith(partner).at(-1);
const threadOf = (app: MemberApp, partner: number) =>
  app.getState().messages.data.find(({ user }) => user.uuid === partner);

beforeAll(async () => {
  server = await startServer();
  [adam, layla] = [start('adam'), start('layla')];
  [adamId, laylaId] = await Promise.all([adam.signIn('adam'), layla.signIn('layla')]);
  threadId = threadOf(adam, laylaId)!.id;
});
afterAll(async () => {
  await Promise.all(apps.map((app) => app.stop()));
  await server.close();
});

test('typing, a message, the read mark and a reaction reach the other side', async () => {
  const { library } = adam;
  adam.dispatch(library.typingMessageXmpp(threadId, laylaId, true, true));
  await layla.until(({ messageDetail }) => messageDetail.typing?.state);
  expect(layla.getState().messageDetail.typing).toMatchObject({ uuid_from: adamId, isVoice: true });

  adam.dispatch(library.sendMessageXmpp(threadId, laylaId, 'Salam'));
  await layla.until(() => last(layla, adamId)?.body === 'Salam');
  expect(layla.getState().xmppNotification).toMatchObject({ notification: { body: 'Salam' } });

  layla.dispatch(library.seenMessageXmpp(threadId, adamId));
  await adam.until(() => last(adam, laylaId)?.isRead);
  expect(threadOf(layla, adamId)).toMatchObject({ isRead: true, unreadMessage: 0 });

  const parent_uuid = last(layla, adamId)?.options?.uuid;
  layla.dispatch(library.sendMessageXmpp(threadId, adamId, '', { feeling: 'love', parent_uuid }));
  await adam.until(() => last(adam, laylaId)?.options?.feeling === 'love');
  expect(last(adam, laylaId)?.body).toBe('Salam');
});

test('what the member writes on one device shows on the other', async () => {
  const tablet = start('tablet');
  await tablet.signIn('adam');
  tablet.dispatch(tablet.library.sendMessageXmpp(threadId, laylaId, 'From the tablet'));
  await adam.until(() => last(adam, laylaId)?.body === 'From the tablet');
  expect(last(adam, laylaId)).toMatchObject({ from: adamId, to: laylaId });
  expect(threadOf(adam, laylaId)).toMatchObject({ subject: 'From the tablet', isRead: true });
  expect(adam.getState().xmppNotification.notification).not.toMatchObject({
    body: 'From the tablet',
  });
  await tablet.stop();
});

test('an invitation and its answer arrive at once, and open the conversation', async () => {
  const yusuf = start('yusuf');
  const yusufId = await yusuf.signIn('yusuf');
  const { world } = server;
  world.invitations.splice(0);
  const { library } = yusuf;
  const [woman, another, lateOne] = [...world.members.values()].filter(
    ({ uuid, entity, active }) => entity === 2 && active && !world.threadBetween(uuid, yusufId),
  );
  yusuf.dispatch(library.getReceivedInvitations({ filter: 'accepted' }));
  await yusuf.until(({ receivedInvitations }) => receivedInvitations.data);
  yusuf.dispatch(library.requestContact(woman.uuid, 'Salam', 'search'));
  await yusuf.until(() => world.invitationBetween(yusufId, woman.uuid));
  const invitation = world.invitationBetween(yusufId, woman.uuid)!;
  answer(world, invitation, world.member(yusufId)!, woman, InvitationStatus.accepted);
  await yusuf.until(() => threadOf(yusuf, woman.uuid));
  expect(threadOf(yusuf, woman.uuid)).toMatchObject({ id: invitation.threadId, isRead: true });
  expect(yusuf.getState().highlightedInvitations.data?.[0]).toMatchObject({
    from: { uuid: woman.uuid },
  });

  // Whoever accepts what he asked long ago isn't among those whom he has invited last.
  const man = world.member(yusufId)!;
  const old = world.addInvitation(man, lateOne, { createdAt: new Date(0) });
  answer(world, old, man, lateOne, InvitationStatus.accepted);
  await yusuf.until(() => threadOf(yusuf, lateOne.uuid));
  const invited = yusuf.getState().sentInvitations.data ?? [];
  expect(invited.map(({ from }) => from?.uuid)).toEqual([woman.uuid]);

  // She asks him, which is none of those that the list is narrowed to.
  invite(world, another, world.member(yusufId)!, {});
  await yusuf.until(() => threadOf(yusuf, another.uuid));
  const listed = yusuf.getState().receivedInvitations.data ?? [];
  expect(listed.map(({ from }) => from?.uuid)).toEqual([lateOne.uuid, woman.uuid]);
});

test('a message that the server refuses goes, and the conversation says why', async () => {
  adam.dispatch(adam.library.getCanSendMessage(laylaId));
  await adam.until((state) => adam.library.selectCanSend(state, laylaId).utcNow);
  // As if the news of it hadn't come yet.
  server.world.blocked.set(laylaId, new Map([[adamId, new Date()]]));
  adam.dispatch(adam.library.sendMessageXmpp(threadId, laylaId, 'Refused'));
  expect(last(adam, laylaId)?.body).toBe('Refused');
  await adam.until(() => last(adam, laylaId)?.body !== 'Refused');
  await adam.until((state) => !adam.library.selectCanSend(state, laylaId).can);
  expect(adam.library.selectCanSend(adam.getState(), 1).can).toBe(true);
  server.world.blocked.clear();
});

test('a view-once photo is seen once, for its seconds, and its sender learns of it', async () => {
  const { library } = adam;
  const ephemeral = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
  adam.dispatch(library.sendMessage(threadId, laylaId, '', { ephemeral, ephemeral_delay: 1 }));
  adam.dispatch(library.sendMessageXmpp(threadId, laylaId, 'Do you like it?'));
  expect(adam.chatWith(laylaId).at(-2)?.options).toMatchObject({ ephemeral: 'loading' });
  await layla.until(() => last(layla, adamId)?.body === 'Do you like it?');
  const photo = layla.chatWith(adamId).at(-2);
  expect(photo?.options).toMatchObject({ ephemeral_delay: 1, read: false });

  const id = photo!.options!.ephemeral!;
  layla.dispatch(library.openEphemeralPicture(threadId, adamId, id, id, 1, 'now'));
  await layla.until(({ ephemeralPicture }) => ephemeralPicture.data);
  expect(layla.getState().ephemeralPicture.data?.content).toBe(
    `data:image/jpeg;base64,${btoa('bytes of a photo')}`,
  );
  layla.dispatch(library.setTimerEphemeralPicture());
  await adam.until(() => adam.chatWith(laylaId).at(-2)?.options?.read);
  expect(layla.getState().ephemeralPicture.open).toBe(true);
  await layla.until(({ ephemeralPicture }) => !ephemeralPicture.open);
});

test('a voice leaves the phone once the server has it', async () => {
  const voice = { uri: 'file:///voice.m4a', name: 'voice.m4a', type: 'audio/mp4' };
  const input = { to: laylaId, thread_id: threadId, voice, voice_length: '00:02', meters: [] };
  adam.dispatch(adam.library.sendVoiceMessage(input));
  expect(mockDelete).not.toHaveBeenCalledWith(voice.uri);
  await layla.until(() => last(layla, adamId)?.options?.voice_uuid);
  await adam.until(() => !last(adam, laylaId)?.options?.sending);
  expect(mockDelete).toHaveBeenCalledWith(voice.uri);
});

test('a view-once photo that is lost on its way counts as seen', async () => {
  const { library } = layla;
  const ephemeral = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
  adam.dispatch(adam.library.sendMessage(threadId, laylaId, '', { ephemeral, ephemeral_delay: 1 }));
  const photo = () => last(layla, adamId)?.options;
  await layla.until(() => photo()?.ephemeral && !photo()?.read);
  layla.dispatch(library.enterChat(threadId, adamId));
  await layla.until(({ cache }) => cache.precacheMessageDetail[adamId].isWhole);
  layla.dispatch(library.leaveChat(adamId));

  const { response } = library.http.interceptors;
  const cut = response.use((answer) => {
    if (answer.config.url?.includes('/ephemeral/')) throw new Error('Network Error');
    return answer;
  });
  const id = photo()!.ephemeral!;
  layla.dispatch(library.openEphemeralPicture(threadId, adamId, id, id, 1, 'now'));
  await layla.until(({ ephemeralPicture }) => ephemeralPicture.error);
  response.eject(cut);
  layla.dispatch(library.closeEphemeralPicture());
  expect(photo()?.read).toBeFalsy();
  layla.dispatch(library.enterChat(threadId, adamId));
  await layla.until(() => photo()?.read);
  layla.dispatch(library.leaveChat(adamId));
});

test('who enters a chat again sees that the partner has left meanwhile', async () => {
  server.world.members.get(adamId)!.lastSeen = new Date(0);
  layla.dispatch(layla.library.enterChat(threadId, adamId));
  await layla.until(() => threadOf(layla, adamId)?.user.online === 0);
  expect(layla.getState().cache.precacheMessageDetail[adamId].you?.online).toBe(0);
  layla.dispatch(layla.library.leaveChat(adamId));
});

test('a GIF arrives though nobody has its images', async () => {
  adam.dispatch(adam.library.sendMessageXmpp(threadId, laylaId, '', { giphy: 'gone' }));
  await layla.until(() => last(layla, adamId)?.options?.giphy === 'gone');
});

test('deleted conversations no longer count as unread', async () => {
  const { library } = layla;
  const threads = layla.getState().messages.data.slice(0, 2);
  const ids = threads.map(({ id, user }) => ({ id: String(id), uuid: String(user.uuid) }));
  const threadIds = threads.map(({ id }) => id);
  const data = { message: 2, threadIds };
  const reported = jest.fn();
  layla.listen('deleteMessagesSuccess', reported);
  layla.dispatch(library.statisticResults.success({ data }));
  layla.dispatch(library.deleteMessages(ids));
  await layla.until(({ showMessage }) => showMessage.message === 'success_thread_removed');
  expect(layla.getState().statistic.statistic).toMatchObject({ message: 0, threadIds: [] });
  expect(layla.getState().messages.data).not.toEqual(expect.arrayContaining([threads[0]]));
  expect(reported).toHaveBeenCalledWith({ success: true, ids });
});

test('a deleted conversation is back when its partner writes in it', async () => {
  const { library } = layla;
  layla.dispatch(library.deleteMessages([{ id: String(threadId), uuid: String(adamId) }]));
  await layla.until(() => !threadOf(layla, adamId));
  await layla.settle();
  for (const text of ['Salam again', 'Are you there?'])
    adam.dispatch(adam.library.sendMessageXmpp(threadId, laylaId, text));
  await layla.until(() => last(layla, adamId)?.body === 'Are you there?');
  expect(layla.getState().messages.data[0]).toMatchObject({ id: threadId, unreadMessage: 2 });
  expect(layla.chatWith(adamId).map(({ body }) => body)).toEqual(['Salam again', 'Are you there?']);
});
