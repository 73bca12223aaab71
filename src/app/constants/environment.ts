/*
 * Works out which servers and chat settings the app talks to. The table of servers is built once
 * on import from the build's settings, with serverAddress filling the gaps, and getConfigs turns
 * one entry into a full profile. A profile chosen on the device lies in storage as JSON under
 * envSet; checkFieldInObjectConfig can renew it, and readEnvironment prefers it to the production
 * one. getExperimentID picks a remote parameter by the mode read that way.
 */
import type { EnvironmentMode, EnvironmentProfile } from '@dmrdev/valtry';
import { getPreferredLocales } from '@/platform/locale';
import { remoteConfig } from '@/platform/remote-config';
import { serverAddress } from '@/platform/server';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { toSpokenLanguage } from '@/app/i18n';

const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export const randomIdentifier = (length = 6) =>
  Array.from({ length }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('');

type Servers = Omit<EnvironmentProfile['api'], 'v3k8s'> & { chat: string | undefined };

/**
 * For v2 and v3 a setting replaces the whole address; for v4 and mobilePayment it replaces the
 * base, and the path is added either way.
 */
const serversOf = (name: 'stage' | 'preprod' | 'prod'): Servers => ({
  v2: settings[`${name}ApiV2` as const] ?? `${serverAddress}/v2`,
  v3: settings[`${name}ApiV3` as const] ?? `${serverAddress}/v3`,
  v4: `${settings[`${name}ApiV4` as const] ?? serverAddress}/v4`,
  mobilePayment: `${settings[`${name}MobilePayment` as const] ?? serverAddress}/mobile-payment`,
  chat: name === 'stage' ? settings.stageChatHost : settings.prodChatHost,
});

const stage = serversOf('stage');

const servers: Record<EnvironmentMode, Servers> = {
  local: {
    ...stage,
    v2: 'http://127.0.0.1:8087',
    v3: 'http://127.0.0.1:8088',
    mobilePayment: 'http://127.0.0.1:8089',
  },
  dev: { ...stage, v4: 'http://127.0.0.1:8089' },
  stage,
  preprod: serversOf('preprod'),
  prod: serversOf('prod'),
};

const CHAT_PORT = 5281;

function chatSettings(host: string | undefined) {
  if (host) {
    // A host of "chat:6000" gives port 6000, a bare "chat" gives 5281.
    const [domain, port = CHAT_PORT] = host.split(':');
    return { xmppDomain: domain, xmppPort: Number(port), xmppProtocol: 'wss' };
  }
  // URL leaves the port empty when it is the scheme's default, hence 443 and 80.
  const { hostname, port, protocol } = new URL(serverAddress);
  return protocol === 'https:'
    ? { xmppDomain: hostname, xmppPort: Number(port || 443), xmppProtocol: 'wss' }
    : { xmppDomain: hostname, xmppPort: Number(port || 80), xmppProtocol: 'ws' };
}

/** The servers of an environment, the real one unless told otherwise. */
export function getConfigs(name: string = 'prod'): EnvironmentProfile {
  // An own-key check, so "qa" and inherited names such as "toString" both end at prod.
  const mode = Object.hasOwn(servers, name) ? (name as EnvironmentMode) : 'prod';
  const { chat, ...api } = servers[mode];
  return {
    api: { ...api, v3k8s: api.v3 },
    Configs: {
      ...chatSettings(chat),
      uniqueId: randomIdentifier(),
      language: toSpokenLanguage(getPreferredLocales()[0]?.language),
    },
    mode,
  };
}

/** Brings a stored profile of an older shape up to date, unless its addresses are custom ones. */
export async function checkFieldInObjectConfig(
  stored: EnvironmentProfile,
): Promise<EnvironmentProfile> {
  const builtIn = getConfigs(stored.mode);
  // Throws where one of the two is missing: without both there is no environment.
  const [hasAddresses, hasSettings] = (['api', 'Configs'] as const).map(
    (part) => Object.keys(stored[part]).length === Object.keys(builtIn[part]).length,
  );
  if (!stored.mode || (hasAddresses && hasSettings)) return stored;

  // The identifier is random and the language follows the device, so neither can tell a built-in
  // profile from a custom one.
  const { uniqueId, language, ...chat } = builtIn.Configs;
  const isBuiltIn =
    Object.entries(builtIn.api).every(([name, url]) => stored.api[name as 'v4'] === url) &&
    Object.entries(chat).every(([name, value]) => stored.Configs[name as 'xmppPort'] === value);
  // A custom profile gets just v4, also where that was empty; its Configs stay as they are.
  const profile = isBuiltIn
    ? builtIn
    : { ...stored, api: { ...stored.api, v4: stored.api.v4 || builtIn.api.v4 } };
  await storage.setItem('envSet', JSON.stringify(profile));
  return profile;
}

/** What a developer chose on this device. A build without their page keeps to its own servers. */
export async function readChosenEnvironment(): Promise<EnvironmentProfile | null> {
  if (settings.developerPage === 'off') return null;
  // An absent or empty entry becomes null; text that isn't JSON makes the promise reject, and
  // readEnvironment passes that on.
  return JSON.parse((await storage.getItem('envSet')) || 'null');
}

export const readEnvironment = async () => (await readChosenEnvironment()) ?? getConfigs();

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The remote parameter of an experiment that is meant for this environment, or the empty text. */
export async function getExperimentID(fragment: string) {
  const keys = Object.keys(await remoteConfig.getAll()).filter((key) => key.includes(fragment));
  const find = (wanted: RegExp) => keys.find((key) => wanted.test(key));
  const { mode } = await readEnvironment();
  // The lookahead drops names with a test marker anywhere, so UnsubTest and UnsubPreprod lose to
  // UnsubProd.
  if (mode === 'prod') return find(/^(?!.*(Test|Staging|Preprod)).*(Live|Prod)/) ?? '';
  // For stage, a name with "Stage" comes first; Test or Staging names count only when there is
  // none.
  return (find(new RegExp(capitalise(mode))) ?? (mode === 'stage' && find(/Test|Staging/))) || '';
}
