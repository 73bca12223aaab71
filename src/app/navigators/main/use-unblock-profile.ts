/*
 * When an unblocking has given a result and the member is not a man, loads the refused invitations
 * from 0 and clears the result.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearRemoveBlocklist,
  getContactRequestsRefused,
  selectIsMan,
  type ApplicationState,
} from '@dmrdev/valtry';

/** Whom a woman unblocks may stand among the invitations that she refused. */
export function useUnblockProfile() {
  const dispatch = useDispatch();
  const isMan = useSelector(selectIsMan);
  const hasUnblocked = useSelector((state: ApplicationState) => Boolean(state.unblockPerson.data));
  useEffect(() => {
    if (isMan || !hasUnblocked) return;
    dispatch(getContactRequestsRefused(0));
    // The effect waits for hasUnblocked to change, so a result left standing would hide the next
    // unblocking.
    dispatch(clearRemoveBlocklist());
  }, [dispatch, hasUnblocked, isMan]);
}
