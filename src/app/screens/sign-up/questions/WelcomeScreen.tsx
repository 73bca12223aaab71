/*
 * Greets the member with a heart that pops in, and on the button's press zooms that heart until it
 * fills the page before going on. A single flag switches the animation, and a timer as long as the
 * zoom starts the navigation. No request is made here, and goOn is called without an answer.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { Settling } from '@/app/components/frames/Settling';
import { StepButton } from '@/app/components/frames/StepButton';
import { PrimaryText } from '@/app/components/text';
import { heightPercentageToDP, isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useLater } from '@/app/hooks/use-later';
import { makeIcon } from '@/app/icons/engine';
import { glyph } from '@/app/icons/all-outlines';
import { disc } from '@/app/icons/shapes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { play, POP_IN } from '../motion';
import { useNextStep, useNoWayBack } from '../steps';

const { GREEN_400, NEUTRAL_BLUE_050, SEA_700 } = LIGHT_COLORS;

/**
 * Used for both the animation and the timer. A shorter timer would cut the zoom off, and a longer
 * one would leave the member waiting on a filled page.
 */
const ZOOM_TIME = 500;
/**
 * Starts at scale 1, where POP_IN ends, so the heart doesn't jump once it has settled. At scale 30
 * its 148 points become 4440, more than a phone's screen.
 */
const ZOOM = { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 30 }] } };

/**
 * The two pale discs add up where they overlap, 0.12 and 0.18 giving about 0.28, so the halo
 * deepens towards the heart.
 */
const Heart = makeIcon(148, 148, [
  disc(74, 74, 74, GREEN_400, { opacity: 0.12 }),
  disc(74, 74, 54, GREEN_400, { opacity: 0.18 }),
  glyph('heart', GREEN_400, [42, 48, 64, 56]),
]);

/** Between the photos and the questions. */
export function WelcomeScreen() {
  const { getDico } = useDictionary();
  const [isLeaving, setIsLeaving] = useState(false);
  const isMan = useSelector(selectIsMan);
  const later = useLater();
  const goOn = useNextStep();
  useNoWayBack();

  // The flag swaps POP_IN for ZOOM on the next render. As play fills both ways, the heart keeps
  // its last scale if the next screen comes a little late.
  function begin() {
    setIsLeaving(true);
    later(goOn, ZOOM_TIME);
  }

  // The title's key differs for men and women, as the text is worded for each.
  return (
    <CustomStatusBar barStyle="light">
      <Settling>
        <SafeAreaView style={styles.page} testID="step-WelcomeScreen">
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <View style={styles.middle}>
              <Animated.View
                style={[styles.heart, isLeaving ? play(ZOOM, ZOOM_TIME) : play(POP_IN, 900)]}
              >
                <Heart />
              </Animated.View>
              <PrimaryText accessibilityRole="header" aria-level={1} style={styles.title}>
                {getDico(
                  isMan
                    ? 'share_little_about_yourself_to_find_the_one_you_will_marry'
                    : 'share_a_little_about_yourself_to_find_the_one_youll_marry',
                )}
              </PrimaryText>
            </View>
            <StepButton
              onPress={begin}
              style={styles.button}
              testID="welcome-complete-profile"
              title="i_complete_my_profile"
              type="primary"
            />
          </ScrollView>
        </SafeAreaView>
      </Settling>
    </CustomStatusBar>
  );
}

/**
 * The two zIndex values belong together: the one on middle lifts it over the button, which comes
 * later and would be drawn on top, and the one on the heart lifts it over the title. Without them,
 * the zoom would leave the button or the title showing. The middle also takes the spare height,
 * which keeps the button at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: SEA_700 },
  // The heart outgrows the page.
  content: { flexGrow: 1, gap: SPACING.SPACE_24, overflow: 'hidden' },
  middle: {
    flexGrow: 1,
    zIndex: 1,
    alignItems: 'center',
    gap: SPACING.SPACE_24,
    paddingTop: isNarrowScreen ? 26 : heightPercentageToDP(10) + SPACING.SPACE_64,
    paddingHorizontal: 26,
  },
  heart: { zIndex: 1 },
  title: {
    fontSize: 32,
    lineHeight: 40,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
    color: NEUTRAL_BLUE_050,
  },
  button: { marginHorizontal: 26, marginBottom: SPACING.SPACE_24 },
});
