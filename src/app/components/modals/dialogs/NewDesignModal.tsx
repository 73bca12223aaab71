/*
 * Builds a dialog from the inside out: the body with bar, head and children, then a keyboard shell
 * if asked for, then the surface, and last the modal around it. The surface is a scrolling screen
 * with `fullScreen` and a plain card without. The props are also spread into the bar and the head,
 * so a prop added here reaches those as well.
 */
import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SPACING, STYLES } from '@/app/theme';

import { CenterModal, type CenterModalProps } from '../shells/CenterModal';
import { KeyboardAvoidingFullScreen } from '../shells/keyboard';
import { DialogHead, DialogHeader, type DialogHeadProps } from './DialogHead';

interface NewDesignModalProps
  extends
    DialogHeadProps,
    Pick<CenterModalProps, 'backdropColor' | 'isCustomKeyboard' | 'visible'> {
  children?: ReactNode;
  /** The whole dialog moves for the keyboard. */
  useAvoidingView?: boolean;
  /**
   * Used only with `useAvoidingView`. A negative offset lifts the dialog by less than the keyboard
   * covers: with the default of -75, an overlap of 200 moves it by 125.
   */
  verticalKeyboardOffset?: number;
  /** The body rises with the keyboard. */
  useAvoidingViewChildrent?: boolean;
  /**
   * Read only with `fullScreen`, as the card has no scroll view; left out, the screen stands still
   * unless the head icon is fixed.
   */
  scrollEnabled?: boolean;
  scrollStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Takes away the whole bar above the head, not just a button.
   */
  hideCloseBtn?: boolean;
  styleWrapChildren?: StyleProp<ViewStyle>;
}

/** A dialog with a head of its own, centred or over the whole screen. */
export function NewDesignModal(props: NewDesignModalProps) {
  const { visible, onDismiss, backdropColor, fullScreen, isCustomKeyboard, children } = props;
  const { useAvoidingView, verticalKeyboardOffset = -75, headIcon, hideCloseBtn } = props;
  const { top, bottom } = useSafeAreaInsets();
  // All four are needed. With the bar shown, for instance, the icon stays in the head and scrolls
  // along.
  const isHeadFixed = Boolean(props.isFixedTopHeader && fullScreen && hideCloseBtn && headIcon);

  // A fixed icon is withheld from the head, or it would appear twice. The override has to follow
  // the spread, which would otherwise bring the icon back.
  const body = (
    <View style={[styles.body, props.containerStyle]}>
      {!hideCloseBtn && <DialogHeader {...props} />}
      <DialogHead {...props} headIcon={isHeadFixed ? undefined : headIcon} />
      <View style={fullScreen && [styles.children, props.styleWrapChildren]}>{children}</View>
    </View>
  );
  // `useAvoidingView` wins when both are set, so the body isn't wrapped by two keyboard shells at
  // once.
  const rising =
    fullScreen && props.useAvoidingViewChildrent && !useAvoidingView ? (
      <KeyboardAvoidingFullScreen activeRelativeStyle>{() => body}</KeyboardAvoidingFullScreen>
    ) : (
      body
    );
  // The insets are added here because the screen reaches the edges: a top inset of 47 gives a
  // padding of 55. A fixed icon stands outside the scroll view, and turns scrolling on whatever
  // `scrollEnabled` says.
  const surface = fullScreen ? (
    <View style={[styles.screen, { paddingTop: top + 8, paddingBottom: bottom }, props.innerStyle]}>
      {isHeadFixed && headIcon}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEnabled={isHeadFixed || Boolean(props.scrollEnabled)}
        showsVerticalScrollIndicator={false}
        style={props.scrollStyle}
        tabIndex={0}
      >
        {rising}
      </ScrollView>
    </View>
  ) : (
    <View style={[styles.card, props.innerStyle]}>{rising}</View>
  );
  return (
    <CenterModal
      backdropColor={backdropColor}
      childStyle={fullScreen && styles.filling}
      fullScreen={fullScreen}
      isCustomKeyboard={isCustomKeyboard}
      listInModal={fullScreen}
      onDismiss={onDismiss}
      visible={visible}
    >
      {useAvoidingView ? (
        <KeyboardAvoidingView
          behavior="position"
          keyboardVerticalOffset={verticalKeyboardOffset}
          contentContainerStyle={fullScreen && styles.filling}
          style={fullScreen && styles.filling}
        >
          {surface}
        </KeyboardAvoidingView>
      ) : (
        surface
      )}
    </CenterModal>
  );
}

/**
 * `filling` has to be on each wrapper of a full screen, the keyboard view's inner container
 * included: `screen` can only stretch as far as its parents do.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  card: { alignItems: 'center', borderRadius: 15, backgroundColor: STYLES.WHITE },
  screen: { flex: 1, backgroundColor: STYLES.WHITE },
  body: { alignSelf: 'stretch' },
  children: { paddingHorizontal: SPACING.SPACE_16 },
});
