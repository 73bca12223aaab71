import { StyleSheet } from 'react-native';

import { STYLES } from '@/app/theme';
import { Touchable, type TouchableProps } from '@/platform/touchable';

import { Glyph } from './Glyph';

interface BtnOptionsProps extends TouchableProps {
  active?: boolean;
  color?: string;
  activeColor?: string;
  activeBackground?: string;
}

/** The round filter button. */
export function BtnOptions({
  active,
  color = STYLES.NEUTRAL_BLUE_600,
  activeColor = STYLES.WHITE,
  activeBackground = STYLES.SEA_400,
  style,
  ...pressable
}: BtnOptionsProps) {
  const look = active
    ? { backgroundColor: activeBackground, borderColor: activeBackground }
    : { borderColor: color };
  return (
    <Touchable hitSlop={10} {...pressable} style={[styles.button, look, style]}>
      <Glyph name="filter-variant" size={20} color={active ? activeColor : color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
