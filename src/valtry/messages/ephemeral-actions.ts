import type { ApiResponse } from '../core/http';
import { actionsOf, failed, nameTable, started } from '../core/state/action';
import type { PictureReport } from './ephemeral-requests';

/** `MAKE_SCREENSHOT_ATTEMP` and `REPORT_PICTURE_ATTEMP` are spelt so. */
export const EphemeralPictureActionsTypes = nameTable(
  'GET_EPHEMERAL_PICTURE_ATTEMPT',
  'GET_EPHEMERAL_PICTURE_SUCCESS',
  'GET_EPHEMERAL_PICTURE_FAIL',
  'GET_EPHEMERAL_PICTURE',
  'OPEN_EPHEMERAL_PICTURE',
  'SET_TIMER_EPHEMERAL_PICTURE',
  'CLOSE_EPHEMERAL_PICTURE',
  'UPDATE_TIME_LEFT_EPHEMERAL_PICTURE',
  'REPORT_PICTURE',
  'REPORT_PICTURE_ATTEMP',
  'REPORT_PICTURE_SUCCESS',
  'REPORT_PICTURE_FAIL',
  'GET_EPHEMERAL_CAN_SEND_ATTEMPT',
  'GET_EPHEMERAL_CAN_SEND_SUCCESS',
  'GET_EPHEMERAL_CAN_SEND_FAIL',
  'GET_EPHEMERAL_CAN_SEND',
  'MAKE_SCREENSHOT_ATTEMP',
  'MAKE_SCREENSHOT_SUCCESS',
  'MAKE_SCREENSHOT_FAIL',
  'MAKE_SCREENSHOT',
);

const action = actionsOf(EphemeralPictureActionsTypes);

/** The view-once photo on show. */
export interface EphemeralPicture {
  /** The picture itself, as an address to display. */
  content: string;
  ephemeral: number | string;
  /** Seconds. */
  ephemeral_delay: number;
  send_at: string;
}

export const openEphemeralPicture = action(
  'OPEN_EPHEMERAL_PICTURE',
  (
    threadId: number,
    uuid: number | string,
    ephemeral: number | string,
    picId: number | string,
    delay: number,
    sendAt: string,
  ) => ({ threadId, uuid, ephemeral, picId, delay, sendAt }),
);
export const closeEphemeralPicture = action('CLOSE_EPHEMERAL_PICTURE');
export const setTimerEphemeralPicture = action('SET_TIMER_EPHEMERAL_PICTURE');
export const updateTimeLeftEphemeralPicture = action(
  'UPDATE_TIME_LEFT_EPHEMERAL_PICTURE',
  (timeLeft: number) => ({ timeLeft }),
);
export const getEphemeralPictureAttempt = action('GET_EPHEMERAL_PICTURE_ATTEMPT', started);
export const getEphemeralPictureSuccess = action(
  'GET_EPHEMERAL_PICTURE_SUCCESS',
  (data: EphemeralPicture) => ({ data }),
);
export const getEphemeralPictureError = action('GET_EPHEMERAL_PICTURE_FAIL', failed);

export const getEphemeralCanSend = action('GET_EPHEMERAL_CAN_SEND');
export const getEphemeralCanSendAttempt = action('GET_EPHEMERAL_CAN_SEND_ATTEMPT', started);
export const getEphemeralCanSendSuccess = action(
  'GET_EPHEMERAL_CAN_SEND_SUCCESS',
  (data: boolean) => ({ data }),
);
export const getEphemeralCanSendError = action('GET_EPHEMERAL_CAN_SEND_FAIL', failed);

/** Tells the service that the viewer kept a copy. */
export const takenPictureScreenshot = action('MAKE_SCREENSHOT', (picUuid: number | string) => ({
  picUuid,
}));
export const takenPictureScreenshotAttempt = action('MAKE_SCREENSHOT_ATTEMP');
export const takenPictureScreenshotSuccess = action(
  'MAKE_SCREENSHOT_SUCCESS',
  (data: ApiResponse) => ({ data }),
);
export const takenPictureScreenshotError = action('MAKE_SCREENSHOT_FAIL', failed);

export const reportPicture = action('REPORT_PICTURE', (params: PictureReport) => ({ params }));
