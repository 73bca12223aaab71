import { actionsOf, failed, fetching, nameTable } from '../core/state/action';
import type { Id } from '../core/state/ids';
import type { AuthInformation } from './records';

export * from './logout-actions';

export const SigninActionsTypes = nameTable(
  'GET_SIGNIN_SUCCESS',
  'GET_SIGNIN_FAIL',
  'GET_SIGNIN_ATTEMPT',
  'GET_SIGNIN',
  'GET_SIGNIN_XMPP_SUCCESS',
  'GET_SIGNIN_XMPP_FAIL',
  'GET_SIGNIN_XMPP_ATTEMPT',
  'GET_SIGNIN_XMPP',
  'CONNECT_TO_REAL_TIME',
  'DISCONNECT_TO_REAL_TIME',
  'RECONNECT_TO_REAL_TIME',
  'SHOW_UPDATE_APP',
  'HIDE_UPDATE_APP',
  'SHOW_RATING_APP',
  'HIDE_RATING_APP',
  'UPDATE_NOTIFIER_SUCCESS',
  'UPDATE_NOTIFIER_FAIL',
  'UPDATE_NOTIFIER_ATTEMPT',
  'UPDATE_NOTIFIER',
  'SAVE_SHARED_INFO',
  'UPDATE_SHARED_INFO',
  'RESET_SHARED_INFO',
  'ON_CANCEL_XMPP',
  'CLEAR_DATA_SIGN_IN',
);

const signinAction = actionsOf(SigninActionsTypes);
const refused = (error: string, fraud?: boolean) => ({ error, fraud });

export interface Credentials {
  username: string;
  password: string;
}

export const getSignin = signinAction('GET_SIGNIN', (details: Credentials) => ({ details }));
export const getSigninAttempt = signinAction('GET_SIGNIN_ATTEMPT', fetching);
export const getSigninSuccess = signinAction('GET_SIGNIN_SUCCESS', (signin: AuthInformation) => ({
  signin,
}));
export const getSigninError = signinAction('GET_SIGNIN_FAIL', refused);
export const onClearDataSignIn = signinAction('CLEAR_DATA_SIGN_IN');

/** Registers the device for push notifications. */
export const updateNotifier = signinAction('UPDATE_NOTIFIER', (params: object) => ({ params }));
export const updateNotifierAttempt = signinAction('UPDATE_NOTIFIER_ATTEMPT');
export const updateNotifierSuccess = signinAction('UPDATE_NOTIFIER_SUCCESS', (data: unknown) => ({
  data,
}));
export const updateNotifierError = signinAction('UPDATE_NOTIFIER_FAIL', failed);

export const getSigninXmpp = signinAction('GET_SIGNIN_XMPP');
export const getSigninXmppAttempt = signinAction('GET_SIGNIN_XMPP_ATTEMPT', fetching);
export const getSigninXmppSuccess = signinAction('GET_SIGNIN_XMPP_SUCCESS');
export const getSigninXmppError = signinAction('GET_SIGNIN_XMPP_FAIL', failed);
export const connectToRealTime = signinAction('CONNECT_TO_REAL_TIME');
export const disconnectToRealTime = signinAction('DISCONNECT_TO_REAL_TIME');
export const reconnectToRealTime = signinAction('RECONNECT_TO_REAL_TIME');

export const setCancelXmpp = signinAction('ON_CANCEL_XMPP', (cancel: boolean) => ({ cancel }));
/** The chat server refused a message. */
export const onCancelXmpp = () => setCancelXmpp(true);
export const onClearCancelXmpp = () => setCancelXmpp(false);

export const showUpdateApp = signinAction('SHOW_UPDATE_APP');
export const hideUpdateApp = signinAction('HIDE_UPDATE_APP');
export const showRatingApp = signinAction('SHOW_RATING_APP');
export const hideRatingApp = signinAction('HIDE_RATING_APP');

/** What most screens need to know of the signed-in member. */
export interface SharedInfo {
  uuid: Id | null;
  /** 1 man, 2 woman. */
  entity: number | null;
  premium: boolean | null;
  email: string;
  name: string;
  emailOk: boolean | null;
  requestedValidateEmail: boolean;
  pushOnlineMessage: boolean | null;
  thumbnail: string;
  country: string;
  isHijab: boolean;
  phoneNumber: string;
  /** When the blurred photos last changed; part of their addresses. */
  blurVersion?: string;
}

/** Takes the session's own fields only; the others arrive through `updateSharedInfo`. */
export const saveSharedInfo = signinAction('SAVE_SHARED_INFO', (data: Partial<SharedInfo>) => ({
  data,
}));
export const updateSharedInfo = signinAction('UPDATE_SHARED_INFO', (data: Partial<SharedInfo>) => ({
  data,
}));
export const resetSharedInfo = signinAction('RESET_SHARED_INFO');

export const DeeplinkSigninActionsTypes = nameTable(
  'GET_DEEPLINK_SIGNIN_SUCCESS',
  'GET_DEEPLINK_SIGNIN_FAIL',
  'GET_DEEPLINK_SIGNIN_ATTEMPT',
  'GET_DEEPLINK_SIGNIN',
  'GET_DEEPLINK_SIGNIN_REMEMBER_ME',
);

const linkAction = actionsOf(DeeplinkSigninActionsTypes);

export interface LinkCredentials {
  uuid: number | string;
  secret: string;
  connectBy?: string;
}

