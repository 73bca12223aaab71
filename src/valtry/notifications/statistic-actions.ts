import { put } from 'redux-saga/effects';

import { isOn, type Amount } from '../helpers/received';
import type { Id } from '../core/state/ids';
import { ClientConfiguration } from '../core/config';
import { updateApiError } from '../core/error-actions';
import type { ApiResponse } from '../core/http';
import { getData, resetReduxData } from '../core/request-actions';
import { resultAction } from '../core/state/result-action';
import type { WorkerStep } from '../core/state/worker-step';
import { getXmppStatus } from '../realtime/current-connection';

/** The counters behind the badges, as the server sent them or as the app moved them since. */
export interface Statistic {
  contactRequest?: Amount;
  message?: Amount;
  messageService?: Amount;
  notifications?: Amount;
  invitations_remain?: Amount;
  visit_profile_remain?: Amount;
  freeInvitation?: Amount;
  freeVisitProfiles?: Amount;
  pauseSubscriptionRamadan?: unknown;
  forceDownloadRuzavur?: unknown;
  /** The conversations counted in `message`. */
  threadIds?: Id[];
  view?: Amount;
  viewTotal?: Amount;
  smile?: Amount;
  smileTotal?: Amount;
}

export type Counter = Exclude<keyof Statistic, 'threadIds'>;

export const statisticResults = {
  attempt: resultAction('statistic', 'ATTEMPT'),
  success: resultAction<{ data: Statistic; keepField?: Counter[] }>('statistic', 'SUCCESS'),
  fail: resultAction<{ error: string }>('statistic', 'FAIL'),
  update: resultAction<{ key: Counter; increase?: boolean; threadId?: number }>(
    'statistic',
    'UPDATE',
  ),
  reset: resultAction('statistic', 'RESET'),
};

function readStatistic({ CONTENT }: ApiResponse): Statistic {
  const counters = CONTENT?.STATISTICS ?? {};
  const { contactrequest, message, messageservice, notifications, threadIds } = counters;
  return {
    contactRequest: contactrequest,
    message,
    messageService: messageservice,
    notifications,
    // None left is something else than a number that nobody told.
    invitations_remain: counters.invitations_remain ?? undefined,
    visit_profile_remain: counters.visit_profile_remain || undefined,
    freeInvitation: counters.free_invitations || undefined,
    freeVisitProfiles: counters.free_visit_profiles || undefined,
    pauseSubscriptionRamadan: isOn(counters.pause_subscription_ramadan) || undefined,
    forceDownloadRuzavur: isOn(CONTENT?.ACTIONS?.force_download_ruzavur) || undefined,
    threadIds: Array.isArray(threadIds) ? threadIds : undefined,
  };
}

interface HttpFailure {
  status?: number;
  response?: {
    status?: number;
    statusText?: string;
    data?: { errors?: { message?: string }[] };
  };
}

/**
 * Asks for the counters. While the chat server is connected it reports every change itself: then
 * there is nothing to ask and nothing to dispatch, unless `force` is set.
 */
export function getStatistic(force: boolean, frontend: number, keepField?: Counter[]) {
  if (!force && getXmppStatus() === 'online') return undefined;
  const { deviceOS } = ClientConfiguration.getInstance().getConfigs();
  return getData('statistic', {
    uriQueries: { frontend, timeStamp: Date.now(), ...(deviceOS && { deviceos: deviceOS }) },
    *onErrorHook(_reply, exception): WorkerStep {
      const { status, response } = (exception ?? {}) as HttpFailure;
      const error = response?.status ?? status;
      const message = response?.data?.errors?.[0]?.message ?? response?.statusText;
      if (error) yield put(updateApiError({ error, message }));
    },
    *onSuccessHook(reply): WorkerStep {
      yield put(statisticResults.success({ data: readStatistic(reply), keepField }));
    },
  });
}

/** Moves a counter between two answers; without `increase` it falls. */
export const updateStatistic = (key: Counter, increase?: boolean, threadId?: number) =>
  statisticResults.update({ key, increase, threadId });
export const resetStatistic = () => resetReduxData('statistic');
