/*
 * Shows a three-dot button with a translated label for screen readers.
 */
import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { Touchable, type TouchableProps } from '@/platform/touchable';

interface DotsButtonProps extends Pick<TouchableProps, 'hitSlop' | 'onPress' | 'style' | 'testID'> {
  size?: number;
}

/**
 * The caller's props are spread last, so a hitSlop of 20, as ProfileAnswerCard passes, replaces
 * the 8.
 */
export function DotsButton({ size = 24, ...button }: DotsButtonProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable accessibilityLabel={getDico('options')} hitSlop={8} {...button}>
      <Glyph color={STYLES.NEUTRAL_BLUE_900} name="dots-horizontal" size={size} />
    </Touchable>
  );
}
