/**
 * Everything that a deployment sets from outside: brand, hosts, keys and client ids.
 * Each row is read from the environment variable of its name when the app is built;
 * an unset row takes its default. Nothing secret belongs here: a shipped app can be read.
 */
type Kind = 'text' | 'url' | 'host' | 'list' | 'count' | 'version';

interface Setting<K extends Kind = Kind> {
  env: string;
  kind: K;
  default?: string;
  /** Values that are accepted; anything else is refused when building. */
  oneOf?: readonly string[];
}

const text = (env: string, fallback = ''): Setting<'text'> => ({
  env,
  kind: 'text',
  default: fallback,
});
const url = (env: string): Setting<'url'> => ({ env, kind: 'url' });
const host = (env: string): Setting<'host'> => ({ env, kind: 'host' });

export const SETTINGS = {
  brand: { env: 'BRAND', kind: 'text', default: 'selvane', oneOf: ['selvane', 'vindara'] },

  /** One server that answers for every host that isn't set by itself. In a browser: the page's own. */
  serverUrl: url('SERVER_URL'),
  /** A local server that stands in for push, measurement, social sign-in and the like. */
  standInUrl: url('STAND_IN_URL'),
  prodApiV2: url('PROD_API_V2'),
  prodApiV3: url('PROD_API_V3'),
  prodApiV4: url('PROD_API_V4'),
  prodMobilePayment: url('PROD_MOBILE_PAYMENT'),
  prodChatHost: host('PROD_CHAT_HOST'),
  preprodApiV2: url('PREPROD_API_V2'),
  preprodApiV3: url('PREPROD_API_V3'),
  preprodApiV4: url('PREPROD_API_V4'),
  preprodMobilePayment: url('PREPROD_MOBILE_PAYMENT'),
  stageApiV2: url('STAGE_API_V2'),
  stageApiV3: url('STAGE_API_V3'),
  stageApiV4: url('STAGE_API_V4'),
  stageMobilePayment: url('STAGE_MOBILE_PAYMENT'),
  stageChatHost: host('STAGE_CHAT_HOST'),
  /** Addresses, beside the chat server's own, whose events and control messages count. */
  chatServiceAddresses: { env: 'CHAT_SERVICE_ADDRESSES', kind: 'list' },

  /** Tells a device its public address for a call. */
  stunHost: text('STUN_HOST', 'stun.cloudflare.com'),

  /** The brand's web site, with its terms and its privacy page. */
  webUrl: url('WEB_URL'),
  webUrlPreprod: url('WEB_URL_PREPROD'),
  webUrlStage: url('WEB_URL_STAGE'),
  /** Where the links of the brands' e-mails are counted, before they lead on. */
  trackingHostSelvane: host('TRACKING_HOST_SELVANE'),
  trackingHostVindara: host('TRACKING_HOST_VINDARA'),
  shortLinkHost: host('SHORT_LINK_HOST'),
  /** The sites' names as texts show them: the domain with a capital initial. */
  siteNameSelvane: text('SITE_NAME_SELVANE', 'Selvane.example'),
  siteNameVindara: text('SITE_NAME_VINDARA', 'Vindara.example'),
  /** The brand's help centre, unless it is `/help` on its web site. */
  helpCentreUrl: url('HELP_CENTRE_URL'),
  /** Holds the videos that the app plays. */
  staticFilesUrl: url('STATIC_FILES_URL'),
  gifServiceUrl: url('GIF_SERVICE_URL'),
  gifServiceKey: text('GIF_SERVICE_KEY'),

  googleClientIdVindara: text(
    'GOOGLE_CLIENT_ID_VINDARA',
    '5720961748302-a8kzq3wnv0tyd6rhmx2ucb9pfse7ljgo.apps.googleusercontent.com',
  ),
  googleClientIdSelvane: text(
    'GOOGLE_CLIENT_ID_SELVANE',
    '27416030912-h3vbn9wqe0cmk5zrx7tjyd2las8fpu6g.apps.googleusercontent.com',
  ),
  turnstileSiteKey: text('TURNSTILE_SITE_KEY', '0x7QRSTVW5nm-Hd3KpLm8Zcb'),
  consentKeyVindara: text('CONSENT_KEY_VINDARA', '7c2f9b51-e8a6-4d03-b7c1-5e92ad0f4c68'),
  consentKeySelvane: text('CONSENT_KEY_SELVANE', 'a91e06d7-3b5c-4f82-9d4a-c06b7e3f1258'),
  /** Publishable keys of the card payment: made to be read in a shipped app. */
  cardKeyLiveVindara: text(
    'CARD_KEY_LIVE_VINDARA',
    'pk_live_73QpZrTm2vXw8NbKd4HsLq6YtGe9JcVa1UfRo5MzWiPy3BnEk7SgDx0ChTuFj2LqRw4VzNe8KaYs6PmHd1XbGt3JoQc9UfLv5Zi',
  ),
  cardKeyLiveSelvane: text(
    'CARD_KEY_LIVE_SELVANE',
    'pk_live_48JwNvTq1gZk5RcPm7XyDb2LsHa0FeUt9WoQr3MjKx6VnCiYp8GdSz4BhEl1TfRmWq7NkAu2JvZc5PoXg9LsHy3DeTb6QrMa0Kw',
  ),
  cardKeyTestVindara: text(
    'CARD_KEY_TEST_VINDARA',
    'pk_test_62RtBxWm9kLq3VzNd8PsGy5JhFe1TcUa7XoRw4MnZiKy0DbEq6SgHv3CjTuLf8NpRx2WzMe5YaKs9QmGd7VbHt1JnPe4UgLw6Zo',
  ),
  cardKeyTestSelvane: text(
    'CARD_KEY_TEST_SELVANE',
    'pk_test_85HwPvRq3jZm7TcKn1YxFb4NsLa2GeWt0VoSq6KjMx9BnEiZp3HdRz7AhCl5UfTnXq1PkDu8LvYc2RoWg0MsJy6FeQa3TrNb4Kx',
  ),

  /** Brings Adjust into a phone build. */
  adjustAppToken: text('ADJUST_APP_TOKEN'),
  /** Proves to the server behind the attribution callbacks that they come from this app. */
  attributionAccessKey: text('ATTRIBUTION_ACCESS_KEY'),

  /** Appended to the `User-Agent` of requests that are let through from a VPN. */
  userAgentSuffix: text('USER_AGENT_SUFFIX'),
  /** Without a code no test set-up link is accepted. */
  setupLinkCode: text('SETUP_LINK_CODE'),
  /**
   * The hidden page that points an installed app at other servers: "on" or "off". Unset, a build for
   * real servers has none.
   */
  developerPage: { env: 'DEVELOPER_PAGE', kind: 'text', oneOf: ['on', 'off'] },
} as const satisfies Record<string, Setting>;

