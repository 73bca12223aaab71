import type { ApiResponse } from '../core/http';
import { initialRequestApiState, type RequestApiState } from '../core/request-state';
import { genericSlice } from '../core/state/generic-slice';
import { answered, done, refused, requestSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { connectToRealTime } from '../session/actions';
import * as actions from './actions';
import type { DeletedThread, EphemeralPicture } from './actions';
import { chatCache } from './chat-cache';
import { gifs, gifsById } from './gif-slices';
import type { InsultWords } from './insult-words';
import { messageDetail } from './open-conversation';
import { MessageDetail } from './records';
import { seenHere } from './seen-here';
import { threadList } from './thread-list';

const started = { isFetching: true, error: '', success: false };

type Changed = { id: number | string };

/** What was done with a message of the service. */
const changeSlice = (
  attempt: typeof actions.readServiceMessageAttempt | typeof actions.deleteServiceMessageAttempt,
  success: typeof actions.readServiceMessageSuccess | typeof actions.deleteServiceMessageSuccess,
  failure: typeof actions.readServiceMessageError | typeof actions.deleteServiceMessageError,
) =>
  slice<RequestApiState<Changed>>(initialRequestApiState)
    .on(attempt, started)
    .on(success, answered)
    .on(failure, refused);

interface DeletionState {
  isFetching: boolean;
  data: unknown;
  error: string;
  success: boolean;
  deletedThreadIds: DeletedThread[];
}

const noDeletion: DeletionState = {
  isFetching: false,
  data: [],
  error: '',
  success: false,
  deletedThreadIds: [],
};

interface ViewerState {
  isFetching: boolean;
  data: EphemeralPicture | null;
  error: string;
  open: boolean;
  /** Seconds. */
  timeLeft: number;
}

const closedViewer: ViewerState = {
  isFetching: false,
  data: null,
  error: '',
  open: false,
  timeLeft: 0,
};

type SeenMarker = ReturnType<typeof actions.meSeenMessageSuccess>['data'];

interface Voices {
  data: Record<string, unknown>;
}

/** The first five stay; the sixth place takes each new one in turn. */
const keepVoice = (voices: Voices, { uuid, data }: { uuid: string; data: unknown }): Voices =>
  uuid in voices.data
    ? voices
    : { data: Object.fromEntries([...Object.entries(voices.data).slice(0, 5), [uuid, data]]) };

export const messageSlices = {
  messages: threadList,
  /**
   * Whenever `count` rises, the list of conversations takes its present order: as the member turns to
   * it, and once more with the look that is on its way then.
   */
  threadOrder: slice({ count: 0, isLooking: false, isAwaited: false })
    .on(connectToRealTime, { isLooking: true })
    .on(actions.renewThreads, ({ isTurn = false }, { isAwaited }) => ({
      isLooking: true,
      isAwaited: isAwaited || isTurn,
    }))
    .on(actions.turnToThreads, (_, { count, isLooking }) => ({
      count: count + 1,
      isAwaited: isLooking,
    }))
    .on(actions.updateThreadList, (_, { count, isAwaited }) => ({
      count: count + Number(isAwaited),
      isLooking: false,
      isAwaited: false,
    })),
  cache: chatCache,
  messageDetail,
  seenHere,
  gifs,
  gifsById,

  messageSent: requestSlice<MessageDetail>(
    {
      attempt: actions.sendMessageAttempt,
      success: actions.sendMessageSuccess,
      failure: actions.sendMessageError,
    },
    new MessageDetail(),
  ),
  deleteMessages: slice(noDeletion)
    .on(actions.deleteMessages, { deletedThreadIds: [] })
    .on(actions.deleteMessagesAttempt, started)
    .on(actions.deleteMessagesSuccess, ({ data, ids }, { deletedThreadIds }) => ({
      ...done,
      success: true,
      data,
      deletedThreadIds: ids ?? deletedThreadIds,
    }))
    .on(actions.deleteMessagesError, refused)
    .reset(actions.resetDeleteMessages),
  deletedServiceMsg: changeSlice(
    actions.deleteServiceMessageAttempt,
    actions.deleteServiceMessageSuccess,
    actions.deleteServiceMessageError,
  ),
  readServiceMsg: changeSlice(
    actions.readServiceMessageAttempt,
    actions.readServiceMessageSuccess,
    actions.readServiceMessageError,
  ),
  reportVoiceMessage: requestSlice<ApiResponse>({
    attempt: actions.reportVoiceMessageAttempt,
    success: actions.reportVoiceMessageSuccess,
    failure: actions.reportVoiceMessageError,
  }),
  photoReveal: requestSlice<ApiResponse>({
    attempt: actions.setRevealPhotoAttempt,
    success: actions.setRevealPhotoSuccess,
    failure: actions.setRevealPhotoError,
  }),
  seenMessage: slice<RequestApiState<SeenMarker>>(initialRequestApiState)
    .on(actions.seenMessageAttempt, { isFetching: true })
    .on(actions.meSeenMessageSuccess, ({ data }) => ({ data, isFetching: false })),

  ephemeralPicture: slice(closedViewer)
    .on(actions.openEphemeralPicture, { open: true })
    .on(actions.getEphemeralPictureAttempt, { isFetching: true })
    .on(actions.getEphemeralPictureSuccess, ({ data }) => ({ ...done, data }))
    .on(actions.getEphemeralPictureError, ({ error }) => ({ error, isFetching: false }))
    .on(actions.updateTimeLeftEphemeralPicture, ({ timeLeft }) => ({ timeLeft, isFetching: false }))
    .reset(actions.closeEphemeralPicture),
  ephemeralCanSend: slice({ isFetching: false, canSend: true, error: '' })
    .on([actions.getEphemeralCanSend, actions.getEphemeralCanSendAttempt], { isFetching: true })
    .on(actions.getEphemeralCanSendSuccess, ({ data }) => ({ ...done, canSend: data }))
    .on(actions.getEphemeralCanSendError, ({ error }) => ({ error, isFetching: false })),
  takenScreenshot: requestSlice<ApiResponse>({
    attempt: actions.takenPictureScreenshotAttempt,
    success: actions.takenPictureScreenshotSuccess,
    failure: actions.takenPictureScreenshotError,
  }),

  voices: slice<Voices>({ data: {} }).become(actions.saveVoiceIntoStore, keepVoice),
  insultWords: genericSlice<InsultWords>('insultWords'),
  reportMessage: genericSlice<ApiResponse>('reportMessage'),
};
