import { Utilisateur } from '../members/records';
import { notificationResults as results, updateStatistic, type Statistic } from './actions';
import type { Notification } from './records';
import { notificationSlices } from './slices';
import { statisticResults } from './statistic-actions';

const { notifications, statistic } = notificationSlices;

describe('the list of notifications', () => {
  const entry = (id: number, fields: Partial<Notification> = {}) =>
    ({
      id,
      time: `2026-01-01 12:00:0${id}`,
      kind: 'smile',
      child_kind: '',
      object_id: `o${id}`,
      isRead: false,
      from: new Utilisateur({ uuid: 5 }),
      ...fields,
    }) as Notification;
  const page = (dataNotification: Notification[], newfeed?: boolean) =>
    results.success({ data: { dataNotification, newfeed } });
  const held = notifications(undefined, page([entry(1), entry(2)]));

  it('takes each notification once', () => {
    const again = notifications(held, page([entry(7, { time: held.data[0].time })], true));
    expect(again).toMatchObject({ data: held.data, hasMore: true });
    expect(notifications(held, page([entry(1)])).hasMore).toBe(false);
    const loading = notifications(held, results.attempt({ start: 2, filter: '' }));
    const arrived = notifications(loading, page([entry(3)], true));
    expect(arrived).toMatchObject({ isFetching: true, data: [{ id: 3 }, { id: 1 }, { id: 2 }] });
  });

  it('starts a first page from nothing, and can ask again after a failure', () => {
    const loading = notifications(held, results.attempt({ start: 0, filter: 'system' }));
    expect(loading).toMatchObject({ data: [], isFetching: true, filter: 'system' });
    const failed = notifications(loading, results.fail({ error: 'no' }));
    expect(failed.isFetching).toBe(false);
    expect(notifications(failed, page([entry(3)], true))).toEqual(failed);
    expect(notifications(held, results.attempt({ start: 20, filter: '' })).data).toBe(held.data);
  });

  it('marks the one that was opened', () => {
    const payload = {
      id: 0,
      fromId: '5',
      toId: 1,
      objectId: 'o2',
      notificationType: 'smile',
      subType: '',
    };
    const read = notifications(held, results.read({ payload }));
    expect(read.data.map(({ isRead }) => isRead)).toEqual([false, true]);
  });
});

describe('the counters', () => {
  const from = (counters: Statistic) =>
    statistic(undefined, statisticResults.success({ data: counters }));

  it.each([
    [{ message: 2, threadIds: [7, 3] }, ['message', true, 7], { message: 2, threadIds: [3, 7] }],
    [{ message: 2, threadIds: [3] }, ['message', true, 9], { message: 3, threadIds: [3, 9] }],
    [{ message: 3, threadIds: [3, 9] }, ['message', false, 9], { message: 2, threadIds: [3] }],
    [{ message: 3, threadIds: [3] }, ['message', false, 9], { message: 3, threadIds: [3] }],
    [{ message: '4' }, ['message', true], { message: 5 }],
    [{ messageService: 0 }, ['messageService'], { messageService: 0 }],
    [{ notifications: 5 }, ['notifications', false], { notifications: 0 }],
    [{ contactRequest: 4 }, ['contactRequest', true], { contactRequest: 5 }],
    [{}, ['view', true], { view: 1 }],
  ] as [Statistic, Parameters<typeof updateStatistic>, Statistic][])(
    'moves %j by %j to %j',
    (before, change, after) => {
      expect(statistic(from(before), updateStatistic(...change)).statistic).toEqual(after);
    },
  );

  it('is not set back by an answer that was on its way', () => {
    const held = from({ message: 1, notifications: 2, threadIds: [3] });
    const changed = [
      statisticResults.attempt(),
      updateStatistic('notifications'),
      updateStatistic('message', false, 3),
      updateStatistic('message', true, 9),
    ].reduce(statistic, held);
    const old = { message: 1, notifications: 2, threadIds: [3] };
    const answered = statistic(changed, statisticResults.success({ data: old }));
    expect(answered.statistic).toEqual({ message: 1, notifications: 0, threadIds: [9] });
    const next = [statisticResults.attempt(), statisticResults.success({ data: old })];
    expect(next.reduce(statistic, answered).statistic).toEqual(old);
  });

  it('can keep a counter that the app knows better, and keeps all after a failure', () => {
    const data = { message: 1, notifications: 1 };
    const answer = statisticResults.success({ data, keepField: ['message'] });
    expect(statistic(from({ message: 8 }), answer).statistic).toEqual({
      message: 8,
      notifications: 1,
    });
    expect(statistic(undefined, answer).statistic).toEqual({ message: 0, notifications: 1 });
    const moved = statistic(from({ message: 8 }), updateStatistic('message', true, 9));
    expect(statistic(moved, answer).statistic).toEqual({ message: 9, notifications: 1 });
    const failed = statistic(from({ message: 8 }), statisticResults.fail({ error: 'no' }));
    expect(failed).toMatchObject({ isFetching: false, error: 'no', statistic: { message: 8 } });
  });
});
