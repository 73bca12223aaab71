/*
 * Remembers message uuids in one set for all conversations, filled by a saga that follows the
 * actions which bring messages. The check trusts the set when it says no, so the saga has to run
 * before messages arrive: a uuid that it missed would count as new.
 */
import type { SagaIterator } from 'redux-saga';
import { take } from 'redux-saga/effects';

import { resetMemberData } from '../core/state/member-data';
import {
  sendMessageAttempt,
  sendMessageSuccess,
  sendMessageXmppSuccess,
  syncMessageDetailIntoStore,
} from './actions';
import type { MessageDetail } from './records';

const SOURCES = [
  sendMessageAttempt,
  sendMessageSuccess,
  sendMessageXmppSuccess,
  syncMessageDetailIntoStore,
  resetMemberData,
];

/** Every uuid that has entered the chat cache: a new message needs no search of a long chat. */
const held = new Set<string | undefined>();

/**
 * A yes from the set is confirmed in the given conversation, as the uuid may belong to another
 * one. Without a uuid nothing counts as held.
 */
export const holdsUuid = (messages: MessageDetail[], uuid: string | undefined) =>
  uuid !== undefined && held.has(uuid) && messages.some(({ options }) => options?.uuid === uuid);

export function* noteUuids(): SagaIterator {
  const types = SOURCES.map(({ type }) => type);
  while (true) {
    const action: ReturnType<(typeof SOURCES)[number]> = yield take(types);
    if (action.type === resetMemberData.type) held.clear();
    else if (action.type === sendMessageAttempt.type) held.add(action.tempMessage?.options?.uuid);
    else if (action.type !== syncMessageDetailIntoStore.type) held.add(action.data.options?.uuid);
    else for (const { options } of action.data.messages) held.add(options?.uuid);
  }
}
