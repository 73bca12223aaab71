import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { BaseText, Glyph } from '@/app/components';
import type { MessageTimeMeta } from '@/app/helpers';
import { useDictionary } from '@/app/hooks';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';
import { PhotoNotices } from '../view-once/PhotoNotices';
import { Bubble } from './Bubble';
import { RevealNotice } from './RevealNotice';
import { getDateHeader, getPhotoNotice, getRowKind, getRowOptions, isOwn } from './row-rules';
import { TimeRow } from './TimeRow';

interface ChatRowProps {
  message: MessageDetail;
  meta: MessageTimeMeta;
  /** It is the newest one. */
  isLast: boolean;
  onOpenOptions: (message: MessageDetail, button: View) => void;
}

/** One message, with all that stands around its bubble. */
export function ChatRow({ message, meta, isLast, onOpenOptions }: ChatRowProps) {
  const { getDico } = useDictionary();
  const chat = useChat();
  const button = useRef<View>(null);
  // The list uses a row again for other messages.
  const [tapped, setTapped] = useState<number>();

  const kind = getRowKind(message);
  if (kind === 'nothing') return null;
  const isMine = isOwn(message, chat.uuid);
  if (kind === 'reveal') return <RevealNotice isMine={isMine} options={message.options} />;

  const header = getDateHeader(meta, message.datetime, getDico);
  const notice = getPhotoNotice(message, isMine);
  const isTapped = tapped === message.id;
  const isUndelivered = notice === 'awaiting' || notice === 'cancelled';
  const hasTime = (isLast || isTapped || message.options?.sending) && !isUndelivered;

  return (
    <View style={[styles.row, isMine && styles.mine]} testID="chat-row">
      {header !== '' && <BaseText style={styles.header}>{header}</BaseText>}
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
  row: { alignItems: 'flex-start', gap: 6, paddingHorizontal: 16, paddingTop: 8 },
  mine: { alignItems: 'flex-end' },
  header: {
    alignSelf: 'center',
    marginVertical: 6,
    fontSize: 12,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: STYLES.NEUTRAL_BLUE_700,
  },
  line: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '90%' },
});
