import { NavigationService } from './navigation-service';
import { closeWindows, untilFree } from './open-windows';
import { openTab } from './shortcuts';

export type PushData = Record<string, string | undefined>;

export interface Recipient {
  uuid: number;
  /** Women count as such. */
  isPremium: boolean;
}

/** For messages of no kind. */
const BY_DEEPLINK = new Map<string | undefined, 'Demandes' | 'Messages' | 'MyAccount'>([
  ['Demande', 'Demandes'],
  ['Demandes', 'Demandes'],
  ['Inbox', 'Messages'],
  ['Messages', 'Messages'],
  ['MonProfil', 'MyAccount'],
  ['MyProfile', 'MyAccount'],
]);

function openConversation(uuid: number, threadId: number, from: string) {
  const chat = { threadId, uuid, guest: undefined };
  const active = NavigationService.getActiveChat();
  if (from === 'EphemeralPicture' || (active && active !== uuid)) {
    NavigationService.replace('Chat', { ...chat, fromPush: 'replace' });
  } else if (!active) {
    const fromPush = from === 'Messages' ? 'navigate' : 'nestedNavigate';
    NavigationService.navigate('Chat', { ...chat, fromPush });
  }
  NavigationService.setCurrentScreen('Chat');
}

/** What a message to this member opens; undefined for a kind that the app doesn't know. */
function chooseForMember(data: PushData, isPremium: boolean, from: string) {
  const kind = data.filter || data.tag;
  const uuid = Number(data.userId) || 0;
  const maySeeSender = isPremium && uuid > 0;

  if (kind === 'smile' || kind === 'visit') {
    if (!maySeeSender) return () => NavigationService.navigate('Notifications');
    return () =>
      NavigationService[from === 'Profile' ? 'replace' : 'navigate']('Profile', { uuid });
  }
  if (kind === 'cr_received' || kind === 'cr_accepted') {
    if (!maySeeSender) return () => openTab('Demandes');
    const params = { uuid, showInvitationInfo: false, hideAction: kind === 'cr_received' };
    return () => NavigationService[from === 'Profile' ? 'push' : 'navigate']('Profile', params);
  }
  if (kind === 'message' || (kind && data.deeplink === 'Discussion')) {
    if (!maySeeSender) return () => openTab('Messages');
    return () => openConversation(uuid, Number(data.threadId) || 0, from);
  }
  if (kind === 'like')
    return () => (uuid > 0 ? NavigationService.navigate('Profile', { uuid }) : openTab('Demandes'));
  if (kind) return undefined;
  return () => {
    const tab = BY_DEEPLINK.get(data.deeplink);
    if (tab) openTab(tab);
    else if (data.deeplink === 'Notifications') NavigationService.navigate('Notifications');
  };
}

/** Opens what a tapped notification is about. */
export async function routePush(data: PushData, { uuid, isPremium }: Recipient) {
  // What to open, and how, depends on where a call has left the member.
  await untilFree();
  const from = NavigationService.getCurrentScreen();
  const isMine = (Number(data.recipientId) || Number(data.recipientid)) === uuid;
  const open =
    (isMine && chooseForMember(data, isPremium, from)) ||
    (data.deeplink === 'AddPhoto' && (() => NavigationService.navigate('BlurPhoto')));
  if (!open) return;
  await closeWindows();
  open();
}
