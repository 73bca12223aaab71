import type { TextInputKeyPressEvent } from 'react-native';

/** Calls back with what a pressed key has left; on a phone its letter has landed by now. */
export const afterKey = ({ nativeEvent }: TextInputKeyPressEvent, onText: (text: string) => void) =>
  onText(nativeEvent.key);
