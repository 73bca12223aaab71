/*
 * Celebrates the end of sign-up on a fixed timetable: a check mark beats for MARK_TIME, the
 * heading fades in after it, and then hasButtons turns true and two buttons bounce into view.
 * Mounting also dispatches forgetAnswers. The first button waits BEFORE_ENTRY and then calls
 * restoreSession, with isEntering as its loading state; the second leads to EnterCode. The timeout
 * and the animations draw on the same constants, which keeps them in step.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';

import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { StepButton } from '@/app/components/frames/StepButton';
import { Glyph } from '@/app/components/Glyph';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useLater } from '@/app/hooks/use-later';
import { useTimeout } from '@/app/hooks/use-timeout';
import type { ScreenProps } from '@/app/navigation/routes';
import { restoreSession } from '@/app/service/restore-session';
import { SPACING, STYLES } from '@/app/theme';

import { FADE_IN, play } from '../motion';
import { forgetAnswers, useNoWayBack } from '../steps';

const MARK_TIME = 4000;
const FADE_TIME = 800;
const BEFORE_ENTRY = 500;

/**
 * Carries full opacity in every keyframe it makes, so the mark is wholly visible from 15% of
 * MARK_TIME, 600 ms in.
 */
const sized = (scale: number) => ({ opacity: 1, transform: [{ scale }] });
/** Pops up, and beats for joy. */
const CELEBRATE = {
  from: { opacity: 0, transform: [{ scale: 0.3 }] },
  '15%': sized(1.2),
  '22%': sized(1),
  '45%': sized(1),
  '53%': sized(1.2),
  '60%': sized(1),
  '82%': sized(1),
  '90%': sized(1.2),
  to: sized(1),
};

const raised = (translateY: number) => ({ transform: [{ translateY }] });
/**
 * A positive translateY lies below the resting place. The buttons reach 0 at 36%, 288 ms into the
 * 800 they get, then dip by 3 and by 1 before they rest.
 */
const BOUNCE_UP = {
  from: raised(SPACING.SPACE_12),
  '36%': raised(0),
  '55%': raised(3),
  '73%': raised(0),
  '87%': raised(1),
  to: raised(0),
};

/** The last screen. Only now does the store learn of the session, which brings the tabs. */
export function CongratulationPromo({ navigation }: ScreenProps<'CongratulationPromo'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const later = useLater();
  const [hasButtons, setHasButtons] = useState(false);
  const [isEntering, setIsEntering] = useState(false);
  useNoWayBack();
  // React takes what an effect returns for its cleanup, so void drops the result of dispatch.
  useEffect(() => void dispatch(forgetAnswers()), [dispatch]);
  // Fires at 4000 + 800 = 4800 ms, when the heading has faded in. Until then the buttons keep
  // their place in the layout but are transparent, disabled and hidden from screen readers, so
  // nothing shifts when they appear.
  useTimeout(() => setHasButtons(true), MARK_TIME + FADE_TIME);

  function enter() {
    // Set before the wait, so the button shows its loading state during those 500 ms as well. The
    // finally clears it whether restoreSession succeeds or fails, which leaves the button usable
    // if this screen is still there.
    setIsEntering(true);
    later(() => void restoreSession(dispatch).finally(() => setIsEntering(false)), BEFORE_ENTRY);
  }

  return (
    <CustomStatusBar>
      <SafeAreaView style={styles.page} testID="step-CongratulationPromo">
        <View style={styles.middle}>
          <Animated.View style={play(CELEBRATE, MARK_TIME)}>
            <Glyph color={STYLES.GREEN_500} name="checkcircle" size={64} />
          </Animated.View>
          <Animated.View style={play(FADE_IN, FADE_TIME, MARK_TIME)}>
            <PrimaryText
              accessibilityRole="header"
              aria-level={1}
              fontFamily={STYLES.FONT_WORKSANS_SB}
              lineHeight={26}
              size={20}
              textAlign="center"
            >
              {getDico('description_additional_54_profile_details')}
            </PrimaryText>
          </Animated.View>
        </View>
        <Animated.View
          aria-hidden={!hasButtons}
          style={[styles.buttons, hasButtons ? play(BOUNCE_UP, 800) : styles.unseen]}
        >
          <StepButton
            disabled={!hasButtons}
            loading={isEntering}
            onPress={enter}
            title="description_additional_56_profile_details"
            type="primary"
          />
          <StepButton
            disabled={!hasButtons}
            onPress={() => navigation.navigate('EnterCode')}
            testID="promo-code-button"
            title="i_have_promo_code"
            type="secondary"
          />
        </Animated.View>
      </SafeAreaView>
    </CustomStatusBar>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_32,
  },
  buttons: { gap: SPACING.SPACE_8, marginBottom: SPACING.SPACE_16 },
  unseen: { opacity: 0 },
});
