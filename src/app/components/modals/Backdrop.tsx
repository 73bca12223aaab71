import { Pressable, StyleSheet } from 'react-native';

interface BackdropProps {
  /** Without it a tap does nothing. */
  onPress?: () => void;
  testID?: string;
}

/** The dark ground beside a window: for taps only, keys and screen readers pass it by. */
export const Backdrop = ({ onPress, testID = 'modal-backdrop' }: BackdropProps) => (
  <Pressable
    accessible={false}
    onPress={onPress}
    style={StyleSheet.absoluteFill}
    tabIndex={-1}
    testID={testID}
  />
);
