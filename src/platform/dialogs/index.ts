import { Alert } from 'react-native';

import { noteDialog } from './noting';
import type { ShowDialog } from './types';

export { noteDialogs } from './noting';
export type { DialogButton } from './types';

export const showDialog: ShowDialog = (
  title,
  message,
  buttons = [{ text: 'OK' }],
  { cancelable = true } = {},
) =>
  new Promise((resolve) => {
    const end = noteDialog();
    Alert.alert(
      title,
      message,
      buttons.map((button) => ({
        ...button,
        onPress() {
          end();
          button.onPress?.();
          resolve();
        },
      })),
      {
        cancelable,
        onDismiss() {
          end();
          resolve();
        },
      },
    );
  });
