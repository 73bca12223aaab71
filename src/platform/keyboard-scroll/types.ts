import type { ScrollViewProps } from 'react-native';

export interface KeyboardScrollProps extends ScrollViewProps {
  /** Room between the focused input and the keyboard. */
  bottomOffset?: number;
}
