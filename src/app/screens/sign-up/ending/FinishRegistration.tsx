/*
 * Plays a welcome without any input, driven by delays that have to fit each other. The greeting
 * moves first, from 500 to 1200 ms; then the dark panel and its marks shrink together from 1550 to
 * 2250 ms. The timeout mounts the lower half just before that ends, and PassingTexts starts its
 * own clock on mounting. When its last text has been read it calls leave, which starts the exit
 * and navigates to CongratulationPromo.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useTimeout } from '@/app/hooks/use-timeout';
import { IconAppMyProfile, Logo } from '@/app/icons/brand';
import type { ScreenProps } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { FADE_IN, play, riseBy } from '../motion';
import { useNoWayBack } from '../steps';
import { PassingTexts } from './PassingTexts';

/**
 * Dictionary keys in the order of showing. PassingTexts uses the translated texts as React keys,
 * so no two may read the same in one language.
 */
const TEXTS = [
  'description_additional_51_profile_details',
  'description_additional_52_profile_details',
  'description_additional_53_profile_details',
];
/**
 * The 100 ms fade of the texts then ends at 2250, together with the panel's shrinking: 1550 + 700.
 * A change to either delay needs the other adjusted.
 */
const TEXTS_BEGIN = 2150;

const SHRINK = { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 0.8 }] } };
/**
 * The panel gives up its lower half to the texts. It is 150% wide and the page clips what sticks
 * out, so the big corner radii show as one broad curve.
 */
const DRAW_BACK = {
  from: { height: '100%', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  to: { height: '50%', borderBottomLeftRadius: 1000, borderBottomRightRadius: 1000 },
} as const;

/**
 * The distance is the screen's height, so the page ends wholly above the screen: with 800 it moves
 * to -800.
 */
const drawAway = (distance: number) => ({
  from: { opacity: 1, transform: [{ translateY: 0 }] },
  to: { opacity: 0, transform: [{ translateY: -distance }] },
});

/** A few seconds of welcome; it asks nothing and sends nothing. */
export function FinishRegistration({ navigation }: ScreenProps<'FinishRegistration'>) {
  const { getDico } = useDictionary();
  // The marks take the screen's own width because their parent, the panel, is wider than the
  // screen.
  const { width, height } = useScreenSize();
  const [hasTexts, setHasTexts] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  useNoWayBack();

  // Unless the member swipes, leave follows three reading times of 2000 ms later, at about 8150
  // ms.
  useTimeout(() => setHasTexts(true), TEXTS_BEGIN);

  /** The next screen fades in over this one, which draws away upwards. */
  function leave() {
    // Stays true for good, as the page isn't shown again after its exit. Before that the style
    // entry is false, which React Native ignores.
    setIsLeaving(true);
    navigation.navigate('CongratulationPromo');
  }

  return (
    <CustomStatusBar barStyle="light">
      <Animated.View
        style={[styles.page, isLeaving && play(drawAway(height), 1000)]}
        testID="step-FinishRegistration"
      >
        <Animated.View style={[styles.panel, play(DRAW_BACK, 700, 1550)]}>
          <Animated.View style={[styles.marks, { width }, play(SHRINK, 700, 1550)]}>
            <IconAppMyProfile color={LIGHT_COLORS.WHITE} height={width / 7} width={width / 7} />
            <Logo color={LIGHT_COLORS.WHITE} height={60} width={width / 2} />
            <Animated.View style={play(riseBy(height / 2), 700, 500)}>
              <PrimaryText accessibilityRole="header" aria-level={1} style={styles.welcome}>
                {getDico('description_additional_49_profile_details')}
              </PrimaryText>
            </Animated.View>
          </Animated.View>
        </Animated.View>
        {hasTexts && (
          <Animated.View style={[styles.below, play(FADE_IN, 100)]}>
            <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} lineHeight={22} textAlign="center">
              {getDico('description_additional_50_profile_details')}
            </PrimaryText>
            <PassingTexts
              onEnd={leave}
              texts={TEXTS.map((key) => getDico(key))}
              width={width - 64}
            />
            <LoadingMaterialIndicator color={STYLES.GREEN_500} />
          </Animated.View>
        )}
      </Animated.View>
    </CustomStatusBar>
  );
}

/**
 * Without "as const" the values would widen to string, which the style types don't accept once
 * spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: STYLES.WHITE },
  panel: {
    ...centred,
    width: '150%',
    overflow: 'hidden',
    backgroundColor: LIGHT_COLORS.NEUTRAL_BLUE_900,
  },
  marks: { alignItems: 'center', gap: SPACING.SPACE_8 },
  welcome: {
    marginHorizontal: SPACING.SPACE_48,
    fontSize: 24,
    lineHeight: 29,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_R,
    color: LIGHT_COLORS.WHITE,
  },
  below: { ...centred, flex: 1, gap: SPACING.SPACE_24 },
});
