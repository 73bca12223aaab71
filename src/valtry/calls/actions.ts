import { actionsOf, nameTable } from '../core/state/action';
import type { ThreadUpdate } from '../messages/thread-update';

export const CallTypes = nameTable(
  'SET_CURRENT_CALL',
  'CLEAR_CURRENT_CALL',
  'SET_LOCAL_TRACK',
  'SET_REMOTE_TRACK',
);

const action = actionsOf(CallTypes);

export const setCurrentCall = action('SET_CURRENT_CALL', (data: ThreadUpdate) => ({ data }));
export const clearCurrentCall = action('CLEAR_CURRENT_CALL');

/** The id of a stream; the stream itself lives in the call service. */
const withStream = (track: string | null) => ({ track });
export const setLocalTrack = action('SET_LOCAL_TRACK', withStream);
export const setRemoteTrack = action('SET_REMOTE_TRACK', withStream);
