/*
 * Draws a centred card that asks a question and offers a submit button, with an optional cancel
 * link and close button. It holds no state: cancel and close both call `onDismiss`, submit calls
 * `onSubmit`, and the card goes away when the owner changes `visible`. The texts fall back to the
 * dictionary, and the style props are laid over the card's own styles, so a caller's value wins.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Back } from '../../Back';
import { BtnGreen, BtnRed } from '../../button-shells';
import { IconInBox } from '../../containers';
import { Link } from '../../Link';
import { BtnTextWhite, PrimaryText } from '../../text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { CenterModal } from '../shells/CenterModal';

interface ConfirmModalProps {
  visible: boolean;
  onDismiss: () => void;
  /** The dialog stays open: its owner closes it. */
  onSubmit: () => void;
  textHeader?: string;
  /**
   * Wrapped in a box of its own, which takes `childStyle`; without children neither the box nor
   * that style is used.
   */
  children?: ReactNode;
  /**
   * Shown as it is, so the caller translates it first; left out, the button reads the dictionary's
   * `ok`.
   */
  submitBtnText?: string;
  /** The empty text hides the link. */
  cancelBtnText?: string;
  /**
   * Wins over `cancelBtnText`: with both given there is no link.
   */
  hideCancelBtn?: boolean;
  /** Something is destroyed. */
  redConfirm?: boolean;
  /** One button above the other. */
  verticalBtn?: boolean;
  headIcon?: ReactNode;
  /**
   * The ground of the box around `headIcon`; it has no effect without an icon.
   */
  headIconBoxColor?: string;
  /** Null hides the close button. */
  closeIcon?: boolean | string | null;
  /**
   * The button is drawn when `closeIcon` is left out, and is missing when that is null or a
   * string. Size and colour matter only in the first case.
   */
  closeIconSize?: number;
  closeIconColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Reaches the whole card, close button included, while `contentStyle` reaches only the column
   * under that button.
   */
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  childStyle?: StyleProp<ViewStyle>;
  submitBtnStyle?: StyleProp<ViewStyle>;
  submitBtnTextStyle?: StyleProp<TextStyle>;
  cancelBtnStyle?: StyleProp<ViewStyle>;
  cancelBtnTextStyle?: StyleProp<TextStyle>;
}

/** Asks before something is done. */
export function ConfirmModal({
  visible,
  onDismiss,
  onSubmit,
  textHeader,
  children,
  submitBtnText,
  cancelBtnText,
  hideCancelBtn,
  redConfirm,
  verticalBtn,
  headIcon,
  headIconBoxColor = STYLES.GOLD_050,
  closeIcon,
  closeIconSize = 17,
  closeIconColor = STYLES.NEUTRAL_BLUE_400,
  titleStyle,
  containerStyle,
  contentStyle,
  childStyle,
  submitBtnStyle,
  submitBtnTextStyle,
  cancelBtnStyle,
  cancelBtnTextStyle,
}: ConfirmModalProps) {
  const { getDico } = useDictionary();
  // Only a missing text falls back to the dictionary. An empty one is kept by `??` and then fails
  // the `Boolean` test below, which is how a caller drops the link.
  const cancelText = cancelBtnText ?? getDico('cancel');
  // Both shells take the same props, so the choice changes nothing but the look. The name needs
  // its capital for JSX to treat it as a component.
  const Submit = redConfirm ? BtnRed : BtnGreen;
  return (
    <CenterModal onDismiss={onDismiss} visible={visible}>
      <View style={[styles.card, containerStyle]}>
        {closeIcon !== null && typeof closeIcon !== 'string' && (
          <Back
            color={closeIconColor}
            iconName="close"
            onPress={onDismiss}
            size={closeIconSize}
            style={styles.close}
          />
        )}
        <View style={[styles.content, contentStyle]}>
          {headIcon && <IconInBox color={headIconBoxColor}>{headIcon}</IconInBox>}
          {textHeader && (
            <PrimaryText
              accessibilityRole="header"
              fontFamily={STYLES.FONT_WORKSANS_SB}
              size={18}
              style={titleStyle}
              textAlign="center"
            >
              {textHeader}
            </PrimaryText>
          )}
          {children && <View style={[styles.body, childStyle]}>{children}</View>}
          <View style={[styles.buttons, verticalBtn && styles.stacked]}>
            {!hideCancelBtn && Boolean(cancelText) && (
              <Link
                testID="cancel"
                accessibilityRole="button"
                onPress={onDismiss}
                style={[styles.cancel, verticalBtn && styles.stackedCancel, cancelBtnStyle]}
                text={cancelText}
                textStyle={[styles.cancelText, cancelBtnTextStyle]}
              />
            )}
            <Submit testID="submit" onPress={onSubmit} style={submitBtnStyle}>
              <BtnTextWhite style={submitBtnTextStyle}>
                {submitBtnText ?? getDico('ok')}
              </BtnTextWhite>
            </Submit>
          </View>
        </View>
      </View>
    </CenterModal>
  );
}

/**
 * In a row, cancel comes first and its `flex: 1` takes the width that submit leaves. `stacked`
 * reverses the column, so submit, the later child, ends up on top with cancel under it.
 * `stackedCancel` has to undo the flex there, since in a column it would act on the height.
 */
const styles = StyleSheet.create({
  card: {
    padding: SPACING.SPACE_24,
    borderRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  close: { alignSelf: 'flex-end' },
  content: { alignItems: 'center', gap: SPACING.SPACE_16 },
  body: { maxWidth: '100%' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    marginTop: SPACING.SPACE_16,
  },
  stacked: { flexDirection: 'column-reverse', alignItems: 'stretch', gap: SPACING.SPACE_16 },
  cancel: { flex: 1, paddingVertical: SPACING.SPACE_12 },
  stackedCancel: { flex: 0 },
  cancelText: { textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_SB },
});
