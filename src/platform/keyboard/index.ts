import { Keyboard, Platform } from 'react-native';

export const hideKeyboard = () => Keyboard.dismiss();

/**
 * Reports the height of the keyboard on the screen, 0 when it is gone; a browser makes room
 * by itself and reports nothing. Returns the function that ends the subscription.
 */
export function onKeyboardHeight(listener: (height: number) => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(endCoordinates.height),
    ),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

/**
 * Reports as the keyboard opens and closes, so that what stands on it moves along. Only iPhones tell
 * beforehand.
 */
export function onKeyboard(listener: (isOpen: boolean) => void) {
  const [opens, closes] =
    Platform.OS === 'ios'
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
  const subscriptions = [
    Keyboard.addListener(opens, () => listener(true)),
    Keyboard.addListener(closes, () => listener(false)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
