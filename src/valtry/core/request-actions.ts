import type { StoredKey } from '@/platform/storage';

import type { ApiResponse } from './http';
import type { Finding } from './lost-answers';
import { ApiRequestConfigs, type RequestKey } from './request-configs';
import type { Subject } from './request-order';
import type { UrlValues } from './urls';

export const GLOBAL_TYPE_PREFIX = 'REQUEST_API';

export const ACTION_KEYS = Object.fromEntries(
  Object.keys(ApiRequestConfigs).map((key) => [key, key]),
) as { readonly [Key in RequestKey]: Key };

/** A worker step: a generator, or a plain or asynchronous function. */
type Step<Arguments extends unknown[]> = (...values: Arguments) => unknown;

/** Type aliases, because only they pass as the store's plain actions. */
export type RequestOptions = Partial<Finding> & {
  payload?: object | null;
  uriQueries?: UrlValues | null;
  uriVariables?: UrlValues | null;
  /** Stores the answer itself, in place of the plain storing. */
  onSuccessHook?: Step<[reply: ApiResponse]>;
  /** Gets the failed answer, or an empty text and what was thrown. */
  onErrorHook?: Step<[reply: ApiResponse | undefined | '', exception?: unknown]>;
  /** Gives the payload to send in place of the one it gets. */
  onPreparePayload?: Step<[payload: never]>;
  onBeforeRequest?: Step<[]>;
  /** Return the slice to its start after the answer, once the message has been seen. */
  resetAfter?: boolean;
  /** Milliseconds. */
  resetAfterDelay?: number;
  /** Milliseconds before the message; the reset then waits twice as long. */
  timeDelayShowMsg?: number;
  dontShowSucess?: boolean;
  dontShowError?: boolean;
  /** Neither announce the request nor its failure to the slice. */
  dontAtempt?: boolean;
  /** URL variable, or query name, to the storage key whose value fills it. */
  storeDataToUriVariants?: Record<string, StoredKey>;
  storeDataToUriQueries?: Record<string, StoredKey>;
  /** Another key, whose slice receives the answer. */
  replaceReduxKey?: RequestKey;
  isForm?: boolean;
  /** Whom or what a write concerns. Only those about the same wait for each other. */
  about?: Subject;
  /** A load that adds to the one before, and so waits for it; a `start` above 0 says the same. */
  adds?: boolean;
};

export type RequestApiAction = RequestOptions & {
  type: typeof GLOBAL_TYPE_PREFIX;
  ptype: RequestKey;
  payload: object;
  uriQueries: UrlValues;
  uriVariables: UrlValues;
};

/** Asks for one request of `ApiRequestConfigs`; the answer lands in the slice of its key. */
export const getData = (ptype: RequestKey, options?: RequestOptions | null): RequestApiAction => ({
  ...options,
  type: GLOBAL_TYPE_PREFIX,
  ptype,
  payload: options?.payload || {},
  uriQueries: options?.uriQueries || {},
  uriVariables: options?.uriVariables || {},
});

/** How the types of a request's three steps end. */
export const ActionTypesStates = {
  ATTEMPT: '_ATTEMPT',
  SUCCESS: '_SUCCESS',
  FAIL: '_FAIL',
} as const;

type Outcome = keyof typeof ActionTypesStates | 'ERROR' | 'RESET';

/** The type of a result action, from a request key or from a type that already has the prefix. */
export const resultType = (key: string, outcome: Outcome) =>
  `${key.startsWith(GLOBAL_TYPE_PREFIX) ? key : `${GLOBAL_TYPE_PREFIX}_${key}`}_${outcome}`;

export const setReduxData = <Fields extends object>(key: string, fields: Fields) => ({
  ...fields,
  type: resultType(key, 'SUCCESS'),
});

/** The request failed: its data returns to the start. */
export const errReduxData = (key: string, error: string, errorData?: object) => ({
  type: resultType(key, 'FAIL'),
  error,
  errorData,
});

/** Something else failed: the data stays. */
export const setReduxError = (key: string, error: string) => ({
  type: resultType(key, 'ERROR'),
  error,
});

export const resetReduxData = (key: string) => ({ type: resultType(key, 'RESET') });
