import type { ViewStyle } from 'react-native';

/** Cuts off what reaches beyond a view, and never scrolls to it. */
export const CLIPPED: ViewStyle = { overflow: 'hidden' };
