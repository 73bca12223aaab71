/*
 * Lays out a page that makes one statement or asks one question, and supplies the pieces such a
 * page is built from. Panel stacks a head (picture, title, text), then the children, then the
 * actions, in one scrolling area that gives way to the keyboard. The title is used twice: drawn in
 * the head, and handed to PageQuestion around the children. The title, text, card and point pieces
 * are exported too, so a page can be put together without Panel. Nothing here keeps state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { splitTitleBold } from '@/app/helpers/text';
import { SPACING, STYLES } from '@/app/theme';
import { KeyboardScroll } from '@/platform/keyboard-scroll';

import { PageQuestion } from '../fields/choices/ChoiceGroup';
import { box } from '../styled';
import { PrimaryText, type TextStyleProps } from '../text';

interface PanelProps {
  picture?: ReactNode;
  title?: string;
  text?: string;
  children?: ReactNode;
  /** At the bottom, or under the content where that is longer than the screen. */
  actions?: ReactNode;
  testID?: string;
}

/** The body of a page that says or asks one thing. */
export const Panel = ({ picture, title, text, children, actions, testID }: PanelProps) => (
  <KeyboardScroll
    bottomOffset={120}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    style={styles.scroll}
    testID={testID}
  >
    <View style={styles.head}>
      {picture && <View style={styles.picture}>{picture}</View>}
      {title ? <PanelTitle>{title}</PanelTitle> : null}
      {text ? <PanelText>{text}</PanelText> : null}
    </View>
    <PageQuestion value={title}>{children}</PageQuestion>
    {actions && <View style={styles.actions}>{actions}</View>}
  </KeyboardScroll>
);

/**
 * The line height follows the size, so a caller changes one number: the default 20 gives 20 * 1.4
 * = 28.
 */
export const PanelTitle = ({ children, size = 20 }: { children: string; size?: number }) => (
  <PrimaryText
    accessibilityRole="header"
    fontFamily={STYLES.FONT_WORKSANS_SB}
    lineHeight={Math.round(size * 1.4)}
    size={size}
    textAlign="center"
  >
    {children}
  </PrimaryText>
);

interface PanelTextProps extends TextStyleProps {
  children: string;
  /** Of what the text marks as bold. */
  markColor?: string;
  testID?: string;
}

/**
 * Relies on splitTitleBold returning plain and marked pieces in turn, starting with a plain one:
 * pieces 1, 3, 5 and so on are drawn bold. The size goes to the bold pieces as well, so both kinds
 * match. The rest of the look is spread last and so wins over the colour, line height and
 * alignment set here; size 15 gives a line height of 21.75, rounded to 22.
 */
export const PanelText = ({ children, markColor, size = 15, ...look }: PanelTextProps) => (
  <PrimaryText
    color={STYLES.NEUTRAL_BLUE_800}
    lineHeight={Math.round(size * 1.45)}
    size={size}
    textAlign="center"
    {...look}
  >
    {splitTitleBold(children).map((piece, i) =>
      i % 2 ? (
        <PrimaryText key={i} color={markColor} fontFamily={STYLES.FONT_WORKSANS_SB} size={size}>
          {piece}
        </PrimaryText>
      ) : (
        piece
      ),
    )}
  </PrimaryText>
);

export const PanelCard = box('PanelCard', {
  gap: SPACING.SPACE_12,
  padding: SPACING.SPACE_16,
  borderWidth: 1,
  borderRadius: SPACING.SPACE_16,
  borderColor: STYLES.SAPPHIRE_300,
  backgroundColor: STYLES.WHITE,
});

/** One point of a list: a sign, and a sentence beside it. */
export const PanelPoint = ({ sign, text, testID }: PanelPointProps) => (
  <View style={styles.point} testID={testID}>
    {sign}
    <PrimaryText lineHeight={20} size={14} style={styles.sentence}>
      {text}
    </PrimaryText>
  </View>
);

interface PanelPointProps {
  sign: ReactNode;
  text: string;
  testID?: string;
}

/**
 * The content grows to the full height of the scroll area, which is what lets the automatic top
 * margin push the actions to the bottom.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { flexGrow: 1, gap: SPACING.SPACE_16, padding: SPACING.SPACE_24 },
  head: { gap: SPACING.SPACE_8 },
  picture: { alignItems: 'center', marginBottom: SPACING.SPACE_8 },
  actions: { gap: SPACING.SPACE_8, marginTop: 'auto', paddingTop: SPACING.SPACE_8 },
  point: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
  sentence: { flex: 1 },
});
