import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { randomGadientColor } from '@/app/helpers/colours';

interface ContainerColorProps {
  children?: ReactNode;
  style?: ViewStyle;
  customColor?: readonly [string, string, ...string[]];
  /** As fractions of the view. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

/** One choice for the whole run of the app. */
const { colors } = randomGadientColor();

/** Fills its parent with a gradient. */
export const ContainerColor = ({
  children,
  style,
  customColor = colors,
  start,
  end,
}: ContainerColorProps) => (
  <LinearGradient colors={customColor} end={end} start={start} style={{ flex: 1, ...style }}>
    {children}
  </LinearGradient>
);
