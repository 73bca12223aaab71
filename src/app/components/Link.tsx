import type { StyleProp, TextStyle } from 'react-native';

import { STYLES } from '@/app/theme';
import { Touchable, type TouchableProps } from '@/platform/touchable';

import { P } from './text';

interface LinkProps extends TouchableProps {
  text?: string;
  color?: string;
  size?: number;
  font?: string;
  textDecorationLine?: TextStyle['textDecorationLine'];
  textStyle?: StyleProp<TextStyle>;
}

export const Link = ({
  text,
  color,
  size,
  font,
  textDecorationLine,
  textStyle,
  ...pressable
}: LinkProps) => (
  <Touchable accessibilityRole="link" hitSlop={14} {...pressable}>
    <P
      testID={pressable.testID && `${pressable.testID}-text`}
      style={[
        {
          color: color || STYLES.GREEN_400,
          fontSize: size || 14,
          fontFamily: font || STYLES.FONT_WORKSANS_R,
          textDecorationLine,
        },
        textStyle,
      ]}
    >
      {text}
    </P>
  </Touchable>
);
