/*
 * Ties screen capture to a screen's focus: coming into focus applies the stored setting, and
 * losing it allows capture again. Both functions are also returned for callers that turn `auto`
 * off.
 */
import { useEffect } from 'react';

import { allowScreenCapture, forbidScreenCapture } from '@/platform/screen-capture';
import { storage } from '@/platform/storage';

interface FocusEvents {
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

async function blockScreenShot() {
  // Read anew each time, so a changed setting counts from the next focus. Anything but `'true'`,
  // even nothing stored, forbids capture.
  const isAllowed = (await storage.getItem('allowScreenshot')) === 'true';
  await (isAllowed ? allowScreenCapture() : forbidScreenCapture());
}

const allowScreenShot = () => void allowScreenCapture();

/** Keeps faces out of screenshots while the screen is shown; without `auto` the caller decides. */
export function usePreventScreenShot(navigation?: FocusEvents, { auto = true } = {}) {
  useEffect(() => {
    if (!auto || !navigation) return;
    void blockScreenShot();
    const subscriptions = [
      navigation.addListener('focus', () => void blockScreenShot()),
      navigation.addListener('blur', allowScreenShot),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [auto, navigation]);
  return { blockScreenShot, allowScreenShot };
}
