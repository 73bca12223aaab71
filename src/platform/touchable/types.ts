import type { Ref } from 'react';
import type { TouchableOpacityProps, View } from 'react-native';

/** `hitSlop` widens the area that takes the touch. */
export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
}
