import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { features } from '../features';

const OAuthVerificationPopup = features.verifyAccount.component('OAuthVerificationPopup', null);

/** Few members are ever asked: the pop-up's code comes only for them. */
export function AccountVerification() {
  const isOpen = useSelector((state: ApplicationState) => state.oAuthVerificationPopup.open);
  return isOpen ? <OAuthVerificationPopup /> : null;
}
