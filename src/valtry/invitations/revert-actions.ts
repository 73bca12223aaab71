import { put, select } from 'redux-saga/effects';

import { getData, setReduxData } from '../core/request-actions';
import { action } from '../core/state/action';
import { sameId } from '../core/state/ids';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import { removeUserFromDiscovery } from '../discovery/actions';
import { getMyProfile } from '../me/actions';
import { getMyProfile as loadMyProfile } from '../me/requests';
import { getProfil } from '../members/actions';
import { getCanSendMessage } from '../messages/chat-actions';
import type { ApplicationState } from '../vindara/root-reducer';

/** Ends the connection with a member, who then no longer sees this one. */
export const revertProfile = (uuid: number | string, threadId?: number | string) =>
  getData('profileRevert', {
    about: uuid,
    uriVariables: { uuid },
    payload: { threadId },
    async findDone() {
      const { revertProfiles } = await loadMyProfile((await readStored('uuid')) ?? '');
      return revertProfiles?.some((ended) => sameId(ended, uuid)) ? {} : undefined;
    },
    *onSuccessHook(reply): WorkerStep {
      const id = Number(uuid);
      yield put(setReduxData('profileRevert', { data: { result: reply, uuid, threadId } }));
      const state: ApplicationState = yield select();
      const me = Number(state.sharedInfo.uuid);
      if (me) yield put(getMyProfile(me));
      if (id in state.messageDetail.canSend) yield put(getCanSendMessage(id));
      if (Number(state.profil.profil.uuid) === id) yield put(getProfil({ uuid: id }));
      yield put(removeUserFromDiscovery(id));
    },
  });

/** Members who ended the connection from their side. */
export const addReceivedRevert = action('ADD_RECEIVED_REVERT', (uuids: (number | string)[]) => ({
  uuids,
}));
export const removeReceivedRevert = action('REMOVE_RECEIVED_REVERT', (uuid?: number | string) => ({
  uuid,
}));
