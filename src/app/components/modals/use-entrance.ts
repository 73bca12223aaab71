import { useEffect, useEffectEvent, useState } from 'react';

import { useScreenSize } from '@/platform/screen';

import { between, moveTo, useMovingValue } from '../motion';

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
  const progress = useMovingValue(from === 'none' && isOpen ? 1 : 0);

  const leave = useEffectEvent(() => {
    setIsDrawn(false);
    onGone?.();
  });
  useEffect(() => {
    if (!isDrawn) return;
    const time = from === 'none' ? 0 : isOpen ? duration : exitDuration;
    moveTo(progress, Number(isOpen), time).start();
    if (isOpen) return;
    const timer = setTimeout(() => leave(), time);
    return () => clearTimeout(timer);
  }, [isOpen, isDrawn, from, duration, exitDuration, progress]);

  const fade = { opacity: progress };
  const style = {
    fade,
    none: fade,
    right: { transform: [{ translateX: between(progress, width, 0) }] },
    top: {
      transform: [{ translateY: between(progress, -BAND_HEIGHT, 0) }],
      opacity: progress.interpolate({ inputRange: [0, 0.3, 1], outputRange: [0, 0.9, 1] }),
    },
    bottom: { transform: [{ translateY: between(progress, height, 0) }] },
  }[from];
  return { isDrawn, style, fade };
}
