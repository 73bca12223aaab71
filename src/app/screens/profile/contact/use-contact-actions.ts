/*
 * Supplies the handlers behind a profile's buttons: moving on, opening the chat, and accepting or
 * refusing an invitation. Moving on, chatting and opening the accept dialog pass the photo gate
 * first, and a press that meets the gate ends there. State is read from the store at the moment of
 * the press, so the handlers need no selectors that redraw the profile. `buttons` has one entry
 * for each ActionEntry, so a list of entries can be turned into buttons by lookup.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';

import {
  addModalQueue,
  InvitationState,
  isLimitVisit,
  onOutcome,
  report,
  selectIsPremium,
  setActiveModal,
  setSuccessSkipModal,
  updateContactRequest,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useLater } from '@/app/hooks/use-later';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { Navigation } from '@/app/navigation/routes';
import { openOffers } from '@/app/navigation/shortcuts';

import type { ProfileViewProps } from '../body/types';
import { acceptInvitation } from '../notices/accept-invitation';
import { asConnected } from './connected';
import type { ActionEntry } from './controls';
import { findPhotoGate } from './gates';
import type { ProfileActionButton } from './ProfileActionBar';
import { useGates } from './use-gates';

const LIMIT = 'limitVisitProfile';

/**
 * `_ts` carries the time of the press, so the params differ from the last ones even if that tab
 * has been opened before.
 */
const onPressOpenInvitations = () =>
  NavigationService.navigate(
    'MainTab',
    { screen: 'Demandes', params: { initialTab: 'received', _ts: Date.now() } },
    { pop: true },
  );

/** What the buttons of a profile do, apart from the hearts. */
export function useContactActions(props: ProfileViewProps) {
  const { profile, invitation, onSkip, refetchProfile, setProfile } = props;
  const { dispatch, getState } = useStore<ApplicationState>();
  const navigation = useNavigation<Navigation>();
  const stopAt = useGates();
  const later = useLater();
  const [isAccepting, setIsAccepting] = useState(false);

  // True means that the viewer has been led to a gate, and the caller must stop.
  const checkRequirePhoto = () =>
    stopAt(findPhotoGate(profile?.reactionFettle, getState().monprofil));

  async function onPressSkip() {
    if (checkRequirePhoto()) return;
    const { active, queue } = getState().modal;
    // The limit dialog may be on display or still wait in the queue from an earlier skip, so both
    // places are searched.
    if (active === LIMIT || queue.includes(LIMIT)) dispatch(setActiveModal(''));
    // A count that can't be read keeps nobody out.
    if (await isLimitVisit().catch(report('counting visits', false)))
      return void dispatch(addModalQueue(LIMIT));
    // Comes after the limit check, so a skip that was stopped isn't announced as done. At the last
    // member the announcement is left out, yet `onSkip` still runs.
    if (!props.isLast) dispatch(setSuccessSkipModal('SKIP'));
    onSkip?.(true);
  }

  function onPressDiscuss() {
    if (checkRequirePhoto() || !profile) return;
    // The photo gate has been passed by now, so a viewer who lacks both a photo and a subscription
    // is led to the photo first.
    if (!selectIsPremium(getState())) return openOffers(getState());
    const params = {
      uuid: profile.uuid,
      threadId: profile.myMessageButton?.thread_id || 0,
      guest: profile,
      // The chat may open with thread 0, when no id is known yet. Once it reports a real id, the
      // profile behind it turns into a connected one; a 0 changes nothing.
      updateThreadId(threadId: number) {
        if (threadId) setProfile?.(asConnected(profile, threadId));
      },
    };
    // Chat, profile, chat would pile up.
    if (navigation.getState().routes.at(-2)?.name === 'Chat') navigation.popTo('Chat', params);
    else navigation.navigate('Chat', params);
  }

  function onAcceptInvitation(isForLater?: boolean) {
    if (!invitation) return;
    setIsAccepting(false);
    acceptInvitation(dispatch, invitation, { guest: profile, isForLater });
    // Nothing here waits for the outcome of the acceptance, so the reload is put off a little
    // instead of being sent right beside it.
    if (!isForLater) later(() => refetchProfile?.(), 1000);
  }

  function onRefuseInvitation() {
    // With no invitation to refuse, the press just leaves the screen.
    if (!invitation) return navigation.goBack();
    const refusal = updateContactRequest(invitation, InvitationState.Refused);
    // The listener is tied to this very action object and set before the dispatch, so the outcome
    // can't come ahead of it. The host is told only if the refusal succeeded and this screen is
    // still in front.
    onOutcome(refusal, (error) => {
      if (!error && navigation.isFocused()) props.refuseInvitationCb?.();
    });
    dispatch(refusal);
  }

  // Both skips look alike, but `plainSkip` neither asks for the visit limit nor announces success,
  // and it calls `onSkip` without the `true`. Its `||` moves on only when the gate returned false.
  const buttons: Record<ActionEntry, ProfileActionButton> = {
    skip: { type: 'refuse', action: onPressSkip },
    plainSkip: { type: 'refuse', action: () => checkRequirePhoto() || onSkip?.() },
    openInvitations: { type: 'invitation_sent', action: onPressOpenInvitations },
    invitationSent: { type: 'invitation_sent', disabled: true },
    discuss: { type: 'discuss', action: onPressDiscuss },
  };

  return {
    buttons,
    /** Missing where there is no next member. */
    onPressSkip: onSkip && onPressSkip,
    onPressOpenInvitations,
    onRefuseInvitation,
    // The negation matters: the gate gives true when it has led the viewer away, and the dialog
    // must stay closed then.
    openAcceptModal: () => setIsAccepting(!checkRequirePhoto()),
    acceptModal: {
      visible: isAccepting,
      onDismiss: () => setIsAccepting(false),
      onAccept: onAcceptInvitation,
    },
  };
}

export type ContactActions = ReturnType<typeof useContactActions>;
