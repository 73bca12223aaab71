import type { ViewProps } from 'react-native';

export interface CoverableProps extends ViewProps {
  /** Something lies over it: no screen reader and no key gets in. */
  isCovered: boolean;
}
