import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { isBusy } from '../requests';

const LOOKS = {
  accept: {
    sign: 'done',
    color: LIGHT_COLORS.WHITE,
    backgroundColor: LIGHT_COLORS.GREEN_400,
    size: 42,
  },
  refuse: {
    sign: 'close',
    color: STYLES.NEUTRAL_BLUE_900,
    backgroundColor: STYLES.WHITE,
    size: 44,
  },
} as const;

interface AnswerButtonProps {
  answer: keyof typeof LOOKS;
  /** Takes no press for the moment, without a sign of it. */
  isResting?: boolean;
  onPress: () => void;
}

export function AnswerButton({ answer, isResting, onPress }: AnswerButtonProps) {
  const { getDico } = useDictionary();
  const isWaiting = useSelector(isBusy);
  const { sign, color, backgroundColor, size } = LOOKS[answer];
  return (
    <Touchable
      accessibilityLabel={getDico(answer)}
      disabled={isWaiting || isResting}
      onPress={onPress}
      style={[
        styles.disc,
        isWaiting && styles.faint,
        { width: size, height: size, backgroundColor },
      ]}
      testID={answer}
    >
      <Glyph color={color} name={sign} size={22} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  faint: { opacity: 0.5 },
});
