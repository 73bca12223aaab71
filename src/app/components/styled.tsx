import type { ComponentType } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { Touchable, type TouchableProps } from '@/platform/touchable';

type Look<Style, Extra> = Style | ((props: Extra) => Style);

/** Makes named components out of `Base`: each has a look, over which the caller's style goes. */
export const styledFrom =
  <Props extends { style?: StyleProp<Style> }, Style extends ViewStyle | TextStyle>(
    Base: ComponentType<Props>,
    module: string,
  ) =>
  <Extra extends object = object>(name: string, look: Look<Style, Extra>) => {
    const fixed = typeof look === 'function' ? undefined : StyleSheet.create({ look }).look;
    const Styled = (props: Props & Extra) => (
      <Base {...props} style={[fixed ?? (look as (p: Extra) => Style)(props), props.style]} />
    );
    Styled.displayName = `${module}__${name}`;
    return Styled;
  };

export const box = styledFrom<ViewProps, ViewStyle>(View, 'base-styles');
export const button = styledFrom<TouchableProps, ViewStyle>(Touchable, 'base-styles');
