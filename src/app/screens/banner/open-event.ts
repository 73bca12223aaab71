import type { Dispatch } from 'redux';

import { limitVisitProfile, MAN, sameId, toNumber, Utilisateur, WOMAN } from '@dmrdev/valtry';
import type { Viewer } from '@/app/hooks/use-viewer';
import { NavigationService } from '@/app/navigation/navigation-service';
import { openTab } from '@/app/navigation/shortcuts';

import type { Announcement } from './notice';

const PROFILE_EVENT_TYPES = ['contact_request', 'visit', 'smile'];
const MESSAGE_EVENT_TYPES = ['inbox', 'message', 'feeling', 'ephemeral_capture'];

function buildSender({ id_from, pseudo_from, avatar }: Announcement, isMan: boolean) {
  return new Utilisateur({
    uuid: id_from ?? 0,
    entity: isMan ? WOMAN : MAN,
    name: pseudo_from,
    username: pseudo_from,
    online: 1,
    thumbnail: avatar,
  });
}

/** An invitation that has become a conversation, or that a woman's reaction began. */
const isChat = ({ id_thread, sub_type, type, reaction, contact_request_by }: Announcement) =>
  toNumber(id_thread) > 0 &&
  (sub_type === 'receipted' ||
    (type !== 'visit' &&
      Boolean(reaction) &&
      toNumber(contact_request_by) === WOMAN &&
      sub_type !== 'accepted'));

function openChat(event: Announcement, guest: Utilisateur) {
  const params = { threadId: event.id_thread || 0, uuid: guest.uuid, guest };
  const active = NavigationService.getActiveChat();
  if (active && !sameId(active, guest.uuid)) NavigationService.replace('Chat', params);
  else NavigationService.navigate('Chat', params);
}

/** Leads to what a real-time notification is about. */
export function openEvent(event: Announcement, viewer: Viewer, dispatch: Dispatch) {
  const { type = '', sub_type, contact_message } = event;
  const isAboutProfile = PROFILE_EVENT_TYPES.includes(type);
  if (type === 'zendesk_notif' || (type === 'visit' && !viewer.isPremium))
    return NavigationService.navigate('Notifications', { newNotif: true });
  if (!isAboutProfile && !MESSAGE_EVENT_TYPES.includes(type)) return;
  if (!viewer.isPremium) {
    const hasMessage = !isAboutProfile || (contact_message && sub_type !== 'accepted');
    return openTab(hasMessage ? 'Messages' : 'Demandes');
  }
  const guest = buildSender(event, viewer.isMan);
  if (!isAboutProfile || isChat(event)) return openChat(event, guest);
  dispatch(
    limitVisitProfile(() => NavigationService.navigate('Profile', { uuid: guest.uuid, guest })),
  );
}
