import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import {
  heightPercentageToDP,
  responsiveFontWidth,
  widthPercentageToDP,
} from '@/app/helpers/screen';
import { IconSendEmail } from '@/app/icons/chat';
import { STYLES } from '@/app/theme';
import { Touchable, type TouchableProps } from '@/platform/touchable';

import { StyledText } from '../text';
import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { useKeptSize } from './use-kept-size';

interface ButtonIconProps extends Pick<
  TouchableProps,
  'accessible' | 'accessibilityLabel' | 'testID' | 'onPress'
> {
  label?: ReactNode;
  showIcon?: boolean;
  customIcon?: ReactNode;
  isLoading?: boolean;
  disable?: boolean;
  loadingColor?: string;
  customWrapStyle?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
}

const ICON = widthPercentageToDP(6);

/** A wide button with an icon and a label in capitals. */
export function ButtonIcon({
  label,
  showIcon = true,
  customIcon = <IconSendEmail width={ICON} height={ICON} />,
  isLoading = false,
  disable = false,
  loadingColor = STYLES.WHITE,
  customWrapStyle,
  customTitleStyle,
  ...pressable
}: ButtonIconProps) {
  const { onLayout, keptSize } = useKeptSize(isLoading);
  return (
    <Touchable
      {...pressable}
      disabled={disable || isLoading}
      onLayout={onLayout}
      style={[styles.button, keptSize, customWrapStyle]}
    >
      {isLoading ? (
        <LoadingMaterialIndicator color={loadingColor} />
      ) : (
        <>
          {showIcon && customIcon}
          <StyledText style={[styles.label, customTitleStyle]}>{label}</StyledText>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: widthPercentageToDP(2),
    paddingVertical: heightPercentageToDP(2),
    backgroundColor: STYLES.GREEN_400,
  },
  label: {
    marginLeft: widthPercentageToDP(2.5),
    marginRight: widthPercentageToDP(2),
    fontSize: responsiveFontWidth(4.9),
    fontFamily: STYLES.FONT_AVENIR_DB,
    textTransform: 'uppercase',
  },
});
