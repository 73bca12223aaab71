import { useState } from 'react';

/** True from the first opening on: a window costs nothing before, and can still fade out after. */
export function useWasOpened(isOpen: boolean) {
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened;
}
