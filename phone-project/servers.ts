import { SETTINGS, type BuildSettings } from '../build-settings';

const PRODUCTION = [
  'prodApiV2',
  'prodApiV3',
  'prodApiV4',
  'prodMobilePayment',
  'prodChatHost',
  'webUrl',
] as const;

/** A browser can ask the server of its own page; a phone has none. */
export function requireServer(settings: BuildSettings) {
  if (settings.serverUrl) return;
  const missing = PRODUCTION.filter((name) => !settings[name]).map((name) => SETTINGS[name].env);
  if (missing.length)
    throw new Error(`A phone build needs a server: set SERVER_URL, or ${missing.join(', ')}.`);
}

/** Phones refuse `http:` unless the app says that it needs it. */
export const needsClearText = (settings: BuildSettings) =>
  Object.values(settings).some((value) => String(value).startsWith('http://'));
