import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

import { EStatusCall, sameId, selectIsInCall } from '@dmrdev/valtry';
import { useIsCovered } from '@/app/components/modals/windows';
import { useOnChange } from '@/app/hooks/use-on-change';

import { useChat } from '../chat-context';
import type { ChatModals } from '../dialogs/use-chat-modals';
import { EShowCallRequestModal } from './call-request';
import { chooseNotice } from './call-rules';
import { CallNotice } from './CallNotice';

interface CallRequestControllerProps {
  modals: ChatModals;
  isInSight: boolean;
}

/** The notice about calls under the header; also brings up the partner's request, once a visit. */
export function CallRequestController({ modals, isInSight }: CallRequestControllerProps) {
  const { uuid, me, rights, openDialog } = useChat();
  const agreement = rights.audioCall ?? {};
  const { status, request_by, hide_notice } = agreement;
  const wasAsked = useRef(false);

  const isAsked =
    status === EStatusCall.pending && sameId(request_by, uuid) && hide_notice?.pending === 0;
  const isCovered = useIsCovered();
  const isDue = isAsked && isInSight && !isCovered;
  const ask = useEffectEvent(() => {
    if (wasAsked.current) return;
    wasAsked.current = true;
    openDialog({ name: 'call-request', kind: EShowCallRequestModal.receive_first });
  });
  useEffect(() => (isDue ? ask() : undefined), [isDue]);

  useOnChange(status, () => {
    if (status === EStatusCall.none) wasAsked.current = false;
    // What it asks may have been answered on another device.
    if (modals.isOpen && modals.dialog?.name === 'call-request') modals.closeDialog();
  });

  const isInCall = useSelector(selectIsInCall);
  useOnChange(isInCall, () => isInCall && modals.closeDialog());

  const notice = chooseNotice(agreement, me.uuid);
  return notice && <CallNotice name={notice} />;
}
