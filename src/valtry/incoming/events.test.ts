/*
 * Runs readEvent against a real store without saga middleware, so that only the reducers answer
 * what it puts. The cases compare an event that comes now with one that carries a stamp, which
 * means that the server had kept it.
 */
import { legacy_createStore as createStore } from 'redux';
import { runSaga } from 'redux-saga';

import { getMessagesSuccess } from '../messages/actions';
import { buildMessageFromJson } from '../messages/records';
import { rootReducer } from '../vindara/root-reducer';
import { readEvent } from './events';

const LONG_AGO = '2026-01-02T12:00:00';

/** What an event adds to the bell and its list. */
async function listen(event: object, stamp?: string) {
  const store = createStore(rootReducer);
  await runSaga(store, readEvent, JSON.stringify(event), stamp).toPromise();
  const { notifications, statistic } = store.getState();
  return [notifications.data.length, statistic.statistic.notifications ?? 0];
}

test('what happened while the member was away is not counted on top of what the server tells', async () => {
  const liked = { type: 'smile', sub_type: 'like', profile_from: { uuid: 7 } };
  expect(await listen(liked)).toEqual([1, 1]);
  // Each call makes a new store, so these zeros aren't left over from the line above: the stamp
  // alone keeps the event out of the list and the count.
  expect(await listen(liked, LONG_AGO)).toEqual([0, 0]);
});

test.each([
  ['one that comes now moves it to the top', undefined, [3, 1, 2], 'pending'],
  ['a replayed one moves it to where its time belongs', LONG_AGO, [1, 3, 2], 'pending'],
  ['one from before its last message changes nothing', '2025-12-31T12:00:00', [1, 2, 3], undefined],
])('a call request and its conversation: %s', async (_case, stamp, order, status) => {
  const store = createStore(rootReducer);
  // The newest comes first: ids 1, 2 and 3 get the days 3, 2 and 1 of January.
  const messages = [3, 2, 1].map((day, i) => ({
    ...buildMessageFromJson({ id: i + 1, WITH: { uuid: i + 1 } }),
    update: `2026-01-0${day} 10:00:00`,
  }));
  store.dispatch(getMessagesSuccess({ messages, linkable: true }));
  const request = { type: 'call_request', sub_type: 'pending', profile_from: { uuid: 3 } };
  await runSaga(store, readEvent, JSON.stringify(request), stamp).toPromise();
  const { data } = store.getState().messages;
  // Noon of January 2 lies between row 1 (January 3) and row 2 (January 2, 10:00), hence 1, 3, 2.
  expect(data.map(({ id }) => id)).toEqual(order);
  expect(data.find(({ id }) => id === 3)?.callState?.status).toBe(status);
});
