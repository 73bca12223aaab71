/*
 * Checks how an environment profile is built, repaired, stored and read back. The tests meet in
 * one storage entry, envSet, which is removed before each of them, so a test that stores nothing
 * gets the build's own profile. The sample stage profile is made once on import and keeps its
 * random identifier.
 */
import { remoteConfig } from '@/platform/remote-config';
import { storage } from '@/platform/storage';

import { getStripeAPIPublishableKey } from './service-keys';
import { buildConfiguration } from '@/app/start-up/configuration';
import { checkFieldInObjectConfig, getConfigs, getExperimentID } from './environment';

const stage = getConfigs('stage');
const { uniqueId, ...chatAndLanguage } = stage.Configs;
/** As the developer screen writes it: one setting less than a built-in profile. */
const fromDeveloperScreen = { ...stage, Configs: chatAndLanguage as typeof stage.Configs };

beforeEach(() => storage.removeItem('envSet'));

test('without hosts of its own a build speaks to its one server', () => {
  expect(getConfigs('qa')).toMatchObject({
    mode: 'prod',
    api: { v2: 'http://localhost:8080/v2', v4: 'http://localhost:8080/v4' },
    Configs: { xmppDomain: 'localhost', xmppPort: 8080, xmppProtocol: 'ws', language: 'en' },
  });
});

test('a stored profile in an older shape is brought up to date', async () => {
  // Addresses and chat settings equal the built-in ones, so the whole profile is replaced and gets
  // a new identifier.
  const profile = await checkFieldInObjectConfig(fromDeveloperScreen);
  expect(profile.Configs.uniqueId).toHaveLength(6);
  expect(JSON.parse((await storage.getItem('envSet')) ?? '')).toEqual(profile);
});

test('custom addresses stay, and get what they lack', async () => {
  // One differing address makes the profile custom, so v4 alone is filled in and uniqueId stays
  // absent.
  const { v4, ...api } = { ...stage.api, v2: 'https://mine.test' };
  const profile = await checkFieldInObjectConfig({
    ...fromDeveloperScreen,
    api: api as typeof stage.api,
  });
  expect(profile).toEqual({ ...fromDeveloperScreen, api: { ...api, v4 } });
});

test('what is stored and broken never keeps the app from starting', async () => {
  // The first text doesn't parse, the second lacks both parts, the third lacks Configs and has an
  // empty mode.
  for (const broken of ['no JSON', '{"mode":"stage"}', '{"mode":"","api":{}}']) {
    await storage.setItem('envSet', broken);
    // Configs is left out because each getConfigs call draws another random identifier.
    expect(await buildConfiguration()).toMatchObject({ mode: 'prod', api: getConfigs().api });
  }
});

test('real cards pay only where real members are', async () => {
  expect(await getStripeAPIPublishableKey()).toMatch(/^pk_live_/);
  await storage.setItem('envSet', JSON.stringify(stage));
  expect(await getStripeAPIPublishableKey()).toMatch(/^pk_test_/);
});

// Without a Stage name, stage settles for UnsubTest, while dev has no such fallback and gets the
// empty text.
test.each([
  ['prod', ['UnsubTest', 'UnsubPreprod', 'UnsubProd'], 'UnsubProd'],
  ['stage', ['UnsubProd', 'UnsubTest', 'UnsubStage'], 'UnsubStage'],
  ['stage', ['UnsubProd', 'UnsubTest'], 'UnsubTest'],
  ['dev', ['UnsubProd', 'UnsubTest'], ''],
  ['prod', ['OtherProd'], ''],
])('in %s the experiment among %j is "%s"', async (mode, keys, id) => {
  const values = Object.fromEntries(keys.map((key) => [key, '1']));
  jest.spyOn(remoteConfig, 'getAll').mockResolvedValue(values);
  await storage.setItem('envSet', JSON.stringify(getConfigs(mode)));
  expect(await getExperimentID('Unsub')).toBe(id);
});
