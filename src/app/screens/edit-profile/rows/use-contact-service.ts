import { use } from 'react';

import { useLater } from '@/app/hooks';
import { MainContext } from '@/app/modals';

/** Closes an editor's page and, once it has gone, opens the form to write to customer service. */
export function useContactService(close: () => void, wait: number) {
  const { showModal } = use(MainContext);
  const later = useLater();
  return () => {
    close();
    later(() => showModal('contactServices'), wait);
  };
}
