import type { ViewProps } from 'react-native';

export interface DialogFrameProps extends ViewProps {
  /** It is still seen, but was closed. */
  isLeaving?: boolean;
}
