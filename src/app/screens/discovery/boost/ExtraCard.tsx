/*
 * Supplies the bordered panel of the boost and super invitation cards, and the line in them that
 * says how many are left. CountLeft puts three texts together, an opening phrase, the number and
 * the unit's name; its flags change their arrangement and look but not their order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { inSentence } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { getBoxShadow, LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

/** The panel of one paid extra. */
export const ExtraCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

interface CountLeftProps {
  count: number;
  /**
   * The stem of two dictionary keys, so a new unit needs both an _one and an _other entry.
   */
  unit: 'unit_boost' | 'unit_super_invitation' | 'unit_super_like';
  /** Each part on a line of its own. */
  isColumn?: boolean;
  /** Below something else that the card says. */
  isAside?: boolean;
  /**
   * Font size of the number alone; its line height stays at 32.
   */
  size?: number;
}

/** "You have 3 boosts." */
export function CountLeft({ count, unit, isColumn, isAside, size = 28 }: CountLeftProps) {
  const { getDico } = useDictionary();
  // A count of 1 with unit_boost asks for unit_boost_one; 0 and 3 both ask for unit_boost_other.
  const name = getDico(`${unit}_${count === 1 ? 'one' : 'other'}`);
  // In a row the texts share a baseline, although the number is larger, and wrap when the card is
  // narrow.
  return (
    <View style={isColumn ? styles.column : styles.row}>
      <PrimaryText style={styles.small}>{getDico('description_edit_70_my_profile')}</PrimaryText>
      <PrimaryText size={size} style={styles.count}>
        {count}
      </PrimaryText>
      <PrimaryText style={[styles.unit, isAside && styles.aside]}>
        {isAside ? inSentence(name) : name}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.SAPPHIRE_200,
    backgroundColor: STYLES.SAPPHIRE_100,
    ...getBoxShadow(STYLES.SHADOW_COLOR_2, 0, 1),
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: SPACING.SPACE_8,
  },
  column: { alignItems: 'center', gap: SPACING.SPACE_8 },
  small: { fontSize: 14, color: STYLES.NEUTRAL_BLUE_500 },
  count: {
    lineHeight: 32,
    color: LIGHT_COLORS.GREEN_500,
    fontFamily: STYLES.FONT_WORKSANS_B,
  },
  unit: { fontFamily: STYLES.FONT_WORKSANS_SB },
  aside: { color: LIGHT_COLORS.GREEN_500 },
});
