import type { Notification } from '@dmrdev/valtry';
import { getAppname } from '@/app/constants/brand';
import { truncate } from '@/app/helpers/text';

/** The service speaks about reports; a member's whole name is for those with a pass. */
export function getSenderName({ kind, from }: Notification, isPremium: boolean) {
  if (kind === 'report' || !from?.name) return getAppname();
  return isPremium ? from.name : truncate(from.name, 3);
}

export const hasMenu = ({ kind, from }: Notification, isPremium: boolean) =>
  isPremium && Boolean(from && kind && !kind.includes('report'));

const REACTIONS = ['clap', 'like', 'love'];
const CHANGES = ['profile_content_changed', 'profile_photo_changed'];

export const mayChat = ({ requestedContact, threadId, kind = '', child_kind }: Notification) =>
  Boolean(requestedContact && requestedContact !== 'ignore') ||
  Boolean(threadId && (REACTIONS.includes(child_kind) || CHANGES.includes(kind)));

/** Above the third row and every twelfth after it, unless the list is short. */
export const isBannerPlace = (index: number, count: number) => count > 3 && index % 12 === 2;
