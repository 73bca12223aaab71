import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface FilterChipProps {
  content: string;
  /** Without it the chip lets every touch through. */
  onRemove?: () => void;
  testID?: string;
}

export function FilterChip({ content, onRemove, testID }: FilterChipProps) {
  const { getDico } = useDictionary();
  return (
    <Animated.View style={[styles.chip, arriving, !onRemove && styles.deaf]} testID={testID}>
      <Span style={styles.text}>{content}</Span>
      {onRemove ? (
        <Touchable
          accessibilityLabel={`${getDico('remove')}: ${content}`}
          hitSlop={8}
          onPress={onRemove}
          testID="chip-selected-remove-btn"
        >
          <Glyph color={STYLES.GREEN_400} name="closecircle" size={20} />
        </Touchable>
      ) : (
        <Glyph color={STYLES.NEUTRAL_BLUE_200} name="closecircle" size={20} />
      )}
    </Animated.View>
  );
}

const arriving: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 } },
  animationDuration: 200,
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingLeft: SPACING.SPACE_12,
    paddingRight: SPACING.SPACE_8,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.GREEN_050,
  },
  text: { flexShrink: 1, lineHeight: 20 },
  deaf: { pointerEvents: 'none' },
});
