import { isAxiosError } from 'axios';

import { ClientConfiguration } from '../core/config';
import type { Endpoint } from '../core/endpoint';
import { ENDPOINTS } from '../core/endpoints';
import { exchange, fold, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import {
  beginSession,
  followRenewal,
  openSessionStore,
  renewInTurn,
  readStored,
  waitForRenewal,
  type StoredValues,
} from '../core/stored-session';
import type { UrlValues } from '../core/urls';
import type { Id } from '../core/state/ids';
import { isOn } from '../helpers/received';
import { MAN } from '../helpers/sides';
import { Utilisateur } from '../members/records';
import { AuthInformation } from './records';

/** The server refuses the device or the network. */
export interface Fraud {
  fraud: true;
}

const FRAUD: Fraud = { fraud: true };

export type SignInResult = Utilisateur | Fraud | Failure;

const NINETY_DAYS = 7776000;

type SignInRequest = Pick<Parameters<typeof send>[1] & object, 'path' | 'query' | 'form'>;

async function signInAt(endpoint: Endpoint, request: SignInRequest): Promise<Utilisateur | Fraud> {
  const store = beginSession();
  const { CONTENT } = await send(endpoint, { ...request, withToken: false });
  if (isOn(CONTENT.fraud)) return FRAUD;
  const member = readMember(CONTENT);
  await store({ ...readKeys(CONTENT), ...readFirstKeys(CONTENT) });
  return member;
}

/** The keys that each renewal brings up to date. All are read before the first is written. */
function readKeys({ USER, I18N, token, puk, validityDatetime }: ApiResponse): StoredValues {
  if (!token || !puk) throw new Error('The reply holds no session');
  return {
    login: USER.login,
    email: USER.email,
    premium: isPremium(USER),
    puk,
    token,
    vdt: validityDatetime,
    entity: USER.entity || MAN,
    LAST_RENEW_TOKEN: Date.now(),
    language: I18N.activeLanguage || 'en',
  };
}

/** Only a sign-in says whose session it is. */
function readFirstKeys({ USER }: ApiResponse): StoredValues {
  if (!Number(USER.uuid)) throw new Error('The reply names no member');
  return {
    uuid: USER.uuid,
    lastLogin24: Date.now(),
    pushOnlineMessage: USER.push_online_message || 1,
    phoneNumber: USER.phone_number ?? '',
    lastLogin: USER.last_login ?? '',
    checkonly: null,
    paymentAmount: null,
  };
}

const isPremium = (user: { roles: string[] }) => user.roles.includes('premium');

function readMember({ USER, I18N, ...session }: ApiResponse) {
  const shared = {
    uuid: USER.uuid,
    email: USER.email,
    username: USER.login,
    entity: Number(USER.entity || MAN),
    phoneNumber: USER.phone_number,
    language: I18N.activeLanguage,
  };
  const authInformation = Object.assign(new AuthInformation(), {
    ...shared,
    puk: session.puk,
    token: session.token,
    validityDatetime: session.validityDatetime,
    connect_by_pseudo: isOn(session.connect_by_pseudo),
    showUpdateApp: isOn(session.showUpdateApp),
    showRatingApp: isOn(session.showRating),
    comeback_from: session.comeback_from || '',
  });
  return new Utilisateur({
    ...shared,
    id: USER.uuid,
    premium: isPremium(USER),
    lastLogin: USER.last_login,
    authInformation,
  });
}

async function getLanguage() {
  const { language, deviceOS } = ClientConfiguration.getInstance().getConfigs();
  return (deviceOS && language) || (await readStored('language')) || language || 'en';
}

export async function signIn(
  login: string,
  password: string,
  appversion?: string,
  deviceOS?: string,
): Promise<SignInResult> {
  const language = await getLanguage();
  const form = { login, password, validitySeconds: NINETY_DAYS, appversion, deviceOS, language };
  return signInAt(ENDPOINTS.AUTH.SIGN_IN, { form }).catch((failure) =>
    isAccessDenied(failure) ? FRAUD : fold(failure),
  );
}

/** A firewall before the server answers with a page of text. */
const isAccessDenied = (failure: unknown) =>
  isAxiosError(failure) &&
  failure.response?.status === 403 &&
  /access denied/i.test(String(failure.response.data));

async function signInByLink(endpoint: Endpoint, path: UrlValues, query?: object) {
  const { deviceOS } = ClientConfiguration.getInstance().getConfigs();
  const language = await getLanguage();
  return signInAt(endpoint, { path, query: { ...query, deviceOS, language } }).catch(fold);
}

/** `reactivate` takes a suspended account up again. */
export const deeplinkSignIn = (
  userid: Id,
  puk: string,
  reactivate?: boolean,
): Promise<SignInResult> =>
  signInByLink(
    ENDPOINTS.DEEPLINK.DEEPLINK,
    { userid, puk },
    { t: reactivate ? 'reactivate' : undefined },
  );

/** Signs a remembered device in again, the way it did last time. */
export const deeplinkSignInRememberMe = (
  userid: Id,
  puk: string,
  connectBy = '',
): Promise<SignInResult> =>
  signInByLink(ENDPOINTS.DEEPLINK.DEEPLINK_REMEMBER_ME, { userid, puk, connectBy });

export const deeplinkSignInGoogleApple = (
  userid: Id,
  userPuk: string,
  authid: Id = '',
): Promise<SignInResult> =>
  signInByLink(ENDPOINTS.DEEPLINK.LOGIN_APPLE_GOOGLE, { userid, userPuk, authid });

/** Confirms a changed e-mail address, as the link in the mail does. */
export const updateEmailConfirm = (userid: Id, puk: string, email: string) =>
  send(ENDPOINTS.DEEPLINK.UPDATE_EMAIL, {
    path: { userid, puk, email },
    withToken: false,
  }).catch(fold);

/** The server ends the old token soon, so that an answer which doesn't come is soon given up. */
const RENEWAL_TIMEOUT_MS = 15_000;

let next: Promise<ApiResponse> | undefined;

/**
 * Brings the session's keys up to date and gives the server's `CONTENT`. One that is asked for
 * during another waits for it, since it has to be sent with the new token.
 */
export function renewToken(): Promise<ApiResponse> {
  next ??= followRenewal(
    waitForRenewal().then(() => {
      next = undefined;
      return renewInTurn(renewKeys);
    }),
  );
  return next;
}

async function renewKeys(): Promise<ApiResponse> {
  const store = openSessionStore();
  // Until the answer has come the session counts as old: a lost one is made up for at once.
  await store({ LAST_RENEW_TOKEN: null });
  const { deviceOS, language } = ClientConfiguration.getInstance().getConfigs();
  const { CONTENT } = await send(ENDPOINTS.AUTH.RENEW_TOKEN, {
    query: { timeStamp: Date.now(), deviceOS, language: deviceOS && language },
    timeout: RENEWAL_TIMEOUT_MS,
  });
  const session = {
    ...CONTENT,
    fraud: isOn(CONTENT.fraud),
    showUpdateApp: isOn(CONTENT.showUpdateApp),
  };
  // A refused device gets no new session.
  if (!session.fraud || session.token) await store(readKeys(session));
  return session;
}

/** Whoever signs in or up waits for this answer, and may go on without one. */
const CHECK_TIMEOUT_MS = 5000;

/** Asks before a sign-in whether the connection is welcome. A refusal may be a page of text. */
export const checkVPN = (): Promise<ApiResponse | string> =>
  exchange(ENDPOINTS.AUTH.VPN, { timeout: CHECK_TIMEOUT_MS })
    .then(({ data }) => data)
    .catch((failure) => {
      const body = isAxiosError(failure) && failure.response?.data;
      return typeof body === 'string' && body ? body : fold(failure);
    });

/** "refused" when the server takes this connection for a VPN, a proxy or a fraud. */
export async function judgeConnection() {
  const reply = await checkVPN();
  if (reply === null || reply === undefined) return 'unreadable';
  // A firewall before the server answers with a page of text.
  const isRefused =
    typeof reply === 'string' ? /access denied/i.test(reply) : isOn(reply.CONTENT?.fraud);
  return isRefused ? 'refused' : 'welcome';
}

interface LogoutRequest {
  token: string;
  puk: string;
  language?: string;
  /** Tells the server about the device. */
  params?: object;
}

/** Ends the session at the server. By then the device has forgotten it, so the caller brings it. */
export const logoutService = ({ token, puk, language, params }: LogoutRequest) =>
  send(ENDPOINTS.AUTH.SIGN_OUT, {
    query: params,
    withToken: false,
    headers: {
      'x-orvane-puk': puk,
      'x-orvane-token': token,
      'x-client-lang': language || 'en',
    },
    timeout: 3000,
  });
