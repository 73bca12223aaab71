import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type NativeScrollEvent } from 'react-native';

import { kindOf, type MessageDetail } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { STYLES } from '@/app/theme';
import { FlashList, type FlashListRef } from '@/platform/list';
import { KeepPlace, keepSize, useScrollRest } from '@/platform/scroll';

import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';
import { ChatRow } from '../rows/ChatRow';
import { getRowKey, isOwn } from '../rows/row-rules';
import { toEntries, type Entry } from './entries';
import { ListEnd, ListStart, NoMessages } from './list-ends';
import { useOlderMessages } from './use-older-messages';
import { useReadMarks } from './use-read-marks';

export interface MessageListHandle {
  scrollToBottom(): void;
}

interface MessageListProps {
  ref: Ref<MessageListHandle>;
  /** The newest first. */
  messages: MessageDetail[];
  /** Has a card under the newest message in place of its row. */
  missedCall?: MessageDetail;
  isInSight: boolean;
  onOpenOptions: (message: MessageDetail, button: View) => void;
  onScroll: () => void;
}

keepSize('message-list');

/** In heights of the list. */
const NEAR_START = 0.4;
const NEAR_END = 0.2;
const FOLLOW_NEW = { autoscrollToBottomThreshold: NEAR_END, animateAutoScrollToBottom: false };

/** The list begins at its last row, and so has to be there with its messages. */
export function MessageList(props: MessageListProps) {
  return (
    <View style={styles.fill}>
      {props.messages.length ? <FilledList {...props} /> : <NoMessages />}
    </View>
  );
}

function FilledList(props: MessageListProps) {
  const { ref, messages, missedCall, isInSight, onOpenOptions, onScroll } = props;
  const { uuid } = useChat();
  const list = useRef<FlashListRef<Entry>>(null);
  const { shown, showOlder } = useOlderMessages(messages);
  const entries = toEntries(shown.filter((message) => message !== missedCall));
  const [firstRow] = useState(entries.length ? entries.length - 1 : undefined);
  const [isFilled, setIsFilled] = useState(false);
  const [isFarUp, setIsFarUp] = useState(false);
  const isAtEnd = useRef(true);
  useReadMarks(messages, isInSight && !isFarUp);

  const scrollToBottom = () => list.current?.scrollToEnd({ animated: isFarUp });
  useImperativeHandle(ref, () => ({ scrollToBottom }));

  function rest({ contentOffset, contentSize, layoutMeasurement: { height } }: NativeScrollEvent) {
    const below = contentSize.height - height - contentOffset.y;
    setIsFarUp(below >= height);
    isAtEnd.current = below < height * NEAR_END;
    // The start may have been reached while another page was on its way.
    if (contentOffset.y <= height * NEAR_START) showOlder();
  }
  const scrolling = useScrollRest(rest, onScroll);

  return (
    <KeepPlace firstKey={getRowKey(shown[0], uuid)} list="message-list">
      <FlashList
        ref={list}
        {...scrolling}
        data={entries}
        getItemType={({ message }) => `${kindOf(message)} ${isOwn(message, uuid)}`}
        initialScrollIndex={firstRow}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ message }) => getRowKey(message, uuid)}
        ListFooterComponent={
          <ListEnd missedCall={missedCall} onResize={() => isAtEnd.current && scrollToBottom()} />
        }
        ListHeaderComponent={<ListStart oldest={shown[0]} />}
        maintainVisibleContentPosition={FOLLOW_NEW}
        // It has drawn the row it begins at. Drawn again before that shows, it fills the screen.
        onCommitLayoutEffect={isFilled ? undefined : () => setIsFilled(true)}
        onStartReached={showOlder}
        onStartReachedThreshold={NEAR_START}
        renderItem={({ item }) => <ChatRow {...item} onOpenOptions={onOpenOptions} />}
        testID="message-list"
      />
      {isFarUp && (
        <RoundButton
          color={STYLES.NEUTRAL_BLUE_100}
          label="go_to_latest_message"
          onPress={scrollToBottom}
          style={styles.down}
          testID="scroll-to-bottom"
        >
          <Glyph color={STYLES.NEUTRAL_BLUE_950} name="chevron-down" size={24} />
        </RoundButton>
      )}
    </KeepPlace>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  down: {
    position: 'absolute',
    right: 30,
    bottom: 12,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
});
