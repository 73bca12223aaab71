import type { Dispatch } from 'redux';

import { setAuthInfo } from '@dmrdev/valtry';
import { readSession } from '@dmrdev/valtry/core/stored-session';
import { storage } from '@/platform/storage';

/** Hands the session that this device keeps to the store; false when there is none. */
export async function restoreSession(dispatch: Dispatch) {
  const session = await readSession(storage);
  if (session) dispatch(setAuthInfo(session));
  return Boolean(session);
}
