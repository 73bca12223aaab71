import type { KeyboardEvent } from 'react';
import { View, type ViewStyle } from 'react-native';

import type { AdjustableProps } from './types';

const KEYS: Record<string, 1 | -1> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/** Left to itself, the browser would scroll the page or select text instead. */
const dragged = { touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object as ViewStyle;

/** The handle of a slider. */
export function Adjustable({ onStep, style, ...props }: AdjustableProps) {
  const keyboard = {
    onKeyDown(event: KeyboardEvent) {
      if (!KEYS[event.key]) return;
      event.preventDefault();
      onStep(KEYS[event.key]);
    },
  };
  return <View {...props} {...keyboard} role="slider" style={[dragged, style]} tabIndex={0} />;
}
