import { useDispatch, useSelector } from 'react-redux';

import { removeReceivedRevert, sameId, type ApplicationState, type Id } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';

/** Calls back when one of the two ends the connection while the member is on display. */
export function useEndedConnection(uuid: Id | undefined, onEnded: () => void) {
  const dispatch = useDispatch();
  useRequestDone('profileRevert', ({ data }) => {
    if (sameId(data?.uuid, uuid)) onEnded();
  });

  const hidden = useSelector((state: ApplicationState) => state.receivedRevert.uuids);
  useOnChange(hidden, (before) => {
    const holdsMember = (uuids: typeof hidden) => uuids.some((one) => sameId(one, uuid));
    if (hidden.length <= before.length || !holdsMember(hidden)) return;
    dispatch(removeReceivedRevert(uuid));
    onEnded();
  });
}