export const getDeeplinkSignin = linkAction(
  'GET_DEEPLINK_SIGNIN',
  (details: LinkCredentials, reactivate?: boolean) => ({ details, reactivate }),
);
export const getDeeplinkSigninRememberMe = linkAction(
  'GET_DEEPLINK_SIGNIN_REMEMBER_ME',
  (details: LinkCredentials) => ({ details }),
);
export const getDeeplinkSigninAttempt = linkAction('GET_DEEPLINK_SIGNIN_ATTEMPT', fetching);
export const getDeeplinkSigninSuccess = linkAction(
  'GET_DEEPLINK_SIGNIN_SUCCESS',
  (signin: AuthInformation) => ({ signin }),
);
export const getDeeplinkSigninError = linkAction('GET_DEEPLINK_SIGNIN_FAIL', refused);

export const DeeplinkSigninGoogleAppleActionsTypes = nameTable(
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE',
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE_FAIL',
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE_SUCCESS',
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE_ATTEMPT',
);

const socialAction = actionsOf(DeeplinkSigninGoogleAppleActionsTypes);

export const getDeeplinkAuthGoogleApple = socialAction(
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE',
  (userid: number | string, userPuk: string, authid?: number | string) => ({
    userid,
    userPuk,
    authid,
  }),
);
export const getDeeplinkAuthGoogleAppleAttempt = socialAction(
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE_ATTEMPT',
  fetching,
);
export const getDeeplinkAuthGoogleAppleSuccess = socialAction(
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE_SUCCESS',
  (signin: AuthInformation) => ({ signin }),
);
export const getDeeplinkAuthGoogleAppleError = socialAction(
  'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE_FAIL',
  refused,
);

export const UpdateEmailConfirmActionsTypes = nameTable(
  'UPDATE_EMAIL_CONFIRM_SUCCESS',
  'UPDATE_EMAIL_CONFIRM_FAIL',
  'UPDATE_EMAIL_CONFIRM_ATTEMPT',
  'UPDATE_EMAIL_CONFIRM',
);

const emailAction = actionsOf(UpdateEmailConfirmActionsTypes);

export const updateEmailConfirm = emailAction('UPDATE_EMAIL_CONFIRM', (email: string) => ({
  email,
}));
export const updateEmailConfirmAttempt = emailAction('UPDATE_EMAIL_CONFIRM_ATTEMPT', fetching);
export const updateEmailConfirmSuccess = emailAction(
  'UPDATE_EMAIL_CONFIRM_SUCCESS',
  (data: unknown) => ({ data }),
);
export const updateEmailConfirmError = emailAction('UPDATE_EMAIL_CONFIRM_FAIL', failed);

export const AuthActionTypes = nameTable('SET_AUTH_INFO', 'CLEAR_AUTH_INFO');

const authAction = actionsOf(AuthActionTypes);

/** The keys of the session; with them the app shows its signed-in screens. */
export interface AuthInfo {
  token: string;
  puk: string;
  uuid: Id | null;
}

export const setAuthInfo = authAction('SET_AUTH_INFO', (data: Partial<AuthInfo>) => ({ data }));
export const clearAuthInfo = authAction('CLEAR_AUTH_INFO');

export const DeeplinkPushNotificationActionsTypes = nameTable(
  'SET_DEEPLINK_PUSH_NOTIFICATION',
  'CLEAR_DEEPLINK_PUSH_NOTIFICATION',
  'SET_PAYLOAD_SHOW_BATCH_EVENT',
  'CLEAR_PAYLOAD_SHOW_BATCH_EVENT',
);

const targetAction = actionsOf(DeeplinkPushNotificationActionsTypes);

/** Where a link, a push message or an in-app message wants the member to go. */
export const setDeeplinkPushNotification = targetAction(
  'SET_DEEPLINK_PUSH_NOTIFICATION',
  (deepLinkPushNotification: string) => ({ deepLinkPushNotification }),
);
export const clearDeeplinkPushNotification = targetAction('CLEAR_DEEPLINK_PUSH_NOTIFICATION');

export interface BatchEvent {
  trackingId?: string;
  [field: string]: unknown;
}

export const setPayloadBatchEvent = targetAction(
  'SET_PAYLOAD_SHOW_BATCH_EVENT',
  (payloadBatchEvent: BatchEvent) => ({ payloadBatchEvent }),
);
export const clearPayloadBatchEvent = targetAction('CLEAR_PAYLOAD_SHOW_BATCH_EVENT');

export const renewTokenActionsTypes = nameTable(
  'RENEW_TOKEN_SUCCESS',
  'RENEW_TOKEN_FAIL',
  'RENEW_TOKEN_ATTEMPT',
  'RENEW_TOKEN',
  'STORE_LOG_DATA',
);

const renewalAction = actionsOf(renewTokenActionsTypes);

export interface RenewalParams {
  reloadapp?: boolean;
  message?: string;
}

/** The server's answer to a renewal, with the `params` of the actions that asked for it. */
export interface RenewedToken {
  token?: string;
  USER?: { login?: string; email?: string; roles?: string[] };
  fraud?: boolean;
  showUpdateApp?: boolean;
  shouldUpdateDevice?: unknown;
  params?: RenewalParams;
}

export const renewToken = renewalAction('RENEW_TOKEN', (params?: RenewalParams) => ({ params }));
export const renewTokenAttempt = renewalAction('RENEW_TOKEN_ATTEMPT', fetching);
export const renewTokenSuccess = renewalAction('RENEW_TOKEN_SUCCESS', (data: RenewedToken) => ({
  data,
}));
export const renewTokenError = renewalAction('RENEW_TOKEN_FAIL', failed);
export const debugData = renewalAction('STORE_LOG_DATA', (name: unknown, data: unknown) => ({
  name,
  data,
}));
