import { useIsFocused } from '@react-navigation/native';
import { useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { selectIsWoman, toNumber, type ApplicationState, type Message } from '@dmrdev/valtry';
import { SuperInvitationInfo } from '@/app/components/modals/dialogs/explanations';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useSteadyList } from '@/app/hooks/use-steady-list';
import { useNow } from '@/app/hooks/use-today';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import { openChat, openOffers } from '@/app/navigation/shortcuts';
import { useTypists } from '@/app/screens/chat/use-typists';
import { FlashList, type FlashListProps, type FlashListRef } from '@/platform/list';
import { keepSize } from '@/platform/scroll';

import { buildThreadSections, isLabel, type ListEntry } from './sections';
import { ThreadRow, type Viewer } from './ThreadRow';
import { ThreadSectionHeader } from './ThreadSectionHeader';
import { useAsLastSeen } from './use-as-last-seen';
import { useOwnWords } from './use-own-words';

interface ThreadListProps extends Pick<
  FlashListProps<ListEntry>,
  'ListEmptyComponent' | 'ListFooterComponent' | 'onEndReached' | 'refreshControl'
> {
  ref: Ref<FlashListRef<ListEntry>>;
  threads: Message[];
  onDelete: (thread: Message) => void;
}

keepSize('thread-list');

const getKey = (entry: ListEntry) =>
  isLabel(entry) ? entry.key : `${entry.id}-${entry.user.uuid}`;
const THREAD_RULES = { keyOf: getKey, memberOf: ({ user }: Message) => user.uuid };
const getType = (entry: ListEntry) => (isLabel(entry) ? 'section' : 'item');

/** A screenful at once: two by two, each pair would be laid out by itself. */
const AT_ONCE = { initialDrawBatchSize: 12 };

function useViewer(): Viewer {
  const premium = useSelector(({ sharedInfo }: ApplicationState) => Boolean(sharedInfo.premium));
  const isWoman = useSelector(selectIsWoman);
  const linkable = useSelector(({ messages }: ApplicationState) => messages.linkable);
  return { premium, linkable, isWoman, isBlur: !premium && !linkable && !isWoman };
}

export function ThreadList({ threads, onDelete, ...list }: ThreadListProps) {
  const store = useStore<ApplicationState>();
  const { getDico } = useDictionary();
  const now = useAsLastSeen(useNow());
  const viewer = useViewer();
  const mayRead = viewer.premium && viewer.linkable;
  const isKnown = useOwnWords(!mayRead && !viewer.isWoman, threads);
  const typists = useAsLastSeen(useTypists());
  const withPhoto = usePhotoRule();
  const [swiped, setSwiped] = useState<number>();
  const [isExplaining, setIsExplaining] = useState(false);
  const steady = useSteadyList(threads, THREAD_RULES);
  useOnChange(useIsFocused(), steady.endRest);
  // Whoever turns to the list finds it in its present order, wherever it stands.
  const order = useAsLastSeen(useSelector((state: ApplicationState) => state.threadOrder.count));
  useOnChange(order, steady.takePlaces);
  const entries = buildThreadSections(steady.places, getDico, now).map((entry) =>
    isLabel(entry) ? entry : steady.renew(entry),
  );
  const explainSuper = () => setIsExplaining(true);

  function open({ id: threadId, user: guest }: Message) {
    if (viewer.isBlur || !guest.uuid) openOffers(store.getState());
    else openChat({ guest, threadId });
  }

  function press(thread: Message) {
    setSwiped(undefined);
    withPhoto(() => open(thread));
  }

  function askToDelete(thread: Message) {
    setSwiped(undefined);
    withPhoto(() => onDelete(thread));
  }

  const swipe = ({ id }: Message, isOpen: boolean) =>
    setSwiped((other) => (isOpen ? id : other === id ? undefined : other));

  return (
    <>
      <FlashList
        {...list}
        contentContainerStyle={styles.page}
        data={entries}
        drawDistance={250}
        getItemType={getType}
        keyExtractor={getKey}
        maintainVisibleContentPosition={{ disabled: true }}
        onEndReachedThreshold={0.9}
        onScroll={steady.onScroll}
        overrideProps={AT_ONCE}
        renderItem={({ item }) =>
          isLabel(item) ? (
            <ThreadSectionHeader onExplainSuper={explainSuper} section={item} />
          ) : (
            <ThreadRow
              isMoving={steady.isMoving}
              isOpenDelete={item.id === swiped}
              isReadable={mayRead || isKnown(item)}
              item={item}
              onDelete={askToDelete}
              onPress={press}
              onSwipe={swipe}
              typing={viewer.premium ? typists[toNumber(item.user.uuid)] : undefined}
              viewer={viewer}
            />
          )
        }
        testID="thread-list"
      />
      <SuperInvitationInfo onDismiss={() => setIsExplaining(false)} visible={isExplaining} />
    </>
  );
}

// The tab bar's round corners lie over the end of the list.
const styles = StyleSheet.create({ page: { paddingBottom: 48 } });
