/*
 * Sends abuse reports about a member or a message, and cleans up locally when the report blocks
 * the member too. byItsBlock adds a pair of hooks to either request: one notes the state of the
 * block before sending, the other looks at it again when the answer is lost. Both success hooks
 * store the result before they forget the conversation, which only a blocking report leads to.
 */
import { put } from 'redux-saga/effects';

import { briefly } from '../core/briefly';
import { getData, setReduxData } from '../core/request-actions';
import type { WorkerStep } from '../core/state/worker-step';
import { renewInvitations } from '../invitations/actions';
import { getCanSendMessage } from '../messages/actions';
import { forgetConversation, forgetInvitations, isBlocked } from './blocklist-actions';

/** The abuse report of a form. */
export interface Report {
  type?: string | number;
  /** The reported member. */
  to?: number | string;
  /** Set when the member is to be blocked as well. */
  blacklist?: boolean | number;
  [field: string]: unknown;
}

const ARRIVED = {
  success: { message: 'your_report_voice_message_and_block_successful_submitted' },
};

/** That a report has arrived shows by its block, if there was none before. */
function byItsBlock({ to, blacklist }: Report) {
  // Without a member or a wish to block, nothing could prove the arrival, so no hooks are added.
  if (!to || !blacklist) return {};
  let wasBlocked: boolean | undefined;
  return {
    onBeforeRequest: async () =>
      (wasBlocked = await briefly(() => isBlocked(to)).catch(() => undefined)),
    // False before and true now means that the block came with this report. A member blocked
    // earlier, or a first question that failed, proves nothing.
    findDone: async () => (wasBlocked === false && (await isBlocked(to)) ? ARRIVED : undefined),
  };
}

export const reportProfil = (params: Report) =>
  getData('reportedUser', {
    about: params.to,
    uriVariables: { threadId: 0 },
    payload: params,
    isForm: true,
    ...byItsBlock(params),
    *onSuccessHook(reply): WorkerStep {
      yield put(renewInvitations());
      // A missing success spreads to nothing, and data then holds just params.
      yield put(setReduxData('reportedUser', { data: { ...reply.success, params } }));
      if (!params.to || !params.blacklist) return;
      yield put(forgetConversation(params.to));
      yield* forgetInvitations(Number(params.to));
    },
  });

export const reportMessage = (
  threadId: number | string,
  payload: Report,
  timeDelayShowMsg?: number,
) =>
  getData('reportMessage', {
    about: payload.to,
    uriVariables: { threadId },
    payload,
    isForm: true,
    ...byItsBlock(payload),
    timeDelayShowMsg,
    resetAfter: true,
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('reportMessage', { data: reply }));
      if (!payload.to || !payload.blacklist) return;
      yield put(forgetConversation(payload.to));
      yield put(getCanSendMessage(Number(payload.to)));
    },
  });
