import type { SagaIterator } from 'redux-saga';
import { call, delay, put } from 'redux-saga/effects';

import { forgetConversation } from '../account/blocklist-actions';
import { globalFireEvent } from '../core/events';
import type { ApiResponse } from '../core/http';
import { everyAction, latestAction } from '../core/listeners';
import { sendOrFind } from '../core/lost-answers';
import { refusal, reportException, serverWorker } from '../core/server-worker';
import { updateStatistic } from '../notifications/actions';
import { readSession } from '../core/stored-session';
import { tellFailure } from '../core/tell-failure';
import { displaySuccess } from '../ui/toast-actions';
import * as actions from './actions';
import { findThread } from './pages';
import type { ServiceMessage } from './records';
import * as server from './requests';
import * as service from './service-requests';

const RESET_DELAY_MS = 100;

/** Deletes conversations. Those that the list no longer has are deleted, whatever the server answered. */
const removeThreads = (threads: actions.DeletedThread[]) =>
  sendOrFind<ApiResponse>('deleted conversations', () => server.deleteMessages(threads), {
    refusesDone: true,
    findDone: async () =>
      (await findThread(threads.map(({ uuid }) => uuid))) ? undefined : { success: {} },
  });

/** `timeDelay` lets the list close its dialog before the member reads the outcome. */
function* deleteThreads({
  ids,
  timeDelay = 0,
}: ReturnType<typeof actions.deleteMessages>): SagaIterator {
  yield put(actions.deleteMessagesAttempt(true));
  const reply: ApiResponse = yield call(removeThreads, ids);
  if (reply.errors) {
    const message = reply.errors[0]?.message ?? '';
    yield delay(timeDelay);
    yield put(actions.deleteMessagesError(message));
    yield call(tellFailure, message);
    yield call(globalFireEvent, reply, 'deleteMessages', true);
    return;
  }
  yield put(actions.deleteMessagesSuccess(ids, reply));
  for (const { id } of ids) yield put(updateStatistic('message', false, Number(id)));
  if (reply.success) {
    yield delay(timeDelay);
    yield put(displaySuccess('success_thread_removed'));
  }
}

/** Whoever took a conversation away: its chat closes, and the next deletion starts afresh. */
function* cleanDeleteMessages({
  ids,
}: ReturnType<typeof actions.deleteMessagesSuccess>): SagaIterator {
  yield call(globalFireEvent, { success: true, ids }, 'deleteMessages', false);
  yield delay(RESET_DELAY_MS);
  yield put(actions.resetDeleteMessages());
}

const reportVoice = serverWorker('reportVoiceMessage', {
  event: 'reportVoiceMessage',
  attempt: actions.reportVoiceMessageAttempt,
  ask: ({ params }: ReturnType<typeof actions.reportVoiceMessage>) =>
    server.reportVoiceMessage(params),
  *success(reply: ApiResponse, { params: { id_to, is_block } }): SagaIterator {
    yield put(actions.reportVoiceMessageSuccess(reply));
    if (!is_block) return;
    yield put(forgetConversation(id_to));
    yield put(actions.getCanSendMessage(Number(id_to)));
  },
  failure: actions.reportVoiceMessageError,
  trouble: 'Have error while report voice message, please try again!',
  toasts: 'all',
});

function* getServiceMessage({
  serviceType,
}: ReturnType<typeof actions.getServiceMessages>): SagaIterator {
  if (!(yield call(readSession))) return;
  try {
    const reply: ServiceMessage[] | ApiResponse = yield call(
      service.getServiceMessage,
      serviceType,
    );
    const isList = Array.isArray(reply);
    if (isList) yield put(actions.getServiceMessageSuccess(reply));
    yield call(globalFireEvent, reply, 'serviceMessages', !isList);
  } catch (exception) {
    yield call(reportException, 'getServiceMessage', exception, 'serviceMessages');
  }
}

const NOT_CHANGED = 'error_while_updating_database';

const removeServiceMessage = serverWorker('deleteServiceMessage', {
  event: 'deletedServiceMsg',
  attempt: actions.deleteServiceMessageAttempt,
  async ask({ id, serviceType }: ReturnType<typeof actions.deleteServiceMessage>) {
    const reply = await service.deleteServiceMessage(id, serviceType);
    return reply.CONTENT?.success ? reply : refusal(NOT_CHANGED);
  },
  *success({ CONTENT }: ApiResponse, { id }): SagaIterator {
    yield put(actions.deleteServiceMessageSuccess({ ...CONTENT, id }));
    yield put(displaySuccess('message_service_deleted'));
  },
  failure: actions.deleteServiceMessageError,
  trouble: NOT_CHANGED,
  toasts: 'errors',
});

const markServiceMessage = serverWorker('readServiceMessage', {
  event: 'readServiceMsg',
  attempt: actions.readServiceMessageAttempt,
  async ask({ id, serviceType }: ReturnType<typeof actions.readServiceMessage>) {
    const reply = await service.readServiceMessage(id, serviceType);
    return reply.CONTENT && !reply.errors ? reply : refusal(NOT_CHANGED);
  },
  success: ({ CONTENT }: ApiResponse, { id }) =>
    actions.readServiceMessageSuccess({ ...CONTENT, id }),
  failure: actions.readServiceMessageError,
  trouble: NOT_CHANGED,
});

export function* upkeepSaga(): SagaIterator {
  yield everyAction(actions.deleteMessages.type, deleteThreads);
  yield latestAction(actions.deleteMessagesSuccess.type, cleanDeleteMessages);
  yield everyAction(actions.reportVoiceMessage.type, reportVoice);
  yield latestAction(actions.getServiceMessages.type, getServiceMessage);
  yield everyAction(actions.deleteServiceMessage.type, removeServiceMessage);
  yield everyAction(actions.readServiceMessage.type, markServiceMessage);
}
