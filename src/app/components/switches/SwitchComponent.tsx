import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { widthPercentageToDP } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

import { BaseText } from '../text';
import { useKnob } from './use-knob';

interface SwitchProps extends Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'> {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  changeValueImmediately?: boolean;
  circleSize?: number;
  barHeight?: number;
  switchWidthMultiplier?: number;
  /** How far the knob stands off the middle when on and when off: its size divided by this. */
  switchLeftPx?: number;
  switchRightPx?: number;
  switchBorderRadius?: number;
  speed?: number;
  backgroundActive?: string;
  backgroundInactive?: string;
  circleActiveColor?: string;
  circleInActiveColor?: string;
  circleBorderActiveColor?: string;
  circleBorderInactiveColor?: string;
  circleBorderWidth?: number;
  activeText?: string;
  inActiveText?: string;
  renderActiveText?: boolean;
  renderInActiveText?: boolean;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  renderInsideCircle?: () => ReactNode;
  innerCircleStyle?: StyleProp<ViewStyle>;
  outerCircleStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  styles?: StyleProp<ViewStyle>;
}

const SIZE = widthPercentageToDP(9);
const OFF = '#9EAAA2';

export function SwitchComponent({
  value = false,
  onValueChange = () => {},
  disabled = false,
  changeValueImmediately = true,
  circleSize = SIZE,
  barHeight = SIZE,
  switchWidthMultiplier = 1.5,
  switchLeftPx = 2.5,
  switchRightPx = 2.5,
  switchBorderRadius,
  speed = 12,
  backgroundActive = STYLES.SUCCESS_300,
  backgroundInactive = OFF,
  circleActiveColor = 'white',
  circleInActiveColor = 'white',
  circleBorderActiveColor = STYLES.SUCCESS_300,
  circleBorderInactiveColor = OFF,
  circleBorderWidth = 1,
  activeText = 'On',
  inActiveText = 'Off',
  renderActiveText = true,
  renderInActiveText = true,
  activeTextStyle,
  inactiveTextStyle,
  renderInsideCircle,
  innerCircleStyle = styles.centred,
  outerCircleStyle,
  containerStyle,
  styles: trackStyle,
  ...pressable
}: SwitchProps) {
  const { position, colour, toggle } = useKnob({
    value,
    disabled,
    changeValueImmediately,
    onValueChange,
    speed,
  });
  const on = circleSize / switchLeftPx;
  const off = -circleSize / switchRightPx;

  const row = useAnimatedStyle(() => ({
    transform: [{ translateX: off + position.get() * (on - off) }],
  }));
  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(colour.get(), [0, 1], [backgroundInactive, backgroundActive]),
  }));
  const knob = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      colour.get(),
      [0, 1],
      [circleInActiveColor, circleActiveColor],
    ),
    borderColor: interpolateColor(
      colour.get(),
      [0, 1],
      [circleBorderInactiveColor, circleBorderActiveColor],
    ),
  }));

  const width = circleSize * switchWidthMultiplier;
  const height = barHeight || circleSize;
  const borderRadius = switchBorderRadius || circleSize;
  const circle = {
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    borderWidth: circleBorderWidth,
  };
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={value}
      aria-disabled={disabled}
      hitSlop={10}
      {...pressable}
      disabled={disabled}
      onPress={toggle}
    >
      <Animated.View style={[containerStyle, { width, height, borderRadius }, track, trackStyle]}>
        <Animated.View style={[styles.row, { width }, row, outerCircleStyle]}>
          {value && renderActiveText && (
            <BaseText style={[styles.label, styles.onLabel, activeTextStyle]}>
              {activeText}
            </BaseText>
          )}
          <Animated.View style={[circle, knob, innerCircleStyle]}>
            {renderInsideCircle?.()}
          </Animated.View>
          {!value && renderInActiveText && (
            <BaseText style={[styles.label, styles.offLabel, inactiveTextStyle]}>
              {inActiveText}
            </BaseText>
          )}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  label: { color: 'white' },
  onLabel: { paddingRight: 5 },
  offLabel: { paddingLeft: 5 },
});
