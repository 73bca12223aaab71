import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onKeyboard } from '@/platform/keyboard';

/** What a bar at a screen's end leaves to the gesture bar: nothing while it stands on the keyboard. */
export function useBottomEdge() {
  const { bottom } = useSafeAreaInsets();
  const [isKeyboardOpen, setIsKeyboardOpen] = useState(false);
  useEffect(() => onKeyboard(setIsKeyboardOpen), []);
  return isKeyboardOpen ? 0 : bottom;
}
