import { useSelector } from 'react-redux';

import { selectHasNewInvitations, toNumber, type ApplicationState } from '@dmrdev/valtry';

import type { TabKey } from '@/app/navigation/navigation-service';

/** A red dot, and the dictionary key of what a screen reader says for it. */
interface News {
  dotID: string;
  label: string;
}

export function useTabNews(): Partial<Record<TabKey, News>> {
  const hasInvitations = useSelector(selectHasNewInvitations);
  const hasMessages = useSelector(({ statistic: { statistic } }: ApplicationState) =>
    [statistic.message, statistic.messageService].some((count) => toNumber(count) > 0),
  );
  return {
    ...(hasInvitations && { Demandes: { dotID: 'contact-request-dot', label: 'new_invitation' } }),
    ...(hasMessages && { Messages: { dotID: 'message-counter', label: 'unread_messages' } }),
  };
}
