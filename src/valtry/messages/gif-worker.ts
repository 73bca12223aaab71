/*
 * Connects the GIF actions with the requests and the store. Two workers load pages for the picker
 * and GIFs by id. For messages, completeGifs sorts the ids that lack images into those the store
 * has and those it must ask for, and only puts actions; the saga at the end hands the requests to
 * the workers.
 */
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';

import { everyAction, latestAction } from '../core/listeners';
import { serverWorker } from '../core/server-worker';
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
} from './actions';
import { findBareGifs } from './gif-images';
import * as server from './gif-requests';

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
  // A 404 resolves to an empty list, so a lost GIF isn't a failure here.
  ask: ({ gifIds }: ReturnType<typeof getGifsById>) => server.getGifsById(gifIds),
  success: getGifsByIdSuccess,
  failure: getGifsByIdError,
  trouble,
});

/** Brings the images of GIFs to the cached messages, which are shown without waiting for them. */
export function* completeGifs(messages: Parameters<typeof findBareGifs>[0]): SagaIterator {
  const wanted = findBareGifs(messages);
  if (!wanted.length) return;
  const { gifsById }: ApplicationState = yield select();
  const known = gifsById.data.filter(({ id }) => wanted.includes(id));
  const missing = wanted.filter((id) => !known.some((gif) => gif.id === id));
  // GIFs that the store has are announced once more as loaded, which spares a request. Of wanted
  // [a, b] with a in the store, only b is asked for.
  if (known.length) yield put(getGifsByIdSuccess(known));
  if (missing.length) yield put(getGifsById(missing));
}

export function* gifsSaga(): SagaIterator {
  yield latestAction(getGifList.type, loadPicker);
  yield everyAction(getGifsById.type, loadById);
}
