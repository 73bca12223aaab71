/*
 * Draws a boost button from three icons laid over each other and drives them all from one progress
 * value. When a boost begins, progress runs from 0 to 1 in two seconds, and each animated style
 * maps its own stretch of that run to a scale or an opacity. When the boost ends, progress falls
 * back to 0 at once and the outline returns.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconRocketSkew, IconRocketSkewFill, IconRocketWithStars } from '@/app/icons/premium';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface AnimatedRocketProps {
  /** A boost of the member's profile is running. */
  isBoost?: boolean;
  showBoost?: () => void;
  /**
   * Dims the button only while no boost is running.
   */
  disabled?: boolean;
}

/** The boost button: an outline that bursts into a filled rocket when a boost begins. */
export function AnimatedRocket({ isBoost = false, showBoost, disabled }: AnimatedRocketProps) {
  const { getDico } = useDictionary();
  const progress = useSharedValue(0);
  // Progress starts at 0, so a button first drawn during a boost plays the take-off too.
  useEffect(() => {
    const takeOff = { duration: 2000, easing: Easing.inOut(Easing.ease) };
    progress.set(isBoost ? withTiming(1, takeOff) : 0);
  }, [isBoost, progress]);

  // Full size at 0.8, gone at 0.99. Without the clamp the scale would turn negative after that.
  const burst = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 0.8, 0.99], [0, 1, 0], CLAMP) }],
  }));
  const fill = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.7, 1], [0, 1], CLAMP),
  }));
  // This layer is drawn last, on a white ground, and would hide the filled rocket if it did not
  // fade. At 0.85 it is down to 0.4 while the fill has reached 0.5.
  const outline = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.7, 0.95], [1, 0], CLAMP),
  }));

  return (
    <Touchable
      accessibilityLabel={getDico('title_3_multi_boost')}
      disabled={disabled || isBoost}
      hitSlop={10}
      onPress={showBoost}
      style={[styles.button, disabled && !isBoost && styles.resting]}
      testID="boost"
    >
      <Animated.View style={[styles.burst, burst]}>
        <IconRocketWithStars />
      </Animated.View>
      <Animated.View style={[styles.layer, fill]}>
        <IconRocketSkewFill />
      </Animated.View>
      <Animated.View style={[styles.layer, styles.outline, outline]}>
        <IconRocketSkew width={24} height={24} color={STYLES.GOLD_600} />
      </Animated.View>
    </Touchable>
  );
}

const CLAMP = Extrapolation.CLAMP;

const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    marginRight: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  resting: { opacity: 0.5 },
  layer: { position: 'absolute' },
  outline: { backgroundColor: STYLES.WHITE },
  burst: { position: 'absolute', bottom: 0, right: -2 },
});
