import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BtnDefault, BtnGreen } from '@/app/components/button-shells';
import { Glyph } from '@/app/components/Glyph';
import { Link } from '@/app/components/Link';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { BtnText, BtnTextWhite, Span, type TextStyleProps } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface Answer {
  label: string;
  onPress: () => void;
}

interface AdviceSheetProps {
  visible: boolean;
  /** Without it only an answer closes the sheet. */
  onDismiss?: () => void;
  onBack?: () => void;
  icon?: ReactNode;
  title: string;
  texts: string[];
  titleLook?: TextStyleProps;
  textLook?: TextStyleProps;
  /** What the service advises. */
  main: Answer;
  other?: Answer;
  otherStyle?: StyleProp<ViewStyle>;
  /** A small text with a link under it. */
  foot?: Answer & { text: string };
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet that asks the member to think twice. */
export function AdviceSheet(props: AdviceSheetProps) {
  const { visible, onDismiss, onBack = onDismiss, icon, title, texts, main, other, foot } = props;
  const { titleLook, textLook, otherStyle, containerStyle } = props;
  const { getDico } = useDictionary();
  return (
    <BottomModal containerStyle={containerStyle} onDismiss={() => onDismiss?.()} visible={visible}>
      <ScrollView contentContainerStyle={styles.page}>
        {onBack && (
          <Touchable hitSlop={10} onPress={onBack} style={styles.back}>
            <Glyph color={STYLES.GREEN_400} name="chevron-left" size={24} />
            <Span color={STYLES.GREEN_600}>{capitalize(getDico('return'))}</Span>
          </Touchable>
        )}
        {icon && <View style={styles.icon}>{icon}</View>}
        <Span
          accessibilityRole="header"
          fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
          size={20}
          textAlign="center"
          {...titleLook}
        >
          {title}
        </Span>
        {texts.map((text) => (
          <Span
            key={text}
            color={STYLES.NEUTRAL_BLUE_700}
            lineHeight={20}
            textAlign="center"
            {...textLook}
          >
            {text}
          </Span>
        ))}
        <BtnGreen onPress={main.onPress} style={[styles.button, styles.first]}>
          <BtnTextWhite>{main.label}</BtnTextWhite>
        </BtnGreen>
        {other && (
          <BtnDefault onPress={other.onPress} style={[styles.button, styles.other, otherStyle]}>
            <BtnText>{other.label}</BtnText>
          </BtnDefault>
        )}
        {foot && (
          <View style={styles.foot}>
            <Span size={12} textAlign="center">
              {foot.text}
            </Span>
            <Link
              color={STYLES.NEUTRAL_BLUE_900}
              font={STYLES.FONT_WORKSANS_SB}
              onPress={foot.onPress}
              size={12}
              text={foot.label}
              textDecorationLine="underline"
            />
          </View>
        )}
      </ScrollView>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 16 },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  icon: { alignItems: 'center', marginVertical: 30 },
  button: { height: 51 },
  first: { marginTop: 30 },
  other: { borderColor: STYLES.NEUTRAL_BLUE_200 },
  foot: { alignItems: 'center', gap: 4, marginTop: 12 },
});
