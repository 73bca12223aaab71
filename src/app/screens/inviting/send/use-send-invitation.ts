/*
 * Runs the sending of an invitation from the press to what follows it. A press goes through send,
 * which asks findObstacle first; an obstacle leads to an offer or to a problem on the screen, and
 * a free way leads to write for chats or to invite for the rest. Both wait for the server, and by
 * then the window may be closed, so each checks that before it touches the window. The draft, the
 * delivery and the chat words live in hooks of their own.
 */
import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  displayError,
  displaySuccess,
  selectInvitationsLeft,
  selectIsMan,
  selectIsPremium,
  selectMe,
  showBuySuperInvitationModal,
  type ApplicationState,
  type Id,
} from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIsMounted } from '@/app/hooks/use-is-mounted';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useCurrentScreen } from '@/app/modals/queue/use-current-screen';

import type { SendInvitationParams } from '../params';
import { afterSend, renewRights } from './after-send';
import { findObstacle, getSectionId, type LikeType } from './send-rules';
import { useChatWords } from './use-chat-words';
import { useDelivery } from './use-delivery';
import { useDraft } from './use-draft';

/** The message, what stands in its way, and the one invitation that is under way. */
export function useSendInvitation(params: SendInvitationParams, onDismiss: () => void) {
  const { profile, dataReact, source } = params;
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const isPremium = useSelector(selectIsPremium);
  const invitationsLeft = useSelector(selectInvitationsLeft);
  const draft = useDraft(profile.uuid);
  const deliver = useDelivery(profile.uuid);
  const { isChat, isAsked, answer } = useChatWords(profile);
  const [problem, setProblem] = useState<'noMessage' | 'contactDetails'>();
  // The buttons stay locked while the modal slides away.
  const [sending, setSending] = useState<LikeType>();
  const isMounted = useIsMounted();
  // A ref, since invite and write go on with the values of the render they started in and would
  // miss a change of state.
  const isClosed = useRef(false);

  function close() {
    isClosed.current = true;
    onDismiss();
    params.onDismissed?.();
  }

  async function invite(toId: Id, likeType: LikeType, message: string) {
    const isSuper = likeType === 'super';
    const sectionKind = dataReact?.kindReact ?? '';
    const sectionId = getSectionId(dataReact);
    setSending(likeType);
    // May first wait for an earlier invitation to the same member, and then reports that one's
    // outcome with isOther if the words or the kind differ.
    const sent = await deliver({ likeType, toId, sectionKind, sectionId, message, source });

    // Also what was refused: the counters here may be old.
    renewRights(store, isSuper);
    if (sent.isSent) params.refetchProfile?.();
    // Still mounted isn't enough: the window may already be closed while it slides away.
    const isOpen = isMounted() && !isClosed.current;
    if (isOpen && sent.isSent && !sent.isOther) {
      close();
      const isFirst = Boolean(sent.isFirst);
      void afterSend(store, params, { isSuper, isFirst, invitationsLeft });
    } else if (isOpen && !sent.isSent) {
      // Unlocks the buttons for another try. If the window is closed and the sending failed,
      // nothing is shown.
      setSending(undefined);
      if (sent.error) store.dispatch(displayError(sent.error));
    } else if (sent.isSent) {
      // "Cancel" came too late, also where the member has written anew since.
      if (isOpen) close();
      const words = getDico('you_already_sent_an_invitation_to_user', { user: profile.name });
      store.dispatch(displaySuccess(words));
    }
  }

  async function write(message: string) {
    // Words for a chat lock the buttons as a like, whichever button was pressed.
    setSending('like');
    const hasArrived = await answer(message);
    if (!isMounted() || isClosed.current) {
      // "Cancel" came too late here, too.
      if (hasArrived && isAsked)
        store.dispatch(displaySuccess(getDico('invitation_already_accepted')));
      return;
    }
    if (!hasArrived) return setSending(undefined);
    close();
    void afterSend(store, params, { isSuper: false, isFirst: false });
  }

  function send(likeType: LikeType) {
    const state = store.getState();
    const message = draft.text.trim();
    // The params bring fromScreen and visitProfileRemain; the keys after them win over any of the
    // same name.
    const obstacle = findObstacle({
      ...params,
      likeType,
      message,
      isPremium,
      isChat,
      invitationsLeft,
      isMan: selectIsMan(state),
      superInvitationsLeft: selectMe(state).superInvitationRemain,
    });
    if (obstacle === 'noSuperInvitation') {
      draft.keep();
      onDismiss();
      store.dispatch(showBuySuperInvitationModal(profile.name));
    } else if (obstacle === 'noPass') {
      // While offers are being fetched the press does nothing, and the window stays open with its
      // text.
      if (state.offers.isFetching) return;
      draft.keep();
      onDismiss();
      // With 0 left it is 'invitation'. With 2 left, or an unknown number, which becomes NaN, it
      // is 'visit'.
      const limitType = Number(invitationsLeft) <= 0 ? 'invitation' : 'visit';
      const why = isChat ? {} : { limitType };
      requestAnimationFrame(() => params.onNavigatePayScreen?.(why));
    } else if (obstacle) {
      setProblem(obstacle);
    } else if (profile.uuid && !sending) {
      // An asked member's request is accepted even without words. Between two who are connected,
      // an empty message goes out as an invitation.
      void (isAsked || (isChat && message)
        ? write(message)
        : invite(profile.uuid, likeType, message));
    }
  }

  // A change of the screen closes the window too, but a delivery under way goes on.
  useOnChange(useCurrentScreen(), close);

  return {
    message: draft.text,
    write(text: string) {
      draft.setText(text);
      // Typing takes back the last complaint; the next press checks anew.
      setProblem(undefined);
    },
    problem,
    forgetProblem: () => setProblem(undefined),
    sending,
    isChat,
    hasNoneLeft: !isPremium && (invitationsLeft ?? 1) < 1,
    send,
    cancel: close,
  };
}
