import { View, type ViewProps } from 'react-native';

/** Around all that a dialog shows, its backdrop included. Screen readers stay inside. */
export const DialogFrame = (props: ViewProps) => <View accessibilityViewIsModal {...props} />;
