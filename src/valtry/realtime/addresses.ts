import { settings } from '@/platform/settings';

import { ClientConfiguration } from '../core/config';

const getDomain = () => ClientConfiguration.getInstance().getConfigs().xmppDomain;

export const addressOf = (member: number | string) => `${member}@${getDomain()}`;

/** The member at an address of our chat server; the empty text when it is none's. */
export function memberOf(address = ''): string {
  const [account] = address.split('/');
  const [member, domain] = account.split('@');
  return domain === getDomain() && /^\d+$/.test(member) ? member : '';
}

/** What comes without an address comes from the member's own account. */
const isService = (account: string) =>
  ['', getDomain(), ...(settings.chatServiceAddresses ?? [])].includes(account);

/** Only the service and the member's own account give orders to the app. */
export const isTrusted = (address = '', member: string) =>
  isService(address.split('/')[0]) || memberOf(address) === member;

/** Whether a stanza comes from our chat server or a part of it; others may call themselves anything. */
export function isOurs(address = ''): boolean {
  const [account] = address.split('/');
  const host = account.split('@').at(-1);
  return isService(account) || host === getDomain() || Boolean(host?.endsWith(`.${getDomain()}`));
}
