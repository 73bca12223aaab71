import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { forgetInvitations, removeBlockByUuid } from '../account/blocklist-actions';
import { sendCatchError, updateApiError } from '../core/error-actions';
import { sameId } from '../core/state/ids';
import { removeUserFromDiscovery } from '../discovery/actions';
import { addReceivedRevert, removeHighlightedInvitation } from '../invitations/actions';
import { getMyProfile } from '../me/actions';
import { getProfil } from '../members/actions';
import { deleteMessagesSuccess } from '../messages/actions';
import type { XmppChatBody } from '../messages/chat-body';
import { removeNotificationByUuid } from '../notifications/actions';
import { renewToken } from '../session/actions';
import { displaySuccess } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import { feedBanner, refreshRights } from './steps';

const WITHOUT_NOTICE = ['message', 'feeling', 'virtualdate', 'autocancel_virtualdate', 'call'];

/** What only the service may say: an order to the app, or a notice in words of its own. */
export function* readServiceBody(body: XmppChatBody, isInChat: boolean): SagaIterator {
  const { type = '', flash_msg: message = '', reloadapp } = body;
  const { sharedInfo }: ApplicationState = yield select();
  if (type === 'force_logout') {
    yield put(updateApiError({ error: 401, message: 'reconnect' }));
    yield put(
      sendCatchError({ message: 'Xmpp force logout' }, '[INFO] saga readXmpp force logout'),
    );
  } else if (type === 'reset_token') {
    if (message) yield put(displaySuccess(message));
    yield put(renewToken(reloadapp ? { reloadapp: true, message } : undefined));
  } else if (type === 'reload_profile' && sameId(body.id_to, sharedInfo.uuid)) {
    yield put(reloadapp ? renewToken({ reloadapp: true }) : getMyProfile(Number(sharedInfo.uuid)));
  } else if (type === 'invisible_profile' && body.id_from) {
    yield* hideMember(Number(body.id_from), body.id_thread, isInChat);
  }
  if (!WITHOUT_NOTICE.includes(type) && body.body !== '') yield* feedBanner(body);
}

/** A member can no longer be seen, or has parted with this one. */
export function* hideMember(
  uuid: number,
  threadId: number | string | undefined,
  isInChat: boolean,
): SagaIterator {
  const { sharedInfo, profil }: ApplicationState = yield select();
  if (sharedInfo.uuid) yield put(getMyProfile(sharedInfo.uuid));
  yield put(addReceivedRevert([uuid]));
  yield put(removeUserFromDiscovery(uuid));
  if (isInChat) {
    yield* refreshRights(uuid);
    if (sameId(profil.profil.uuid, uuid)) yield put(getProfil({ uuid }));
    return;
  }
  yield put(removeNotificationByUuid(uuid));
  yield call(forgetInvitations, uuid);
  yield put(removeBlockByUuid(uuid));
  yield put(removeHighlightedInvitation(uuid));
  if (threadId) {
    const thread = { uuid: String(uuid), id: String(threadId) };
    yield put(deleteMessagesSuccess([thread], { success: true }));
  }
}
