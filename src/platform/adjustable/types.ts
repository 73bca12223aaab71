import type { ViewProps } from 'react-native';

export interface AdjustableProps extends ViewProps {
  /** Asked for without a drag: by an arrow key, or through a screen reader. */
  onStep: (direction: 1 | -1) => void;
  /** A mouse's wheel makes steps too: for what has no page to scroll around it. */
  followsWheel?: boolean;
}
