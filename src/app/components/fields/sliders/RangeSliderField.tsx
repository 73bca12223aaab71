import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { heightPercentageToDP, widthPercentageToDP } from '@/app/helpers/screen';
import { useIsFlat } from '@/app/hooks/use-is-flat';

import { PILL, RangeSlider, type RangeSliderProps } from './RangeSlider';

interface RangeSliderFieldProps extends Omit<
  RangeSliderProps,
  'isDouble' | 'onValueChange' | 'size'
> {
  /** Gets one value or two, always as a list. The slider starts at `defaultValue`, not here. */
  input: { onChange(values: number[]): void };
  isSingle?: boolean;
  testID?: string;
}

/** A slider as long as the room that it is given. */
export function RangeSliderField({ input, isSingle, testID, ...slider }: RangeSliderFieldProps) {
  // On a phone held flat an upright track would be a stub.
  const isVertical = !useIsFlat() && slider.isVertical;
  const side = isVertical ? 'height' : 'width';
  const [room, setRoom] = useState(isVertical ? heightPercentageToDP(35) : widthPercentageToDP(65));
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout[side] || room)}
      style={styles.room}
      testID={testID}
    >
      <View style={styles.centre}>
        <RangeSlider
          {...slider}
          isDouble={!isSingle}
          isVertical={isVertical}
          onValueChange={input.onChange}
          size={room - PILL[side]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, minHeight: 2 * PILL.height },
  // Out of the flow, so that the slider's length doesn't change the room that it is measured by.
  centre: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
