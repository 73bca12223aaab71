import type { ReactNode } from 'react';

import { Behind } from './Behind';
import { useAnimateModal } from './use-animate-modal';

/** Draws the registered modals where no signed-in member's provider does. */
export function AnimatedModalProvider({ children }: { children: ReactNode }) {
  const { AnimateModal } = useAnimateModal();
  return (
    <>
      <Behind>{children}</Behind>
      {AnimateModal}
    </>
  );
}
