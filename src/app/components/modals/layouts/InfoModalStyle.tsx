/*
 * Draws a card with an icon, a title, a body and one main button, with room for a further element
 * below. The body scrolls by default, between a title and a button that stay in place; a body with
 * its own scrolling gets a plain view instead. The card keeps no state, and its button calls
 * `onPress`, or `onDismiss` when none is given.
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

import { PrimaryText } from '../../text';
import { SPACING, STYLES } from '@/app/theme';

import { CardButton } from './CardButton';

export interface InfoModalStyleProps {
  /**
   * Reached from here only as the default of `onPress`; a caller that passes its own handler also
   * takes on the closing.
   */
  onDismiss: () => void;
  headIcon?: ReactNode;
  title?: string;
  children?: ReactNode;
  /** A dictionary key or a text; without it there is no button. */
  btnText?: string;
  /** In place of `onDismiss`. */
  onPress?: () => void;
  /**
   * The main button needs this and `btnText`; the text alone draws nothing.
   */
  showAction?: boolean;
  isLoading?: boolean;
  btnDisabled?: boolean;
  btnTestID?: string;
  /**
   * An element and not a component, despite the capital; it is drawn whether or not there is a
   * main button.
   */
  SubButton?: ReactNode;
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the content in both kinds of body: the scroll view takes it for its inner container,
   * the plain view for itself.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The body scrolls by itself. */
  hasOwnScroll?: boolean;
  testID?: string;
}

/** The card of the informing dialogs: icon, title, body and one main button. */
export const InfoModalStyle = ({
  onDismiss,
  headIcon,
  title,
  children,
  btnText,
  onPress = onDismiss,
  showAction,
  isLoading,
  btnDisabled,
  btnTestID,
  SubButton,
  btnStyle,
  btnTextStyle,
  titleStyle,
  containerStyle,
  contentContainerStyle,
  hasOwnScroll,
  testID,
}: InfoModalStyleProps) => {
  // Both candidates are defined outside the component, so the body keeps its identity between
  // renders. One created in here would be mounted anew each time and lose its scroll position.
  const Body = hasOwnScroll ? View : ScrollBody;
  return (
    <View style={[styles.card, containerStyle]} testID={testID}>
      {headIcon}
      {title && (
        <PrimaryText
          accessibilityRole="header"
          fontFamily={STYLES.FONT_WORKSANS_SB}
          lineHeight={24}
          size={18}
          style={[styles.title, titleStyle]}
          textAlign="center"
        >
          {title}
        </PrimaryText>
      )}
      <Body style={[styles.body, contentContainerStyle]}>{children}</Body>
      {showAction && btnText ? (
        <CardButton
          disabled={btnDisabled}
          isLoading={isLoading}
          onPress={onPress}
          style={[styles.button, btnStyle]}
          testID={btnTestID}
          text={btnText}
          textStyle={btnTextStyle}
        />
      ) : null}
      {SubButton}
    </View>
  );
};

/** A long text on a small screen scrolls; the button stays in reach. */
const ScrollBody = ({ style, children }: { style: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <ScrollView
    contentContainerStyle={style}
    keyboardShouldPersistTaps="handled"
    style={styles.scroll}
    tabIndex={0}
  >
    {children}
  </ScrollView>
);

/**
 * `card` and `scroll` may both shrink, and they need each other: a limit on the card's height
 * passes down to the scroll view, which gives way before the button does. With `flexGrow: 0` a
 * short body leaves the card small.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    alignItems: 'center',
    padding: SPACING.SPACE_24,
    borderRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  title: { marginVertical: SPACING.SPACE_16 },
  scroll: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 1 },
  body: { alignItems: 'center' },
  button: { marginTop: SPACING.SPACE_32 },
});
