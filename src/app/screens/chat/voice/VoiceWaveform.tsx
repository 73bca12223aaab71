import { StyleSheet, View } from 'react-native';

import { STYLES } from '@/app/theme';

import { getBarHeights } from './waveform';

/** The sound of a voice as bars, filled as far as it has played; a plain track without levels. */
export function VoiceWaveform({ wave = [], progress }: { wave?: number[]; progress: number }) {
  const heights = getBarHeights(wave);
  if (!heights.length)
    return (
      <View style={styles.track}>
        <View style={[styles.played, { width: `${progress * 100}%` }]} />
      </View>
    );

  const filled = Math.ceil(progress * heights.length);
  return (
    <View style={styles.wave}>
      {heights.map((height, bar) => (
        <View key={bar} style={[styles.bar, bar < filled && styles.filled, { height }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wave: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  bar: { width: 2, borderRadius: 1, backgroundColor: STYLES.NEUTRAL_BLUE_300 },
  filled: { backgroundColor: STYLES.GREEN_400 },
  track: { height: 3, borderRadius: 2, backgroundColor: STYLES.GREEN_300, pointerEvents: 'none' },
  played: { height: 3, borderRadius: 2, backgroundColor: STYLES.GREEN_500 },
});
