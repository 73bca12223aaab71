import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { features } from './features';

const selectMember = ({ auth }: ApplicationState) => (auth.token && auth.uuid) || null;

/** The member has suspended or deleted the account: the farewell still lies over the screens. */
export const selectIsLeaving = (state: ApplicationState) =>
  [state.suspendAccount, state.deletedAccount].some(
    ({ data, error }) => Boolean(data?.success) && !error,
  );

/** The member has asked to leave. With the account the server may end the session before it answers. */
export const selectAsksToLeave = ({ suspendAccount, deletedAccount }: ApplicationState) =>
  suspendAccount.isFetching || deletedAccount.isFetching;

/** Whether the screens of members can be shown, or tell why not. */
function useMemberScreens(isSignedIn: boolean) {
  const [canShow, setCanShow] = useState(features.main.isLoaded);
  useEffect(() => {
    if (!isSignedIn || canShow) return;
    const show = () => setCanShow(true);
    features.main.load().then(show, show);
  }, [canShow, isSignedIn]);
  return canShow;
}

/** Whose screens are shown, null for a visitor's, and whether another member's are on their way. */
export function useShownMember() {
  const member = useSelector(selectMember);
  const isLeaving = useSelector(selectIsLeaving);
  const canShow = useMemberScreens(Boolean(member));
  const [shown, setShown] = useState(canShow ? member : null);
  if (shown !== member && (member ? canShow : !isLeaving)) setShown(member);
  return { shown, isChanging: Boolean(member) && shown !== member };
}
