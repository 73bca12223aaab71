import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

const selectMember = ({ auth }: ApplicationState) => (auth.token && auth.uuid) || null;

/** The member has suspended or deleted the account: the farewell still lies over the screens. */
export const selectIsLeaving = (state: ApplicationState) =>
  [state.suspendAccount, state.deletedAccount].some(
    ({ data, error }) => Boolean(data?.success) && !error,
  );

/** Whose screens are shown; null for a visitor's. */
export function useShownMember() {
  const member = useSelector(selectMember);
  const isLeaving = useSelector(selectIsLeaving);
  const [shown, setShown] = useState(member);
  if (shown !== member && !(isLeaving && !member)) setShown(member);
  return shown;
}
