import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';

import type { ApiResponse } from '../core/http';
import { everyAction, latestAction } from '../core/listeners';
import { pauseAfter } from '../core/pauses';
import { serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import type { EphemeralPicture } from './actions';
import * as server from './ephemeral-requests';

const types = actions.EphemeralPictureActionsTypes;

/** The sender learns that a photo was seen once it is there to be seen. */
const open = serverWorker('getEphemeralPicture', {
  event: 'ephemeralPicture',
  attempt: actions.getEphemeralPictureAttempt,
  async ask({ picId, delay: seconds, sendAt }: ReturnType<typeof actions.openEphemeralPicture>) {
    const content = await server.getEphemeralPicture(picId);
    return { content, ephemeral: picId, ephemeral_delay: seconds, send_at: sendAt };
  },
  *success(picture: EphemeralPicture, { threadId, uuid, ephemeral }): SagaIterator {
    yield put(actions.getEphemeralPictureSuccess(picture));
    yield put(actions.seenEphemeralMessageXmpp(threadId, uuid, ephemeral));
  },
  failure: actions.getEphemeralPictureError,
  trouble: 'Has error while get ephemeral picture!',
});

/** A photo that arrives after its viewer has closed is neither kept nor marked as seen. */
function* openUntilClosed(action: ReturnType<typeof actions.openEphemeralPicture>): SagaIterator {
  yield race([call(open, action), take(actions.closeEphemeralPicture.type)]);
}

/** Closes the photo when its seconds are over, unless the member closes it before. */
function* countDown(): SagaIterator {
  const getViewer = ({ ephemeralPicture }: ApplicationState) => ephemeralPicture;
  const { data }: ReturnType<typeof getViewer> = yield select(getViewer);
  for (let left = data?.ephemeral_delay ?? 0; left > 0; left--) {
    const viewer: ReturnType<typeof getViewer> = yield select(getViewer);
    if (!viewer.open) return;
    yield put(actions.updateTimeLeftEphemeralPicture(left));
    yield delay(1000);
  }
  const viewer: ReturnType<typeof getViewer> = yield select(getViewer);
  if (viewer.open) yield put(actions.closeEphemeralPicture());
}

const report = serverWorker('reportPicture', {
  event: 'reportMessage',
  attempt: () => ({ type: types.REPORT_PICTURE_ATTEMP }),
  ask: ({ params }: ReturnType<typeof actions.reportPicture>) => server.reportPicture(params),
  success: (data) => ({ type: types.REPORT_PICTURE_SUCCESS, data }),
  failure: (error) => ({ type: types.REPORT_PICTURE_FAIL, error }),
  trouble: 'Error occured while fetching report picture.',
  toasts: 'all',
});

const tellScreenshot = serverWorker('makeScreenshot', {
  attempt: actions.takenPictureScreenshotAttempt,
  // Going off the network while the photo shows must not hide a capture from its sender.
  *ask({ picUuid }: ReturnType<typeof actions.takenPictureScreenshot>): WorkerStep<ApiResponse> {
    for (let failures = 0; ; failures++) {
      const reply: ApiResponse = yield server.takenScreenshot(picUuid);
      if (!reply.canRetry) return reply;
      yield delay(pauseAfter(failures));
    }
  },
  success: actions.takenPictureScreenshotSuccess,
  failure: actions.takenPictureScreenshotError,
  trouble: 'Error occured while fetching taken picture screenshot.',
});

const askCanSend = serverWorker('getEphemeralCanSend', {
  attempt: actions.getEphemeralCanSendAttempt,
  ask: () => server.getEphemeralCanSend(),
  success: ({ data }) => actions.getEphemeralCanSendSuccess(data.can_send),
  failure: actions.getEphemeralCanSendError,
  trouble: 'Has error while get ephemeral can send!',
});

export function* ephemeralPictureSaga(): SagaIterator {
  yield latestAction(actions.openEphemeralPicture.type, openUntilClosed);
  yield latestAction(actions.setTimerEphemeralPicture.type, countDown);
  yield everyAction(actions.reportPicture.type, report);
  yield latestAction(actions.getEphemeralCanSend.type, askCanSend);
  yield everyAction(actions.takenPictureScreenshot.type, tellScreenshot);
}
