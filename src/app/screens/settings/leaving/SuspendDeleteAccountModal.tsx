import { useState } from 'react';

import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import { Page, PageModal, type DialogProps } from '../Page';
import { Deletion, Suspension } from './consequences';
import { Deleted, Suspended } from './farewells';
import { useLeaving } from './use-leaving';

interface LeavingProps extends DialogProps {
  isDeletedAccount?: boolean;
}

const stay = () => {};

export function SuspendDeleteAccountModal({ visible, onDismiss, isDeletedAccount }: LeavingProps) {
  const { farewell, suspend, remove, isSuspending, isDeleting } = useLeaving(visible);
  const [prefersSuspension, setPrefersSuspension] = useState(false);

  function suspendInstead() {
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_SUSPEND_MY_ACCOUNT_DELETION);
    setPrefersSuspension(true);
  }

  function drawContent() {
    if (farewell?.mode === 'SUSPEND') return <Suspended onLeave={onDismiss} />;
    if (farewell) return <Deleted feedbackUrl={farewell.feedbackUrl} onLeave={onDismiss} />;
    if (isDeletedAccount && !prefersSuspension)
      return <Deletion isBusy={isDeleting} onDelete={remove} onSuspend={suspendInstead} />;
    return <Suspension isBusy={isSuspending} onCancel={onDismiss} onSuspend={suspend} />;
  }

  return (
    <PageModal
      onBackButtonPress={farewell ? stay : onDismiss}
      onDismiss={onDismiss}
      onModalHide={() => setPrefersSuspension(false)}
      visible={visible}
    >
      <Page
        backTestID={farewell ? 'btn-back-delete-success' : 'btn-back-leaving'}
        onBack={farewell?.mode === 'SUSPEND' ? null : onDismiss}
      >
        {drawContent()}
      </Page>
    </PageModal>
  );
}
