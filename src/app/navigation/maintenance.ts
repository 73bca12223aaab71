import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { useOnChange } from '../hooks/use-on-change';
import { NavigationService } from './navigation-service';

export const selectIsDown = ({ apiError }: ApplicationState) => apiError.error === 503;

/** Opens the maintenance screen, and afterwards asks again for what could not be loaded. */
export function MaintenanceWatch() {
  const dispatch = useDispatch();
  const isDown = useSelector(selectIsDown);
  useEffect(() => {
    if (isDown) NavigationService.navigate('Maintenance');
  }, [isDown]);
  useOnChange(isDown, () => {
    if (!isDown) dispatch({ type: 'START_UP_RN' });
  });
  return null;
}
