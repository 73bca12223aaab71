import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getMessages,
  getServiceMessages,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { CONSTANTS } from '@/app/constants/links';
import { getNextStart } from '@/app/helpers/paging';
import { getNetworkState } from '@/platform/network';

import { useAsLastSeen } from './use-as-last-seen';

/** Fewer conversations than fill a screen are all there are. */
const A_SCREENFUL = 7;

const loadServiceMessages = () => getServiceMessages(CONSTANTS.WEBAPP_TYPE_ANDROID);

/** The conversations, page by page. */
export function useThreads() {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation();
  const held = useSelector(({ messages }: ApplicationState) => messages.data);
  const seen = useAsLastSeen(held);
  // A swipe back uncovers the list before it is in front: it must not say that there are none.
  const threads = seen.length ? seen : held;
  const isFetching = useSelector(({ messages }: ApplicationState) => messages.isFetching);
  const hasFailed = useSelector(({ messages }: ApplicationState) => Boolean(messages.error));
  const filter = useSelector(({ messages }: ApplicationState) => messages.filter ?? '');
  const [waitsFor, setWaitsFor] = useState<'more' | 'refresh'>();

  useEffect(() => {
    const { messages } = store.getState();
    if (!messages.serviceMessages.length) store.dispatch(loadServiceMessages());
    if (!messages.data.length && !messages.isFetching) store.dispatch(getMessages());
  }, [store]);

  useReduxStoreEventListener('messagesSuccess', () => setWaitsFor(undefined));
  // The end of the list asks again when it is reached the next time.
  useReduxStoreEventListener('messagesFail', () => setWaitsFor(undefined));

  async function loadMore() {
    if (!navigation.isFocused() || !(await getNetworkState()).isConnected) return;
    const { isFetching: isBusy, hasMore, data } = store.getState().messages;
    if (isBusy || !hasMore || data.length < A_SCREENFUL) return;
    setWaitsFor('more');
    // Under a filter the server no longer lists what was read since.
    const listed = filter ? data.filter(({ isRead }) => !isRead) : data;
    store.dispatch(getMessages(getNextStart(listed.length), filter));
  }

  return {
    threads,
    filter,
    isFetching,
    hasFailed,
    isLoadingMore: waitsFor === 'more',
    isRefreshing: waitsFor === 'refresh',
    loadMore,
    setFilter: (chosen: string) => store.dispatch(getMessages(0, chosen)),
    /** Always returns to all conversations. */
    refresh() {
      setWaitsFor('refresh');
      store.dispatch(getMessages());
      store.dispatch(loadServiceMessages());
    },
  };
}
