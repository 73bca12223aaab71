import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { StyledText } from '../text';

export interface Category {
  id: string;
  label: string;
  /** The text of an SVG document. */
  icon?: string;
}

interface CategoryChipProps {
  category: Category;
  isSelected: boolean;
  onPress: () => void;
}

export const CategoryChip = ({ category, isSelected, onPress }: CategoryChipProps) => (
  <Touchable
    accessibilityRole="tab"
    aria-selected={isSelected}
    hitSlop={{ top: 8, bottom: 8 }}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selected]}
  >
    {isSelected && category.icon ? (
      <View style={styles.icon}>
        <SvgXml
          aria-hidden
          fill={STYLES.WHITE}
          height={12}
          width={12}
          xml={whiten(category.icon)}
        />
      </View>
    ) : null}
    <StyledText style={[styles.label, isSelected && styles.selectedLabel]}>
      {category.label}
    </StyledText>
  </Touchable>
);

const whiten = (svg: string) => svg.replace(/\bfill=(["'])[^"']*\1/g, 'fill="white"');

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    height: 30,
    paddingHorizontal: SPACING.SPACE_16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 1000,
    borderColor: STYLES.NEUTRAL_BLUE_400,
  },
  selected: {
    height: 35,
    borderColor: LIGHT_COLORS.GREEN_500,
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  icon: { marginRight: 4 },
  label: {
    fontSize: 12,
    fontWeight: '600',
    color: STYLES.NEUTRAL_BLUE_400,
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
  selectedLabel: { fontSize: 16, color: LIGHT_COLORS.WHITE },
});
