import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { STYLES } from '@/app/theme';

import { getBarHeights } from './waveform';

/** The sound of a voice as bars, filled as far as it has played; a plain track without levels. */
export function VoiceWaveform({ wave, progress }: { wave: number[]; progress: number }) {
  const heights = getBarHeights(wave);
  if (!heights.length)
    return (
      <View style={styles.track}>
        <View style={[styles.played, { width: `${progress * 100}%` }]} />
      </View>
    );

  const filled = Math.ceil(progress * heights.length);
  return (
    <View style={[styles.wave, { width: heights.length * 2 * BAR - BAR }]}>
      {heights.map((height, bar) => (
        <View key={bar} style={[styles.bar, { height }]}>
          {/* Most voices of a chat are at rest, and have nothing to move. */}
          {progress > 0 && (
            <Animated.View style={[styles.fill, bar < filled ? filling : styles.empty]} />
          )}
        </View>
      ))}
    </View>
  );
}

/** As wide as the gap beside it. */
const BAR = 2;

const filling = {
  transform: [{ scaleX: 1 }],
  transitionProperty: 'transform',
  transitionDuration: '250ms',
  transitionTimingFunction: 'linear',
} as const;

const styles = StyleSheet.create({
  wave: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  bar: {
    width: BAR,
    borderRadius: BAR / 2,
    overflow: 'hidden',
    backgroundColor: STYLES.NEUTRAL_BLUE_200,
  },
  fill: { flex: 1, backgroundColor: STYLES.GREEN_400 },
  empty: { transform: [{ scaleX: 0 }] },
  track: { height: 3, borderRadius: 2, backgroundColor: STYLES.GREEN_300, pointerEvents: 'none' },
  played: { height: 3, borderRadius: 2, backgroundColor: STYLES.GREEN_400 },
});
