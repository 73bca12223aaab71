/** @jest-environment node */
import axios from 'axios';
import { connect as connectSocket } from 'node:net';

import { createElement as xml } from 'ltx';
import sharp from 'sharp';

import { NS } from './chat/namespaces';
import { startServer, testAccounts, type RunningServer } from './start';
import { ChatDevice, jsonOf, MemberClient } from './testing/member-client';
import type {
  ChatRightsReply,
  InvitationsReply,
  InvitedReply,
  ProfileReply,
  SentReply,
  SessionReply,
  StatisticsReply,
  ThreadReply,
  ThreadsReply,
  UsersReply,
} from './types';
import { InvitationStatus } from './world/records';

/**
 * Replaced before each test together with the three members, so a change that one test makes to
 * the world doesn't carry over to the next.
 */
let server: RunningServer;
let adam: MemberClient;
let layla: MemberClient;
let sara: MemberClient;
/**
 * The chat connections a test opened through connect(), kept so that afterEach can close them.
 */
const devices: ChatDevice[] = [];

/**
 * Without a resource the device takes the default of ChatDevice. Tests with two devices of one
 * member name them, so that the chat server can tell them apart.
 */
const connect = async (member: MemberClient, resource?: string) => {
  const device = await ChatDevice.connect(server.url, member.uuid, member.chatPassword, resource);
  devices.push(device);
  return device;
};

beforeEach(async () => {
  server = await startServer();
  // Promise.all keeps the order of its input, so the names must stand in the same order as the
  // variables they fill.
  [adam, layla, sara] = await Promise.all(
    (['adam', 'layla', 'sara'] as const).map((name) => MemberClient.signIn(server.url, name)),
  );
});
afterEach(async () => {
  // splice(0) empties the list while handing over its devices, so the next test starts with none.
  // They close before the server does.
  devices.splice(0).forEach((device) => device.close());
  await server.close();
});

test('a session is checked, renewed with a moment of grace, and ended', async () => {
  // Keeps Adam's real puk and changes just the token, which shows that the puk alone opens
  // nothing.
  const stranger = new MemberClient(server.url, { ...adam.session, token: 'a'.repeat(64) });
  expect(await stranger.get('/v4/account/statistic')).toEqual({
    status: 401,
    body: { errors: [{ message: 'invalid_token', name: 'ERROR_401' }] },
  });

  const renewal = await adam.get<SessionReply>('/v4/gate/resettoken');
  const renewed = new MemberClient(server.url, renewal.body.CONTENT);
  expect(renewed.session.token).not.toBe(adam.session.token);
  // The grace holds for REST requests: the old token still works there after the renewal, while
  // the next line shows that the chat already refuses it.
  expect((await adam.get('/v4/account/statistic')).status).toBe(200);
  await expect(connect(adam)).rejects.toThrow('not-authorized');
  await connect(renewed);

  await renewed.get('/v4/gate/logout');
  expect((await renewed.get('/v4/account/statistic')).status).toBe(401);
});

test('a change of the profile is there at the next load, for others too', async () => {
  // Fields go out as a form, so 181 and 12 travel as text. The check below expects numbers again,
  // with the height wrapped as { actual: 181 } and the indexed hobbies gathered in one list.
  await adam.put(`/v4/profile/${adam.uuid}`, {
    'me[tall]': 181,
    'me[hobbies][0]': 12,
    'me[hobbies][1]': 4,
    'me[summary]': 'Hello',
  });
  const { body } = await layla.get<ProfileReply>(`/v4/profile/${adam.uuid}`);
  expect(body.CONTENT.PROFIL.me).toMatchObject({
    tall: { actual: 181 },
    hobbies: [12, 4],
    summary: 'Hello',
  });
  // Signed in isn't enough: a profile can be written by its own member alone.
  expect((await layla.put(`/v4/profile/${adam.uuid}`)).status).toBe(403);
});

