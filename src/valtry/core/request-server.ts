import { isAxiosError } from 'axios';

import { ClientConfiguration } from './config';
import type { Endpoint } from './endpoint';
import { readErrorCode } from './events';
import { exchange, foldRetriable } from './factory';
import { foldFailure, INVALID_RESPONSE, type ApiResponse } from './http';
import { objectToFormData } from './multipart';
import { ApiRequestConfigs, type RequestKey } from './request-configs';
import type { Subject } from './request-order';
import { checkMaintenance, getStringVariables, mergeProxy, type UrlValues } from './urls';

interface ServerRequest {
  type: RequestKey;
  /** Fields of the body; those of a DELETE go into its address. */
  payload?: object;
  uriQueries?: UrlValues;
  uriVariables?: UrlValues;
  isForm?: boolean;
  about?: Subject;
}

/** A row of the table with its full address; null for a key that the table lacks. */
export function buildServerEndpointUri(
  key: string,
  uriQueries?: UrlValues,
  uriVariables?: UrlValues,
): Endpoint | null {
  if (!Object.hasOwn(ApiRequestConfigs, key)) return null;
  const row = ApiRequestConfigs[key as RequestKey];
  const config = ClientConfiguration.getInstance();
  const path = getStringVariables(row.url, uriVariables);
  return { ...row, url: mergeProxy(config.getProxy(), path, config, uriQueries) };
}

/**
 * Sends one request of the table and gives the body of the reply, for a DELETE the whole
 * response. A failure resolves as `errors`, but a failed GET rejects.
 */
export async function requestServer({
  type,
  payload = {},
  uriQueries,
  uriVariables,
  isForm,
  about,
}: ServerRequest): Promise<ApiResponse | undefined> {
  const endpoint = ApiRequestConfigs[type];
  if (!endpoint?.url) throw new Error('Invalid server endpoint URI');
  const isDelete = endpoint.method === 'delete';
  try {
    const body =
      isForm && !(payload instanceof FormData) ? await objectToFormData(payload) : payload;
    const reply = await exchange(endpoint, {
      path: uriVariables,
      about,
      query: isDelete ? { ...uriQueries, ...payload } : uriQueries,
      [endpoint.contentType === 'application/json' ? 'json' : 'form']: body,
    });
    // A page of text in place of JSON comes from whatever stands between us and the server.
    if (typeof reply.data === 'string' && reply.data) throw new Error(INVALID_RESPONSE);
    return isDelete && !reply.data?.errors ? reply : reply.data;
  } catch (failure) {
    if (type === 'unregistered') return readUnregisterFailure(failure);
    if (endpoint.method === 'post') return readPostFailure(failure);
    if (endpoint.method !== 'get') return foldRetriable(failure);
    // The maintenance screen is on its way; there is nothing more to say about it.
    if (isAxiosError(failure) && checkMaintenance(failure.response?.status)) return undefined;
    throw failure;
  }
}

/** Beside its `errors` a refused POST may have a `message`, which says more. */
function readPostFailure(failure: unknown): ApiResponse {
  const reply = foldRetriable(failure);
  const { message, errors } = reply;
  return message ? { ...reply, errors: [{ ...errors[0], message }] } : reply;
}

/** Who follows the unsubscribe link of an e-mail twice has still unsubscribed. */
function readUnregisterFailure(failure: unknown): ApiResponse {
  const [error] = foldFailure(failure).errors ?? [];
  const message = error?.message || INVALID_RESPONSE;
  if (message.includes('already unsubscribe'))
    return { unregistered: true, success: { message: 'user_already_unsubscribe' } };
  const status = isAxiosError(failure) ? failure.response?.status : undefined;
  return { errors: [{ message, code: status ?? readErrorCode(error) }] };
}
