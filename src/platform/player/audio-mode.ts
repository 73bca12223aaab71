import { setAudioModeAsync } from 'expo-audio';

/** A voice comes out of the loudspeaker and silences other apps meanwhile. */
export const setAudioMode = ({ allowsRecording }: { allowsRecording: boolean }) =>
  setAudioModeAsync({
    allowsRecording,
    playsInSilentMode: true,
    interruptionMode: 'doNotMix',
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });
