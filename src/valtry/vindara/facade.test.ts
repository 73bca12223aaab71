/*
 * Takes the plain request functions of `facade` through whole conversations with a server started
 * for the run, with no store in between. All tests share one client, so two members take turns on
 * it: whoever signed in last is the one that later calls act for. What a sign-in leaves in
 * `stored` tells the tests who that is.
 */
import { startServer, testAccounts, type TestAccount } from '../../../local-server/start';
import type { ContactRequest } from '../invitations/records';
import { connectTo } from '../testing/connect-to';
import { VindaraClient } from './client';
import { facade } from './facade';

const client = connectTo(startServer);
const { stored } = client;

async function signInAs(name: TestAccount) {
  const { login, password } = testAccounts[name];
  await facade.signIn(login, password);
  // The device keeps strings, while answers carry the uuid as a number; without the conversion the
  // comparisons below would fail.
  return Number(stored.get('uuid'));
}

test('two members find, invite and write to each other', async () => {
  // Seeded invitations might already join these two, and then the one found below need not be the
  // one sent here.
  client.server.world.invitations.splice(0);
  const sara = await signInAs('sara');
  const yusuf = await signInAs('yusuf');
  const page = { start: 0, size: 10 };
  const lists = await Promise.all([
    facade.getRecommendUsers(page),
    facade.getAroundMeUsers({ ...page, search: { latitude: 51.5, longitude: -0.12 } }),
    facade.getPerfectMatchUsers(page),
  ]);
  for (const list of lists) expect(list).toHaveProperty('data.0.name', expect.any(String));
  expect(await facade.getProfil({ uuid: sara })).toMatchObject({ uuid: sara, invisible: false });
  // The `&`, `%` and `?` have a meaning in addresses and form bodies, so a slip in encoding would
  // show in the text that comes back.
  const text = 'Salam & 100 % welcome?';
  expect(await facade.requestContact(sara, text, 'search')).toHaveProperty('success');

  await signInAs('sara');
  const received = await facade.getContactRequests();
  const invitation = (received as ContactRequest[]).find(({ from }) => from?.uuid === yusuf);
  expect(invitation).toMatchObject({ message: text });
  const accepted = await facade.updateContactRequest(invitation!.id!, 1);
  const sent = await facade.sendMessage(accepted.threadId, yusuf, text);
  expect(sent).toMatchObject({ body: text, from: sara, to: yusuf, threadId: accepted.threadId });

  await signInAs('yusuf');
  const { messages } = await facade.getMessages({ start: 0 });
  expect(messages[0]).toMatchObject({ id: accepted.threadId, subject: text, user: { uuid: sara } });
  const thread = await facade.getMessageDetail(accepted.threadId, sara);
  expect(thread).toHaveProperty('messages.0.body', text);
});

test('a changed answer is there at the next load, and the device keeps what it needs', async () => {
  const uuid = await signInAs('sara');
  const update = { me: { hobbies: [12, 24], summary: 'Ça va & bien' } };
  expect(await facade.updateMyProfil(uuid, update)).toHaveProperty('utilisateur.uuid', uuid);
  const profile = await facade.getMyProfile(uuid);
  expect(profile.myProfilInfo).toMatchObject({ hobbies: [{ id: 12 }, { id: 24 }] });
  expect(stored.get('name')).toBe(profile.name);
  expect(stored.get('profileScore')).toBe(String(profile.score));
});

test('a key of the request table gives its full address', () => {
  const { buildServerEndpointUri } = VindaraClient.getInstance();
  expect(buildServerEndpointUri('canSend', { all: true }, { uuid: 7 })).toMatchObject({
    method: 'get',
    url: expect.stringMatching(/^http:.+\/v3\/canXmpp\/7\?appversion=[^&]+&all=true$/),
  });
  // Plain objects inherit `constructor`, so a bare lookup in the table would find a function here;
  // only the table's own keys may count.
  expect(buildServerEndpointUri('constructor')).toBeNull();
});
