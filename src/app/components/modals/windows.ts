import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { NavigationService } from '@/app/navigation/navigation-service';
import { createSignal } from '@/platform/signal';

const changes = createSignal();
let openWindows = 0;

function count(change: 1 | -1) {
  openWindows += change;
  changes.emit();
}

/** Whether a window lies over all that the screens draw. */
export const useHasWindow = () => useSyncExternalStore(changes.on, () => openWindows > 0);

/** Calls back when a window opens and when it closes, also by leaving the screen with its owner. */
export function useWindow(isOpen: boolean, onShow?: () => void, onHide?: () => void) {
  const show = useEffectEvent(() => onShow?.());
  const hide = useEffectEvent(() => onHide?.());
  useEffect(() => {
    if (!isOpen) return;
    count(1);
    show();
    return () => {
      count(-1);
      hide();
    };
  }, [isOpen]);
}

let marking = 0;
let before = false;

/** Tells `NavigationService` that a modal is open, until the last of them has closed. */
export function useHasModalFlag(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    if (!marking++) before = NavigationService.getHasModal();
    NavigationService.setHasModal(true);
    return () => {
      if (!--marking) NavigationService.setHasModal(before);
    };
  }, [isOpen]);
}
