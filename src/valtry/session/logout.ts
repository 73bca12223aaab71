import type { Dispatch } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { SESSION_STORAGE_KEYS, SYNC_SESSION_KEYS, type StoredKey } from '@/platform/storage/keys';
import { syncStorage } from '@/platform/sync-storage';

import { ClientConfiguration } from '../core/config';
import { resultType, setReduxData } from '../core/request-actions';
import { resetMemberData } from '../core/state/member-data';
import { closeSession, readStored } from '../core/stored-session';
import { forgetAllUnsent } from '../messages/unsent';
import { closeXmpp } from '../realtime/current-connection';
import { deliverFarewells, keepFarewell } from './farewells';
import { clearUserData } from './logout-actions';

/** Empties the device of the member, and keeps only what ends the session at the server. */
export async function resetLocalStorage() {
  closeSession();
  await keepFarewell();
  const configuration = ClientConfiguration.getInstance();
  const storage = configuration.getStorage();
  const keys: StoredKey[] = [...SESSION_STORAGE_KEYS];
  if (!configuration.getConfigs().uniqueId) keys.push('language');
  SYNC_SESSION_KEYS.forEach(syncStorage.removeItem);
  await Promise.allSettled(keys.map((key) => storage.removeItem(key)));
}

/** Nothing of the member stays: not on the line, not on the device, not in the store. */
export function* forgetMember(duringSignIn = false): SagaIterator {
  yield call(closeXmpp);
  yield call(resetLocalStorage);
  yield put(resetMemberData(duringSignIn));
}

/**
 * Signs the member out. `params` describe the device to the server, and with `force` it wasn't the
 * member's wish: then they find again what they wrote. Without `dispatch` the store keeps what it
 * holds.
 */
export async function requestLogout(dispatch?: Dispatch, params?: Record<string, unknown>) {
  const member = await readStored('uuid');
  if (member && !params?.force) forgetAllUnsent(member);
  dispatch?.(clearUserData());
  dispatch?.({ type: resultType('signOut', 'ATTEMPT') });
  await resetLocalStorage();
  // The device is signed out whatever the server says, so that nobody waits for it.
  void deliverFarewells(params);
  dispatch?.(setReduxData('signOut', { data: { success: true } }));
}
