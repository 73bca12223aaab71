import axios from 'axios';

import { ClientConfiguration } from './config';
import { updateApiError } from './error-actions';
import { checkMaintenance } from './urls';

export interface ServerError {
  /** A dictionary key or a text of the server. */
  message?: string;
  /** "ERROR_" and a number. */
  name?: string;
  code?: number;
}

/** What every reply has in common; the records' builders read the sections of `CONTENT`. */
export interface ApiResponse {
  errors?: ServerError[];
  success?: { message?: string };
  // Each request has sections of its own here, which its builder checks as it reads them.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  [section: string]: any;
}

export const INVALID_RESPONSE = 'error_invalid_response_object';

/** The one HTTP client of the app. */
export const http = axios.create({ timeout: 60_000 });

http.interceptors.response.use(undefined, (failure) => {
  if (checkMaintenance(failure.response?.status)) {
    ClientConfiguration.getInstance().getDispatch()(updateApiError({ error: 503 }));
  }
  return Promise.reject(failure);
});

export const isRefusalStatus = (status = 0) =>
  status >= 400 && status < 500 && ![408, 429].includes(status);

/** The server has answered, and asking again would bring the same. */
export const isRefusal = (failure: unknown) =>
  axios.isAxiosError(failure) && isRefusalStatus(failure.response?.status);

/** A failed request as a reply: the server's own, and always with `errors`. */
export function foldFailure(failure: unknown): ApiResponse {
  const { status, data } = (axios.isAxiosError(failure) && failure.response) || {};
  // In maintenance every question gets the same answer, which says nothing about this one.
  if (checkMaintenance(status)) return { errors: [{ message: INVALID_RESPONSE }] };
  if (data?.errors) return data;
  const { message, ...body } = (typeof data === 'object' && data) || {};
  // What stands before the server refuses it without a word of its own.
  const known = status === 413 ? 'file_too_large' : INVALID_RESPONSE;
  return { ...body, errors: [{ message: message || known }] };
}
