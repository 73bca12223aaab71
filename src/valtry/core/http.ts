import axios from 'axios';

import { updateApiError } from './error-actions';
import { ClientConfiguration } from './config';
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

const invalidResponse = (): ApiResponse => ({ errors: [{ message: INVALID_RESPONSE }] });

/** The one HTTP client of the app. */
export const http = axios.create({ timeout: 60_000 });

http.interceptors.response.use(undefined, (failure) => {
  if (checkMaintenance(failure.response?.status)) {
    ClientConfiguration.getInstance().getDispatch()(updateApiError({ error: 503 }));
  }
  return Promise.reject(failure);
});

/** A failed request as a reply with `errors`: the server's own where it sent some. */
export function foldFailure(failure: unknown): ApiResponse {
  const body = axios.isAxiosError(failure) ? failure.response?.data : undefined;
  if (body?.errors) return body;
  return body?.message ? { errors: [{ message: body.message }] } : invalidResponse();
}
