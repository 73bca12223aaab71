/*
 * Draws the foot of a StepForm page: a main button if there is a nextAction, and a text link under
 * it if there is a skipAction. The flags come from the caller, and this component just translates
 * them into looks, accessibility state and whether a press does anything. The two controls have
 * separate loading flags, so a spinner in one leaves the other's text in place.
 */
import { StyleSheet, View } from 'react-native';

import { isIos } from '@/app/helpers/screen';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { BtnGreen } from '../button-shells';
import { BtnTextWhite, StyledText } from '../text';
import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import type { StepFormProps } from './StepForm';

/** "Continue", and under it a way past the step. */
export function StepFormButtons({
  getDico,
  nextAction,
  actionBtnText,
  actionBtnIcon,
  loading,
  disable,
  skipAction,
  textSkip,
  loadingSkip,
}: StepFormProps) {
  // Either flag takes the press handler away from the main button, which stops a second tap from
  // sending the step twice once loading is set. The two differ in looks: disable greys the button
  // and removes the press fade, while loading keeps the colours and swaps the text for a spinner.
  // The skip link doesn't depend on this value, so a step whose main button is disabled can still
  // be passed.
  const isBlocked = loading || disable;
  // The labels are given explicitly because a spinner replaces the visible text, and a screen
  // reader would then have nothing to read.
  return (
    <View style={styles.block}>
      {nextAction && (
        <BtnGreen
          accessibilityLabel={actionBtnText || getDico('continue')}
          aria-busy={loading}
          aria-disabled={isBlocked}
          activeOpacity={disable ? 1 : 0.6}
          onPress={isBlocked ? undefined : nextAction}
          style={[styles.next, disable && styles.disabled]}
          testID="continue-button"
        >
          {loading ? (
            <LoadingMaterialIndicator size={22} />
          ) : (
            <>
              {actionBtnIcon}
              <BtnTextWhite
                color={disable ? STYLES.NEUTRAL_GREEN_800 : undefined}
                style={[styles.nextText, actionBtnIcon ? styles.besideIcon : null]}
              >
                {actionBtnText || getDico('continue')}
              </BtnTextWhite>
            </>
          )}
        </BtnGreen>
      )}
      {skipAction && (
        <View style={styles.skip}>
          <Touchable
            accessibilityLabel={textSkip ?? getDico('skip_this_step')}
            hitSlop={14}
            onPress={skipAction}
            testID="skip-step"
          >
            {loadingSkip ? (
              <LoadingMaterialIndicator size={22} color={STYLES.GREEN_400} />
            ) : (
              <StyledText style={styles.skipText}>
                {textSkip ?? getDico('skip_this_step')}
              </StyledText>
            )}
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The skip row has a fixed height of 48, so swapping its text for the spinner of 22 doesn't shift
 * the layout.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', marginVertical: SPACING.SPACE_16, marginHorizontal: 36 },
  next: { width: '100%' },
  disabled: { backgroundColor: STYLES.GREEN_100, borderColor: STYLES.GREEN_100 },
  nextText: {
    fontSize: 16,
    lineHeight: 24,
    fontWeight: isIos ? '600' : '500',
    textTransform: 'capitalize',
    fontFamily: STYLES.FONT_MONTSERRAT_SB,
  },
  besideIcon: { marginLeft: 12 },
  skip: {
    width: '100%',
    height: 48,
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  skipText: {
    fontSize: 14,
    fontWeight: '500',
    textDecorationLine: 'underline',
    color: STYLES.NEUTRAL_BLUE_900,
    fontFamily: STYLES.FONT_MONTSERRAT_M,
  },
});
