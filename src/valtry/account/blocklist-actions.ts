/*
 * Blocks and unblocks members, loads the list of blocked ones and takes a blocked member out of
 * the app's other lists. blockPerson and removeBlocklist send the change, and their success hooks
 * then dispatch the follow-up actions, with their own result last. When an answer is lost, their
 * findDone asks isBlocked whether the change took effect. The two forget helpers also serve the
 * abuse reports, which may block a member as well.
 */
import { call, put } from 'redux-saga/effects';

import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import { ApiRequestConfigs } from '../core/request-configs';
import { resultAction } from '../core/state/result-action';
import type { WorkerStep } from '../core/state/worker-step';
import { isOn } from '../helpers/received';
import {
  removeReceivedInvitation,
  removeRefusedContactRequest,
  removeSentInvitation,
  renewInvitations,
} from '../invitations/actions';
import {
  deleteMessagesSuccess,
  getCanSendMessage,
  renewThreads,
  updateReplyMessage,
} from '../messages/actions';
import { askCanSend } from '../messages/requests';
import type { StoredLists } from '../places/records';
import { readStoredLists } from '../places/stored-lists';
import { buildBlocklistFromJson, type BlocklistItem } from './records';

type MemberId = number | string;

/** Takes a member's conversations out of the thread list and the chat cache. */
export const forgetConversation = (uuid: MemberId) =>
  deleteMessagesSuccess([{ uuid: String(uuid), id: '' }], { success: true });

/** Takes a member out of every list of invitations. */
export function* forgetInvitations(uuid: MemberId): WorkerStep {
  yield put(removeReceivedInvitation(uuid));
  yield put(removeSentInvitation(uuid));
  yield put(removeRefusedContactRequest(uuid));
}

export interface BlocklistQuery {
  start?: number;
  size?: number;
  lockUserId?: MemberId;
}

/**
 * The caller's query is spread last and replaces the defaults: { start: 20 } asks from 20 on with
 * the configured size. A lockUserId goes out as a query parameter too.
 */
export const getBlocklist = (query?: BlocklistQuery) => {
  const { size, timelimit = 0 } = ApiRequestConfigs.blacklist;
  return getData('blacklist', {
    uriQueries: { start: 0, size, timelimit, timeStamp: Date.now(), ...query },
    adds: Boolean(query?.lockUserId),
    *onSuccessHook({ CONTENT }): WorkerStep {
      const lists: StoredLists = yield call(readStoredLists);
      // Anything but an array, a missing CONTENT included, gives an empty list rather than a
      // failure.
      const entries = CONTENT?.BLACKLIST;
      const blocklist: BlocklistItem[] = Array.isArray(entries)
        ? buildBlocklistFromJson(entries, lists)
        : [];
      // The screen puts the entries of this form before those that it shows.
      const lockUserId = query?.lockUserId;
      // For '42' the data becomes { lockUserId: '42', blocklist }; without an id it is the bare
      // list.
      const isRefresh = typeof lockUserId === 'string' && lockUserId;
      const data = isRefresh ? { lockUserId, blocklist } : blocklist;
      yield put(setReduxData('blacklist', { data }));
    },
  });
};
export const cleanBlocklist = () => resetReduxData('blacklist');

const ignoreEntry = resultAction<{ uuid: MemberId }>('blacklist', 'IGNORE');
export const removeBlockByUuid = (uuid: MemberId) => ignoreEntry({ uuid });

/** Whether the server keeps a member away from this one; nothing where it doesn't say. */
export const isBlocked = async (uuid: MemberId): Promise<boolean | undefined> => {
  const { xmpp } = await askCanSend(uuid);
  return xmpp && isOn(xmpp.blocked_partner);
};

export const blockPerson = (lockUserId: MemberId) =>
  getData('blockPerson', {
    about: lockUserId,
    uriVariables: { uuid: lockUserId },
    // A reply is made up only where the server confirms the block; false and undefined both give
    // nothing.
    findDone: async () =>
      (await isBlocked(lockUserId)) ? { META: { uuid: lockUserId } } : undefined,
    *onSuccessHook(reply): WorkerStep {
      yield put(renewInvitations());
      yield put(getCanSendMessage(lockUserId));
      yield put(getBlocklist({ lockUserId }));
      yield* forgetInvitations(lockUserId);
      yield put(updateReplyMessage(0, lockUserId, false));
      yield put(forgetConversation(lockUserId));
      // Put last, so the removals above are already dispatched for whoever reacts to this result.
      yield put(setReduxData('blockPerson', { data: reply }));
    },
  });

export const removeBlocklist = ({ profil }: BlocklistItem) => {
  const { uuid } = profil;
  return getData('unblockPerson', {
    about: uuid,
    payload: { uuids: [uuid] },
    // Compared with false itself: undefined means that the server didn't say, and must not pass
    // for an unblocked member.
    findDone: async () => ((await isBlocked(uuid)) === false ? {} : undefined),
    *onSuccessHook({ data }): WorkerStep {
      yield put(getCanSendMessage(uuid));
      yield put(updateReplyMessage(0, uuid, true, true));
      yield put(renewThreads());
      yield put(renewInvitations());
      yield put(setReduxData('unblockPerson', { data, uuid }));
    },
  });
};
export const clearRemoveBlocklist = () => resetReduxData('unblockPerson');
