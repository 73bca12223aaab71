import type { ApiResponse } from '../core/http';
import { genericSlice } from '../core/state/generic-slice';
import { flagSlice, queueSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './actions';
import type { KnownVersion, SuccessSkipKind } from './actions';

interface ScreenState {
  /** The last change, as "from -> to". */
  screen: string;
  /** Oldest first; the last one is on top. */
  modals: string[];
}

export const initialScreenState: ScreenState = { screen: '', modals: [] };

const rnscreenState = slice(initialScreenState)
  .on(actions.setRNScreenState, ({ data: { screen, modal, isHideModal } = {} }, state) => {
    const others = isHideModal ? state.modals.filter((name) => name !== modal) : state.modals;
    return {
      screen: screen || state.screen,
      modals: modal && !isHideModal ? [...others, modal] : others,
    };
  })
  .on(actions.clearRNScreenModals, { modals: [] });

interface ApiErrorState {
  /** 0 for none. */
  error: number;
  message?: string | 0;
}

const noApiError: ApiErrorState = { error: 0 };

interface MessageState {
  message: string;
  /** Grows with every message, also with one that is said again. */
  count: number;
  /** "success", "error", or what a member without premium may not do. */
  type: string;
  limitVisitProfil: boolean;
  nonPremiumRestrict: boolean;
}

const noMessage: MessageState = {
  message: '',
  count: 0,
  type: '',
  limitVisitProfil: false,
  nonPremiumRestrict: false,
};

const noAnimation: { data: SuccessSkipKind | null } = { data: null };
const noService = { open: false, nameService: '' };

export const uiSlices = {
  rnscreenState,
  apiError: slice(noApiError).on(actions.updateApiError, ({ data }) => ({
    error: data?.error || 0,
    message: data?.message || 0,
  })),
  catchError: slice({ error: false })
    .on(actions.CatchErrorTypes.CATCH_ERROR, { error: true })
    .on(actions.CatchErrorTypes.ACKNOWLEDGE_ERROR, { error: false }),
  showMessage: slice(noMessage)
    .on(actions.displaySuccess, ({ message }, { count }) => ({
      message,
      count: count + 1,
      type: 'success',
    }))
    .on(actions.displayError, ({ message }, { count }) => ({
      message,
      count: count + 1,
      type: 'error',
    }))
    .on(actions.hideMessage, { message: '' })
    .on(actions.updateLimitVisitProfile, ({ status }) => ({ limitVisitProfil: status }))
    .on(actions.updateNonPremiumRestrict, ({ status, mesType }) => ({
      nonPremiumRestrict: status,
      type: mesType,
    })),

  modal: queueSlice(actions.addModalQueue, actions.setActiveModal, actions.clearModalQueue),
  searchScreenModal: queueSlice(
    actions.addModalQueueSearchScreen,
    actions.setActiveModalSearchScreen,
    actions.clearModalQueueSearchScreen,
  ),
  highlightInvitationModal: slice({ displayed: false }).on(
    actions.setIsHighlightInvitationDisplayed,
    ({ displayed }) => ({ displayed }),
  ),
  // Spelt so.
  inconigtoTooltip: flagSlice(actions.displayIncognitoTooltip),
  batchLandingMessage: flagSlice(actions.setBatchLandingMessageShow),
  lastFreeInvitationModal: flagSlice(actions.setLastFreeInvitationModal),
  successSkipModal: slice(noAnimation).on(actions.setSuccessSkipModal, ({ data }) => ({ data })),
  checkServiceClientOpen: slice(noService)
    .on(actions.checkServiceClientOpen, ({ open, nameService = '' }) => ({ open, nameService }))
    .reset(actions.clearCheckServiceClientOpen),

  checkMaintenance: genericSlice<{ MAINTENANCE?: boolean }>('checkMaintenance'),
  appVersion: genericSlice<KnownVersion>('appVersion'),
  appRating: genericSlice<ApiResponse>('appRating'),
  putAppRating: genericSlice<ApiResponse>('putAppRating'),
  appReferrer: genericSlice<ApiResponse>('appReferrer'),
  firebaseClickEvent: genericSlice<ApiResponse>('firebaseClickEvent'),
  batchSurvey: genericSlice<ApiResponse>('batchSurvey'),
};
