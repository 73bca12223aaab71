import { actionsOf, nameTable } from '../core/state/action';

export const ModalTypes = nameTable(
  'ADD_MODAL_QUEUE',
  'SET_ACTIVE_MODAL',
  'SET_IS_HIGHLIGHT_INVITATION_DISPLAYED',
  'CLEAR_MODAL_QUEUE',
);

const modalAction = actionsOf(ModalTypes);

export const addModalQueue = modalAction('ADD_MODAL_QUEUE', (name: string) => ({ name }));
/** The empty text means that no modal is shown. */
export const setActiveModal = modalAction('SET_ACTIVE_MODAL', (name: string) => ({ name }));
export const clearModalQueue = modalAction('CLEAR_MODAL_QUEUE');
export const setIsHighlightInvitationDisplayed = modalAction(
  'SET_IS_HIGHLIGHT_INVITATION_DISPLAYED',
  (displayed: boolean) => ({ displayed }),
);

export const SearchScreenModalTypes = nameTable(
  'ADD_MODAL_QUEUE_SEARCH_SCREEN',
  'SET_ACTIVE_MODAL_SEARCH_SCREEN',
  'CLEAR_MODAL_QUEUE_SEARCH_SCREEN',
);

const searchScreenAction = actionsOf(SearchScreenModalTypes);

export const addModalQueueSearchScreen = searchScreenAction(
  'ADD_MODAL_QUEUE_SEARCH_SCREEN',
  (name: string) => ({ name }),
);
export const setActiveModalSearchScreen = searchScreenAction(
  'SET_ACTIVE_MODAL_SEARCH_SCREEN',
  (name: string) => ({ name }),
);
export const clearModalQueueSearchScreen = searchScreenAction('CLEAR_MODAL_QUEUE_SEARCH_SCREEN');

export const IncognitoTooltipTypes = nameTable('DISPLAY_INCOGNITO_TOOLTIP');
export const displayIncognitoTooltip = actionsOf(IncognitoTooltipTypes)(
  'DISPLAY_INCOGNITO_TOOLTIP',
  (open: boolean) => ({ open }),
);

export const BatchLandingMessageTypes = nameTable('SET_BATCH_LANDING_MESSAGE_SHOW');
export const setBatchLandingMessageShow = actionsOf(BatchLandingMessageTypes)(
  'SET_BATCH_LANDING_MESSAGE_SHOW',
  (open: boolean) => ({ open }),
);

export const SetLastFreeInvitationModalTypes = nameTable('SET_LAST_FREE_INVITATION_MODAL');
export const setLastFreeInvitationModal = actionsOf(SetLastFreeInvitationModalTypes)(
  'SET_LAST_FREE_INVITATION_MODAL',
  (open: boolean) => ({ open }),
);

export const CheckServiceClientOpenActionsTypes = nameTable(
  'CHECK_SERVICE_CLIENT_OPEN',
  'CLEAR_CHECK_SERVICE_CLIENT_OPEN',
);

const serviceAction = actionsOf(CheckServiceClientOpenActionsTypes);

/** The app itself sent the member to the camera or the photo library. */
export const checkServiceClientOpen = serviceAction(
  'CHECK_SERVICE_CLIENT_OPEN',
  (open: boolean, nameService?: string) => ({ open, nameService }),
);
export const clearCheckServiceClientOpen = serviceAction('CLEAR_CHECK_SERVICE_CLIENT_OPEN');
