import { useState } from 'react';

import { useScreenSize } from '@/platform/screen';

/** Whether a phone is held flat, as it may be in a browser. */
export function useIsFlat() {
  const screen = useScreenSize();
  // A keyboard makes some windows lower as well, but no window narrower or wider.
  const [turned, setTurned] = useState(screen);
  if (turned.width !== screen.width) setTurned(screen);
  return turned.height < turned.width;
}
