import type { SagaIterator } from 'redux-saga';

import { latestAction } from '../core/listeners';
import { ENDPOINTS } from '../core/endpoints';
import { catchUpWorker } from '../core/catch-up';
import { loadNotifications, notificationResults as results, renewNotifications } from './actions';
import { notificationKey, type Notification } from './records';

const renewList = catchUpWorker<Notification>({
  // An empty list that is loading has its first page on the way.
  select: ({ notifications: { data, isFetching } }) => (data.length || !isFetching ? data : null),
  pagesOf: ({ notifications: { filter } }) => ({
    load: (start) => loadNotifications(start, filter),
    size: ENDPOINTS.USER_NOTIFICATIONS.NOTIFICATIONS.size,
    keyOf: notificationKey,
  }),
  overtakes: (action) =>
    action.type === results.success.type &&
    !(action as ReturnType<typeof results.success>).data.newfeed,
  store: results.renewed,
});

export function* notificationSaga(): SagaIterator {
  yield latestAction(renewNotifications.type, renewList);
}
