import { settings } from '@/platform/settings';

import { ClientConfiguration } from '../core/config';

const getDomain = () => ClientConfiguration.getInstance().getConfigs().xmppDomain;

export const addressOf = (member: number | string) => `${member}@${getDomain()}`;

/** The member at an address of our chat server; the empty text when it is none's. */
export function memberOf(address = ''): string {
  const [account] = address.split('/');
  const [member, domain] = account.split('@');
  return domain === getDomain() && /^[1-9]\d*$/.test(member) ? member : '';
}

/** The server, also where it speaks without an address or for our account, or one of the settings. */
export function isService(address = '', me: string): boolean {
  const [account] = address.split('/');
  const services = ['', getDomain(), ...(settings.chatServiceAddresses ?? [])];
  return address === addressOf(me) || services.includes(account);
}
