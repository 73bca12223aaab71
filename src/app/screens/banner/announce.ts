import { kindOf, KINDS, type Preference } from '@dmrdev/valtry';
import { checkTypeXmppMessage } from '@/app/helpers/notification-text';
import { leftToRight } from '@/app/helpers/text';
import type { GetDico } from '@/app/hooks/use-dictionary';
import type { Viewer } from '@/app/hooks/use-viewer';

import type { Announcement, Notice } from './notice';

/** Where the member sees for themselves what has come. */
const QUIET_SCREENS = ['Chat', 'Messages', 'Call', 'EphemeralPicture'];

const PREFERENCES: Readonly<Record<string, keyof Preference | undefined>> = {
  smile: 'pushOnlineSmile',
  visit: 'pushOnlineVisit',
  inbox: 'pushOnlineMessage',
  message: 'pushOnlineMessage',
  feeling: 'pushOnlineMessage',
};

/** Whether the member wants to hear of it; before the preferences are known, they do. */
function isWanted(type: string, preference: Preference | null, isMan: boolean) {
  const choice =
    type === 'contact_request'
      ? isMan
        ? 'pushOnlineContactRequestAccepted'
        : 'pushOnlineContactRequestReceived'
      : PREFERENCES[type];
  return !choice || !preference || preference[choice];
}

function formatNotificationText(event: Announcement, viewer: Viewer, getDico: GetDico) {
  const key = checkTypeXmppMessage(event);
  // The name is for members with a pass; others hear of a man or a woman.
  if (!viewer.isPremium)
    return getDico(key, { pseudo: getDico(viewer.isMan ? 'a_woman' : 'a_man') });
  if (!event.premium_to || String(event.premium_to) === '1')
    return getDico(key, { pseudo: event.pseudo_from });
  return getDico(event.body || event.title);
}

interface Circumstances {
  screen: string;
  activeTab: string;
  viewer: Viewer;
  preference: Preference | null;
  getDico: GetDico;
}

export const hasContent = ({ body, options }: Announcement) =>
  Boolean(body) || KINDS[kindOf({ options }) ?? 'text'].isNews;

export const isInvitation = ({ type, sub_type }: Announcement) =>
  type === 'contact_request' && (sub_type === 'accepted' || sub_type === 'receipted');

/** Of reactions only a new one to the last message is news. */
export const isOldReaction = (options: Announcement['options']) =>
  Boolean(options?.feeling) && (!options?.feeling_onlast || options.feeling === 'remove');

/** What the banner says about a real-time notification, if anything. */
export function announce(event: Announcement, circumstances: Circumstances): Notice | undefined {
  const { screen, activeTab, viewer, preference, getDico } = circumstances;
  const { type = '' } = event;
  if (type === 'call_request')
    return event.body && screen !== 'Call'
      ? { kind: 'info', text: leftToRight(event.body) }
      : undefined;
  if (QUIET_SCREENS.includes(screen)) return undefined;
  if (type === 'zendesk_notif')
    return { kind: 'info', text: getDico('zendesk_notif'), canHoldLinks: true };
  if (!hasContent(event) || !isWanted(type, preference, viewer.isMan)) return undefined;
  if (type === 'contact_request' && activeTab === 'Demandes') return undefined;
  if (isOldReaction(event.options)) return undefined;
  return {
    kind: 'info',
    text: leftToRight(formatNotificationText(event, viewer, getDico)),
    invitation: isInvitation(event) ? event : undefined,
  };
}
