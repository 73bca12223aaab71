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

export interface OptionRowsProps {
  options: readonly (MenuOption | null | undefined | false)[];
  optionStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function OptionRows(props: OptionRowsProps & { onChosen?: () => void }) {
  const { options, optionStyle, textStyle, onChosen } = props;
  const last = options.findLast(Boolean);
  return options.map(
    (option, i) =>
      option && (
        <Touchable
          key={i}
          accessibilityRole="menuitem"
          disabled={option.disabled}
          onPress={() => {
            option.onAction();
            onChosen?.();
          }}
          style={[styles.row, option !== last && styles.divided, option.style, optionStyle]}
          testID={option.testID ?? `option-${i}`}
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
      ),
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.SAPPHIRE_300 },
  label: { fontSize: 14, fontFamily: STYLES.FONT_WORKSANS_M },
  besideIcon: { flexShrink: 1, flexGrow: 1 },
  disabled: { color: STYLES.NEUTRAL_BLUE_600 },
  iconLeft: { marginRight: 8 },
  iconRight: { marginLeft: 8 },
});
