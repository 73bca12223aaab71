import { joinPage } from '../core/further-page';
import { isMember, sameId } from '../core/state/ids';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { notificationResults as results, type ReadNotification } from './actions';
import { notificationKey, type Notification } from './records';

interface ListState {
  isFetching: boolean;
  data: Notification[];
  error: string;
  filter: string;
  hasMore: boolean;
  doubtedAt?: number;
  showModal: boolean;
  showSettings: boolean;
}

const emptyList: ListState = {
  isFetching: false,
  data: [],
  error: '',
  filter: '',
  hasMore: true,
  showModal: false,
  showSettings: false,
};

const isRead =
  ({ id, fromId, objectId, notificationType, subType }: ReadNotification) =>
  (entry: Notification) =>
    entry.kind === notificationType &&
    entry.child_kind === subType &&
    (!fromId || isMember(fromId)(entry.from)) &&
    (sameId(entry.id, id) || entry.object_id === objectId);

const markRead = (entry: Notification): Notification =>
  entry.isRead ? entry : { ...entry, isRead: true };

export const notifications = slice(emptyList)
  .on(results.attempt, ({ start, filter }) => ({
    isFetching: true,
    filter,
    ...(start === 0 && { data: [], error: '', hasMore: true }),
  }))
  .on(results.success, ({ data: { dataNotification, newfeed }, start = 0 }, state) => {
    const { data, error, isFetching } = state;
    // One arrival alone would pass for the whole list, which then would never be loaded; and the
    // first page, which is on its way, brings it too.
    if (newfeed && !data.length && (error || isFetching)) return {};
    // A page may be on its way: asked for once more, its doubles would pass for the list's end.
    if (!newfeed)
      return { ...done, ...joinPage(state, dataNotification, start, notificationKey).list };
    const known = new Set(data.map(notificationKey));
    const fresh = dataNotification.filter((entry) => !known.has(notificationKey(entry)));
    return { data: [...fresh, ...data] };
  })
  .on(results.renewed, ({ data, hasMore }, state) => ({
    data,
    hasMore: hasMore || state.hasMore,
    error: '',
  }))
  .on(results.fail, ({ error }) => ({ error, isFetching: false }))
  .on(results.read, ({ payload }, { data }) => ({
    data: data.map((entry) => (isRead(payload)(entry) ? markRead(entry) : entry)),
  }))
  .on(results.readAll, (_, { data }) => ({ data: data.map(markRead) }))
  .on(results.display, ({ modalShow, showSettings = false }) => ({
    showModal: modalShow,
    showSettings,
  }))
  .on(results.removeByUuid, ({ uuid }, { data }) => ({
    data: data.filter(({ from }) => !isMember(uuid)(from)),
  }))
  .reset(results.reset);
