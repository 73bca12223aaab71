import { Alert } from 'react-native';

import { noteWindow } from './noting';
import type { ShowDialog } from './types';

export { noteSystemWindows } from './noting';
export type { DialogButton } from './types';

export const showDialog: ShowDialog = (
  title,
  message,
  buttons = [{ text: 'OK' }],
  { cancelable = true } = {},
) =>
  new Promise((resolve) => {
    const end = noteWindow({ kind: 'dialog' });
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
