import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../text';

export interface MenuOption {
  label: string;
  onAction: () => void;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styleLabel?: StyleProp<TextStyle>;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
}

interface OptionRowProps {
  option: MenuOption;
  /** Its place in the list; empty entries count, too. */
  index: number;
  isLast: boolean;
  onPress: () => void;
  optionStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const OptionRow = ({
  option,
  index,
  isLast,
  onPress,
  optionStyle,
  textStyle,
}: OptionRowProps) => (
  <Touchable
    accessibilityRole="menuitem"
    disabled={option.disabled}
    onPress={onPress}
    style={[styles.row, !isLast && styles.divided, option.style, optionStyle]}
    testID={option.testID ?? `option-${index}`}
  >
    {option.iconLeft ? <View style={styles.iconLeft}>{option.iconLeft}</View> : null}
    <PrimaryText
      style={[
        styles.label,
        Boolean(option.iconLeft || option.iconRight) && styles.besideIcon,
        textStyle,
        option.styleLabel,
        option.disabled && styles.disabled,
      ]}
    >
      {option.label}
    </PrimaryText>
    {option.iconRight ? <View style={styles.iconRight}>{option.iconRight}</View> : null}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.SAPPHIRE_300 },
  label: { fontSize: 14, fontFamily: STYLES.FONT_WORKSANS_M },
  besideIcon: { flexShrink: 1, flexGrow: 1 },
  disabled: { color: STYLES.NEUTRAL_BLUE_600 },
  iconLeft: { marginRight: 8 },
  iconRight: { marginLeft: 8 },
});
