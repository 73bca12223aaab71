import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import type { ApplicationState } from '../vindara/root-reducer';
import { syncMessageDetailIntoStore, syncMessagesIntoStore } from '../messages/actions';
import { addGifImages } from '../messages/gif-worker';
import { compareLastMessage } from '../messages/last-message';
import type { Message, MessagesThread, PrecacheMessageDetail } from '../messages/records';
import * as server from '../messages/requests';

/** Brings what arrived while the chat server was out of reach: it doesn't send it again. */
export function* catchUp(): SagaIterator {
  try {
    const { messages: list }: ApplicationState = yield select();
    const query = { start: 0, filter: list.filter };
    const { messages: threads }: server.ThreadList = yield call(server.getMessages, query);

    const { messages, sharedInfo, cache, gifsById }: ApplicationState = yield select();
    // Something may have come over the chat server since the list was made.
    const news = threads.filter(
      ({ id, update }) => !messages.data.some((held) => held.id === id && held.update > update),
    );
    yield put(syncMessagesIntoStore(news, Boolean(sharedInfo.premium)));
    for (const thread of news) {
      const partner = thread.user.uuid;
      const held = cache.precacheMessageDetail[String(partner)];
      if (!held || !isBehind(held, thread)) continue;
      const page: MessagesThread = yield call(server.getMessageDetail, thread.id, partner);
      if (!page.messages?.length) continue;
      const completed = addGifImages(page.messages, gifsById.data);
      yield put(syncMessageDetailIntoStore(partner, { ...page, messages: completed }));
    }
  } catch {
    // The next connection tries again.
  }
}

/** Whether a message is missing, or the partner's mark on one of ours may be. */
function isBehind({ messages: [newest] }: PrecacheMessageDetail, thread: Message): boolean {
  if (!newest) return false;
  const partner = thread.user.uuid;
  const isUnseen = newest.from !== Number(partner) && !newest.isRead;
  return isUnseen || !compareLastMessage([thread], newest, partner);
}
