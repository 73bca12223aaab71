/** The library's entry for callers outside; inside, import the neighbour file itself. */
export { Vindara } from './vindara';

export * from './core/config';
export * from './core/constants';
export { globalFireEvent, SharedEmitter } from './core/events';
export { http, type ApiResponse } from './core/http';
export * from './core/request-actions';
export { ApiRequestConfigs, type RequestKey } from './core/request-configs';
export * from './core/request-state';
export * from './core/state/event-names';
export * from './core/state/form';
export { GlobalReducer } from './core/state/generic-slice';
export { resetMemberData } from './core/state/member-data';
export { ApplicationState, rootReducer } from './core/state/root';
export { useReduxStoreEventListener } from './core/use-store-event';
export { rootSaga } from './core/workers';
export { startXmpp, stopXmpp } from './realtime/connect';
export { closeXmpp, getXmppStatus } from './session/chat-connection';
export { requestLogout, resetLocalStorage, SESSION_STORAGE_KEYS } from './session/logout';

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
export * from './discovery/list-user';
export * from './discovery/records';
export * from './invitations/records';
export * from './members/attributes';
export * from './members/records';
export type { XmppChatBody } from './messages/chat-body';
export { selectCanSend } from './messages/open-conversation';
export * from './messages/records';
export type { CallSignal, PendingMessage, ThreadUpdate } from './messages/thread-update';
export * from './notifications/records';
export * from './offers/records';
export * from './places/languages';
export * from './places/records';
export type { XmppEventBody } from './realtime/events';
export type { XmppHeadlineData } from './realtime/reader';
export * from './session/records';

export * from './helpers';
export * from './me/selectors';
export { OffersReducer } from './offers/offer-slice';
export * from './offers/selectors';
export * from './services';
