export type { KeyboardScrollProps } from './types';

/** Keeps the focused input above the keyboard. */
export { KeyboardAwareScrollView as KeyboardScroll } from 'react-native-keyboard-controller';
