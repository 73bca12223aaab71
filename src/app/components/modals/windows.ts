import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { NavigationService } from '@/app/navigation/navigation-service';
import {
  addWindow,
  hasSystemWindow,
  hadWindow,
  onWindowsChange,
  removeWindow,
  setIsLeaving,
  windowsGone,
  type OpenWindow,
  type WindowActions,
} from '@/app/navigation/open-windows';
import { onBackInApp } from '@/platform/leaving';

/** Whether a window lies over all that the screens draw, registered modals included. */
export const useHasSystemWindow = () => useSyncExternalStore(onWindowsChange, hasSystemWindow);

/** Whether anything lies over the screens. What the app offers by itself waits until then. */
export const useIsCovered = () => useSyncExternalStore(onWindowsChange, hadWindow);

/** Does something once the window that was just closed has gone, unless its owner has gone too. */
export function useAfterWindow() {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return (action: () => void) => void windowsGone().then(() => isThere.current && action());
}

interface WindowState extends Pick<OpenWindow, 'isLeaving' | 'isSystem'> {
  isThere: boolean;
}

/** Counts something among what lies over the screens, from its opening until it has gone. */
export function useWindow({ isSystem, isThere, isLeaving }: WindowState, actions: WindowActions) {
  const latest = useSyncedRef(actions);
  const own = useRef<OpenWindow>(undefined);
  useEffect(() => {
    if (!isThere) return;
    const window = { isSystem, isLeaving: false, actions: latest };
    own.current = window;
    addWindow(window);
    return () => removeWindow(window);
  }, [isThere, isSystem, latest]);
  useEffect(() => {
    if (own.current) setIsLeaving(own.current, isLeaving);
  }, [isLeaving]);
}

/** Nothing opens by itself while the member is at something that can't wait. */
export const useUndisturbed = (isBusy: boolean) =>
  useWindow({ isSystem: false, isThere: isBusy, isLeaving: false }, {});

const DOUBLE_PRESS = 600;

/** Runs what leads out of the app, as to the camera, undisturbed. */
export function useWhileAway() {
  const [isAway, setIsAway] = useState(false);
  const leftAt = useRef(-Infinity);
  useUndisturbed(isAway);
  useEffect(() => (isAway ? onBackInApp(() => setIsAway(false)) : undefined), [isAway]);
  return (task: () => Promise<void>) => {
    // An iPhone would open two pickers, and the lower one never answers.
    if (Date.now() - leftAt.current < DOUBLE_PRESS) return;
    leftAt.current = Date.now();
    setIsAway(true);
    void task().finally(() => {
      leftAt.current = -Infinity;
      setIsAway(false);
    });
  };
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
