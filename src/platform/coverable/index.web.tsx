import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { CoverableProps } from './types';

export function Coverable({ isCovered, ...props }: CoverableProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    // The view passes only the attributes that it knows.
    (view.current as unknown as HTMLElement).inert = isCovered;
  }, [isCovered]);
  return <View {...props} ref={view} />;
}
