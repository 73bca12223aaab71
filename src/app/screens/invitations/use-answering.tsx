import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  blockPerson,
  clearPayloadBatchEvent,
  InvitationState,
  reportProfil,
  updateContactRequest,
  type ApplicationState,
  type ContactRequest,
} from '@dmrdev/valtry';
import { useAfterWindow } from '@/app/components/modals/windows';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { openChat } from '@/app/navigation/shortcuts';
import { acceptInvitation } from '@/app/screens/profile/notices/accept-invitation';
import { AcceptRequestModal } from '@/app/screens/profile/notices/AcceptRequestModal';
import { ReportForm } from '@/app/screens/profile/report/ReportForm';

import { isBusy } from './requests';

/** Accepting, refusing, blocking and reporting, one at a time, with the dialogs that they need. */
export function useAnswering(onAnswer?: () => void) {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation();
  const { send } = useOwnRequest('reportedUser');
  const afterWindow = useAfterWindow();
  const [toAccept, setToAccept] = useState<ContactRequest>();
  const [toReport, setToReport] = useState<ContactRequest>();

  const unlessBusy = (action: (invitation: ContactRequest) => void) => (one: ContactRequest) => {
    if (!isBusy(store.getState())) action(one);
  };

  function refuse(invitation: ContactRequest) {
    store.dispatch(updateContactRequest(invitation, InvitationState.Refused));
    onAnswer?.();
  }

  function accept(isForLater?: boolean) {
    if (!toAccept) return;
    acceptInvitation(store.dispatch, toAccept, { isForLater });
    onAnswer?.();
    setToAccept(undefined);
  }

  // A message of the engagement service leads elsewhere.
  const isLedAway = useSelector(({ deepLinkState }: ApplicationState) =>
    Boolean(toAccept && deepLinkState.payloadBatchEvent),
  );
  useOnChange(isLedAway, () => {
    if (!isLedAway) return;
    setToAccept(undefined);
    store.dispatch(clearPayloadBatchEvent());
  });
  // Not `useIsFocused`: that would draw and measure the whole list at each change of tab.
  useEffect(() => {
    const stops = (['focus', 'blur'] as const).map((event) =>
      navigation.addListener(event, () => setToReport(undefined)),
    );
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  return {
    onAccept: unlessBusy(setToAccept),
    onRefuse: unlessBusy(refuse),
    onDiscuss: unlessBusy(({ from, threadId }) => openChat({ guest: from, threadId })),
    onBlock: unlessBusy(({ from }) => from?.uuid && store.dispatch(blockPerson(from.uuid))),
    onReport: unlessBusy((invitation) => afterWindow(() => setToReport(invitation))),
    dialogs: (
      <>
        <AcceptRequestModal
          onAccept={accept}
          onDismiss={() => setToAccept(undefined)}
          visible={Boolean(toAccept)}
        />
        <ReportForm
          about={toReport?.from?.uuid}
          onDismiss={() => setToReport(undefined)}
          onReport={async (values) => {
            const to = toReport?.from?.uuid;
            return to ? send(reportProfil({ ...values, to })) : {};
          }}
          visible={Boolean(toReport)}
        />
      </>
    ),
  };
}
