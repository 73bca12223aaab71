/*
 * Wraps the shared `Error` component in a red panel whose box and text a caller can restyle.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import {
  heightPercentageToDP,
  responsiveFontWidth,
  widthPercentageToDP,
} from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

import { Error } from '../../Error';

interface ShowErrorVerifyProps {
  error: string;
  /**
   * Both custom styles come last in their arrays, so they win over the defaults.
   */
  customTextStyle?: StyleProp<TextStyle>;
  customContaintStyle?: StyleProp<ViewStyle>;
}

/** One error on a red panel. */
export const ShowErrorVerify = ({
  error,
  customTextStyle,
  customContaintStyle,
}: ShowErrorVerifyProps) => (
  <Error
    containerStyle={[styles.panel, customContaintStyle]}
    text={error}
    textStyle={[styles.text, customTextStyle]}
  />
);

/**
 * Sizes are worked out once, when the module loads, not on each render. The text never gets
 * smaller than 12.
 */
const styles = StyleSheet.create({
  panel: {
    marginTop: heightPercentageToDP(1.4),
    marginBottom: heightPercentageToDP(1.28),
    paddingVertical: heightPercentageToDP(1.4),
    borderRadius: widthPercentageToDP(2),
    backgroundColor: STYLES.CRIMSON_050,
  },
  text: { width: '65%', fontSize: Math.max(12, responsiveFontWidth(3.15)), fontWeight: '600' },
});
