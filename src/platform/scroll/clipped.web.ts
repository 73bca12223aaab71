import type { ViewStyle } from 'react-native';

/** A browser scrolls what is merely hidden, to show the element that takes the focus. */
export const CLIPPED = { overflow: 'clip' } as unknown as ViewStyle;
