/*
 * An animated switch that shows the value it is given and reports the opposite when pressed. It
 * keeps no copy of the value, so the knob moves only after the owner has passed the new one back.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { vibrateSwitch } from '@/platform/haptics';
import { Touchable } from '@/platform/touchable';

export interface ToggleProps {
  label: string;
  value?: boolean;
  onChange: (isOn: boolean) => void;
  /** Of the track when off, and of the knob when on. */
  offColor?: string;
  /**
   * The track when on has a fixed light green that neither colour changes.
   */
  onColor?: string;
  testID?: string;
}

/**
 * Damping of 26 is below the critical 2·√(340·1), about 36.9, so the knob overshoots a little
 * before it rests.
 */
const SPRING = { stiffness: 340, damping: 26, mass: 1 };

/** The switch at the end of a row. Its owner holds the value. */
export function Toggle({
  label,
  value = false,
  onChange,
  offColor = STYLES.NEUTRAL_BLUE_300,
  onColor = LIGHT_COLORS.GREEN_500,
  testID = `switch-${label}`,
}: ToggleProps) {
  // The track is 40 wide and the knob 20, so 18 leaves 40 − 18 − 20 = 2 on the right, the same gap
  // as on the left when off.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(value ? 18 : 2, SPRING) }],
  }));
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole="switch"
      activeOpacity={0.8}
      aria-checked={value}
      hitSlop={12}
      onPress={() => {
        // Felt on each press, even if the owner then keeps the old value.
        vibrateSwitch();
        onChange(!value);
      }}
      style={[styles.track, { backgroundColor: value ? STYLES.GREEN_100 : offColor }]}
      testID={testID}
    >
      <Animated.View
        style={[styles.knob, { backgroundColor: value ? onColor : LIGHT_COLORS.WHITE }, position]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 40, height: 24, borderRadius: 12, justifyContent: 'center' },
  knob: { width: 20, height: 20, borderRadius: 10 },
});
