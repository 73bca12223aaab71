/*
 * Offers two looks of one slider, which share the way their handles are kept. While a handle is
 * dragged, its value only changes local state; the owner hears of it when the handle is let go.
 * The pill look also reports its default value when it first appears, which the dot look doesn't.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../../text';
import { Slider, type SliderLook } from './Slider';
import { ascending, labelLines, type Track } from './track';

export interface RangeSliderProps extends Track, SliderLook {
  isDouble?: boolean;
  /** Where the handles start; later changes don't move them. */
  defaultValue?: number[];
  /** Gets the values in ascending order, when a handle is let go. */
  onValueChange: (values: number[]) => void;
}

/** The handles may pass each other. */
function useHandles({ min, max, isDouble, defaultValue = [], onValueChange }: RangeSliderProps) {
  // A missing value falls back to an end of the track: for two handles, [20] becomes 20 and max.
  const [first = min, second = max] = defaultValue;
  const [values, setValues] = useState(isDouble ? [first, second] : [first]);
  // The state keeps the order of the handles, not of the values, so that a handle dragged past the
  // other stays under its finger. Handles at 70 and 30 are reported as 30 and 70.
  return { values, onMove: setValues, onRest: (at: number[]) => onValueChange(ascending(at)) };
}

/**
 * RangeSliderField takes this off its room, as a handle sticks out by half its size at each end: a
 * room 304 wide leaves a track of 200.
 */
export const PILL = { width: 104, height: 52 };

/** A slider whose handles carry their values. Its default value counts without a touch. */
export function RangeSlider(props: RangeSliderProps) {
  // Passes the default on just as it was given, without sorting it or filling in a missing value.
  const reportDefault = useEffectEvent(() => {
    if (props.defaultValue) props.onValueChange(props.defaultValue);
  });
  useEffect(() => reportDefault(), []);
  return (
    <Slider
      {...props}
      {...useHandles(props)}
      handleSize={PILL}
      renderHandle={(value) => (
        <View style={styles.pill}>
          <PrimaryText style={styles.value}>{labelLines(value, props.unit).join('\n')}</PrimaryText>
        </View>
      )}
    />
  );
}

/**
 * The area for the finger, much larger than the dot of 14 in its middle.
 */
const DOT = { width: 44, height: 44 };

/** The lighter one: dots, with their values beside them. */
export const RangeSliderNew = (props: RangeSliderProps) => (
  <Slider
    {...props}
    {...useHandles(props)}
    handleSize={DOT}
    renderHandle={(value) => (
      <>
        <View style={styles.dot} />
        <PrimaryText
          size={12}
          style={[styles.note, props.isVertical ? styles.beside : styles.above]}
        >
          {labelLines(value, props.unit).join(' ')}
        </PrimaryText>
      </>
    )}
  />
);

/**
 * The note is wider than its handle and lets touches through, so that it can't block the other
 * handle.
 */
const styles = StyleSheet.create({
  pill: {
    ...PILL,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PILL.height / 2,
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  value: {
    fontSize: 17,
    lineHeight: 19,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: LIGHT_COLORS.WHITE,
  },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: STYLES.GREEN_500 },
  note: { position: 'absolute', width: 100, pointerEvents: 'none' },
  beside: { left: DOT.width - SPACING.SPACE_8 },
  above: { top: -SPACING.SPACE_4, textAlign: 'center' },
});
