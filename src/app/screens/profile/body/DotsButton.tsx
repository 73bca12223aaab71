import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

export function DotsButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityLabel={getDico('options')}
      hitSlop={12}
      onPress={onPress}
      testID={testID}
    >
      <Glyph color={STYLES.NEUTRAL_BLUE_900} name="dots-horizontal" size={24} />
    </Touchable>
  );
}
