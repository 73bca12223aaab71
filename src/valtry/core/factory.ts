import { isAxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { ClientConfiguration } from './config';
import type { Endpoint } from './endpoint';
import { ENDPOINTS } from './endpoints';
import { objectToQuery, objectToUrlEncoded } from './forms';
import { buildHeader } from './headers';
import {
  foldFailure,
  http,
  INVALID_RESPONSE,
  isRefusal,
  type ApiResponse,
  type ServerError,
} from './http';
import { whileMoving } from './moving';
import { hasFile } from './multipart';
import { readInOrder, writeInOrder, type Subject } from './request-order';
import { readStored, waitForRenewal, watchSession } from './stored-session';
import { noteStart } from './under-way';
import { getStringVariables, mergeProxy, type UrlValues } from './urls';

interface RequestOptions extends Pick<
  AxiosRequestConfig,
  'responseType' | 'timeout' | 'signal' | 'onUploadProgress'
> {
  /** Only where it isn't the endpoint's own. */
  method?: Endpoint['method'];
  /** Values for the `{{name}}` variables of the path. */
  path?: UrlValues;
  query?: object;
  /** Whom or what a write concerns, where its path doesn't say so: the others needn't wait for it. */
  about?: Subject;
  form?: object | FormData;
  json?: object;
  /** False leaves the member's session out. */
  withToken?: boolean;
  headers?: Record<string, string>;
}

/** Leaves out what is empty, where the server would take an empty field for a value. */
export const withoutEmpty = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

/** Sends one request and gives the whole response. A member's requests to one address keep order. */
export function exchange(endpoint: Endpoint, options: RequestOptions = {}): Promise<AxiosResponse> {
  const answer = sendInOrder(endpoint, options);
  return (options.method ?? endpoint.method) === 'get' ? answer : answer.finally(noteStart());
}

function sendInOrder(endpoint: Endpoint, options: RequestOptions): Promise<AxiosResponse> {
  const { method = endpoint.method, path, about, form, withToken = true } = options;
  const address = getStringVariables(endpoint.url, path);
  // An upload takes as long as the line needs, and nothing waits behind it.
  if (form instanceof FormData && hasFile(form)) {
    return whileMoving((watch) => transmit(address, { ...options, ...watch, method }));
  }
  const request = () => transmit(address, { ...options, method });
  if (!withToken) return request();
  return method === 'get' ? readInOrder(address, request) : writeInOrder(address, about, request);
}

/** A session that was renewed while a request was on its way isn't lost: the request goes again. */
async function transmit(address: string, options: RequestOptions): Promise<AxiosResponse> {
  const checkSession = watchSession();
  try {
    return await transmitOnce(address, options);
  } catch (failure) {
    const { withToken = true } = options;
    const isRefused = isAxiosError(failure) && failure.response?.status === 401;
    if (!isRefused || !withToken) throw failure;
    if (address !== ENDPOINTS.AUTH.RENEW_TOKEN.url) await waitForRenewal();
    checkSession();
    const token = (await readStored('token')) ?? '';
    if (token === failure.config?.headers['x-orvane-token']) throw failure;
    return transmit(address, options);
  }
}

async function transmitOnce(
  address: string,
  {
    method,
    path: _path,
    about: _about,
    query,
    form,
    json,
    withToken = true,
    ...rest
  }: RequestOptions,
): Promise<AxiosResponse> {
  const config = ClientConfiguration.getInstance();
  const [contentType, data] = method === 'get' || method === 'delete' ? [] : encodeBody(json, form);
  const headers = await buildHeader({ config, contentType, withToken, cacheMode: 'no-store' });
  return http.request({
    ...rest,
    method,
    url: mergeProxy(config.getProxy(), address, config),
    params: query,
    paramsSerializer: objectToQuery,
    headers: { ...headers, ...rest.headers },
    data,
  });
}

function encodeBody(json?: object, form: object = {}): [contentType: string, data: unknown] {
  if (json) return ['application/json', json];
  if (form instanceof FormData) return ['multipart/form-data', form];
  return ['application/x-www-form-urlencoded', objectToUrlEncoded(form)];
}

/**
 * Sends one request and gives the body of the reply. It rejects when the request fails, unless
 * one of the rules below stands behind it: `send(…).then(read).catch(fold)`.
 */
export async function send<Body = ApiResponse>(
  endpoint: Endpoint,
  options: RequestOptions = {},
): Promise<Body> {
  const { data } = await exchange(endpoint, options);
  // A page of text comes from whatever stands between us and the server.
  if (typeof data === 'string' && data) throw new Error(INVALID_RESPONSE);
  return data;
}

/** A failed request as a reply. */
export interface Failure extends ApiResponse {
  errors: ServerError[];
  /** Nobody answered, or only for now: the same request may go again. */
  canRetry?: boolean;
}

/** The server's own reply, or a general message where it sent none. */
export const fold = (failure: unknown) => foldFailure(failure) as Failure;

/** The same, and whether the request may go again: the server hasn't understood it and said no. */
export const foldRetriable = (failure: unknown): Failure => ({
  ...fold(failure),
  canRetry: !isRefusal(failure),
});

/** Only the messages, with `message` where the server sent none. */
export const foldWith =
  (message: string) =>
  (failure: unknown): Failure => {
    const { errors } = fold(failure);
    return { errors: errors[0]?.message === INVALID_RESPONSE ? [{ message }] : errors };
  };

export const foldMessages = foldWith(INVALID_RESPONSE);

/** Rejects with the server's response where it has one of these statuses, and folds the rest. */
export const rejectOn =
  (...statuses: number[]) =>
  (failure: unknown): Failure => {
    const response = isAxiosError(failure) ? failure.response : undefined;
    if (response && statuses.includes(response.status)) throw response;
    return fold(failure);
  };

/** The session is over, which the caller tells the whole app. */
export const rejectLostSession = rejectOn(400, 401);

/** Rejects with the server's response, where there is one. */
export const rejectResponse = (failure: unknown): never => {
  throw (isAxiosError(failure) && failure.response) || failure;
};
