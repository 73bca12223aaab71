import { createContext } from 'react';

import type { HideModal, ModalEvent, ShowModal } from '../host/types';

export interface MainContextValue {
  /** Sends a member who must add a photo to the photo screen. */
  onCheckPhotoUser(): void;
  showModal: ShowModal;
  hideModal: HideModal;
  sendModalEvent(event: ModalEvent): void;
  modalData: ModalEvent | null;
  /** Set while the member's subscription is paused. */
  datePauseSubscription?: number | string | Date | null;
  /** Says that the subscription is paused, in place of the offers. */
  showRedirectToResumeSubscription(): void;
  /** Stands between a pay button and its payment. */
  onPressCheckPayFunction(productId: string | number, proceed: () => void): void;
  /** A photo is required, and the member has none. */
  isShowForcePhoto: boolean;
}

/** What every screen of a signed-in member receives; outside, nothing happens. */
export const MainContext = createContext<MainContextValue>({
  onCheckPhotoUser() {},
  showModal() {},
  hideModal() {},
  sendModalEvent() {},
  modalData: null,
  datePauseSubscription: null,
  showRedirectToResumeSubscription() {},
  onPressCheckPayFunction() {},
  isShowForcePhoto: false,
});
