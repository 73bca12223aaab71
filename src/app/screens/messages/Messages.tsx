/*
 * Puts together the messages tab: header, service messages, the list of conversations, and the
 * dialogs for filtering and deleting. useThreads supplies the conversations, the filter and the
 * paging; this component itself keeps only which dialog is open and which conversation is to be
 * deleted. A chosen filter goes back to useThreads, and a confirmed deletion goes to the store.
 * The placeholder takes the list's place only while there is nothing to show yet.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearPayloadBatchEvent,
  deleteMessages,
  type ApplicationState,
  type Message,
} from '@dmrdev/valtry';
import { Failure } from '@/app/components/failure/Failure';
import { EmptyItem } from '@/app/components/lists/EmptyItem';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import { NavigationService } from '@/app/navigation/navigation-service';
import { STYLES } from '@/app/theme';
import type { FlashListRef } from '@/platform/list';
import { useScreenSize } from '@/platform/screen';
import { PullToRefresh } from '@/platform/scroll';

import { ConfirmDeletion, FilterSheet } from './dialogs';
import { MessagesHeader } from './MessagesHeader';
import { MessagesPlaceholder } from './MessagesPlaceholder';
import { ServiceMessages } from './service/ServiceMessages';
import type { ListEntry } from './threads/sections';
import { ThreadList } from './threads/ThreadList';
import { useThreads } from './threads/use-threads';

/** The outcome of a deletion shows once its dialog has gone. */
const TOAST_DELAY = 500;

/** The member's conversations, under the service's own messages. */
export function Messages() {
  const dispatch = useDispatch();
  // What remains in pages are the loading flags and the actions: refresh, loadMore and setFilter.
  const { threads, filter, ...pages } = useThreads();
  const withPhoto = usePhotoRule();
  const [isChoosing, setIsChoosing] = useState(false);
  // Also decides whether the deletion dialog is visible, so setting it opens the dialog and
  // clearing it closes it.
  const [pendingDelete, setPendingDelete] = useState<Message>();
  const list = useRef<FlashListRef<ListEntry>>(null);
  // A press on the tab that is already open scrolls the list back up.
  useScrollToTop(list);
  const close = () => setIsChoosing(false);

  // Reduced to a boolean, so that one payload replacing another doesn't count as a change.
  const hasInAppMessage = useSelector(({ deepLinkState }: ApplicationState) =>
    Boolean(deepLinkState.payloadBatchEvent),
  );
  // Runs when the payload goes as well as when it comes, hence the first check. With the filter
  // sheet closed the payload is left in the store; with it open, the sheet closes and the payload
  // is dropped.
  useOnChange(hasInAppMessage, () => {
    if (!hasInAppMessage || !isChoosing) return;
    close();
    dispatch(clearPayloadBatchEvent());
  });

  function chooseFilter(chosen: string) {
    close();
    // The ref is empty while the placeholder stands in for the list, so there may be nothing to
    // scroll.
    list.current?.scrollToTop();
    pages.setFilter(chosen);
  }

  // Clearing the state closes the dialog but doesn't touch pendingDelete in this call, which keeps
  // the value of its render and can still be read below.
  function confirmDeletion() {
    setPendingDelete(undefined);
    if (!pendingDelete) return;
    // The action takes a list of string pairs, here with one entry: conversation 12 with member 34
    // becomes id '12' and uuid '34'.
    const ids = [{ id: String(pendingDelete.id), uuid: String(pendingDelete.user.uuid) }];
    dispatch(deleteMessages(ids, TOAST_DELAY));
  }

  // A failed load doesn't count as empty: it keeps the normal background and offers a retry in the
  // list instead.
  const isEmpty = !threads.length && !pages.isFetching && !pages.hasFailed;
  return (
    <View style={[styles.screen, isEmpty && styles.bare]} testID="screen-Messages">
      <MessagesHeader
        hasFilter={Boolean(filter)}
        onFilterPress={() => withPhoto(() => setIsChoosing(true))}
      />
      {pages.isFetching && !threads.length ? (
        <MessagesPlaceholder />
      ) : (
        <>
          <ServiceMessages
            onPress={() => withPhoto(() => NavigationService.navigate('ServiceMessage'))}
          />
          <ThreadList
            // Under another filter it is another list, which keeps no place of the one before.
            key={filter}
            ref={list}
            ListEmptyComponent={
              pages.hasFailed ? (
                <Failure onRetry={pages.refresh} />
              ) : (
                <NoThreads onShowAll={filter ? () => chooseFilter('') : undefined} />
              )
            }
            ListFooterComponent={pages.isLoadingMore ? MessagesPlaceholder : null}
            onDelete={setPendingDelete}
            onEndReached={pages.loadMore}
            refreshControl={
              <PullToRefresh onRefresh={pages.refresh} refreshing={pages.isRefreshing} />
            }
            threads={threads}
          />
        </>
      )}
      <FilterSheet filter={filter} onChoose={chooseFilter} onDismiss={close} visible={isChoosing} />
      <ConfirmDeletion
        onDismiss={() => setPendingDelete(undefined)}
        onSubmit={confirmDeletion}
        visible={Boolean(pendingDelete)}
      />
    </View>
  );
}

/** With a filter it also offers the way back to all conversations. */
function NoThreads({ onShowAll }: { onShowAll?: () => void }) {
  const { getDico } = useDictionary();
  const { height } = useScreenSize();
  const hasServiceMessages = useSelector(
    ({ messages }: ApplicationState) => messages.serviceMessages.length > 0,
  );
  // The box fills what the fixed amounts leave of the window: at a height of 800 it is at least
  // 640 high, or 556 when service messages stand above it. The presence of onShowAll also picks
  // the text, so the words about unread messages appear only under a filter.
  return (
    <EmptyItem
      onGoDiscovery={() => NavigationService.navigate('MainTab', { screen: 'SearchTab' })}
      onShowAllMess={onShowAll}
      styleBox={[styles.empty, { minHeight: height - (hasServiceMessages ? 244 : 160) }]}
      title={getDico(
        onShowAll
          ? 'no_unread_messages_keep_browsing_profiles_your_match_is_coming_soon'
          : 'no_messages_yet_keep_browsing_profiles_your_match_is_coming_soon',
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.NEUTRAL_BLUE_000 },
  bare: { backgroundColor: STYLES.SAPPHIRE_050 },
  empty: { backgroundColor: STYLES.SAPPHIRE_100 },
});
