import type { SagaIterator } from 'redux-saga';
import { fork } from 'redux-saga/effects';

import { chatSaga } from './chat-worker';
import { gifsSaga } from './gif-worker';
import { noticeSaga } from './notice-worker';
import { readSaga } from './read-worker';
import { noteUuids } from './held-uuids';
import { sendingSaga } from './sending-worker';
import { unsentSaga } from './unsent-worker';
import { upkeepSaga } from './upkeep-worker';
import { ephemeralPictureSaga } from './view-once-worker';

export function* messageSaga(): SagaIterator {
  yield fork(noteUuids);
  yield fork(chatSaga);
  yield fork(sendingSaga);
  yield fork(unsentSaga);
  yield fork(noticeSaga);
  yield fork(readSaga);
  yield fork(gifsSaga);
  yield fork(upkeepSaga);
  yield fork(ephemeralPictureSaga);
}
