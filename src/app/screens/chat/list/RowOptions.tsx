import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { kindOf, type MessageDetail } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { useUndisturbed } from '@/app/components/modals/windows';
import { BaseText } from '@/app/components/text';
import { FeelingIcons } from '@/app/constants/tables';
import { responsiveFontWidth, widthPercentageToDP } from '@/app/helpers/screen';
import { useDisableHardwareBackPress } from '@/app/hooks/app-state';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { DialogFrame } from '@/platform/dialog-frame';
import { Touchable } from '@/platform/touchable';

import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';
import { getRowOptions } from '../rows/row-rules';
import type { RowMenu } from './use-row-menu';

interface RowOptionsProps extends RowMenu {
  onClose: () => void;
  onFeeling: (message: MessageDetail, feeling: string) => void;
  onReply: (message: MessageDetail) => void;
}

const SIZE = widthPercentageToDP(12);

/** Floats under a message: the reactions, answering it, reporting it. */
export function RowOptions({ message, top, onClose, onFeeling, onReply }: RowOptionsProps) {
  const { getDico } = useDictionary();
  const chat = useChat();
  const { allowResponse, canReply, canReport } = getRowOptions(message, chat);
  useDisableHardwareBackPress(onClose);
  useUndisturbed(useIsFocused());

  const choose = (act: () => void) => () => {
    onClose();
    act();
  };

  function report() {
    const name = kindOf(message) === 'voice' ? 'report-voice' : 'report-photo';
    if (message.options?.ephemeral_blocked) chat.openDialog({ name: 'blocked-photo' });
    else chat.openDialog({ name, about: message });
  }

  return (
    <DialogFrame
      accessibilityLabel={getDico('message_options')}
      onAccessibilityEscape={onClose}
      role="dialog"
      style={[styles.options, { top: top + 4 }]}
    >
      {allowResponse && (
        <View style={[styles.floating, styles.reactions]}>
          {FeelingIcons.map(({ name, emoji }) => (
            <Touchable
              key={name}
              aria-pressed={name === message.options?.feeling}
              onPress={choose(() => onFeeling(message, name))}
              style={[styles.reaction, name === message.options?.feeling && styles.chosen]}
              testID={name}
            >
              <BaseText style={styles.emoji}>{emoji}</BaseText>
            </Touchable>
          ))}
        </View>
      )}
      {canReply && (
        <RoundButton
          label="answer"
          onPress={choose(() => onReply(message))}
          size={SIZE}
          style={styles.floating}
          testID="reply-message"
        >
          <Glyph color={STYLES.NEUTRAL_BLUE_600} name="arrow-u-left-top" size={22} />
        </RoundButton>
      )}
      {canReport && (
        <RoundButton
          label="report"
          onPress={choose(report)}
          size={SIZE}
          style={styles.floating}
          testID="report-message"
        >
          <Glyph color={STYLES.NEUTRAL_BLUE_600} name="flag" size={22} />
        </RoundButton>
      )}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  options: {
    position: 'absolute',
    left: 26,
    right: 12,
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'box-none',
  },
  floating: { backgroundColor: STYLES.WHITE, boxShadow: `0 2px 10px ${STYLES.SHADOW_COLOR_2}` },
  reactions: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: SIZE,
    paddingHorizontal: 4,
    borderRadius: SIZE / 2,
  },
  reaction: {
    flexShrink: 1,
    padding: 5,
    borderRadius: SIZE / 2,
  },
  chosen: { backgroundColor: STYLES.GREEN_100 },
  emoji: { fontSize: responsiveFontWidth(5), color: STYLES.BLACK },
});
