/*
 * Holds what the state knows of the session: the sign-in and its chat connection, the member's
 * summary, the keys, a waiting link and the progress of related requests. Handlers are chained
 * onto an initial state and name just the fields that change, so the others keep their values. The
 * three families of sign-in actions share one slice and one set of outcomes. The renewal slice
 * also gathers the params that still wait for a renewal to succeed.
 */
import { genericSlice } from '../core/state/generic-slice';
import { done, requestSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './actions';
import type { AuthInfo, BatchEvent, RenewalParams, RenewedToken, SharedInfo } from './actions';
import { AuthInformation } from './records';

interface SigninState {
  isFetching: boolean;
  /** Null after a refused sign-in. */
  signin: AuthInformation | null;
  /**
   * Stays empty when the refusal is for fraud, which the fraud field tells instead.
   */
  error: string;
  /** Null while the chat server is being reached. */
  isConnectedInRealTime: boolean | null;
  shouldUpdateApp: boolean;
  showRatingApp: boolean;
  fraud: boolean;
}

/**
 * The signin field begins as a blank record because null already means refused.
 */
export const initialSigninState: SigninState = {
  isFetching: false,
  signin: new AuthInformation(),
  error: '',
  isConnectedInRealTime: false,
  shouldUpdateApp: false,
  showRatingApp: false,
  fraud: false,
};

/**
 * An attempt changes isFetching alone, so an earlier error stays until the outcome. A failure
 * without a fraud argument falls back to false and so clears an earlier fraud: ('', true) gives an
 * empty error with fraud true, and a later ('Try again') gives that text with fraud false. The
 * chat connection goes from false to null while it is being reached, and then to true.
 */
const signin = slice(initialSigninState)
  .on([actions.getSigninAttempt, actions.getDeeplinkAuthGoogleAppleAttempt], { isFetching: true })
  .on(
    [
      actions.getSigninSuccess,
      actions.getDeeplinkSigninSuccess,
      actions.getDeeplinkAuthGoogleAppleSuccess,
    ],
    ({ signin: session }) => ({ ...done, signin: session, fraud: false }),
  )
  .on(
    [
      actions.getSigninError,
      actions.getDeeplinkSigninError,
      actions.getDeeplinkAuthGoogleAppleError,
    ],
    ({ error, fraud = false }) => ({ signin: null, isFetching: false, error, fraud }),
  )
  .on(actions.disconnectToRealTime, { isConnectedInRealTime: false })
  .on(actions.reconnectToRealTime, { isConnectedInRealTime: null })
  .on(actions.connectToRealTime, { isConnectedInRealTime: true })
  .on(actions.showUpdateApp, { shouldUpdateApp: true })
  .on(actions.hideUpdateApp, { shouldUpdateApp: false })
  .on(actions.showRatingApp, { showRatingApp: true })
  .on(actions.hideRatingApp, { showRatingApp: false })
  .reset(actions.onClearDataSignIn);

export const initialSharedInfoState: SharedInfo = {
  uuid: null,
  entity: null,
  premium: null,
  email: '',
  name: '',
  emailOk: null,
  requestedValidateEmail: false,
  pushOnlineMessage: null,
  thumbnail: '',
  country: 'France',
  isHijab: false,
  phoneNumber: '',
};

/**
 * saveSharedInfo sets its five fields, nulls included, and leaves name, email and the rest alone.
 * updateSharedInfo merges whatever its data holds.
 */
const sharedInfo = slice(initialSharedInfoState)
  .on(
    actions.saveSharedInfo,
    ({ data: { uuid, entity, premium, emailOk, pushOnlineMessage } }) => ({
      uuid,
      entity,
      premium,
      emailOk,
      pushOnlineMessage,
    }),
  )
  .on(actions.updateSharedInfo, ({ data }) => data)
  .reset(actions.resetSharedInfo);

const signedOut: AuthInfo = { token: '', puk: '', uuid: null };

/**
 * The event can be cleared by itself, while clearing the link resets both.
 */
interface DeepLinkState {
  /** The target that still waits for the navigation. */
  data: string | null;
  payloadBatchEvent: BatchEvent | null;
  isFetching: boolean;
  error: string;
}

const noLink: DeepLinkState = { data: null, payloadBatchEvent: null, isFetching: false, error: '' };

/**
 * The renewToken slice keeps in dataFetching what is to follow a renewal. After renewToken({
 * reloadapp: true }) and then renewToken(), it still holds reloadapp: true, because absent params
 * add nothing when spread. A success empties it.
 */
export const sessionSlices = {
  signin,
  sharedInfo,
  signOut: genericSlice('signOut'),
  auth: slice(signedOut)
    .on(actions.setAuthInfo, ({ data }) => data)
    .reset(actions.clearAuthInfo),
  xmppCancel: slice<boolean>(false).become(actions.setCancelXmpp, (_, { cancel }) =>
    Boolean(cancel),
  ),
  notifier: requestSlice<unknown>({
    attempt: actions.updateNotifierAttempt,
    success: actions.updateNotifierSuccess,
    failure: actions.updateNotifierError,
  }),
  updatedEmailConfirm: requestSlice<unknown>({
    attempt: actions.updateEmailConfirmAttempt,
    success: actions.updateEmailConfirmSuccess,
    failure: actions.updateEmailConfirmError,
  }).on(actions.updateEmailConfirmSuccess, { isFetching: false }),
  deepLinkState: slice(noLink)
    .on(actions.setDeeplinkPushNotification, ({ deepLinkPushNotification }) => ({
      data: deepLinkPushNotification,
    }))
    .on(actions.setPayloadBatchEvent, ({ payloadBatchEvent }) => ({ payloadBatchEvent }))
    .on(actions.clearPayloadBatchEvent, { payloadBatchEvent: null })
    .reset(actions.clearDeeplinkPushNotification),
  // A failure drops the last answer: the fraud that one reported would end the session again.
  renewToken: requestSlice<RenewedToken>({
    attempt: actions.renewTokenAttempt,
    success: actions.renewTokenSuccess,
    failure: actions.renewTokenError,
  })
    .on(actions.renewTokenError, ({ error }) => ({ error, isFetching: false, data: null }))
    // What was to follow a renewal that failed, or that a newer one has ended, follows the next.
    .on(actions.renewToken, ({ params }, { dataFetching: due }) => ({
      dataFetching: { ...(due as RenewalParams), ...params },
    }))
    .on(actions.renewTokenSuccess, ({ data }) => ({ ...done, data, dataFetching: null })),
};
