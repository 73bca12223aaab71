import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { VoiceWaveform } from './VoiceWaveform';

interface SeekTrackProps {
  wave?: number[];
  /** From 0 to 1. */
  progress: number;
  /** Otherwise touches go on to the bubble. */
  canSeek: boolean;
  onSlideStart: () => void;
  onSeek: (share: number) => void;
}

const THUMB = 12;
const STEP = 0.1;

/** The waveform as a slider: a tap or a drag chooses the place. */
export function SeekTrack({ wave = [], progress, canSeek, onSlideStart, onSeek }: SeekTrackProps) {
  const { getDico } = useDictionary();
  const [held, setHeld] = useState<number>();
  const frame = useRef({ left: 0, width: 1 });
  const shown = held ?? progress;
  const hasWave = wave.length > 0;

  const clamp = (share: number) => Math.min(1, Math.max(0, share));
  const shareAt = ({ nativeEvent }: GestureResponderEvent) =>
    clamp((nativeEvent.pageX - frame.current.left) / frame.current.width);

  function begin(event: GestureResponderEvent) {
    frame.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
    setHeld(shareAt(event));
    onSlideStart();
  }

  function end(share: number) {
    setHeld(undefined);
    onSeek(share);
  }

  return (
    <View
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      accessibilityLabel={getDico('voice_message')}
      accessible
      aria-disabled={!canSeek}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(shown * 100)}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        canSeek && onSeek(clamp(progress + (actionName === 'increment' ? STEP : -STEP)))
      }
      onLayout={({ nativeEvent }) => void (frame.current.width = nativeEvent.layout.width)}
      onResponderGrant={begin}
      onResponderMove={(event) => setHeld(shareAt(event))}
      onResponderRelease={(event) => end(shareAt(event))}
      onResponderTerminate={() => end(shown)}
      onResponderTerminationRequest={() => false}
      onStartShouldSetResponder={() => canSeek}
      role="slider"
      style={[styles.track, !hasWave && styles.plain]}
    >
      <VoiceWaveform progress={shown} wave={wave} />
      {canSeek && (
        <View style={[styles.thumb, hasWave && styles.faint, { left: `${shown * 100}%` }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexShrink: 1, height: 40, justifyContent: 'center' },
  plain: { flexGrow: 1 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    backgroundColor: STYLES.GREEN_400,
    pointerEvents: 'none',
  },
  // The bars show the place themselves.
  faint: { opacity: 0.1 },
});
