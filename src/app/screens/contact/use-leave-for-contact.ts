import { use } from 'react';

import { MainContext } from '@/app/modals';

/** Closes what is open and, once that has gone, opens the form for customer service. */
export function useLeaveForContact(leave: () => void, wait = 500) {
  const { showModal } = use(MainContext);
  return () => {
    leave();
    // The wait outlives the page that began it.
    setTimeout(() => showModal('contactServices'), wait);
  };
}
