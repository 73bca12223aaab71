import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Glyph } from '../Glyph';
import { LinksInText } from '../rich-text/LinksInText';
import { BaseText } from '../text';
import { getBoxShadow, LIGHT_STYLES, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

export type NoticeKind = 'success' | 'error' | 'info';

export interface PlainNotice {
  kind: NoticeKind;
  text: string;
  /** Texts of the service and the dictionary may hold links; what a member wrote never does. */
  canHoldLinks?: boolean;
}

interface MessageComponentProps {
  type: NoticeKind;
  children?: ReactNode;
  onPress?: () => void;
  testID?: string;
}

/** A coloured panel on the top edge, clear of the status bar. */
export function MessageComponent({ type, children, onPress, testID }: MessageComponentProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      accessibilityRole={onPress ? 'button' : 'none'}
      activeOpacity={0.95}
      aria-live={type === 'error' ? 'assertive' : 'polite'}
      disabled={!onPress}
      onPress={onPress}
      style={[
        styles.panel,
        styles[type],
        { paddingTop: top ? top + SPACING.SPACE_8 : SPACING.SPACE_12 },
      ]}
      testID={testID}
    >
      {children}
    </Touchable>
  );
}

interface NoticeTextProps extends Pick<PlainNotice, 'text' | 'kind' | 'canHoldLinks'> {
  onPressLink?: () => void;
}

export const NoticeText = ({ text, kind, canHoldLinks, onPressLink }: NoticeTextProps) => (
  <View style={styles.line}>
    {kind === 'success' && <Glyph color={LIGHT_STYLES.WHITE} name="checkcircle" size={16} />}
    {canHoldLinks && text.includes('</a>') ? (
      <LinksInText
        clearData={onPressLink}
        linkStyle={styles.text}
        text={text}
        textStyle={styles.text}
      />
    ) : (
      <BaseText style={styles.text}>{text}</BaseText>
    )}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_24,
    borderBottomLeftRadius: SPACING.SPACE_32,
    borderBottomRightRadius: SPACING.SPACE_32,
    ...getBoxShadow(STYLES.SHADOW_COLOR_2),
  },
  success: { backgroundColor: STYLES.GREEN_500 },
  error: { backgroundColor: STYLES.CRIMSON_500 },
  info: { backgroundColor: STYLES.SEA_500 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_8 },
  text: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    fontFamily: LIGHT_STYLES.FONT_WORKSANS_M,
    color: LIGHT_STYLES.WHITE,
  },
});
