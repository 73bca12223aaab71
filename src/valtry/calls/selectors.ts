interface CallState {
  currentCall: { data: { call?: unknown } | null };
  localTrack: string | null;
}

/** From the first sign of a call, placed or received, until it has been torn down. */
export const selectIsInCall = ({ currentCall, localTrack }: CallState) =>
  Boolean(currentCall.data?.call || localTrack);
