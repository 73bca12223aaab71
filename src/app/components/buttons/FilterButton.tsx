import { StyleSheet } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../Glyph';

/** Opens a list's choices; green while one of them narrows or sorts the list. */
export function FilterButton({ isActive, onPress }: { isActive: boolean; onPress: () => void }) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityLabel={getDico('filters')}
      onPress={onPress}
      style={[styles.button, isActive && styles.active]}
      testID="filter-btn"
    >
      <Glyph
        color={isActive ? STYLES.WHITE : STYLES.NEUTRAL_BLUE_900}
        name="filter-variant"
        size={24}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: STYLES.SAPPHIRE_400,
  },
  active: { backgroundColor: STYLES.GREEN_500 },
});
