import { useDispatch, useSelector } from 'react-redux';

import { removeReceivedRevert, type ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';

/** Calls back when one of the two ends the connection while the member is on display. */
export function useEndedConnection(uuid: number | undefined, onEnded: () => void) {
  const dispatch = useDispatch();
  useRequestDone('profileRevert', ({ data }) => {
    if (Number(data?.uuid) === uuid) onEnded();
  });

  const hidden = useSelector((state: ApplicationState) => state.receivedRevert.uuids);
  useOnChange(hidden, (before) => {
    const holdsMember = (uuids: typeof hidden) => uuids.some((one) => Number(one) === uuid);
    if (hidden.length <= before.length || !holdsMember(hidden)) return;
    dispatch(removeReceivedRevert(uuid));
    onEnded();
  });
}
