import type { ApiBaseUrls, ClientSettings } from './config';

type UrlValue = string | number | boolean | null | undefined;
export type UrlValues = Record<string, UrlValue>;

const isGiven = (value: UrlValue) => value !== null && value !== undefined;

/** A segment of dots alone would climb in the path, encoded or not. */
const encodeVariable = (value: UrlValue) =>
  encodeURIComponent(String(value)).replace(/^\.{1,2}$/, '');

/** Fills the `{{name}}` variables of a path; one without a value stays. */
export const getStringVariables = (template: string | undefined, variables: UrlValues = {}) =>
  (template ?? '').replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    isGiven(variables[name]) ? encodeVariable(variables[name]) : placeholder,
  );

const PATH_FAMILIES: [prefix: string, base: keyof ApiBaseUrls, replaced: string][] = [
  ['/api/v3k8s/', 'v3k8s', '/api/v3k8s'],
  ['/api/v3/', 'v3', '/api/v3'],
  ['/api/v4/', 'v4', '/api/v4'],
  ['/mobile-payment', 'mobilePayment', '/mobile-payment'],
  ['', 'v2', '/api'],
];

function mapToServer(url: string, baseUrls: ApiBaseUrls) {
  const [, base, replaced] = PATH_FAMILIES.find(([prefix]) => url.startsWith(prefix))!;
  return url.replace(replaced, () => baseUrls[base]);
}

/** The full address of a path: its query with the app's version first, on the server of its family. */
export function mergeProxy(
  baseUrls: ApiBaseUrls | null | undefined,
  path: string,
  configuration?: { getConfigs(): Pick<ClientSettings, 'appversion'> },
  queries: UrlValues = {},
) {
  const appversion = configuration?.getConfigs().appversion || undefined;
  const query = Object.entries({ appversion, ...queries })
    .filter(([, value]) => isGiven(value))
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`)
    .join('&');
  const url = query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path;
  return baseUrls ? mapToServer(url, baseUrls) : url;
}

/** Keeps the plus sign that begins a phone number from being read as a blank. */
export const rawUrlEncode = (text: string) => text.replace('+', '%2B');

/** 503 when a failure means that the service is in maintenance, else 0. */
export const checkMaintenance = (failure: unknown) =>
  failure === 503 || (typeof failure === 'string' && failure.includes('503')) ? 503 : 0;
