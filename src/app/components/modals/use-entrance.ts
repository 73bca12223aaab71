import { useEffect, useEffectEvent, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useScreenSize } from '@/platform/screen';

/** Where a window comes from and goes to; "none" is there at once. */
export type Entrance = 'bottom' | 'right' | 'top' | 'fade' | 'none';

/** Higher than any band on the top edge. */
const BAND_HEIGHT = 300;

interface EntranceOptions {
  from?: Entrance;
  duration?: number;
  /** How long it takes to leave, where that differs. */
  exitDuration?: number;
  /** Called once it has left. */
  onGone?: () => void;
}

/** Moves something in and out. It stays drawn until the way out has ended. */
export function useEntrance(
  isOpen: boolean,
  { from = 'bottom', duration = 300, exitDuration = duration, onGone }: EntranceOptions = {},
) {
  const { width, height } = useScreenSize();
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  const progress = useSharedValue(from === 'none' && isOpen ? 1 : 0);

  const leave = useEffectEvent(() => {
    setIsDrawn(false);
    onGone?.();
  });
  useEffect(() => {
    if (!isDrawn) return;
    const time = from === 'none' ? 0 : isOpen ? duration : exitDuration;
    progress.set(withTiming(Number(isOpen), { duration: time }));
    if (isOpen) return;
    const timer = setTimeout(() => leave(), time);
    return () => clearTimeout(timer);
  }, [isOpen, isDrawn, from, duration, exitDuration, progress]);

  const style = useAnimatedStyle(() => {
    const rest = 1 - progress.get();
    if (from === 'fade' || from === 'none') return { opacity: 1 - rest };
    if (from === 'right') return { transform: [{ translateX: rest * width }] };
    return { transform: [{ translateY: rest * (from === 'top' ? -BAND_HEIGHT : height) }] };
  });
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));
  return { isDrawn, style, fade };
}
