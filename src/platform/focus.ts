import type { FocusEvent } from 'react-native';

/** Whether the member sees where the focus is, as with keys; a phone moves it for nobody else. */
export const isFocusShown = (_event: FocusEvent) => true;
