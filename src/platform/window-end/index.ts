import { Platform } from 'react-native';

import type { WindowEnd } from './types';

/** Android has no wait between two windows. */
export const windowEnd: WindowEnd =
  Platform.OS === 'ios' ? { isTold: true, afterUnmount: 500 } : { isTold: false, afterUnmount: 0 };
