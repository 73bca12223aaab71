import type { NonPremiumReactParams, SendInvitationParams } from '@/app/screens/inviting/params';

/** Every modal that screens open by name, and what it is told: values in memory, functions included. */
export interface ModalParams {
  // Account
  confirmLogout: undefined;
  forceSelvane: undefined;

  // Contact
  contactServices: undefined;

  // My profile
  comeBack: { comebackFrom: string };
  askEvolveProfile: undefined;
  profileEvolve: undefined;
  requirePhotoInfo: undefined;

  // Inviting
  highlightInvitation: undefined;
  freeInvitation: undefined;
  lastFreeInvitation: undefined;
  limitVisitProfile: undefined;
  reactionTour: undefined;
  confirmUnblockQuestion: undefined;
  icebreakerGating: undefined;
  sendInvitation: SendInvitationParams;
  nonPremiumReactModal: NonPremiumReactParams;

  // Filters
  criteriaFilterField: undefined;
  advanceFilterPaymentRequire: undefined;
  criteriaFilterExplain: undefined;
  chooseCountryFilter: undefined;
  saveFilterForm: undefined;
  deleteSaveFilter: undefined;
}

/** What a modal reports to whoever listens. */
export interface ModalReports {
  criteriaFilterExplain: { action: 'selectCountry' };
  advanceFilterPaymentRequire: { action: 'goToPayment' };
}
