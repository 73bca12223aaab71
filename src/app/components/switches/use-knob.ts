import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { vibrateSwitch } from '@/platform/haptics';

interface KnobOptions {
  value: boolean;
  disabled: boolean;
  /** Whether a tap on a moving knob turns it back at once. */
  changeValueImmediately: boolean;
  onValueChange: (value: boolean) => void;
  speed: number;
}

/** How the knob follows its owner's value, from 0 (off) to 1 (on). */
export function useKnob(options: KnobOptions) {
  const { value, disabled, changeValueImmediately, onValueChange, speed } = options;
  const position = useSharedValue(Number(value));
  const colour = useSharedValue(Number(value));
  /** The side on which the knob came to rest. */
  const [settled, setSettled] = useState(value);
  const wasDisabled = useRef(disabled);

  function moveTo(next: boolean, onEnd: (reached: boolean) => void) {
    colour.set(withTiming(Number(next), { duration: 200 }));
    const spring = { stiffness: 28 * speed, damping: 2 * speed, mass: 1 };
    position.set(withSpring(Number(next), spring, () => scheduleOnRN(onEnd, next)));
  }

  useEffect(() => {
    // Stays still for as long as it is disabled, and catches up afterwards.
    const isHeld = disabled && wasDisabled.current;
    wasDisabled.current = disabled;
    if (!isHeld) moveTo(value, setSettled);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- `moveTo` is new at each drawing
  }, [value, disabled]);

  function toggle() {
    if (value !== settled && !changeValueImmediately) {
      moveTo(!settled, (reached) => {
        setSettled(reached);
        onValueChange(reached);
      });
      return;
    }
    // The owner's answer moves the knob, unless it is on its way already.
    if (value !== settled) moveTo(!value, () => {});
    onValueChange(!value);
    vibrateSwitch();
  }

  return { position, colour, toggle };
}
