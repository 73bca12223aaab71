import { ScrollView } from 'react-native';

import type { KeyboardScrollProps } from './types';

export type { KeyboardScrollProps } from './types';

/** A browser scrolls to the focused input by itself. */
export const KeyboardScroll = ({ bottomOffset: _bottomOffset, ...props }: KeyboardScrollProps) => (
  <ScrollView {...props} />
);
