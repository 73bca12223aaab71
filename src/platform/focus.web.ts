import type { FocusEvent } from 'react-native';

/** Whether the member sees where the focus is, as with keys; a click or a dialog's end hides it. */
export const isFocusShown = ({ target }: FocusEvent) =>
  (target as unknown as Element).matches(':focus-visible');
