/*
 * Types the traffic with the modals in both directions: the keys of `ModalParams` are the names
 * that may be opened, the values what must be handed over. Where a value admits `undefined`,
 * `showModal` can be called with the name alone, and the modal may also follow a closing one as
 * `next`. `ModalReports` types the way back, and from its keys the event union pairs each name
 * with its own data.
 */
import type { Id } from '@dmrdev/valtry';
import type { TYPE_FILTER } from '@/app/constants/tables';
import type { CriteriaEntry, Selection } from '@/app/screens/filters/criteria/selection';
import type { FilterId } from '@/app/screens/filters/values';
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
  highlightInvitation: { invitations: readonly Id[] };
  freeInvitation: undefined;
  lastFreeInvitation: undefined;
  limitVisitProfile: undefined;
  reactionTour: undefined;
  confirmUnblockQuestion: undefined;
  icebreakerGating: undefined;
  sendInvitation: SendInvitationParams;
  nonPremiumReactModal: NonPremiumReactParams;

  // Filters
  criteriaFilterField: { data?: CriteriaEntry[]; criteriaFilterFields?: Selection } | undefined;
  advanceFilterPaymentRequire: undefined;
  criteriaFilterExplain:
    { isDisplayInfor?: boolean; typeDescription?: keyof typeof TYPE_FILTER } | undefined;
  chooseCountryFilter: { selectedCountries: string[] };
  /**
   * `isEdit` can only be true: the other case is opening with no params at all, so an edit can't
   * come without its `filterId` and first value.
   */
  saveFilterForm: { initialValue: string; isEdit: true; filterId: FilterId } | undefined;
  deleteSaveFilter: { filterId: FilterId };
}

/** What a modal reports to whoever listens. */
export interface ModalReports {
  criteriaFilterField: { action: 'apply'; value: Selection } | { action: 'cancel' };
  chooseCountryFilter: { action: 'select'; data: string[] };
  saveFilterForm: { action: 'saveFilter' | 'editFilterName'; title: string; filterId?: FilterId };
  deleteSaveFilter: { action: 'deleteFilter'; filterId: FilterId };
  criteriaFilterExplain: { action: 'selectCountry' };
  advanceFilterPaymentRequire: { action: 'goToPayment' };
}
