import { ClientConfiguration, getResource } from '../core/config';
import type { Endpoint } from '../core/endpoint';
import { ENDPOINTS } from '../core/endpoints';
import { send } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { sendOrFind } from '../core/lost-answers';
import { sameId, type Id } from '../core/state/ids';
import { readStored } from '../core/stored-session';
import { askCanSend } from '../messages/requests';
import { EStatusCall } from './records';

// Every one of these rejects when it fails.

interface Permission {
  /** The partner. */
  toUserId: Id;
  data: object;
}

const permissionAt =
  (endpoint: Endpoint) =>
  ({ toUserId, data }: Permission) =>
    send(endpoint, { path: { toUserId }, json: data });

const changeAgreement = permissionAt(ENDPOINTS.CALL.VERIFY_REQUEST);

/** What stands between the two afterwards, by the `state` that is wished. */
const AGREEMENTS: Record<number, EStatusCall> = {
  0: EStatusCall.pending,
  1: EStatusCall.accepted,
  3: EStatusCall.none,
};

/** Asks the partner for calls, accepts theirs or takes one's own request back. */
export const requestCall = (wish: Permission & { data: { state: number } }) =>
  sendOrFind<ApiResponse>(`calls with ${wish.toUserId}`, () => changeAgreement(wish), {
    async findDone() {
      const { audio_call } = await askCanSend(wish.toUserId);
      const isAsking = wish.data.state === 0;
      const isOwn = !isAsking || sameId(audio_call?.request_by, await readStored('uuid'));
      return isOwn && audio_call?.status === AGREEMENTS[wish.data.state]
        ? { success: { message: '' } }
        : undefined;
    },
  });
/** Hides a notice that the chat shows about calls. */
export const updateNoticeCall = permissionAt(ENDPOINTS.CALL.HIDDEN_NOTICE);
/** Blocks calls from one partner, or allows them again. */
export const activateDeactiveAudioCall = permissionAt(
  ENDPOINTS.CALL.ACTIVATE_DEACTIVATE_AUDIO_CALL,
);
export const feedbackCall = permissionAt(ENDPOINTS.CALL.FEEDBACK);

const getResourceId = () => getResource(ClientConfiguration.getInstance().getConfigs());

interface CallStep {
  callId: Id;
  [field: string]: unknown;
}

/** `uuid` is the call's own: a relay that leaves one call without an answer holds up no other. */
export const newCallSession = (session: { uuid: string; [field: string]: unknown }) =>
  send(ENDPOINTS.CALL.NEW_SESSION, {
    about: session.uuid,
    json: { ...session, resourceId: getResourceId() },
  });

export const addTrack = (step: CallStep) =>
  send(ENDPOINTS.CALL.ADD_TRACK, {
    path: { callId: step.callId },
    json: { ...step, resourceId: getResourceId() },
  });

export const acceptCall = ({ callId, identify }: { callId: Id; identify: string }) =>
  send(ENDPOINTS.CALL.ACCEPT_CALL, {
    path: { callId },
    json: { identify, resourceId: getResourceId() },
  });

export const renegotiateCall = (step: CallStep) =>
  send(ENDPOINTS.CALL.RENEGOTIATE, { path: { callId: step.callId }, json: step });

export const endCall = (step: CallStep) =>
  send(ENDPOINTS.CALL.END_CALL, { path: { callId: step.callId }, json: step });
