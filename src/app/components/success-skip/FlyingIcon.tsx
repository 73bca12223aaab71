import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { useScreenSize } from '@/platform/screen';

import { between, moveTo, useMovingValue } from '../motion';
import { useFrame } from './use-frame';
import { getSchedule, type LIKE } from './timings';

interface FlyingIconProps {
  timing: typeof LIKE;
  onDismiss: () => void;
  children: ReactNode;
}

/** An icon slides up, grows or shrinks, and the white around it fades. Touches pass through. */
export function FlyingIcon({ timing, onDismiss, children }: FlyingIconProps) {
  const { height } = useScreenSize();
  const frame = useFrame();
  const risen = useMovingValue(0);
  const scale = useMovingValue(1);
  const opacity = useMovingValue(1);

  const dismiss = useEffectEvent(onDismiss);
  // A screen that was turned begins anew.
  useEffect(() => {
    risen.setValue(0);
    scale.setValue(1);
    opacity.setValue(1);
    const { scaleAt, fadeAt, fade, closeAt } = getSchedule(timing);
    const flight = Animated.parallel([
      moveTo(risen, 1, timing.slide),
      moveTo(scale, timing.scaleTo, timing.scale, scaleAt),
      moveTo(opacity, 0, fade, fadeAt),
    ]);
    flight.start(({ finished }) => finished && dismiss());
    const timer = setTimeout(() => dismiss(), closeAt);
    return () => {
      clearTimeout(timer);
      flight.stop();
    };
  }, [height, opacity, risen, scale, timing]);

  const transform = [{ translateY: between(risen, height, 0) }, { scale }];
  return (
    <Animated.View style={[frame, { pointerEvents: 'none', opacity }]}>
      <Animated.View style={{ transform }}>{children}</Animated.View>
    </Animated.View>
  );
}
