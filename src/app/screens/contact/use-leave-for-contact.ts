import { use } from 'react';

import { MainContext } from '@/app/modals/main/MainContext';
import { windowsGone } from '@/app/navigation/open-windows';

/** Closes what is open and, once that has gone, opens the form for customer service. */
export function useLeaveForContact(leave: () => void) {
  const { showModal } = use(MainContext);
  return async () => {
    leave();
    // The wait outlives the page that began it.
    await windowsGone();
    showModal('contactServices');
  };
}
