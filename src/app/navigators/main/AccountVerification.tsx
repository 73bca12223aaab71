/*
 * Shows two verification pop-ups over the member's screens, each opened by a flag in the store.
 * Neither gets props; the boundary around each holds the close action, so a pop-up that fails can
 * still be dismissed from the failure sheet.
 */
import { useDispatch, useSelector } from 'react-redux';

import {
  closeOAuthVerificationPopup,
  closeVerifyPhonePopup,
  type ApplicationState,
} from '@dmrdev/valtry';

import { useWasOpened } from '@/app/hooks/use-was-opened';
import { features } from '../features';
import { WindowBoundary } from './WindowBoundary';

/**
 * Made once, outside the component, so that a render doesn't create a new type and remount the
 * pop-up. The `null` keeps the waiting indicator off the screens beneath.
 */
const OAuthVerificationPopup = features.verifyAccount.component('OAuthVerificationPopup', null);
const PhoneVerification = features.verification.component('PhoneVerification', null);

/** Few members are ever asked: the pop-ups' code comes only for them. */
export function AccountVerification() {
  const dispatch = useDispatch();
  const isOpen = useSelector((state: ApplicationState) => state.oAuthVerificationPopup.open);
  const isPhoneOpen = useSelector((state: ApplicationState) => state.verifyPhonePopup.open);
  // It stays from its first opening on: it remembers how far the member has come.
  const hasPhone = useWasOpened(isPhoneOpen);
  // The first pop-up is unmounted on closing and starts afresh next time, hence its constant
  // `visible`; the second stays mounted and needs the flag.
  return (
    <>
      {isOpen && (
        <WindowBoundary
          onDismiss={() => dispatch(closeOAuthVerificationPopup())}
          place="OAuthVerificationPopup"
          visible
        >
          <OAuthVerificationPopup />
        </WindowBoundary>
      )}
      {hasPhone && (
        <WindowBoundary
          onDismiss={() => dispatch(closeVerifyPhonePopup())}
          place="PhoneVerification"
          visible={isPhoneOpen}
        >
          <PhoneVerification />
        </WindowBoundary>
      )}
    </>
  );
}
