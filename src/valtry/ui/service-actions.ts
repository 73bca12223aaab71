import { put, select } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import { APP_VERSION } from '../core/constants';
import type { ApiResponse } from '../core/http';
import { errReduxData, getData, resetReduxData, setReduxData } from '../core/request-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import type { WorkerStep } from '../core/state/worker-step';
import { updateApiError } from '../core/error-actions';
import { isOn } from '../helpers/received';
import { displayError } from './toast-actions';

const readApiError = (state: ApplicationState) => state.apiError.error;

/** Asks whether the service is in maintenance, and opens or leaves the maintenance screen. */
export const checkMaintenanceAction = (showMessage: boolean) =>
  getData('checkMaintenance', {
    *onSuccessHook({ CONTENT }: ApiResponse): WorkerStep {
      const current: number = yield select(readApiError);
      if (!isOn(CONTENT?.MAINTENANCE)) {
        // Whatever failed is loaded again at this word, so it comes only when the server is back.
        if (current) yield put(updateApiError({ error: 0 }));
        yield put(setReduxData('checkMaintenance', { data: CONTENT }));
        return;
      }
      if (showMessage) yield put(displayError('message_maintenance'));
      if (!current) yield put(updateApiError({ error: 503 }));
      yield put(errReduxData('checkMaintenance', 'message_maintenance'));
    },
    *onErrorHook(reply, exception): WorkerStep {
      const current: number = yield select(readApiError);
      const first = reply ? reply.errors?.[0] : undefined;
      const error = exception ? (exception as { status?: number }).status : first?.code;
      if (!current && error) yield put(updateApiError({ error }));
      if (showMessage && first?.message) yield put(displayError(first.message));
    },
  });
export const clearMaintenanceData = () => resetReduxData('checkMaintenance');

export interface KnownVersion {
  version: string;
  /** The server names the version that this device saw last. */
  isSync: boolean;
}

export const getAppVersion = (app: string) =>
  getData('appVersion', {
    uriQueries: { app },
    *onSuccessHook({ data: newest }): WorkerStep {
      let data: KnownVersion = { version: APP_VERSION.RESPONSIVE, isSync: true };
      if (newest) {
        const storage = ClientConfiguration.getInstance().getStorage();
        const seen: string | null = yield storage.getItem('app_version');
        data = { version: newest.version, isSync: seen === newest.version };
        if (!data.isSync) yield storage.setItem('app_version', newest.version);
      }
      yield put(setReduxData('appVersion', { data }));
    },
  });

export interface AppRating {
  rating: number;
  review: string;
  appVersion?: string;
  [field: string]: unknown;
}

export const updateAppReview = (payload: AppRating) =>
  getData('putAppRating', { payload, resetAfter: true });

/** Sends the stars; a good rating with words also becomes a review. */
export const requestAppRating = (payload: AppRating) =>
  getData('appRating', {
    payload,
    *onSuccessHook(reply): WorkerStep {
      if (payload.rating >= 4 && payload.review) yield put(updateAppReview(payload));
      yield put(setReduxData('appRating', { data: reply }));
    },
  });

export const pushAppReferrer = (install_referrer: string) =>
  getData('appReferrer', { payload: { install_referrer } });

export const sendFirebaseClickEvent = (payload: object) =>
  getData('firebaseClickEvent', { payload, dontShowSucess: true });

/** The answer to a question that an in-app message asked. */
export const batchSurveyQuestion = (chosen: string, question: string) =>
  getData('batchSurvey', {
    payload: { chosen, question },
    *onSuccessHook(reply: unknown): WorkerStep {
      const isRecord = typeof reply === 'object' && reply !== null;
      const data = isRecord ? { ...reply, question, chosen } : reply;
      yield put(setReduxData('batchSurvey', { data }));
    },
  });
export const clearBatchSurveyQuestion = () => resetReduxData('batchSurvey');
