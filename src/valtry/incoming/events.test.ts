import { legacy_createStore as createStore } from 'redux';
import { runSaga } from 'redux-saga';

import { rootReducer } from '../vindara/root-reducer';
import { readEvent } from './events';

/** What an event adds to the bell and its list. */
async function listen(event: object, isReplayed: boolean) {
  const store = createStore(rootReducer);
  await runSaga(store, readEvent, JSON.stringify(event), isReplayed).toPromise();
  const { notifications, statistic } = store.getState();
  return [notifications.data.length, statistic.statistic.notifications ?? 0];
}

test('what happened while the member was away is not counted on top of what the server tells', async () => {
  const liked = { type: 'smile', sub_type: 'like', profile_from: { uuid: 7 } };
  expect(await listen(liked, false)).toEqual([1, 1]);
  expect(await listen(liked, true)).toEqual([0, 0]);
});
