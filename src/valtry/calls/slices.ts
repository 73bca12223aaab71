/*
 * Keeps the current call and the ids of the local and remote streams, all null at first.
 * clearCurrentCall is wired to currentCall alone; a stream id goes by setting null.
 */
import { slice } from '../core/state/slice';
import type { ThreadUpdate } from '../messages/thread-update';
import { clearCurrentCall, setCurrentCall, setLocalTrack, setRemoteTrack } from './actions';

const noCall: { data: ThreadUpdate | null } = { data: null };
const noStream = null as string | null;

export const callSlices = {
  currentCall: slice(noCall)
    .on(setCurrentCall, ({ data }) => ({ data }))
    .reset(clearCurrentCall),
  localTrack: slice(noStream).become(setLocalTrack, (_, { track }) => track),
  remoteTrack: slice(noStream).become(setRemoteTrack, (_, { track }) => track),
};
