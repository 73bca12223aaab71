import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onBackButton } from '@/platform/back-button';

/** What the back key (Escape in a browser) does while no other screen lies over this one. */
export function useBackKey(onBack: () => void) {
  const isFocused = useIsFocused();
  const handleBack = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => (isFocused ? onBackButton(() => handleBack()) : undefined), [isFocused]);
}
