import { StyleSheet, View } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { formatTime } from './row-rules';

const TICKS = {
  sending: { glyph: 'clock', label: 'message_on_its_way', color: STYLES.NEUTRAL_BLUE_600 },
  sent: { glyph: 'check', label: 'message_sent', color: STYLES.SUCCESS_500 },
  read: { glyph: 'check-all', label: 'message_was_read', color: STYLES.SUCCESS_500 },
} as const;

/** When a message was written, and how far the member's own has come. */
export function TimeRow({ message, isMine }: { message: MessageDetail; isMine: boolean }) {
  const { getDico } = useDictionary();
  const state = message.options?.sending ? 'sending' : message.isRead ? 'read' : 'sent';
  const { glyph, label, color } = TICKS[state];
  return (
    <Row style={styles.row} testID="message-time">
      <Span
        aria-hidden
        color={STYLES.NEUTRAL_BLUE_700}
        fontFamily={STYLES.FONT_WORKSANS_M}
        size={12}
      >
        {formatTime(message.datetime)}
      </Span>
      {isMine && (
        <View accessibilityLabel={getDico(label)} role="img" testID={`message-${state}`}>
          <Glyph color={color} name={glyph} size={13} />
        </View>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ row: { gap: 4, height: 16, marginTop: 4 } });
