import { View } from 'react-native';

import type { DialogFrameProps } from './types';
import { useStrayTaps } from './use-stray-taps';

/** Around all that a dialog shows, its backdrop included. Screen readers stay inside. */
export function DialogFrame({ isLeaving, ...props }: DialogFrameProps) {
  const isStray = useStrayTaps(isLeaving);
  return <View accessibilityViewIsModal onStartShouldSetResponderCapture={isStray} {...props} />;
}
