import { useRef, useState, type RefObject } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { displayError, postLiveless, type ApplicationState } from '@dmrdev/valtry';
import { isIos } from '@/app/helpers/screen';
import { delay } from '@/app/helpers/values';
import { useOnChange } from '@/app/hooks/use-on-change';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import type { FaceCameraHandle, LiveFace } from '@/platform/faces';
import { files } from '@/platform/files';
import type { Size } from '@/platform/pictures';

import { capture } from './capture';
import { isWellPlaced, readEyes } from './rules';

/** "armed": the member has pressed the button, and the next blink takes the photos. */
export type Phase = 'waiting' | 'armed' | 'capturing' | 'sending';

/** There the photo would be taken before the eyes are open again. */
const BLINK_TIME = isIos ? 250 : 0;

/** Watches the camera's faces, takes the photos at a blink, and tells the server's verdict. */
export function useFaceCheck(
  camera: RefObject<FaceCameraHandle | null>,
  oval: Size,
  onVerdict: (picture: string, isVerified: boolean) => void,
) {
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const upload = useSelector((state: ApplicationState) => state.postLiveless);
  const [isPlaced, setIsPlaced] = useState<boolean>();
  const [phase, setPhase] = useState<Phase>('waiting');
  const [picture, setPicture] = useState<string>();
  // Several frames may come before the next drawing.
  const isLocked = useRef(false);

  async function takePhotos(isBlink: boolean) {
    isLocked.current = true;
    setPhase('capturing');
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.LIVENESS_VERIFICATION_PROCESS);
    await delay(BLINK_TIME);
    const taken = await capture(async () => camera.current?.takePhoto());
    // The member has left meanwhile.
    if (!camera.current) return;
    if (!taken) {
      isLocked.current = false;
      setPhase('waiting');
      return void dispatch(displayError('error_try_again'));
    }

    const earlier = store.getState().postLiveless;
    if (earlier.data?.success) return onVerdict(taken.picture, true);
    setPicture(taken.picture);
    setPhase('sending');
    // An upload that is still under way gives the verdict for this capture, too.
    if (!earlier.isFetching) dispatch(postLiveless({ isBlink, files: taken.files }));
  }

  function onFaces(faces: LiveFace[]) {
    if (isLocked.current) return;
    const isGood = isWellPlaced(faces, oval);
    setIsPlaced(isGood);
    if (phase !== 'armed') return;
    if (!isGood) return setPhase('waiting');
    const eyes = readEyes(faces[0]);
    if (eyes !== 'open') void takePhotos(eyes === 'blink');
  }

  function tryAgain(taken: string) {
    files.deleteCopy(taken);
    setPicture(undefined);
    setPhase('waiting');
    isLocked.current = false;
  }

  useOnChange(upload, () => {
    if (!picture || upload.isFetching) return;
    if (upload.data || upload.error) onVerdict(picture, Boolean(upload.data?.success));
    else tryAgain(picture);
  });

  return { isPlaced, phase, picture, onFaces, arm: () => setPhase('armed') };
}
