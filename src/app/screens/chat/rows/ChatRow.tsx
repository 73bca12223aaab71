import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { kindOf, type MessageDetail } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import type { Entry } from '../list/entries';
import { RoundButton } from '../RoundButton';
import { PhotoNotices } from '../view-once/PhotoNotices';
import { Bubble } from './Bubble';
import { DateHeader } from './DateHeader';
import { RevealNotice } from './RevealNotice';
import { getPhotoNotice, getRowKey, getRowOptions, isOwn } from './row-rules';
import { TimeRow } from './TimeRow';

interface ChatRowProps extends Entry {
  onOpenOptions: (message: MessageDetail, button: View) => void;
}

/**
 * A row ends with the date of the next message. So it keeps its height when older ones come, which
 * would otherwise take its own date away and move it.
 */
export const ChatRow = ({ message, next, onOpenOptions }: ChatRowProps) => (
  <>
    <Message message={message} next={next} onOpenOptions={onOpenOptions} />
    {next && <DateHeader message={next} older={message} />}
  </>
);

/** One message, with all that stands around its bubble. */
function Message({ message, next, onOpenOptions }: ChatRowProps) {
  const chat = useChat();
  const button = useRef<View>(null);
  // The list uses a row again for other messages.
  const [tapped, setTapped] = useState<number>();

  const kind = kindOf(message);
  if (!kind) return null;
  const isMine = isOwn(message, chat.uuid);
  if (kind === 'reveal') return <RevealNotice isMine={isMine} message={message} />;

  const notice = getPhotoNotice(message, isMine);
  const isTapped = tapped === message.id;
  const isUndelivered = notice === 'awaiting' || notice === 'cancelled';
  const hasTime = (!next || isTapped || message.options?.sending) && !isUndelivered;

  return (
    <View
      id={getRowKey(message, chat.uuid)}
      role="article"
      style={[styles.row, isMine && styles.mine]}
      testID="chat-row"
    >
      <View style={styles.line}>
        <Bubble
          isMine={isMine}
          kind={kind}
          message={message}
          onPress={() => setTapped(isTapped ? undefined : message.id)}
        />
        {getRowOptions(message, chat).canOptions && (
          <RoundButton
            ref={button}
            label="message_options"
            onPress={() => button.current && onOpenOptions(message, button.current)}
            testID="message-menu"
          >
            <Glyph color={STYLES.GREEN_500} name="dots-horizontal" size={24} />
          </RoundButton>
        )}
      </View>
      {kind === 'photo' && <PhotoNotices isMine={isMine} message={message} notice={notice} />}
      {hasTime && <TimeRow isMine={isMine} message={message} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a browser the list cuts off what a row draws outside of itself: shadows, reactions.
  row: { alignItems: 'flex-start', gap: 4, paddingHorizontal: 16, paddingVertical: 4 },
  mine: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '90%' },
});
