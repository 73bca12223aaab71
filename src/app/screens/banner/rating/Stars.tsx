import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

const STARS = [1, 2, 3, 4, 5];

export function Stars({ rating, onRate }: { rating: number; onRate: (rating: number) => void }) {
  const { getDico } = useDictionary();
  return (
    <View
      accessibilityLabel={getDico('rate_the_app')}
      accessibilityRole="radiogroup"
      style={styles.row}
    >
      {STARS.map((star) => (
        <Touchable
          key={star}
          accessibilityLabel={`${star}/${STARS.length}`}
          accessibilityRole="radio"
          aria-checked={star === rating}
          onPress={() => onRate(star)}
          style={styles.star}
          testID={`rating-star-${star}`}
        >
          {star <= rating ? (
            <Glyph color={STYLES.GOLD_500} name="star" size={36} />
          ) : (
            <Glyph color={STYLES.NEUTRAL_BLUE_600} name="star-outline" size={36} />
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: { padding: SPACING.SPACE_4 },
});
