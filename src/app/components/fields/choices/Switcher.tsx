import type { ReactNode } from 'react';
import { StyleSheet, Switch, View, type StyleProp, type ViewStyle } from 'react-native';

import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { vibrateLightly } from '@/platform/haptics';

import { PrimaryText } from '../../text';

interface SwitcherProps {
  label: string;
  /** Small, below the label. */
  content?: ReactNode;
  value: boolean;
  onChange: (isOn: boolean) => void;
  /** The side with a dividing line. */
  border?: 'top' | 'bottom';
  containerStyle?: StyleProp<ViewStyle>;
}

export const Switcher = ({
  label,
  content,
  value,
  onChange,
  border,
  containerStyle,
}: SwitcherProps) => (
  <View style={[styles.row, border && styles[border], containerStyle]}>
    <View style={styles.texts}>
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>{label}</PrimaryText>
      {typeof content === 'string' ? (
        <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={14}>
          {content}
        </PrimaryText>
      ) : (
        content
      )}
    </View>
    <Switch
      accessibilityLabel={`switch-${label}`}
      onValueChange={(isOn) => {
        vibrateLightly();
        onChange(isOn);
      }}
      thumbColor={value ? LIGHT_COLORS.GREEN_400 : LIGHT_COLORS.WHITE}
      trackColor={{ false: 'rgba(0, 0, 0, 0.3)', true: STYLES.GREEN_100 }}
      value={value}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_16,
    borderColor: STYLES.GREEN_050,
  },
  top: { borderTopWidth: 1 },
  bottom: { borderBottomWidth: 1 },
  texts: { flex: 1 },
});