test('an invitation reaches the other member, and the answer comes back', async () => {
  // Both phones connect before the invitation is sent, because the test reads the notices as they
  // are pushed.
  const [adamsPhone, sarasPhone] = await Promise.all([connect(adam), connect(sara)]);
  const { body: sent } = await adam.post<InvitedReply>('/v4/invitation/like/', {
    id_to: sara.uuid,
    message: 'Salam',
  });
  const id = sent.success.data.contactRequestId;
  expect(jsonOf(await sarasPhone.next())).toMatchObject({
    type: 'contact_request',
    sub_type: 'requested',
    contact_request_id: id,
    profile_from: { uuid: adam.uuid },
  });
  // The same invitation must also be found over REST, under the id that the push announced.
  const received = await sara.get<InvitationsReply>('/v4/invitation/list?type=receipt');
  expect(received.body.CONTENT.REQUESTS[0]).toMatchObject({ id, message: 'Salam', initBy: 1 });

  // Nobody accepts their own invitation.
  const own = await adam.put(`/v4/invitation/state/${id}/1`);
  expect(own.body).toMatchObject({ CONTENT: { isSet: false } });
  await sara.put(`/v4/invitation/state/${id}/1`);
  const answer = jsonOf(await adamsPhone.next());
  expect(answer).toMatchObject({ sub_type: 'accepted', id_from: sara.uuid });

  // The thread's id is taken from the pushed answer. Accepting has turned the words of the
  // invitation into the first message, with Adam as its sender.
  const thread = await adam.get<ThreadReply>(`/v4/thread/${String(answer.id_thread)}/${sara.uuid}`);
  expect(thread.body.CONTENT.message[0]).toMatchObject({ body: 'Salam', FROM: adam.uuid });
});

test('an invitation that is answered with a heart and a few words brings both their words', async () => {
  await adam.post('/v4/invitation/like/', { id_to: sara.uuid, message: 'His' });
  // Connects after the first invitation, so that the first thing this phone receives is Sara's
  // acceptance and the second her message.
  const adamsPhone = await connect(adam);
  // A like towards somebody whose invitation is waiting counts as accepting it, so no second
  // invitation is opened.
  const { body } = await sara.post<InvitedReply>('/v4/invitation/like/', {
    id_to: adam.uuid,
    message: 'Hers',
  });
  const { threadId, requestedContact, message } = body.success.data;
  expect([requestedContact, message]).toEqual(['accepted', 'Hers']);
  expect(jsonOf(await adamsPhone.next())).toMatchObject({ sub_type: 'accepted' });
  expect(jsonOf(await adamsPhone.next())).toMatchObject({ type: 'message', body: 'Hers' });
  const thread = await adam.get<ThreadReply>(`/v4/thread/${threadId}/${sara.uuid}`);
  // The newest message comes first: her answer, then the words he had invited with.
  expect(thread.body.CONTENT.message.map((one) => one.body)).toEqual(['Hers', 'His']);
});

test('a message reaches every device of both members and is stored once', async () => {
  const [phone, tablet, other] = await Promise.all([
    connect(adam, 'phone'),
    connect(adam, 'tablet'),
    connect(layla),
  ]);
  const unreadThreads = async () =>
    (await layla.get<StatisticsReply>('/v4/account/statistic')).body.CONTENT.STATISTICS.threadIds;
  const message = { type: 'message', body: 'Hi', id_from: '2002', options: { uuid: 'm1' } };
  // Sent twice with the same options.uuid, as a device does that doesn't know whether its first
  // attempt arrived.
  phone.say(layla.uuid, message);
  phone.say(layla.uuid, message);

  const received = await other.next();
  expect(received.attrs.from).toBe(`${adam.uuid}@localhost/phone`);
  expect(jsonOf(received)).toMatchObject({ body: 'Hi', id_from: String(adam.uuid) });
  // The sender's other device gets a carbon copy, which jsonOf() unwraps.
  expect(jsonOf(await tablet.next())).toMatchObject({ body: 'Hi', id_to: layla.uuid });
  // Waits for the second delivery too. Without it the store could be checked before the repeated
  // message was handled, and the count of one would prove nothing.
  await other.next();

  // Must be read before the thread is loaded, since loading it marks it as read: the id is in this
  // list and gone from the one fetched afterwards.
  const unread = await unreadThreads();
  const { body } = await layla.get<ThreadReply>(`/v4/thread/0/${adam.uuid}?start=0&size=20`);
  expect(body.CONTENT.message.filter(({ options }) => options.uuid === 'm1')).toHaveLength(1);
  const { id } = body.CONTENT.thread;
  expect(unread).toContain(id);
  expect(await unreadThreads()).not.toContain(id);
});

test('an agreement about calls heads the list until the next message', async () => {
  // Takes the first thread of Adam's list. A callState of null gives a status of undefined, which
  // is what the last check expects.
  const newest = async () => {
    const { body } = await adam.get<ThreadsReply>('/v4/thread/list?start=0');
    const [{ WITH, callState }] = body.CONTENT.threads;
    return { uuid: WITH.uuid, status: callState?.status };
  };
  // Adam asks with state 0 and Layla agrees with state 1; each names the other in the path.
  await adam.post(`/v4/call/verify/${layla.uuid}`, { state: '0' });
  await layla.post(`/v4/call/verify/${adam.uuid}`, { state: '1' });
  expect(await newest()).toEqual({ uuid: layla.uuid, status: 'accepted' });
  await layla.post(`/v4/message/0/${adam.uuid}`, { body: 'Call me' });
  expect(await newest()).toEqual({ uuid: layla.uuid, status: undefined });
});

