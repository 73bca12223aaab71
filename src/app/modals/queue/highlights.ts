import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { isMember, report, type ApplicationState, type ContactRequest } from '@dmrdev/valtry';
import { NavigationService } from '@/app/navigation/navigation-service';
import { storage } from '@/platform/storage';

/** More than the server tells of at once. */
const KEPT = 100;

const selectUnread = ({ highlightedInvitations }: ApplicationState) =>
  highlightedInvitations.data ?? undefined;

async function readKnown(): Promise<string[]> {
  return JSON.parse((await storage.getItem('isShowModalHighlightedInvitation')) ?? '[]');
}

/** The unread invitations that a man hasn't been shown on this device. */
export async function findNews(state: ApplicationState) {
  const known = await readKnown();
  return selectUnread(state)?.filter(({ id }) => !known.includes(String(id))) ?? [];
}

export async function noteShown(invitations: readonly ContactRequest[]) {
  const known = new Set([...(await readKnown()), ...invitations.map(({ id }) => String(id))]);
  await storage.setItem(
    'isShowModalHighlightedInvitation',
    JSON.stringify([...known].slice(-KEPT)),
  );
}

/** In the list of invitations, and in the chat with one of them, they are no news any more. */
export function useShownByScreen(screen: string) {
  const unread = useSelector(selectUnread);
  useEffect(() => {
    const isPartner = isMember(NavigationService.getActiveChat());
    const shown =
      screen === 'Demandes' ? unread : unread?.filter(({ from }) => from && isPartner(from));
    if (shown?.length) noteShown(shown).catch(report('noting shown invitations'));
  }, [screen, unread]);
}
