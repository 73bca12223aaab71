/*
 * Draws one language of a single-choice list as a radio row: flag, French name, the name in
 * English, and a circle that is ticked when chosen. The row holds no state. A press hands the
 * language to the parent, which answers through `checked` and `isLoading`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { IconCheckMyProfile } from '@/app/icons/navigation';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { LoadingMaterialIndicator } from '../../waiting/LoadingMaterialIndicator';
import { Flag } from './Flag';

export interface LanguageOption {
  id: string;
  /** In English. */
  name: string;
  franceName: string;
  /**
   * Without it the row keeps an empty slot, so the names still line up with those of other rows.
   */
  flag_url?: string;
}

interface ItemLanguageAppProps {
  data: LanguageOption;
  onPress: (language: LanguageOption) => void;
  checked?: boolean;
  /**
   * Shows a spinner beside the circle and blocks presses until it ends.
   */
  isLoading?: boolean;
  /** The rows of a list form one block with round corners. */
  index?: number;
  /**
   * Needed with `index` to find the last row: of 3 rows, index 2 is the last. A single row is
   * first and last at once and gets all four round corners. With both left out, no row is either.
   */
  dataLength?: number;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * The order of the styles matters: the checked background must follow the row's white to show, and
 * the caller's style follows everything.
 */
export const ItemLanguageApp = ({
  data,
  onPress,
  checked = false,
  isLoading = false,
  index,
  dataLength = 0,
  customStyle,
}: ItemLanguageAppProps) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={checked}
    disabled={isLoading}
    onPress={() => onPress(data)}
    style={[
      styles.row,
      index === 0 && styles.first,
      index === dataLength - 1 && styles.last,
      checked && styles.checkedRow,
      customStyle,
    ]}
    testID={`item-language-${data.id}`}
  >
    <View style={styles.flag}>{data.flag_url && <Flag url={data.flag_url} />}</View>
    <View style={styles.names}>
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} size={14}>
        {capitalize(data.franceName, 'fr')}
      </PrimaryText>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_500} size={12}>
        {data.name}
      </PrimaryText>
    </View>
    {isLoading && <LoadingMaterialIndicator color={STYLES.GREEN_400} />}
    <View style={[styles.circle, checked && styles.checkedCircle]}>
      {checked && <IconCheckMyProfile color={LIGHT_COLORS.WHITE} height={10} width={12} />}
    </View>
  </Touchable>
);

/**
 * Shared by the first and the last row, so that the block is equally round at top and bottom.
 */
const ROUND = SPACING.SPACE_16;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    minHeight: 60,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
    borderBottomWidth: 1,
    borderColor: STYLES.SAPPHIRE_500,
    backgroundColor: STYLES.WHITE,
  },
  first: { borderTopLeftRadius: ROUND, borderTopRightRadius: ROUND },
  last: { borderBottomWidth: 0, borderBottomLeftRadius: ROUND, borderBottomRightRadius: ROUND },
  checkedRow: { backgroundColor: STYLES.SUCCESS_050 },
  // Kept free until the flag is known.
  flag: { width: 24, height: 24 },
  names: { flex: 1 },
  circle: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: STYLES.SAPPHIRE_500,
    backgroundColor: STYLES.GREEN_050,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checkedCircle: { borderWidth: 0, backgroundColor: STYLES.GREEN_400 },
});