test('ten first messages at once open one conversation', async () => {
  const [man, woman] = [adam, sara].map(({ uuid }) => server.world.members.get(uuid)!);
  const message = (body: number) => adam.post<SentReply>(`/v4/message/0/${sara.uuid}`, { body });
  // Without a connection between the two, writing is refused. This also shows that the invitation
  // added next is what opens the way.
  expect((await message(0)).status).toBe(403);
  // They may write to each other and haven't yet.
  server.world.addInvitation(man, woman, { status: InvitationStatus.accepted });
  // All ten requests start without waiting for one another, so several may find no thread yet. Ten
  // replies with the same thread id leave a set of size 1; a second conversation would make it 2.
  const replies = await Promise.all(Array.from({ length: 10 }, (_, index) => message(index)));
  expect(new Set(replies.map(({ body }) => body.CONTENT.thread.id)).size).toBe(1);
});

test('nobody gives orders, publishes events or writes to strangers through the chat', async () => {
  const [adamsPhone, laylasPhone, sarasPhone] = await Promise.all(
    [adam, layla, sara].map((member) => connect(member)),
  );
  adamsPhone.say(layla.uuid, { type: 'force_logout' });
  adamsPhone.say(layla.uuid, { type: 'reset_token', options: {} });
  adamsPhone.send(
    xml('message', { to: `${layla.uuid}@localhost` }, xml('event', { xmlns: NS.events })),
  );
  adamsPhone.say(sara.uuid, { type: 'message', body: 'We never met' });
  for (let refusals = 0; refusals < 3; refusals++) {
    expect((await adamsPhone.next()).attrs.type).toBe('error');
  }
  // In this namespace a "sent" element marks a copy of a member's own message. Passed on, it could
  // make Layla's device take the content for something she wrote herself.
  const forged = xml('sent', { xmlns: NS.carbons });
  const message = { type: 'message', body: 'True', options: { uuid: 'm2', reveal_photo: 'on' } };
  adamsPhone.say(layla.uuid, message, forged);

  // next() hands out the oldest stanza first, so if one of the earlier orders or events had been
  // let through, it would turn up here in place of "True".
  const received = await laylasPhone.next();
  expect(jsonOf(received)).toMatchObject({ body: 'True', options: { uuid: 'm2' } });
  expect(received.getChild('sent')).toBeUndefined();
  expect(jsonOf(received).options).not.toHaveProperty('reveal_photo');
  // Checked last, when a later message from the same phone has already been delivered.
  expect(sarasPhone.received).toEqual([]);
});

test('neither a broken upgrade nor a bottomless message harms it', async () => {
  // A raw socket is needed because the Host "a b" makes no valid URL, and an ordinary client
  // wouldn't send it.
  const socket = connectSocket(server.port, '127.0.0.1');
  socket.end(
    'GET /xmpp-websocket HTTP/1.1\r\nHost: a b\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n',
  );
  // Either a clean end or a reset will do, hence the empty error listener. resume() discards
  // incoming data, without which the close event might not come.
  await new Promise((resolve) =>
    socket
      .on('close', resolve)
      .on('error', () => {})
      .resume(),
  );

  const phone = await connect(adam);
  // Valid JSON, 20,000 arrays deep. With some 40,000 characters it stays far below the 256 KiB
  // allowed for a frame, so it reaches the handling of messages instead of being refused for its
  // size.
  const deep = `{"type":"message","parent_message":${'['.repeat(20_000)}${']'.repeat(20_000)}}`;
  phone.send(
    xml('message', { type: 'chat', to: `${layla.uuid}@localhost` }, xml('body', null, deep)),
  );
  expect((await phone.next()).attrs.type).toBe('error');
  // An ordinary request afterwards shows that the server is still running.
  expect((await layla.get(`/v4/thread/0/${adam.uuid}`)).status).toBe(200);
});

test('a blocked member disappears on both sides', async () => {
  const laylasPhone = await connect(layla);
  const { body } = await adam.post<{ META: { uuid: number } }>(`/v4/blacklist/ban/${layla.uuid}`);
  expect(body.META.uuid).toBe(layla.uuid);
  const notice = jsonOf(await laylasPhone.next());
  expect(notice).toMatchObject({ type: 'invisible_profile', id_from: adam.uuid });
  // A large page, so that Adam's absence isn't simply due to the list being cut short.
  const seen = await layla.get<UsersReply>('/v4/users/recommend?size=500');
  expect(seen.body.CONTENT.USERS.map(({ uuid }) => uuid)).not.toContain(adam.uuid);
  // Writing to the one who blocked her brings two stanzas in this order: a hint to refresh the
  // thread, then the error.
  laylasPhone.say(adam.uuid, { type: 'message', body: 'Why?' });
  expect(jsonOf(await laylasPhone.next()).type).toBe('refresh_thread');
  expect((await laylasPhone.next()).attrs.type).toBe('error');
});

