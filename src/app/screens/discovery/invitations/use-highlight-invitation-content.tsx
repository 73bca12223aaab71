import { use } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  sameId,
  selectIsPremium,
  type ApplicationState,
  type ContactRequest,
  type Id,
} from '@dmrdev/valtry';
import { MainContext } from '@/app/modals/main/MainContext';
import { NavigationService } from '@/app/navigation/navigation-service';
import { openOffers, openTab } from '@/app/navigation/shortcuts';

import { getInvitationType, INVITATION_TYPES } from './highlighted';
import { SeveralInvitations } from './SeveralInvitations';
import { SingleInvitation } from './SingleInvitation';

const nobody: ContactRequest[] = [];

/** A man's unread invitations, or some of them: what to draw, and where their button leads. */
export function useHighlightInvitationContent(withName = false, only?: readonly Id[]) {
  const store = useStore<ApplicationState>();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const unread =
    useSelector((state: ApplicationState) => state.highlightedInvitations.data) ?? nobody;
  const data = only ? unread.filter(({ id }) => only.some((one) => sameId(one, id))) : unread;
  const type = getInvitationType(data);
  const isMulti = data.length > 1;
  const [first] = data;

  function openChat() {
    const { uuid } = first?.from ?? {};
    if (!uuid) return;
    const params = { guest: first.from, threadId: first.threadId ?? 0, uuid };
    if (NavigationService.getCurrentScreen() === 'Chat') NavigationService.replace('Chat', params);
    else NavigationService.navigate('Chat', params);
  }

  function handleButtonPress(close?: () => void) {
    close?.();
    const state = store.getState();
    if (isShowForcePhoto) onCheckPhotoUser();
    else if (isMulti) openTab('Demandes');
    else if (selectIsPremium(state)) openChat();
    else openOffers(state);
  }

  return {
    box: isMulti ? (
      <SeveralInvitations invitations={data} type={type} />
    ) : first ? (
      <SingleInvitation invitation={first} withName={withName} />
    ) : null,
    buttonText: isMulti ? 'xmpp_description_6_invitation' : 'answer',
    handleButtonPress,
    data,
    isMulti,
    type,
    INVITATION_TYPES,
  };
}
