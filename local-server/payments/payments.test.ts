/*
 * Plays whole payments over HTTP against one running server, then looks into that server's world
 * to see what the member received. `ask` speaks for yusuf to the app's routes, and `payWithCard`
 * plays the part of the card form. All tests share the server and yusuf, so what one test buys is
 * still his in the next; each pass ordered therefore differs from the one he holds, which would be
 * refused.
 */
import axios from 'axios';

import { readSettings } from '../../build-settings';
import { startServer, type RunningServer } from '../start';
import { MemberClient } from '../testing/member-client';
import { DAY } from '../world/time';

let server: RunningServer;
let yusuf: MemberClient;

beforeAll(async () => {
  server = await startServer();
  yusuf = await MemberClient.signIn(server.url, 'yusuf');
});
afterAll(() => server.close());

type Intent = { id: string; client_secret: string; canceled?: boolean };

async function ask(path: string, fields: Record<string, string>) {
  const { body } = await yusuf.post<{ paymentIntent: Intent }>(`/v4/${path}`, fields);
  return body.paymentIntent;
}

/**
 * Gives the bare HTTP status. The key can be replaced, to see a wrong one refused.
 */
async function payWithCard(
  { id, client_secret }: Intent,
  key = readSettings({}).cardKeyTestSelvane,
) {
  const form = { client_secret, 'payment_method_data[card][number]': '4242424242424242' };
  // `validateStatus` lets refusals come back as a status to compare, where axios would otherwise
  // throw.
  const { status } = await axios.post(
    `${server.url}/v1/payment_intents/${id}/confirm`,
    new URLSearchParams(form),
    { headers: { authorization: `Bearer ${key}` }, validateStatus: () => true },
  );
  return status;
}

test('only an announced payment with the right key and secret gives the pass, once', async () => {
  const member = server.world.member(yusuf.uuid)!;
  // Opened for pass 11 and changed to pass 22 below, so the charge of 79.99 shows that the latest
  // order counts.
  const intent = await ask('payment/create-intent', { pass: '11' });
  const order = { pass: '22', payment_intent_id: intent.id };
  // Refused because no update has announced the payment yet.
  expect(await payWithCard(intent)).toBe(400);
  await ask('payment/update', { ...order, to_confirm: '1' });
  await ask('payment/confirm-card', order);
  await ask('payment/confirm', order);
  // The intent is announced by now, so only the key, and then only the secret, is at fault.
  expect(await payWithCard(intent, 'pk_test_other')).toBe(401);
  expect(await payWithCard({ ...intent, client_secret: `${intent.id}_secret_x` })).toBe(404);
  expect(member.premium).toBe(false);

  expect([await payWithCard(intent), await payWithCard(intent)]).toEqual([200, 400]);
  // The price list puts 5 boosts and 10 super invitations in an elite pass, so 2 and 3 of these do
  // not come from this purchase.
  expect(member).toMatchObject({
    premium: true,
    elite: true,
    boostsLeft: 7,
    superInvitationsLeft: 13,
  });
  expect(server.world.books.chargesOf(member)).toEqual([79.99]);
  expect(await ask('payment/update', { ...order, cancel: 'true' })).not.toHaveProperty('canceled');
});

test('of two devices that are about to pay for a pass, only the first is charged', async () => {
  const intents = [
    await ask('payment/create-intent', { pass: '12' }),
    await ask('payment/create-intent', { pass: '12' }),
  ];
  // Both are announced before either is paid: once pass 12 is held, a further order for it would
  // be refused.
  for (const { id } of intents)
    await ask('payment/update', { pass: '12', payment_intent_id: id, to_confirm: '1' });
  expect([await payWithCard(intents[0]), await payWithCard(intents[1])]).toEqual([200, 400]);
});

// The gift is all that sara has, while adam has a bought pass that outlasts it.
test.each([
  ['sara', false],
  ['adam', true],
] as const)('a day after the gift of a pass, %s still has one: %s', async (account, hasPass) => {
  const client = await MemberClient.signIn(server.url, account);
  const member = server.world.member(client.uuid)!;
  await client.post('/v4/subscribe/check-code', { code: 'GIFT24', confirm: '1' });
  await client.get('/v4/account/all');
  expect(member.premium).toBe(true);
  // The server runs in this process, so it sees the mocked clock too. `finally` restores it even
  // when the request fails, or later tests would run a day ahead.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY);
  await client.get('/v4/account/all').finally(() => clock.mockRestore());
  expect(member.premium).toBe(hasPass);
});

test('a cancelled payment stays so', async () => {
  const intent = await ask('payment/create-intent', { pass: '13' });
  const order = { pass: '13', payment_intent_id: intent.id };
  await ask('payment/update', { ...order, cancel: 'true' });
  // The second update tries to announce the payment again and must leave it cancelled.
  expect((await ask('payment/update', { ...order, to_confirm: '1' })).canceled).toBe(true);
  expect(await payWithCard(intent)).toBe(400);
});

test.each([
  ['back_profile_5', 'secondChancesLeft', 5],
  ['boost_profile_10', 'boostsLeft', 10],
  ['incognito_3', 'incognitoMonths', 3],
  ['super_invitation_25', 'superInvitationsLeft', 25],
] as const)('%s gives what it names', async (product_id, field, count) => {
  const member = server.world.member(yusuf.uuid)!;
  // Earlier tests may have left him some of these, so only the difference counts.
  const before = member[field] ?? 0;
  const intent = await ask('product-payment/create-intent', { product_id });
  const order = { product_id, payment_intent_id: intent.id, to_confirm: '1' };
  await ask('product-payment/update-intent', order);
  await payWithCard(intent);
  expect(member[field]).toBe(before + count);
});

// In turn: no plan 99 exists, TRIAL7 belongs to plan 32 and not 31, plan 11 has no free trial, and
// the last code is unknown.
test.each([
  ['payment/create-intent', { pass: '99' }],
  ['payment/create-intent', { pass: '31', promo_code: 'TRIAL7' }],
  ['subscribe/setup-intent', { offerid: '11' }],
  ['subscribe/check-code', { code: 'ANYTHING' }],
])('%s refuses %j', async (path, fields) => {
  expect((await yusuf.post(`/v4/${path}`, fields)).status).toBe(400);
});
