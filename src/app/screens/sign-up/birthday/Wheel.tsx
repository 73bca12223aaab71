import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { PrimaryText } from '@/app/components/text';
import { STYLES } from '@/app/theme';
import { Adjustable } from '@/platform/adjustable';
import { vibrateSwitch } from '@/platform/haptics';

export const ROW_HEIGHT = 40;
/** On each side of the chosen row. */
export const NEIGHBOURS = 2;
const HEIGHT = (2 * NEIGHBOURS + 1) * ROW_HEIGHT;
/** A flick carries on for so many seconds; a slower release doesn't. */
const GLIDE = 0.2;
const SLOWEST_FLICK = 500;

interface WheelProps {
  label: string;
  value: number;
  min: number;
  max: number;
  format?: (value: number) => string;
  onChange: (value: number) => void;
  /** Its share of the row of wheels. */
  flex: number;
  testID: string;
}

/** Whole numbers on a drum, which turns by a drag, a tap, the arrow keys or a mouse's wheel. */
export function Wheel({
  label,
  value,
  min,
  max,
  format = String,
  onChange,
  flex,
  testID,
}: WheelProps) {
  const [travel, setTravel] = useState(0);
  const within = (position: number) => Math.min(max, Math.max(min, position));
  function turnBy(rows: number) {
    const next = within(Math.round(value + rows));
    if (next === value) return;
    vibrateSwitch();
    onChange(next);
  }

  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(4)
    .onUpdate(({ translationY }) => setTravel(translationY))
    .onEnd(({ translationY, velocityY }) => {
      const glide = Math.abs(velocityY) > SLOWEST_FLICK ? velocityY * GLIDE : 0;
      turnBy(-(translationY + glide) / ROW_HEIGHT);
    })
    .onFinalize(() => setTravel(0));
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd(({ y }) => turnBy((y - HEIGHT / 2) / ROW_HEIGHT));

  const position = within(value - travel / ROW_HEIGHT);
  const first = Math.round(position) - NEIGHBOURS - 1;
  const shown = Array.from({ length: 2 * NEIGHBOURS + 3 }, (_, i) => first + i).filter(
    (row) => row === within(row),
  );
  return (
    <Adjustable
      accessibilityLabel={label}
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={value}
      aria-valuetext={format(value)}
      followsWheel
      onStep={turnBy}
      style={{ flex }}
      testID={testID}
    >
      <GestureDetector gesture={Gesture.Race(drag, tap)}>
        <View aria-hidden collapsable={false} style={styles.drum}>
          {shown.map((row) => (
            <PrimaryText
              key={row}
              numberOfLines={1}
              style={[
                styles.row,
                row === Math.round(position) && styles.chosen,
                {
                  top: (NEIGHBOURS + row - position) * ROW_HEIGHT,
                  fontSize: 19 - 2 * Math.abs(row - position),
                },
              ]}
            >
              {format(row)}
            </PrimaryText>
          ))}
        </View>
      </GestureDetector>
    </Adjustable>
  );
}

const styles = StyleSheet.create({
  drum: { height: HEIGHT, overflow: 'hidden' },
  row: {
    position: 'absolute',
    width: '100%',
    lineHeight: ROW_HEIGHT,
    textAlign: 'center',
    color: STYLES.NEUTRAL_BLUE_600,
    pointerEvents: 'none',
  },
  chosen: { fontFamily: STYLES.FONT_WORKSANS_SB, color: STYLES.NEUTRAL_BLUE_900 },
});
