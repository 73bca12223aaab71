import type { ViewProps } from 'react-native';

export interface AdjustableProps extends ViewProps {
  /** Asked for without a drag: by an arrow key, or through a screen reader. */
  onStep: (direction: 1 | -1) => void;
}
