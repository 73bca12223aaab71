import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { features } from '../features';

const OAuthVerificationPopup = features.verifyAccount.component('OAuthVerificationPopup', null);
const PhoneVerification = features.verification.component('PhoneVerification', null);

/** Few members are ever asked: the pop-ups' code comes only for them. */
export function AccountVerification() {
  const isOpen = useSelector((state: ApplicationState) => state.oAuthVerificationPopup.open);
  const isPhoneOpen = useSelector((state: ApplicationState) => state.verifyPhonePopup.open);
  // It stays from its first opening on: it remembers how far the member has come.
  const [hasPhone, setHasPhone] = useState(false);
  if (isPhoneOpen && !hasPhone) setHasPhone(true);
  return (
    <>
      {isOpen && <OAuthVerificationPopup />}
      {hasPhone && <PhoneVerification />}
    </>
  );
}
