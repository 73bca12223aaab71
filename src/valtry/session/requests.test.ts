import { startServer, testAccounts } from '../../../local-server/start';
import { http, type ApiResponse } from '../core/http';
import { closeSession } from '../core/stored-session';
import { getMyProfile } from '../me/requests';
import { connectTo } from '../testing/connect-to';
import { deeplinkSignIn, judgeConnection, renewToken, signIn } from './requests';

const { adam, layla } = testAccounts;
const client = connectTo(startServer);
const { stored } = client;

/** Asks, and holds the answer back until `during` has run. */
async function askEarly<Answer>(ask: () => Promise<Answer>, during: () => unknown) {
  const { response: answers } = http.interceptors;
  const holding = answers.use(async (answer) => {
    answers.eject(holding);
    await during();
    return answer;
  });
  return ask();
}

const nextRefusal = () =>
  new Promise<void>((resolve) => {
    const { response: answers } = http.interceptors;
    const watching = answers.use(undefined, (refusal) => {
      answers.eject(watching);
      resolve();
      throw refusal;
    });
  });

test('a sign-in stores the session', async () => {
  stored.set('paymentAmount', '12');
  const member = await signIn(adam.login, adam.password, '1.0.0', 'android');

  expect(member).toMatchObject({ email: adam.login, entity: 1, premium: true });
  const { uuid, authInformation } = member as { uuid: number; authInformation: object };
  expect(authInformation).toMatchObject({ token: stored.get('token'), puk: stored.get('puk') });
  expect(Object.fromEntries(stored)).toMatchObject({
    uuid: String(uuid),
    email: adam.login,
    entity: '1',
    premium: 'true',
    language: 'en',
    pushOnlineMessage: '1',
  });
  expect(stored.has('paymentAmount')).toBe(false);
});

test('only a sign-in says whose session it is, and by a number', async () => {
  const { uuid: other } = (await signIn(layla.login, layla.password)) as { uuid: number };
  const { uuid } = (await signIn(adam.login, adam.password)) as { uuid: number };
  expect(await getMyProfile(other)).toHaveProperty('uuid', other);
  expect(stored.get('uuid')).toBe(String(uuid));

  stored.clear();
  const { response: answers } = http.interceptors;
  const naming = answers.use((answer) => {
    answers.eject(naming);
    answer.data.CONTENT.USER.uuid = 'none';
    return answer;
  });
  expect(await signIn(adam.login, adam.password)).toHaveProperty('errors');
  expect(stored.size).toBe(0);
});

test('a no is a no as a text, too', async () => {
  const flags = { fraud: '0', showUpdateApp: '0', showRating: '0', connect_by_pseudo: '0' };
  const { response: answers } = http.interceptors;
  const writing = answers.use((answer) => {
    Object.assign(answer.data.CONTENT, flags);
    return answer;
  });
  const signedIn = await signIn(adam.login, adam.password);
  const renewed = await renewToken();
  const verdict = await judgeConnection();
  answers.eject(writing);
  const no = { showUpdateApp: false, showRatingApp: false, connect_by_pseudo: false };
  expect(signedIn).toHaveProperty('authInformation', expect.objectContaining(no));
  expect(renewed).toMatchObject({ fraud: false, showUpdateApp: false });
  expect(verdict).toBe('welcome');
});

test('a refused sign-in tells why and stores nothing', async () => {
  const reply = await signIn(adam.login, 'wrong');
  expect(reply).toHaveProperty('errors.0.message', expect.any(String));
  expect(stored.size).toBe(0);
});

test('a sign-in that a newer one has overtaken stores nothing', async () => {
  const late = await askEarly(
    () => signIn(adam.login, adam.password),
    () => signIn(layla.login, layla.password),
  );
  expect(late).toHaveProperty('errors');
  expect(stored.get('email')).toBe(layla.login);
});

test('of two sign-ins at once the last counts', async () => {
  const [first, last] = await Promise.all([
    signIn(adam.login, adam.password),
    signIn(layla.login, layla.password),
  ]);
  expect(first).toHaveProperty('errors');
  expect(last).toHaveProperty('email', layla.login);
  expect(stored.get('email')).toBe(layla.login);
});

test('a link signs in with the key of its member only', async () => {
  await signIn(adam.login, adam.password);
  const [uuid, puk] = [stored.get('uuid')!, stored.get('puk')!];
  stored.clear();
  expect(await deeplinkSignIn(uuid, `${puk}/../x?`)).toHaveProperty('errors');
  expect(stored.size).toBe(0);
  expect(await deeplinkSignIn(uuid, puk)).toHaveProperty('email', adam.login);
  expect(stored.get('uuid')).toBe(uuid);
});

describe('a renewal', () => {
  beforeEach(() => signIn(layla.login, layla.password));

  test('brings a new token', async () => {
    const before = stored.get('token');
    const { token } = await renewToken();
    expect(token).not.toBe(before);
    expect(stored.get('token')).toBe(token);
  });

  test('is due again as long as its answer has not come', async () => {
    const lost = askEarly(renewToken, () => {
      throw new Error('The answer got lost');
    });
    await expect(lost).rejects.toThrow('lost');
    expect(stored.has('LAST_RENEW_TOKEN')).toBe(false);
    await renewToken();
    expect(stored.has('LAST_RENEW_TOKEN')).toBe(true);
  });

  test('loses neither a request nor the next renewal to its old token', async () => {
    const { uuid, puk, token } = Object.fromEntries(stored);
    const { sessions } = client.server.world;
    let late: Promise<[unknown, ApiResponse]> | undefined;
    await askEarly(renewToken, async () => {
      sessions.close({ uuid: Number(uuid), puk, token, signIn: '' });
      const refused = nextRefusal();
      late = Promise.all([getMyProfile(uuid), renewToken()]);
      // It is there before the new token is stored.
      await refused;
    });
    const [me, next] = (await late)!;
    expect(me).toHaveProperty('uuid', Number(uuid));
    expect(stored.get('token')).toBe(next.token);

    sessions.close({ uuid: Number(uuid), puk, token: stored.get('token')!, signIn: '' });
    await expect(getMyProfile(uuid)).rejects.toHaveProperty('status', 401);
    await expect(renewToken()).rejects.toHaveProperty('response.status', 401);
  });

  test('stores nothing once the member has logged out', async () => {
    const late = askEarly(renewToken, () => {
      closeSession();
      stored.clear();
    });
    await expect(late).rejects.toThrow();
    expect(stored.size).toBe(0);
  });
});
