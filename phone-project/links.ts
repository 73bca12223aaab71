import type { BuildSettings } from '../build-settings';

/** The tests' set-up link has this scheme in both brands. */
const SETUP_SCHEME = 'vindara';

/** The pages of the site that the app has screens for; the others stay with the browser. */
const PATHS = [
  '/deeplink/',
  '/main/',
  '/login',
  '/forget-password-',
  '/contact',
  '/inscription',
  '/vpn',
  '/maintenance',
];

const unique = (values: (string | undefined)[]) => [
  ...new Set(values.flatMap((value) => value || [])),
];

function toIntentFilter({ protocol, hostname, port }: URL, paths: string[]) {
  const site = { scheme: protocol.slice(0, -1), host: hostname, ...(port && { port }) };
  return {
    action: 'VIEW',
    autoVerify: protocol === 'https:',
    category: ['BROWSABLE', 'DEFAULT'],
    data: paths.map((pathPrefix) => ({ ...site, pathPrefix })),
  };
}

/** Which links the system hands to the app. */
export function describeLinks(settings: BuildSettings) {
  const { brand, webUrl = settings.serverUrl, webUrlPreprod, webUrlStage } = settings;
  const sites = unique([webUrl, webUrlPreprod, webUrlStage]).map((site) => new URL(site));
  const tracking = unique([
    brand === 'selvane' ? settings.trackingHostSelvane : settings.trackingHostVindara,
  ]).map((host) => new URL(`https://${host}`));
  return {
    schemes: unique([brand, settings.setupLinkCode && SETUP_SCHEME]),
    intentFilters: [
      ...sites.map((site) => toIntentFilter(site, PATHS)),
      ...tracking.map((site) => toIntentFilter(site, ['/'])),
    ],
    associatedDomains: [...sites, ...tracking]
      .filter(({ protocol }) => protocol === 'https:')
      .map(({ hostname }) => `applinks:${hostname}`),
  };
}
