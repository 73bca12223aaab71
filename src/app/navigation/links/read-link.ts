/*
 * Works out where a link leads, from its path, the route tables and whether there is a session,
 * without opening anything. `readLink` sorts the links and leaves those with a deeplink path to
 * `readDeeplink`, which is also called directly for the address behind a tracked link. 'web' and
 * null are different answers: `handleDeeplink` may open a page for the first and does nothing for
 * the second.
 */
import type { LinkCredentials } from '@dmrdev/valtry';

import type { RouteName } from '../routes';
import { isShortLink } from './own-links';
import {
  DEEPLINK_TARGETS,
  MAIN_WEB_ROUTES,
  OPEN_WEB_PATHS,
  WEB_ROUTES,
  type WebRoute,
} from './tables';

/** Where a link leads; null is nowhere. */
export type Destination =
  | { kind: 'screen'; screen: RouteName; params?: object }
  | { kind: 'public'; route: WebRoute }
  | { kind: 'code'; code: string }
  | { kind: 'signIn'; credentials: LinkCredentials }
  | { kind: 'login' }
  | { kind: 'web' }
  | null;

/**
 * The key comes out of a link. Without the check for own keys, a word like 'constructor' would
 * find something inherited.
 */
const lookUp = <Row>(table: Record<string, Row>, key = '') =>
  Object.hasOwn(table, key) ? table[key] : undefined;

/**
 * At most 15 digits and no leading zero, so `Number` turns it into an exact integer.
 */
const isId = (text = '') => /^[1-9]\d{0,14}$/.test(text);

/**
 * The path begins with a slash, so the first piece is empty and dropped: '/main/a/5' gives 'main',
 * 'a', '5'.
 */
const segmentsOf = ({ pathname }: URL): (string | undefined)[] => pathname.split('/').slice(1);

/**
 * A profile needs a valid number, or the link leads nowhere. Other screens get the id as text,
 * unchecked, or `otherwise` when there is none.
 */
function toScreen(screen: RouteName, id: string | undefined, otherwise?: object): Destination {
  if (screen !== 'Profile')
    return { kind: 'screen', screen, params: id ? { uuid: id } : otherwise };
  return isId(id) ? { kind: 'screen', screen, params: { uuid: Number(id) } } : null;
}

/** An offer is named by its number, plain or in Base64. */
function toOffer(id = ''): Destination {
  try {
    // '12' is taken as it is, 'MTI%3D' becomes 'MTI=' and then '12', and both give
    // 'subscription/12'. Broken encoding throws and ends as null.
    const offer = Number(id) ? id : atob(decodeURIComponent(id));
    return offer ? { kind: 'code', code: `subscription/${offer}` } : null;
  } catch {
    // Anybody can write such a link.
    return null;
  }
}

function parseDeeplinkUrl(url: URL) {
  const segments = segmentsOf(url);
  // A short link with a single segment names just the target, so it carries no credentials.
  if (isShortLink(url) && segments.length === 1) return { target: segments[0] };
  const [, uuid, puk, target, paramId] = segments;
  return { uuid, puk, target, paramId };
}

export function readDeeplink(url: URL, hasSession: boolean): Destination {
  const { uuid, puk, target, paramId } = parseDeeplinkUrl(url);
  const screen = lookUp(DEEPLINK_TARGETS, target);
  if (!screen || screen === 'OPEN_WEB') {
    // Matches only as the first parameter of the query, because of the question mark.
    if (!url.search.includes('?target=go-to-home')) return { kind: 'web' };
    return hasSession ? { kind: 'screen', screen: 'Discovery' } : null;
  }
  // Credentials are looked at only without a session, so a link doesn't replace the member who is
  // signed in.
  if (!hasSession) {
    if (uuid && puk && isId(uuid)) return { kind: 'signIn', credentials: { uuid, secret: puk } };
    return { kind: screen === 'Discovery' ? 'web' : 'login' };
  }
  if (screen === 'offpromo') return toOffer(paramId);
  if (target === 'boost-profile') return { kind: 'screen', screen, params: { showBoost: true } };
  // Has to come before the general cases, which would accept a missing code.
  if (target === 'promo-code' && !paramId) return null;
  if (screen === 'EnterCode') return { kind: 'screen', screen, params: { param: paramId } };
  return toScreen(screen, paramId, { hash: '' });
}

export const isDeeplink = ({ pathname }: URL) => pathname.includes('/deeplink');

export function readLink(url: URL, hasSession: boolean): Destination {
  if (isDeeplink(url)) return readDeeplink(url, hasSession);
  // Searches the whole address, host and query included, and goes before the route tables.
  if (OPEN_WEB_PATHS.some((part) => url.href.includes(part))) return { kind: 'web' };
  const [first, second, id] = segmentsOf(url);
  if (first === 'main') {
    const screen = lookUp(MAIN_WEB_ROUTES, second);
    return screen && hasSession ? toScreen(screen, id) : null;
  }
  const route = lookUp(WEB_ROUTES, first);
  // These two roots are closed to members with a session; the other public routes open for both.
  const isForVisitors = route?.root === 'HomeStack' || route?.root === 'Contact';
  return route && !(isForVisitors && hasSession) ? { kind: 'public', route } : null;
}
