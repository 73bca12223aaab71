import { StyleSheet } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

const LOOKS = {
  accept: { sign: 'done', color: LIGHT_COLORS.WHITE, backgroundColor: LIGHT_COLORS.GREEN_400 },
  refuse: { sign: 'close', color: STYLES.NEUTRAL_BLUE_900, backgroundColor: STYLES.WHITE },
} as const;

interface AnswerButtonProps {
  answer: keyof typeof LOOKS;
  onPress: () => void;
}

export function AnswerButton({ answer, onPress }: AnswerButtonProps) {
  const { getDico } = useDictionary();
  const { sign, color, backgroundColor } = LOOKS[answer];
  return (
    <Touchable
      accessibilityLabel={getDico(answer)}
      onPress={onPress}
      style={[styles.disc, { backgroundColor }]}
      testID={answer}
    >
      <Glyph color={color} name={sign} size={22} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
});
