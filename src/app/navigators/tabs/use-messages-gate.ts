import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { openOffers } from '@/app/navigation/shortcuts';
import { loadMissing } from '@/app/service/load-missing';

/**
 * Says at a tap whether the member may read messages. Who has none and no subscription sees the
 * offers in their place.
 */
export function useMessagesGate() {
  const store = useStore<ApplicationState>();
  return () => {
    const { monprofil, messages, offers } = store.getState();
    if (!monprofil.monprofil.uuid) {
      loadMissing(store);
      // After a failure nobody knows who may; the list says what is wrong, a dead tab would not.
      return Boolean(monprofil.error);
    }
    const hasMessages = Boolean(messages.data?.length || messages.serviceMessages?.length);
    if (monprofil.monprofil.premium || hasMessages) return true;
    openOffers({ offers });
    return false;
  };
}
