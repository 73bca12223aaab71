import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Touchable, type TouchableProps } from '@/platform/touchable';

interface PressableTintProps extends Omit<PressableProps, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  tintColor?: string;
}

/** Darkens while it is pressed. */
export const PressableTint = ({
  children,
  tintColor = 'rgba(0, 0, 0, 0.18)',
  ...props
}: PressableTintProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    // As for `Touchable`: Android has to be told.
    disabled={props.disabled ?? false}
  >
    {({ pressed }) => (
      <>
        {children}
        {pressed && <View style={[styles.tint, { backgroundColor: tintColor }]} />}
      </>
    )}
  </Pressable>
);

const styles = StyleSheet.create({ tint: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

// No screen uses this at the moment.

export const PressableOpacity = ({ activeOpacity = 0.7, ...props }: TouchableProps) => (
  <Touchable {...props} activeOpacity={activeOpacity} />
);