test('an ended connection keeps two members apart, and lifts no block', async () => {
  await adam.post(`/v4/profile/revert/${layla.uuid}`);
  const rights = await layla.get<ChatRightsReply>(`/v3/canXmpp/${adam.uuid}`);
  // Chat is off although nobody is blocked, which keeps an ended connection distinct from a block.
  expect(rights.body.xmpp).toMatchObject({ can: false, blocked_me: false });
  const own = await layla.get<ProfileReply>(`/v4/profile/${layla.uuid}`);
  expect(own.body.CONTENT.VISIBILITY).toMatchObject({ revert_profiles: [adam.uuid] });

  // The order matters: the block comes first, so that ending the connection has something it could
  // wrongly lift.
  await adam.post(`/v4/blacklist/ban/${sara.uuid}`);
  await adam.post(`/v4/profile/revert/${sara.uuid}`);
  expect(server.world.hasBlocked(adam.uuid, sara.uuid)).toBe(true);
});

test('the address of a blurred photo does not lead to the clear one', async () => {
  const create = { width: 40, height: 40, channels: 3, background: 'teal' } as const;
  const photo = { id: 900_000, state: 'APPROVED', data: await sharp({ create }).png().toBuffer() };
  // Her only photo is now one that others may see just blurred, whatever the seed gave her.
  Object.assign(server.world.member(sara.uuid)!, { photoPrivate: true, photos: [photo] });
  const thumbnailFor = async (viewer: MemberClient) =>
    (await viewer.get<ProfileReply>(`/v4/profile/${sara.uuid}`)).body.CONTENT.USER.thumbnail;
  const [blurred, clear] = [await thumbnailFor(adam), await thumbnailFor(sara)];
  // With validateStatus null axios resolves for every status, so a 404 can be compared instead of
  // being thrown.
  const statusOf = async (url: string) => (await axios.get(url, { validateStatus: null })).status;
  expect([await statusOf(blurred), await statusOf(clear)]).toEqual([200, 200]);
  for (const guess of ['.png', '/face.png', '/whole.png', '/0/face.png']) {
    // If the address didn't contain "/blurred-face.png", replace() would change nothing and the
    // 200 from above would fail the test, so the form of the address is checked as well.
    expect(await statusOf(blurred.replace('/blurred-face.png', guess))).toBe(404);
  }
});

test('a city is found as people type it', async () => {
  // Lower case, no accent and a space for the hyphen must still find the city.
  const { body } = await adam.get('/v4/atlas/FR/cities?input=saint etienne');
  expect(JSON.stringify(body)).toContain('"Saint-Étienne"');
});

test('a new password ends the other sessions, and this one lasts', async () => {
  // A second session of the same account, opened before the change so that there is one to end.
  const other = await MemberClient.signIn(server.url, 'adam');
  await adam.post('/v4/account/password', {
    passwd: testAccounts.adam.password,
    new_data: 'changed-1',
  });
  expect((await other.get('/v4/preferences')).status).toBe(401);
  expect(server.world.sessions.findCurrent(adam.uuid, adam.chatPassword)).toBeDefined();
});

test('the profile tells how the member signed in', async () => {
  // The profile is read below through the session from beforeEach, not through the one that this
  // login opens.
  const { phone, password } = server.world.member(adam.uuid)!;
  await adam.post('/v4/gate/login', { login: phone, password });
  const { body } = await adam.get<ProfileReply>(`/v4/profile/${adam.uuid}`);
  expect(body.CONTENT.VISIBILITY).toMatchObject({ connect_by: 'phone' });
});

test('the same world at each start', async () => {
  const again = await startServer();
  const same = await MemberClient.signIn(again.url, 'adam');
  const people = async (member: MemberClient) =>
    (await member.get<UsersReply>('/v4/users/recommend?size=30')).body.CONTENT.USERS.map(
      ({ uuid, name, age, city, matchPercentage }) => [uuid, name, age, city, matchPercentage],
    );
  // Compares the order of the members as well as their details.
  expect(await people(same)).toEqual(await people(adam));
  // afterEach knows only the shared server, so this one is closed here.
  await again.close();
});

test('a face check without a picture verifies nobody', async () => {
  // Set to false first, so that the check below doesn't depend on the seed.
  const member = Object.assign(server.world.member(adam.uuid)!, { faceVerified: false });
  const { status } = await adam.post('/v3/face-verify', { files: 'me.jpg', is_blink: 1 });
  expect([status, member.faceVerified]).toEqual([400, false]);
});
