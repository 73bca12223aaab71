import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  hideMessage,
  selectIsMan,
  selectIsWoman,
  selectMe,
  type ApplicationState,
} from '@dmrdev/valtry';
import { updateBlurVersion } from '@/app/helpers/blur-version';
import { useLater } from '@/app/hooks/use-later';
import { useOnChange } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import type { MyPhotos } from './use-my-photos';

/** The upload's own message is read first. */
const HIDE_TOAST_AFTER = 1300;
const CONGRATULATE_AFTER = 200;

const log = (event: keyof typeof ANALYTIC_EVENTS) =>
  void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS[event]);

/** What follows a successful upload: `finish` is told of it. */
export function useEndings({ isBlur, isPrivate, picked }: MyPhotos, leave: () => void) {
  const dispatch = useDispatch();
  const later = useLater();
  const { uuid, faceVerified } = useSelector(selectMe);
  const isMan = useSelector(selectIsMan);
  const isWoman = useSelector(selectIsWoman);
  const isLoading = useSelector(({ monprofil }: ApplicationState) => monprofil.isFetching);
  /** All is saved, and the screen only waits for its end. */
  const [isEnding, setIsEnding] = useState(false);
  const [isCongratulated, setIsCongratulated] = useState(false);

  function congratulate() {
    dispatch(hideMessage());
    later(() => {
      setIsCongratulated(true);
      log('UNBLURRED_PHOTO_POPUP');
    }, CONGRATULATE_AFTER);
  }

  function finish() {
    if (isPrivate && !isBlur) {
      setIsEnding(true);
      // A woman leaves once her reloaded profile shows the mode off.
      if (isMan) later(congratulate, HIDE_TOAST_AFTER);
      return;
    }
    if (isBlur && !isPrivate) {
      updateBlurVersion(dispatch, uuid ?? undefined);
      log('BLURRED_PHOTO_EDITION');
    }
    leave();
    if (faceVerified === false && picked.length) NavigationService.navigate('VerificationLiveness');
  }

  useOnChange(isPrivate, (wasPrivate) => {
    if (!wasPrivate) return;
    log('UNBLURRED_PHOTO_EDITION');
    if (isWoman) leave();
  });
  // The profile may not have come.
  useOnChange(isLoading, () => !isLoading && isWoman && setIsEnding(false));
  useOnChange(isBlur, () => isBlur && log('CLICK_BLUR_MY_PHOTO_EDITION'));

  return { isEnding, isCongratulated, finish };
}
