import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { getMissingOffers, type ApplicationState } from '@dmrdev/valtry';

import { usePerfectMatchQuery } from '@/app/hooks/use-perfect-match-query';
import { selectIsDown } from '@/app/service/is-down';
import { loadFirstLists } from './first-lists';

/** Loads what the first tab shows and the offers, and tells whether the system is asking for the position. */
export function useInitProfile() {
  const store = useStore<ApplicationState>();
  const [openLocationPermissionModal, setIsAsking] = useState(true);
  const isDown = useSelector(selectIsDown);
  usePerfectMatchQuery({ enabled: !isDown });

  useEffect(() => {
    if (isDown) return;
    void loadFirstLists(store, () => setIsAsking(false));
    store.dispatch(getMissingOffers());
  }, [isDown, store]);

  return { openLocationPermissionModal };
}
