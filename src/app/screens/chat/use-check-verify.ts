import { useStore } from 'react-redux';

import {
  openOAuthVerificationPopup,
  openVerifyPhonePopup,
  type ApplicationState,
} from '@dmrdev/valtry';
import { NavigationService } from '@/app/navigation/navigation-service';

/** Tells whether the member may go on, and opens the face check when that is still to be done. */
export function useFaceCheck() {
  const store = useStore<ApplicationState>();
  return () => {
    if (store.getState().monprofil.monprofil.faceVerified !== false) return true;
    if (NavigationService.getCurrentScreen() !== 'VerificationLiveness')
      NavigationService.navigate('VerificationLiveness');
    return false;
  };
}

/** Tells whether the member may write, and opens the verification that they lack. */
export function useCheckVerify() {
  const store = useStore<ApplicationState>();
  const checkFace = useFaceCheck();
  return () => {
    if (!checkFace()) return false;
    const { requireValidateBy } = store.getState().monprofil.monprofil;
    if (requireValidateBy === 'email') store.dispatch(openOAuthVerificationPopup());
    else if (requireValidateBy === 'phone') store.dispatch(openVerifyPhonePopup());
    else return true;
    return false;
  };
}
