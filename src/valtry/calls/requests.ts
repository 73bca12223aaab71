import { ClientConfiguration, getResource } from '../core/config';
import type { Endpoint } from '../core/endpoint';
import { ENDPOINTS } from '../core/endpoints';
import { send } from '../core/factory';
import type { Id } from '../core/state/ids';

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

/** Asks the partner for calls, accepts theirs or takes one's own request back. */
export const requestCall = permissionAt(ENDPOINTS.CALL.VERIFY_REQUEST);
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
