import { useEffect, useEffectEvent } from 'react';

import { push } from '@/platform/push';

/** Calls back when a tapped notification brings the app to the front. */
export function useNotificationOpened(callback: () => void) {
  const onOpened = useEffectEvent(callback);
  useEffect(() => push.onOpened(() => onOpened()), []);
}
