import { StyleSheet } from 'react-native';

import { kindOf, type MessageDetail } from '@dmrdev/valtry';
import { BaseText } from '@/app/components/text';
import { getMessageTimeMeta } from '@/app/helpers/messages';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useToday } from '@/app/hooks/use-today';
import { STYLES } from '@/app/theme';

import { formatTime, getDateHeader } from './row-rules';

interface DateHeaderProps {
  /** The message under it. */
  message: MessageDetail;
  older?: MessageDetail;
}

/** Tells the time or the day where the two took up their talk again. */
export function DateHeader({ message, older }: DateHeaderProps) {
  const { getDico } = useDictionary();
  const today = useToday();
  const kind = kindOf(message);
  if (!kind || kind === 'reveal') return null;
  const meta = getMessageTimeMeta(older ? [message, older] : [message], message, 0, today);
  const text = getDateHeader(meta, message.datetime, getDico, today);
  return text ? (
    // A screen reader hears the time with the message.
    <BaseText aria-hidden={text === formatTime(message.datetime)} style={styles.header}>
      {text}
    </BaseText>
  ) : null;
}

const styles = StyleSheet.create({
  header: {
    paddingTop: 10,
    paddingBottom: 8,
    textAlign: 'center',
    fontSize: 12,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: STYLES.NEUTRAL_BLUE_700,
  },
});
