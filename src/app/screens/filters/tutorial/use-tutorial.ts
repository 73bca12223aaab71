import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { report, type ApplicationState } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { useLater, useOnChange } from '@/app/hooks';
import { storage } from '@/platform/storage';

const SHOWN = 'isFilterTutorialDisplayed';
const BEFORE_A_CALL = 500;

async function isFirstVisit() {
  const failed = report('reading whether the tutorial was shown', 'true');
  if (isSelvane || (await storage.getItem(SHOWN).catch(failed)) === 'true') return false;
  storage.setItem(SHOWN, 'true').catch(report('noting the tutorial'));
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
  useOnChange(call && JSON.stringify(call), () => {
    if (call && isVisible) later(hide, BEFORE_A_CALL);
  });
  return { isVisible, hide };
}
