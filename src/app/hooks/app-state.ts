import { useEffect, useEffectEvent, useState } from 'react';

import { waitForRenewal } from '@dmrdev/valtry';
import { getAppStatus, onAppStatusChange, type AppStatus } from '@/platform/app-state';
import { onBackButton } from '@/platform/back-button';
import { restartApp } from '@/platform/restart';

import { untilFree } from '../navigation/open-windows';

/** Tells the app's state at once and after each change: "active", "inactive", "background". */
export function useOnAppStateChange(callback: (status: AppStatus) => void) {
  const report = useEffectEvent(callback);
  useEffect(() => {
    report(getAppStatus());
    return onAppStatusChange((status) => report(status));
  }, []);
}

/** The app's state. Whatever is no return to the foreground is reported as "background". */
export function useAppState(onChange?: (kind: 'foreground' | 'background') => void): AppStatus {
  const [status, setStatus] = useState(getAppStatus);
  const follow = useEffectEvent((next: AppStatus) => {
    onChange?.(status !== 'active' && next === 'active' ? 'foreground' : 'background');
    setStatus(next);
  });
  useEffect(() => onAppStatusChange((next) => follow(next)), []);
  return status;
}

/** Calls back when the member returns to the app, and when they leave it. */
export function useOnForegroundBackground(onForeground?: () => void, onBackground?: () => void) {
  const [visible, setVisible] = useState(getAppStatus);
  const follow = useEffectEvent((before: AppStatus, next: AppStatus) => {
    if (before !== 'active' && next === 'active') onForeground?.();
    if (before === 'active' && next !== 'active') onBackground?.();
    setVisible(next);
  });
  useEffect(() => {
    let before = getAppStatus();
    return onAppStatusChange((next) => {
      follow(before, next);
      before = next;
    });
  }, []);
  return { visible };
}

/** Neither in a call nor during a renewal: its new token would be lost, and with it the session. */
const restart = () => untilFree().then(waitForRenewal).then(restartApp);

function reloadApp(delay = 0) {
  if (delay > 0) setTimeout(restart, delay);
  else void restart();
}

/** A restart that is under way goes on when its screen has gone. */
export const useReloadApp = () => ({ reloadApp });

/** While the component is there, the back key (Escape in a browser) does this and no more. */
export function useDisableHardwareBackPress(onBack?: () => void) {
  const handleBack = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  useEffect(() => onBackButton(() => handleBack()), []);
}
