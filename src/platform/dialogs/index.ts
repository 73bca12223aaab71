import { Alert } from 'react-native';

import type { ShowDialog } from './types';

export type { DialogButton } from './types';

export const showDialog: ShowDialog = (
  title,
  message,
  buttons = [{ text: 'OK' }],
  { cancelable = true } = {},
) =>
  new Promise((resolve) =>
    Alert.alert(
      title,
      message,
      buttons.map((button) => ({
        ...button,
        onPress() {
          button.onPress?.();
          resolve();
        },
      })),
      { cancelable, onDismiss: resolve },
    ),
  );
