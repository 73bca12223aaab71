import { StyleSheet } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../Glyph';

interface ClearButtonProps {
  color: string;
  crossSize?: number;
  onPress: () => void;
}

/** Empties the text field that it stands in. */
export function ClearButton({ color, crossSize = 12, onPress }: ClearButtonProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityLabel={getDico('clear')}
      hitSlop={12}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color }]}
    >
      <Glyph color={STYLES.WHITE} name="close" size={crossSize} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
