import type { Dispatch } from 'redux';

import { setAuthInfo } from '@dmrdev/valtry';
import { storage } from '@/platform/storage';

/** Hands the session that this device keeps to the store; false when there is none. */
export async function restoreSession(dispatch: Dispatch) {
  const [token, uuid, puk] = await Promise.all(
    (['token', 'uuid', 'puk'] as const).map(storage.getItem),
  );
  if (!token || !Number(uuid) || !puk) return false;
  dispatch(setAuthInfo({ token, puk, uuid: Number(uuid) }));
  return true;
}
