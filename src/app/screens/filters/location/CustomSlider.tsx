import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Span } from '@/app/components/text';
import { convertDistance } from '@/app/helpers/units';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Adjustable } from '@/platform/adjustable';

interface CustomSliderProps {
  /** Distances in kilometres, rising. They stand evenly along the track, whatever their values. */
  steps: number[];
  /** Read once: the thumb starts on the nearest step. */
  value: number;
  /** Called once at the end of each drag. */
  onValueChange: (value: number) => void;
  unit: string;
  /** Names the last step. */
  maxLabel: string;
  disabled: boolean;
  accessibilityLabel: string;
}

const THUMB = 36;
const TRACK = 12;

function findNearest(steps: number[], value: number) {
  const gaps = steps.map((step) => Math.abs(step - value));
  return gaps.indexOf(Math.min(...gaps));
}

/** A thumb that jumps from step to step under the finger, and a bubble that names the step. */
export function CustomSlider(props: CustomSliderProps) {
  const { steps, value, onValueChange, unit, maxLabel, disabled, accessibilityLabel } = props;
  const last = steps.length - 1;
  const [width, setWidth] = useState(0);
  const gap = last && Math.max(width - THUMB, 0) / last;
  // The thumb follows `stop` on the interface's own thread; the script hears only of new steps.
  const [shown, setShown] = useState(() => findNearest(steps, value));
  const stop = useSharedValue(shown);
  const grabbedAt = useSharedValue({ stop: 0, x: 0 });

  function moveTo(wanted: number) {
    'worklet';
    const next = clamp(Math.round(wanted), 0, last);
    if (next !== stop.get()) scheduleOnRN(setShown, next);
    stop.set(next);
    return steps[next];
  }

  const drag = Gesture.Pan()
    .enabled(!disabled && gap > 0)
    .activeOffsetX([-4, 4])
    .onBegin(({ absoluteX }) => grabbedAt.set({ stop: stop.get(), x: absoluteX }))
    .onUpdate(({ absoluteX }) => {
      moveTo(grabbedAt.get().stop + (absoluteX - grabbedAt.get().x) / gap);
    })
    .onEnd(() => scheduleOnRN(onValueChange, steps[stop.get()]));

  const ride = useAnimatedStyle(() => ({ transform: [{ translateX: stop.get() * gap }] }));
  const fill = useAnimatedStyle(() => ({ width: stop.get() * gap + THUMB / 2 }));

  const colour = disabled ? STYLES.NEUTRAL_BLUE_300 : LIGHT_COLORS.GREEN_500;
  const label = shown === last ? maxLabel : convertDistance(steps[shown], unit);
  const side = shown === last ? styles.atEnd : shown === 0 ? styles.atStart : styles.between;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.slider}>
      <View style={[styles.track, disabled && styles.idleTrack]} />
      <Animated.View style={[styles.track, styles.filled, { backgroundColor: colour }, fill]} />
      {gap > 0 &&
        steps.map((step, index) => (
          <View key={step} style={[styles.marker, { left: index * gap + THUMB / 2 }]} />
        ))}
      <Animated.View style={[styles.rider, ride]}>
        <View aria-hidden style={[styles.above, side]}>
          <View style={[styles.bubble, { backgroundColor: colour }]}>
            <Span style={styles.label}>{label}</Span>
          </View>
        </View>
        <View style={[styles.pointer, { borderTopColor: colour }]} />
        <GestureDetector gesture={drag}>
          <View collapsable={false}>
            <Adjustable
              accessibilityLabel={accessibilityLabel}
              aria-disabled={disabled}
              aria-valuemax={last}
              aria-valuemin={0}
              aria-valuenow={shown}
              aria-valuetext={label}
              onStep={(direction) => !disabled && onValueChange(moveTo(shown + direction))}
              style={[styles.thumb, { borderColor: colour }]}
              testID="distance-thumb"
            >
              <View style={[styles.dot, { backgroundColor: colour }]} />
            </Adjustable>
          </View>
        </GestureDetector>
      </Animated.View>
    </View>
  );
}

/** Room for the longest text; the bubble lines up inside it. */
const ROOM = 200;
const POINTER = 5;
const MARKER = TRACK / 4;
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  slider: { height: THUMB, justifyContent: 'center', marginTop: 36, marginBottom: 4 },
  track: { height: TRACK, borderRadius: TRACK / 2, backgroundColor: STYLES.NEUTRAL_BLUE_300 },
  idleTrack: { backgroundColor: STYLES.NEUTRAL_BLUE_100 },
  filled: { position: 'absolute' },
  marker: {
    ...circle(MARKER),
    position: 'absolute',
    marginLeft: -MARKER / 2,
    backgroundColor: LIGHT_COLORS.WHITE,
  },
  rider: { position: 'absolute', width: THUMB },
  above: { position: 'absolute', bottom: THUMB + 3 + POINTER, width: ROOM, pointerEvents: 'none' },
  atStart: { left: 0, alignItems: 'flex-start' },
  between: { left: (THUMB - ROOM) / 2, alignItems: 'center' },
  atEnd: { right: 0, alignItems: 'flex-end' },
  bubble: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 8 },
  label: { fontFamily: STYLES.FONT_WORKSANS_SB, color: LIGHT_COLORS.WHITE },
  pointer: {
    position: 'absolute',
    bottom: THUMB + 4,
    alignSelf: 'center',
    borderWidth: POINTER,
    borderBottomWidth: 0,
    borderColor: STYLES.TRANSPARENT,
  },
  thumb: {
    ...circle(THUMB),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    backgroundColor: LIGHT_COLORS.WHITE,
  },
  dot: circle((THUMB * 2) / 3),
});
