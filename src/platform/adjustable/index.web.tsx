import { useRef, type KeyboardEvent, type WheelEvent } from 'react';
import { View, type ViewStyle } from 'react-native';

import type { AdjustableProps } from './types';

const KEYS: Record<string, 1 | -1> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/** So many points of scrolling make one step. */
const WHEEL_STEP = 40;

/** Left to itself, the browser would scroll the page or select text instead. */
const dragged = { touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object as ViewStyle;

/** The handle of a slider. */
export function Adjustable({ onStep, followsWheel, style, ...props }: AdjustableProps) {
  const scrolled = useRef(0);
  const controls = {
    onKeyDown(event: KeyboardEvent) {
      if (!KEYS[event.key]) return;
      event.preventDefault();
      onStep(KEYS[event.key]);
    },
    onWheel({ deltaY }: WheelEvent) {
      if (!followsWheel) return;
      scrolled.current += deltaY;
      if (Math.abs(scrolled.current) < WHEEL_STEP) return;
      onStep(scrolled.current > 0 ? 1 : -1);
      scrolled.current = 0;
    },
  };
  return <View {...props} {...controls} role="slider" style={[dragged, style]} tabIndex={0} />;
}
