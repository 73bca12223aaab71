import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { kindOf, type MessageDetail, type MessageKind } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { Row } from '@/app/components/containers';
import { Span } from '@/app/components/text';
import { shorten } from '@/app/helpers/text';
import { type GetDico, useDictionary } from '@/app/hooks/use-dictionary';
import { useToday } from '@/app/hooks/use-today';
import { STYLES } from '@/app/theme';

import { QUOTE_LENGTH } from '../rows/Quote';
import { FULL_TIME } from '../rows/row-rules';

const TEXT = (_: GetDico, body = '') => shorten(body, QUOTE_LENGTH);

const SUMMARIES: Record<MessageKind, (getDico: GetDico, body?: string) => string> = {
  gif: () => '[GIF]',
  photo: () => '[PHOTO]',
  voice: (getDico) => getDico('message_vocal'),
  reveal: TEXT,
  call: TEXT,
  text: TEXT,
};

/** The message that the member is answering. */
export function ReplyPreview({ message, onClear }: { message: MessageDetail; onClear(): void }) {
  const { getDico } = useDictionary();
  const today = useToday();
  const date = dayjs(message.datetime);
  return (
    <Row style={styles.preview} testID="reply-preview">
      <View style={styles.lines}>
        <Span numberOfLines={2}>{SUMMARIES[kindOf(message) ?? 'text'](getDico, message.body)}</Span>
        {message.datetime && (
          <Span color={STYLES.NEUTRAL_BLUE_700} fontFamily={STYLES.FONT_WORKSANS_I} size={12}>
            {date.format(date.isSame(today, 'day') ? 'HH:mm' : FULL_TIME)}
          </Span>
        )}
      </View>
      <Back iconName="close" onPress={onClear} size={18} />
    </Row>
  );
}

const styles = StyleSheet.create({
  preview: {
    gap: 16,
    marginHorizontal: 12,
    paddingLeft: 12,
    borderLeftWidth: 3,
    borderColor: STYLES.GREEN_400,
  },
  lines: { flex: 1, gap: 2 },
});
