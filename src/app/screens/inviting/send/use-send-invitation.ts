import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  selectInvitationsLeft,
  selectIsPremium,
  sendReactionInvitation,
  showBuySuperInvitationModal,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks';
import { useCurrentScreen } from '@/app/modals/queue/use-current-screen';

import type { SendInvitationParams } from '../params';
import { afterSend } from './after-send';
import { findObstacle, getSectionId, type LikeType } from './send-rules';
import { useDraft } from './use-draft';

interface SentReply {
  success?: { data?: { first_time?: boolean } };
}

/** The message, what stands in its way, and the one invitation that is under way. */
export function useSendInvitation(params: SendInvitationParams, onDismiss: () => void) {
  const { profile, dataReact, source } = params;
  const store = useStore<ApplicationState>();
  const isPremium = useSelector(selectIsPremium);
  const invitationsLeft = useSelector(selectInvitationsLeft);
  const draft = useDraft(profile.uuid);
  const [problem, setProblem] = useState<'noMessage' | 'contactDetails'>();
  const [sending, setSending] = useState<{ likeType: LikeType; invitationsLeft?: number }>();

  function close() {
    draft.forgetKept();
    onDismiss();
    params.onDismissed?.();
  }

  function send(likeType: LikeType) {
    const { monprofil, offers, sendReactionInvitation: request } = store.getState();
    if (request.isFetching) return;
    const message = draft.text.trim();
    const obstacle = findObstacle({
      ...params,
      likeType,
      message,
      isPremium,
      invitationsLeft,
      isMan: monprofil.monprofil.entity === 1,
      superInvitationsLeft: monprofil.monprofil.superInvitationRemain,
    });
    if (obstacle === 'noSuperInvitation') {
      draft.keep();
      onDismiss();
      store.dispatch(showBuySuperInvitationModal(profile.name));
    } else if (obstacle === 'noPass') {
      if (offers.isFetching) return;
      onDismiss();
      requestAnimationFrame(() => params.onNavigatePayScreen?.());
    } else if (obstacle) {
      setProblem(obstacle);
    } else if (profile.uuid) {
      setSending({ likeType, invitationsLeft });
      const section = {
        sectionKind: dataReact?.kindReact ?? '',
        sectionId: getSectionId(dataReact),
      } as const;
      store.dispatch(
        sendReactionInvitation({ ...section, likeType, toId: profile.uuid, message, source }),
      );
    }
  }

  function cancel() {
    setSending(undefined);
    close();
  }

  // The buttons stay locked while the modal slides away.
  useReduxStoreEventListener<SentReply>('sendReactionInvitationSuccess', (reply) => {
    if (!sending) return;
    close();
    void afterSend(store, params, {
      isSuper: sending.likeType === 'super',
      isFirst: Boolean(reply.success?.data?.first_time),
      invitationsLeft: sending.invitationsLeft,
    });
  });
  useReduxStoreEventListener('sendReactionInvitationFail', () => setSending(undefined));
  useOnChange(useCurrentScreen(), cancel);

  return {
    message: draft.text,
    write(text: string) {
      draft.setText(text);
      setProblem(undefined);
    },
    problem,
    forgetProblem: () => setProblem(undefined),
    sending: sending?.likeType,
    hasNoneLeft: !isPremium && (invitationsLeft ?? 1) < 1,
    send,
    cancel,
  };
}
