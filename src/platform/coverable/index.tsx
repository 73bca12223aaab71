import { View } from 'react-native';

import type { CoverableProps } from './types';

export const Coverable = ({ isCovered, ...props }: CoverableProps) => (
  <View {...props} aria-hidden={isCovered} />
);
