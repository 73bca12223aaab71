import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { Adjustable } from '@/platform/adjustable';

import { colouredParts, labelLines, offsetOf, valueAfter, type Track } from './track';

export interface SliderLook {
  isVertical?: boolean;
  unit?: string;
  /** Of the track, and of its coloured part. */
  passedColor?: string;
  availableColor?: string;
  /** Colours what lies outside the handles. */
  reversedColor?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
}

interface SliderProps extends Track, SliderLook {
  /** One for each handle. */
  values: number[];
  /** A handle went to another value on the track; the owner may refuse it. */
  onMove: (values: number[]) => void;
  /** A drag ended, or a key took a handle one step. */
  onRest?: (values: number[]) => void;
  /** Which handle lies on top where they meet. */
  topHandle?: number;
  /** The area that takes the touch; what is drawn stands in its middle. */
  handleSize: { width: number; height: number };
  renderHandle: (value: number, index: number) => ReactNode;
}

const THICKNESS = 4;
const always = () => true;
const never = () => false;

/** A track with handles that follow a finger, a mouse and the arrow keys. */
export function Slider(props: SliderProps) {
  const { values, min, max, size, isVertical, handleSize, onMove, onRest, disabled } = props;
  const { passedColor = STYLES.GREEN_100, availableColor = STYLES.GREEN_400 } = props;
  const drag = useRef({ from: 0, start: 0, values });

  const placeOf = ({ nativeEvent }: GestureResponderEvent) =>
    isVertical ? -nativeEvent.pageY : nativeEvent.pageX;

  /** A value off the track is ignored: the handle stays where it last was. */
  function move(index: number, value: number) {
    if (disabled || value < min || value > max) return;
    drag.current.values = values.map((old, i) => (i === index ? value : old));
    onMove(drag.current.values);
  }

  const stretch = (from: number, length: number, backgroundColor: string) =>
    isVertical
      ? { bottom: from, height: length, width: THICKNESS, backgroundColor }
      : { left: from, width: length, height: THICKNESS, backgroundColor };

  return (
    <View
      style={
        isVertical
          ? [styles.column, { height: size, width: handleSize.width }]
          : [styles.row, { width: size, height: handleSize.height }]
      }
    >
      <View style={[styles.bar, stretch(0, size, passedColor)]} />
      {colouredParts(values, props, props.reversedColor).map((part, i) => {
        const [from, to] = part.map((value) => offsetOf(value, props));
        return <View key={i} style={[styles.bar, stretch(from, to - from, availableColor)]} />;
      })}
      {values.map((value, index) => (
        <Adjustable
          key={index}
          accessibilityLabel={props.accessibilityLabel}
          aria-disabled={disabled}
          aria-valuemax={max}
          aria-valuemin={min}
          aria-valuenow={value}
          aria-valuetext={labelLines(value, props.unit).join(' ')}
          onResponderGrant={(event) => {
            drag.current = { from: placeOf(event), start: value, values };
            // Keeps a phone's scroll view from taking the drag.
            return true;
          }}
          onResponderMove={(event) =>
            move(index, valueAfter(drag.current.start, placeOf(event) - drag.current.from, props))
          }
          onResponderRelease={() => onRest?.(drag.current.values)}
          onResponderTerminationRequest={never}
          onStartShouldSetResponder={disabled ? never : always}
          onStep={(direction) => {
            drag.current.values = values;
            move(index, value + direction);
            onRest?.(drag.current.values);
          }}
          style={[
            styles.handle,
            handleSize,
            isVertical
              ? { bottom: offsetOf(value, props) - handleSize.height / 2 }
              : { left: offsetOf(value, props) - handleSize.width / 2 },
            index === props.topHandle && styles.top,
          ]}
        >
          {props.renderHandle(value, index)}
        </Adjustable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { justifyContent: 'center' },
  bar: { position: 'absolute', borderRadius: THICKNESS / 2 },
  handle: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SPACING.SPACE_32,
  },
  top: { zIndex: 1 },
});
