/*
 * Lays out the content of a sheet: a scrolling part with icon, title, paragraphs and children, and
 * under it a main and a plain button. The buttons stand outside the scroll view, so a long text
 * doesn't carry them off. Nothing here opens or closes the sheet; the two press handlers belong to
 * the caller.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../../text';
import { CardButton } from './CardButton';
import { PlainButton } from './PlainButton';

interface BottomModalStyleProps {
  icon?: ReactNode;
  title?: string;
  /** One paragraph each. */
  data?: readonly string[];
  /**
   * Puts a dot before each paragraph and gives up the centring, so that the lines start next to
   * their dots.
   */
  showItemDot?: boolean;
  /**
   * Follows the paragraphs inside the scroll view, not beside the buttons.
   */
  children?: ReactNode;
  primaryBtnText?: string;
  /**
   * Text and handler go together: with either one missing the button isn't drawn. The second
   * button keeps the same rule.
   */
  onPrimaryPress?: () => void;
  secondaryBtnText?: string;
  onSecondaryPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
  textBodyStyle?: StyleProp<TextStyle>;
}

/** The content of a sheet: icon, title, paragraphs and up to two buttons. */
export function BottomModalStyle(props: BottomModalStyleProps) {
  // Each paragraph is its own React key, so the texts in `data` must differ from one another.
  const { icon, title, data = [], showItemDot, children } = props;
  const { primaryBtnText, onPrimaryPress, secondaryBtnText, onSecondaryPress } = props;
  return (
    <View style={[styles.sheet, props.containerStyle]}>
      <ScrollView
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        {icon && <View style={styles.icon}>{icon}</View>}
        {title ? (
          <PrimaryText accessibilityRole="header" style={[styles.title, props.styleTitle]}>
            {title}
          </PrimaryText>
        ) : null}
        {data.map((text) => (
          <View key={text} style={styles.row}>
            {showItemDot && <View style={styles.dot} />}
            <PrimaryText
              style={[styles.text, props.textBodyStyle]}
              textAlign={showItemDot ? 'auto' : 'center'}
            >
              {text}
            </PrimaryText>
          </View>
        ))}
        {children}
      </ScrollView>
      {primaryBtnText && onPrimaryPress ? (
        <CardButton onPress={onPrimaryPress} style={styles.primary} text={primaryBtnText} />
      ) : null}
      {secondaryBtnText && onSecondaryPress ? (
        <PlainButton onPress={onSecondaryPress} text={secondaryBtnText} />
      ) : null}
    </View>
  );
}

/**
 * `scroll` doesn't grow but may shrink: a short text leaves the sheet low, and a long one scrolls
 * once the height runs out. The dot's margin fits the line height: 10 plus half of its 4 is 12,
 * the middle of a first line of 24. A change to one needs a change to the other.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingTop: SPACING.SPACE_48,
    paddingBottom: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_24,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { gap: SPACING.SPACE_16 },
  icon: { alignItems: 'center' },
  title: {
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
  },
  row: { flexDirection: 'row', gap: SPACING.SPACE_8 },
  dot: {
    width: 4,
    height: 4,
    marginTop: 10,
    borderRadius: 2,
    backgroundColor: STYLES.NEUTRAL_BLUE_900,
  },
  text: { flex: 1, lineHeight: 24 },
  primary: { minHeight: 51, marginTop: SPACING.SPACE_32 },
});
