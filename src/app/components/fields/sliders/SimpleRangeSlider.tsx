/*
 * Lets a user choose a low and a high value, and reports the pair during the drag rather than at
 * its end. The pair is held here together with a text of the default it came from, so that a new
 * default replaces it while a mere new render doesn't.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { PrimaryText } from '../../text';
import { Slider, type SliderLook } from './Slider';
import { ascending, clamp, offsetOf } from './track';

interface SimpleRangeSliderProps extends Pick<SliderLook, 'accessibilityLabel' | 'disabled'> {
  min: number;
  max: number;
  /** Another pair moves the handles there. */
  defaultValue?: number[];
  /** Gets the pair at every move. */
  onValueChange: (pair: number[]) => void;
  width?: number;
}

const HANDLE = { width: 44, height: 44 };
/**
 * As wide as the handle, so that a label without a shift stands centred over it.
 */
const LABEL_WIDTH = 44;

/** Two handles that may meet, but never pass each other. */
export function SimpleRangeSlider({
  defaultValue,
  onValueChange,
  width,
  ...slider
}: SimpleRangeSliderProps) {
  const screen = useScreenSize();
  const track = { min: slider.min, max: slider.max, size: width ?? screen.width - 112 };
  // Values off the track are brought to its ends: between 18 and 99, the pair 120 and 10 becomes
  // 18 and 99.
  const given = ascending((defaultValue ?? [track.min, track.max]).map((v) => clamp(v, track)));
  const [{ pair, since }, setHeld] = useState({ pair: given, since: given.join() });
  // Setting state during render makes React render again at once with the new pair. The texts are
  // compared because the array is a new one each time, and comparing arrays would never come to
  // rest.
  if (since !== given.join()) setHeld({ pair: given, since: given.join() });

  // Handles at 100 and 130 leave 30 for labels 44 wide, so each label steps 7 outwards.
  const [low, high] = pair.map((value) => offsetOf(value, track));
  /** Numbers that would touch step aside. */
  const aside = Math.max(LABEL_WIDTH - (high - low), 0) / 2;
  return (
    <View style={styles.box}>
      <Slider
        {...slider}
        {...track}
        handleSize={HANDLE}
        onMove={(next) => {
          // Refusing means leaving the state alone, so the handle stays at its last place. Equal
          // values pass.
          if (next[0] > next[1]) return;
          // Keeps since as it was, or the next render would take the move for a new default and
          // undo it.
          setHeld({ pair: next, since });
          onValueChange(next);
        }}
        renderHandle={(value, index) => (
          <>
            <View style={styles.knob} />
            <PrimaryText style={[styles.label, { left: index ? aside : -aside }]}>
              {value}
            </PrimaryText>
          </>
        )}
        // The one that has more room to leave.
        topHandle={low > track.size / 2 ? 0 : 1}
        values={pair}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: SPACING.SPACE_32 },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: STYLES.GREEN_500 },
  label: {
    position: 'absolute',
    top: -22,
    width: LABEL_WIDTH,
    fontSize: 20,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
});
