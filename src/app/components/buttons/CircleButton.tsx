import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { StyledText } from '../text';

interface CircleButtonProps {
  onPress?: () => void;
  /** The icon. */
  children?: ReactNode;
  description?: string;
  testID?: string;
  styleWrap?: StyleProp<ViewStyle>;
  styleWrapChildren?: StyleProp<ViewStyle>;
  styleTextDescription?: StyleProp<TextStyle>;
}

export const CircleButton = ({
  onPress,
  children,
  description,
  testID,
  styleWrap,
  styleWrapChildren,
  styleTextDescription,
}: CircleButtonProps) => (
  <Touchable onPress={onPress} style={[styles.button, styleWrap]} testID={testID}>
    <View style={[styles.circle, styleWrapChildren]}>{children}</View>
    {description ? (
      <StyledText style={[styles.caption, styleTextDescription]}>{description}</StyledText>
    ) : null}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center' },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 1000,
    borderColor: STYLES.NEUTRAL_BLUE_900,
    backgroundColor: STYLES.WHITE,
  },
  caption: {
    marginTop: SPACING.SPACE_8,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '600',
    textAlign: 'center',
    textTransform: 'uppercase',
    color: STYLES.NEUTRAL_BLUE_900,
    fontFamily: STYLES.FONT_MONTSERRAT_SB,
  },
});
