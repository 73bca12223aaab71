/*
 * Draws a bar inside a rounded track and tells a screen reader the same share in percent. The
 * bar's width is worked out in points, which is why the caller must give the track's width as a
 * number.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  color: string;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress, color, width, height, style }: ProgressBarProps) {
  const { getDico } = useDictionary();
  // Keeps the bar within its track: 1.3 counts as 1. A progress of 0.256 on a width of 200 gives
  // 51.2 points and is read as 26.
  const share = Math.min(Math.max(progress, 0), 1);
  return (
    <View
      accessibilityLabel={getDico('progress')}
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(share * 100)}
      style={[styles.track, { width, height }, style]}
    >
      <Animated.View
        style={[styles.bar, growing, { width: share * width, backgroundColor: color }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: 1000, overflow: 'hidden', backgroundColor: STYLES.NEUTRAL_BLUE_100 },
  bar: {
    height: '100%',
    borderRadius: 1000,
  },
});

const growing = { transitionProperty: 'width', transitionDuration: '250ms' } as const;
