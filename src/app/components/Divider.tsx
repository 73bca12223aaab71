import { View, type StyleProp, type ViewStyle } from 'react-native';

import { STYLES } from '@/app/theme';

interface DividerProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A short line. */
export const Divider = ({ color = STYLES.NEUTRAL_BLUE_100, style }: DividerProps) => (
  <View style={style}>
    <View style={{ width: 40, height: 1, backgroundColor: color }} />
  </View>
);
