import { useNavigationState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';

import { NavigationService } from '@/app/navigation/navigation-service';

/** Follows the member from screen to screen. */
export function useCurrentScreen() {
  // `navigate` tells the service, but not the store.
  useNavigationState((state) => state);
  return useSyncExternalStore(useStore().subscribe, NavigationService.getCurrentScreen);
}
