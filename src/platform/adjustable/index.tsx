import { View } from 'react-native';

import type { AdjustableProps } from './types';

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** The handle of a slider. */
export const Adjustable = ({ onStep, followsWheel: _, ...props }: AdjustableProps) => (
  <View
    {...props}
    accessibilityActions={ACTIONS}
    accessibilityRole="adjustable"
    accessible
    onAccessibilityAction={({ nativeEvent }) =>
      onStep(nativeEvent.actionName === 'increment' ? 1 : -1)
    }
  />
);
