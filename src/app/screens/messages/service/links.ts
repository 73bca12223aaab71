/** Where the button of a service message leads. */
export type Destination =
  | { kind: 'offer'; code: string }
  | { kind: 'screen'; screen: string; param?: string }
  | { kind: 'tab'; tab: string; screen?: string; paramOnTab?: string }
  | { kind: 'phone' }
  | { kind: 'outside'; url: string };

function findOffer(link: string, brand: string) {
  const [, query, ...more] = link.split('?');
  const values = new URLSearchParams(more.length ? '' : query);
  const isOurs = values.get('utm_medium') === 'message' && values.get('utm_source') === brand;
  return isOurs ? values.get('offerid') : null;
}

/**
 * `type` is the message's, `brand` in lower case. The words "screen" and "tab" count as parts of
 * a path only: an address that merely holds them, such as ".../timetable", leads outside.
 */
export function readLink(link: string, type: string | undefined, brand: string): Destination {
  const code = findOffer(link, brand);
  if (code) return { kind: 'offer', code };

  const [target, param] = link.split(/\bscreen\//)[1]?.split('/') ?? [];
  if (target) return { kind: 'screen', screen: target, param };

  const [first, tab, screen, paramOnTab] = link.split('/');
  if (first.endsWith('tab') && tab) return { kind: 'tab', tab, screen, paramOnTab };

  const isPhoneLink = type === 'info' && link.includes('/deeplink') && link.includes('/phone');
  return isPhoneLink ? { kind: 'phone' } : { kind: 'outside', url: link };
}
