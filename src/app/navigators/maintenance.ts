/*
 * Draws nothing and follows one flag: when it rises, windows are closed before the maintenance
 * screen opens, and when it falls, the start-up action goes out.
 */
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import { closeWindows } from '@/app/navigation/open-windows';
import { selectIsDown } from '@/app/service/is-down';

/** Opens the maintenance screen, and afterwards asks again for what could not be loaded. */
export function MaintenanceWatch() {
  const store = useStore<ApplicationState>();
  const isDown = useSelector(selectIsDown);
  useEffect(() => {
    if (!isDown) return;
    void closeWindows().then(() => {
      // Closing takes time and the outage may end meanwhile, so the store is asked anew.
      if (selectIsDown(store.getState())) NavigationService.navigate('Maintenance');
    });
  }, [isDown, store]);
  useOnChange(isDown, () => {
    // The rise to true is left to the effect above.
    if (!isDown) store.dispatch({ type: 'START_UP_RN' });
  });
  return null;
}
