import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useOnChange } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import { selectIsDown } from '@/app/service/is-down';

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
