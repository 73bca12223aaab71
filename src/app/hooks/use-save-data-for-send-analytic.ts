import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearDataForSendEventAnalytic,
  saveDataForSendEventAnalytic,
  type ApplicationState,
} from '@dmrdev/valtry';

interface PaywallRoute {
  params?: { fromSortInvitationOption?: boolean };
}

/** Remembers until a payment succeeds whether the sorting of invitations led to the paywall. */
export function useSaveDataForSendAnalytic({ params }: PaywallRoute) {
  const dispatch = useDispatch();
  const fromSortInvitationOption = Boolean(params?.fromSortInvitationOption);
  const isStored = useSelector((state: ApplicationState) =>
    Boolean(state.saveDataForSendEventAnalytic.data?.fromSortInvitationOption),
  );
  useEffect(() => {
    if (isStored === fromSortInvitationOption) return;
    dispatch(
      isStored
        ? clearDataForSendEventAnalytic()
        : saveDataForSendEventAnalytic({ fromSortInvitationOption }),
    );
  }, [dispatch, fromSortInvitationOption, isStored]);
}
