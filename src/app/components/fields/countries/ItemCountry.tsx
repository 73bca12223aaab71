/*
 * Draws one country as a pressable row with its round flag, its name and its phone prefix, and
 * hands the whole country back when pressed. Flag and prefix are left out when the data has none.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { Country } from '@dmrdev/valtry';
import { isDarkMode, LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { Flag } from './Flag';

/**
 * Chosen once, when the module loads, so it doesn't follow a later change of theme.
 */
const PREFIX_COLOUR = isDarkMode ? LIGHT_COLORS.SEA_300 : LIGHT_COLORS.SEA_400;

interface ItemCountryProps {
  data: Country;
  /**
   * Without it a press does nothing.
   */
  onSelectedCountry?: (country: Country) => void;
  customStyle?: StyleProp<ViewStyle>;
  blockOnclick?: boolean;
}

/**
 * The plus sign is added here, so 33 reads "+33" and the data must hold the bare number. The
 * caller's style comes last and wins over the row's own.
 */
export const ItemCountry = ({
  data,
  onSelectedCountry,
  customStyle,
  blockOnclick = false,
}: ItemCountryProps) => (
  <Touchable
    disabled={blockOnclick}
    onPress={() => onSelectedCountry?.(data)}
    style={[styles.row, customStyle]}
    testID={`checklist-item-${data.id}`}
  >
    {data.flag_url_circle && <Flag url={data.flag_url_circle} />}
    <PrimaryText size={14} style={styles.name}>
      {data.name}
    </PrimaryText>
    {data.phonePrefix && (
      <PrimaryText color={PREFIX_COLOUR} size={14}>
        +{data.phonePrefix}
      </PrimaryText>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    minHeight: 48,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    backgroundColor: STYLES.WHITE,
  },
  name: { flex: 1 },
});
