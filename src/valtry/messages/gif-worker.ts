import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { latestAction } from '../core/listeners';
import { serverWorker } from '../core/server-worker';
import { sameId } from '../core/state/ids';
import type { ApplicationState } from '../vindara/root-reducer';
import {
  getGifList,
  getGifListAttempt,
  getGifListError,
  getGifListSuccess,
  getGifsById,
  getGifsByIdAttempt,
  getGifsByIdError,
  getGifsByIdSuccess,
  syncMessageDetailIntoStore,
  updateMessageDetailAttempt,
  updateMessageDetailSuccess,
} from './actions';
import * as server from './gif-requests';
import type { GifImages } from './message-options';
import { MessageDetail } from './records';

const trouble = 'Has error while get gifs!';

const loadPicker = serverWorker('getGifList', {
  attempt: getGifListAttempt,
  ask: ({ limit, offset, search }: ReturnType<typeof getGifList>) =>
    server.getGifList(limit, offset, search),
  success: getGifListSuccess,
  failure: getGifListError,
  trouble,
});

const loadById = serverWorker('getGifsById', {
  attempt: getGifsByIdAttempt,
  ask: ({ gifIds }: ReturnType<typeof getGifsById>) => server.getGifsById(gifIds),
  success: getGifsByIdSuccess,
  failure: getGifsByIdError,
  trouble,
});

/** Without the GIF service the page is shown all the same, only without its images. */
function* loadForPage(action: ReturnType<typeof getGifsById>): SagaIterator {
  yield call(loadById, action);
  const { gifsById }: ApplicationState = yield select();
  yield* passGifDataToMessage(gifsById.data);
}

/** Lays the images of these GIFs over the messages that show or answer them. */
export function addGifImages(messages: MessageDetail[], gifs: server.Gif[]): MessageDetail[] {
  const images = new Map(gifs.map((gif) => [gif.id, gif.images as GifImages]));
  return messages.map((message) => {
    const { options, parentMessage } = message;
    const own = images.get(options?.giphy ?? '');
    const quoted = images.get(parentMessage?.giphy ?? '');
    if (!own && !quoted) return message;
    return new MessageDetail({
      ...message,
      ...(own && { options: { ...options, giphyImages: own } }),
      ...(quoted && { parentMessage: { ...parentMessage, giphyImages: quoted } }),
    });
  });
}

/** Completes the page that was loaded last, and takes it into the chat cache. */
export function* passGifDataToMessage(gifs: server.Gif[]): SagaIterator {
  const { messageDetail, sharedInfo }: ApplicationState = yield select();
  const page = messageDetail.data;
  if (!page) return;
  yield put(updateMessageDetailAttempt(true));
  const completed = { ...page, messages: addGifImages(page.messages, gifs) };
  yield put(updateMessageDetailSuccess(completed));
  const [newest] = completed.messages;
  if (!newest) return;
  const partner = sameId(newest.from, sharedInfo.uuid) ? newest.to : newest.from;
  yield put(syncMessageDetailIntoStore(Number(partner), completed));
}

/** Finds the images of one GIF; `newData` is its record, unless the list held it already. */
export async function getGifDataFromNewMessage(gifList: server.Gif[], gifId: string) {
  const held = gifList.find(({ id }) => id === gifId);
  const newData = held ? null : await server.getGifById(gifId);
  return { newData, giphyImages: (held ?? newData)?.images as GifImages | undefined };
}

export function* gifsSaga(): SagaIterator {
  yield latestAction(getGifList.type, loadPicker);
  yield latestAction(getGifsById.type, loadForPage);
}
