/*
 * Decides whether the filter tutorial is on show. A flag in the device's storage is read once
 * after mounting, and a call that comes in hides the tutorial again.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { useLater } from '@/app/hooks/use-later';
import { useOnChange } from '@/app/hooks/use-on-change';
import { storage } from '@/platform/storage';

const SHOWN = 'isFilterTutorialDisplayed';
const BEFORE_A_CALL = 500;

async function isFirstVisit() {
  // The brand is checked first, so the other one neither reads nor writes the flag.
  if (isSelvane || (await storage.getItem(SHOWN)) === 'true') return false;
  // Written before the tutorial is seen: leaving it halfway counts as shown.
  void storage.setItem(SHOWN, 'true');
  return true;
}

/** The French brand explains the filters once on each device, and gives way to a call. */
export function useTutorial() {
  const [isVisible, setIsVisible] = useState(false);
  const call = useSelector(({ currentCall }: ApplicationState) => currentCall.data);
  const later = useLater();
  const hide = () => setIsVisible(false);

  useEffect(() => {
    void isFirstVisit().then((isFirst) => isFirst && setIsVisible(true));
  }, []);
  // Compared as text, so a new object with the same call data doesn't count as a change.
  useOnChange(call && JSON.stringify(call), () => {
    if (call && isVisible) later(hide, BEFORE_A_CALL);
  });
  return { isVisible, hide };
}
