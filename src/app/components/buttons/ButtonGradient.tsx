import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { hex2rgba } from '@/app/helpers/colours';
import {
  heightPercentageToDP,
  responsiveFontWidth,
  widthPercentageToDP,
} from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../Glyph';
import { StyledText } from '../text';
import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { useKeptSize } from './use-kept-size';

interface ButtonGradientProps {
  title?: string;
  colors?: readonly [string, string, ...string[]];
  onPress?: () => void;
  isGradient?: boolean;
  isLoading?: boolean;
  isShowCheck?: boolean;
  styleWrap?: StyleProp<ViewStyle>;
  customStyleButton?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  loadingColor?: string;
  checkColor?: string;
}

/** A bar as wide as the screen at the bottom of its parent. */
export function ButtonGradient({
  title,
  colors = ['#68a5ff', '#62bbff'],
  onPress,
  isGradient,
  isLoading = false,
  isShowCheck,
  styleWrap,
  customStyleButton,
  textStyle,
  loadingColor = STYLES.WHITE,
  checkColor = STYLES.WHITE,
}: ButtonGradientProps) {
  const { onLayout, keptSize } = useKeptSize(isLoading);
  return (
    <View style={styleWrap}>
      <Touchable
        accessibilityLabel={title}
        disabled={isLoading}
        onLayout={onLayout}
        onPress={onPress}
        style={[styles.button, isShowCheck && styles.row, keptSize, customStyleButton]}
      >
        {isGradient && (
          <LinearGradient
            colors={colors}
            locations={[0.3, 1]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.gradient}
          />
        )}
        {isShowCheck && !isLoading && (
          <View style={styles.check}>
            <Glyph name="done" size={ICON} color={checkColor} />
          </View>
        )}
        {isLoading ? (
          <LoadingMaterialIndicator color={loadingColor} />
        ) : (
          <StyledText style={[styles.title, textStyle]}>{title}</StyledText>
        )}
      </Touchable>
    </View>
  );
}

const ICON = widthPercentageToDP(6);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 0,
    width: widthPercentageToDP(100),
    alignItems: 'center',
    paddingTop: heightPercentageToDP(2),
    paddingBottom: heightPercentageToDP(2.1),
    borderTopWidth: 1,
    borderTopColor: hex2rgba(STYLES.WHITE, 0.8),
    backgroundColor: hex2rgba(STYLES.WHITE, 0.2),
  },
  row: { flexDirection: 'row', justifyContent: 'center' },
  gradient: { ...StyleSheet.absoluteFill, zIndex: -1 },
  check: { marginRight: widthPercentageToDP(4) },
  title: {
    fontSize: responsiveFontWidth(5),
    fontFamily: STYLES.FONT_AVENIR_DB,
    textTransform: 'uppercase',
  },
});
