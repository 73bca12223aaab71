/** The library's entry for callers outside; inside, import the neighbour file itself. */
export { Vindara } from './vindara';

export * from './core/config';
export * from './core/constants';
export { globalFireEvent, SharedEmitter } from './core/events';
export { http, INVALID_RESPONSE, type ApiResponse } from './core/http';
export * from './core/request-actions';
export { ApiRequestConfigs, type RequestKey } from './core/request-configs';
export { report } from './core/report';
export * from './core/request-state';
export * from './core/state/event-names';
export * from './core/state/form';
export { isMember, sameId, type Id } from './core/state/ids';
export { GlobalReducer } from './core/state/generic-slice';
export { resetMemberData } from './core/state/member-data';
export { ApplicationState, rootReducer } from './vindara/root-reducer';
export { onOutcome } from './core/outcome';
export { useReduxStoreEventListener } from './core/use-store-event';
export { rootSaga } from './vindara/root-saga';
export { startXmpp, stopXmpp } from './realtime/connect';
export {
  closeXmpp,
  disconnectXmpp,
  getXmppStatus,
  reconnectXmpp,
} from './realtime/current-connection';
export { waitForRenewal } from './core/stored-session';
export { deliverFarewells, keepFarewell } from './session/farewells';
export { requestLogout, resetLocalStorage } from './session/logout';

export * from './account/actions';
export * from './calls/actions';
export * from './discovery/actions';
export * from './invitations/actions';
export * from './me/actions';
export * from './members/actions';
export * from './messages/actions';
export * from './notifications/actions';
export * from './offers/actions';
export * from './places/actions';
export * from './registration/actions';
export * from './session/actions';
export * from './ui/actions';

export * from './account/records';
export * from './calls/records';
export { selectIsInCall } from './calls/selectors';
export * from './discovery/list-user';
export * from './discovery/records';
export * from './invitations/records';
export * from './invitations/selectors';
export * from './members/attributes';
export * from './members/records';
export type { XmppChatBody } from './messages/chat-body';
export type { Gif } from './messages/gif-requests';
export { buildInsultWordFromJson, type InsultWords } from './messages/insult-words';
export { changeDraft, followDraft, readDraft, type Draft } from './messages/drafts';
export { selectCanSend } from './messages/open-conversation';
export * from './messages/records';
export { forgetUnsent } from './messages/unsent';
export type { CallSignal, PendingMessage, ThreadUpdate } from './messages/thread-update';
export * from './notifications/records';
export * from './offers/records';
export * from './places/languages';
export { selectLocation } from './places/location';
export * from './places/records';
export type { XmppEventBody } from './incoming/events';
export type { XmppHeadlineData } from './incoming/reader';
export * from './session/records';

export { objectToUrlEncoded } from './core/forms';
export { buildFormData, objectToFormData } from './core/multipart';
export { checkMaintenance, getStringVariables, mergeProxy, rawUrlEncode } from './core/urls';
export { formatCriteriaFields } from './members/criteria-fields';
export * from './ui/page';
export { getBlurredImageUri } from './members/blurred-image';
export { isLimitVisit, updateVisit } from './members/visits';
export { compareLastMessage, optionSendOtherDevice } from './messages/last-message';
export * from './helpers';
export * from './me/selectors';
export { OffersReducer } from './offers/offer-slice';
export * from './offers/selectors';
export { formatMoney, isCurrencyCode, parseMoney, writeAmount } from './offers/money';
export { localizePrice, priceOffer } from './offers/pricing';
export * from './services';
export { createUuid } from './core/uuid';