/** What only the making of a phone's project needs; the app isn't told. */
const PROJECT_SETTINGS = {
  /** Higher with each release, in a browser, too. */
  versionCode: { env: 'VERSION_CODE', kind: 'count', default: '1' },
  /** What members see and servers compare, such as "2.1.0"; unset, "1.0." and the code. */
  versionName: { env: 'VERSION_NAME', kind: 'version' },
  /** Gradle itself reads ANDROID_KEYSTORE_PASSWORD and ANDROID_KEY_PASSWORD: no file holds them. */
  androidKeystore: text('ANDROID_KEYSTORE'),
  androidKeyAlias: text('ANDROID_KEY_ALIAS', 'upload'),
  /** The files of the brand's Google project. They bring Firebase and Google's sign-in. */
  googleServicesJson: text('GOOGLE_SERVICES_JSON'),
  googleServicesPlist: text('GOOGLE_SERVICES_PLIST'),
  /** Signs the iOS app, and brings Apple's sign-in to both systems. */
  appleTeamId: text('APPLE_TEAM_ID'),
  /** Together they bring Facebook's sign-in. */
  facebookAppId: text('FACEBOOK_APP_ID'),
  facebookClientToken: text('FACEBOOK_CLIENT_TOKEN'),
} as const satisfies Record<string, Setting>;

type Value<S extends Setting> = S['kind'] extends 'list'
  ? string[]
  : S['kind'] extends 'text' | 'count'
    ? string
    : string | undefined;

export type Brand = 'selvane' | 'vindara';
type Values<Table extends Record<string, Setting>> = { [N in keyof Table]: Value<Table[N]> };
export type BuildSettings = Values<typeof SETTINGS> & { brand: Brand };
export type ProjectSettings = BuildSettings & Values<typeof PROJECT_SETTINGS>;

const checks: Record<Kind, (value: string) => string | undefined> = {
  text: () => undefined,
  list: () => undefined,
  count: (value) => (/^[1-9]\d*$/.test(value) ? undefined : 'must be a whole number above 0'),
  // The App Store takes no other form.
  version: (value) => (/^\d+(\.\d+){1,2}$/.test(value) ? undefined : 'must be like 2.1.0'),
  host: (value) => (/^[\w.-]+(:\d+)?$/.test(value) ? undefined : 'must be a host name'),
  url: (value) =>
    URL.canParse(value) && /^https?:$/.test(new URL(value).protocol)
      ? undefined
      : 'must be an address that begins with http:// or https://',
};

function convert(kind: Kind, value: string | undefined) {
  if (kind === 'list') return (value ?? '').split(',').flatMap((part) => part.trim() || []);
  if (value === undefined) return undefined;
  return kind === 'url' ? value.replace(/\/+$/, '') : value;
}

type Environment = Record<string, string | undefined>;

function read(table: Record<string, Setting>, env: Environment) {
  const faults: string[] = [];
  const entries = Object.entries(table).map(([name, row]) => {
    const value = env[row.env]?.trim() || row.default;
    const fault =
      value && row.oneOf && !row.oneOf.includes(value)
        ? `must be one of ${row.oneOf.join(', ')}`
        : value && checks[row.kind](value);
    if (fault) faults.push(`${row.env} ${fault}, not "${value}"`);
    return [name, convert(row.kind, value)];
  });
  if (faults.length) throw new Error(`Build settings: ${faults.join('; ')}`);
  return Object.fromEntries(entries);
}

/** Without the stand-in they are the servers that members use. */
const REAL_SERVERS = [
  'serverUrl',
  'prodApiV2',
  'prodApiV3',
  'prodApiV4',
  'prodMobilePayment',
  'prodChatHost',
] as const;

export function readSettings(env: Environment): BuildSettings {
  const given: BuildSettings = read(SETTINGS, env);
  const isForMembers = !given.standInUrl && REAL_SERVERS.some((name) => given[name]);
  const settings = {
    ...given,
    developerPage: given.developerPage ?? (isForMembers ? 'off' : 'on'),
  };
  if (settings.standInUrl && (settings.prodApiV2 || settings.prodApiV3 || settings.prodApiV4))
    throw new Error('Build settings: STAND_IN_URL has no place in a build for production hosts');
  if (settings.setupLinkCode && settings.developerPage === 'off')
    throw new Error('Build settings: SETUP_LINK_CODE needs DEVELOPER_PAGE "on"');
  return settings;
}

export const readProjectSettings = (env: Environment): ProjectSettings => ({
  ...readSettings(env),
  ...read(PROJECT_SETTINGS, env),
});
