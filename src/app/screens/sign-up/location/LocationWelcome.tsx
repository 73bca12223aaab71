/*
 * Presents the reason for locating, with one button to go ahead and one to decline. It decides
 * nothing itself: both presses go to handlers from the props, and its only state is whether
 * locating is under way. The layout has two forms, chosen by isNarrowScreen, and scrolls when the
 * texts don't fit.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Back } from '@/app/components/Back';
import { StepButton } from '@/app/components/frames/StepButton';
import { PrimaryText } from '@/app/components/text';
import { heightPercentageToDP, isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { makeIcon } from '@/app/icons/engine';
import { glyph } from '@/app/icons/all-outlines';
import { disc } from '@/app/icons/shapes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

interface LocationWelcomeProps {
  /** Settles when the position is known, or can't be had. */
  handleGetLocation: () => Promise<void>;
  /**
   * Called when the member declines on this screen, before any request to the system.
   */
  handleNoPermission: () => void;
  onBack?: () => void;
}

const { GREEN_100, GREEN_400, NEUTRAL_BLUE_050, NEUTRAL_BLUE_900, WHITE } = LIGHT_COLORS;

/**
 * All shapes share the centre (88, 88): the glyph's box starts at 58 and 52 and measures 60 by 72,
 * so its middle is 58 + 30 and 52 + 36. The discs are translucent, so the inner one looks stronger
 * where it lies on the outer.
 */
const Pin = makeIcon(176, 176, [
  disc(88, 88, 88, GREEN_400, { opacity: 0.12 }),
  disc(88, 88, 62, GREEN_400, { opacity: 0.18 }),
  glyph('pinHole', GREEN_400, [58, 52, 60, 72]),
]);

/** A small phone needs the room for the texts. */
const BELOW = isNarrowScreen ? 8 : 36;
/**
 * Worked out once, when the module loads. Narrow screens don't use it and start right below the
 * top inset.
 */
const ABOVE = heightPercentageToDP(10);

/** Says what the device's position is wanted for, before the system asks for it. */
export function LocationWelcome({
  handleGetLocation,
  handleNoPermission,
  onBack,
}: LocationWelcomeProps) {
  const { getDico } = useDictionary();
  const { top, bottom } = useSafeAreaInsets();
  const [isLocating, setIsLocating] = useState(false);

  // Shows the button as loading for as long as the handler runs. The handler's promise has to
  // resolve, because the line that ends the loading state comes after the await. That reset
  // matters when the member stays here, as after a refusal.
  async function locate() {
    setIsLocating(true);
    await handleGetLocation();
    setIsLocating(false);
  }

  // The bottom inset is added to BELOW: an inset of 34 gives 70 on a wider screen and 42 on a
  // narrow one. The back button lies outside the flow, so it needs the top inset itself.
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[
        styles.content,
        { paddingTop: isNarrowScreen ? top : ABOVE, paddingBottom: bottom + BELOW },
      ]}
      style={styles.page}
    >
      {onBack && <Back color={WHITE} onPress={onBack} style={[styles.back, { top }]} />}
      <View style={styles.middle}>
        <Pin />
        <PrimaryText accessibilityRole="header" style={styles.title}>
          {getDico('need_your_location')}
        </PrimaryText>
        <PrimaryText style={styles.reason}>
          {getDico(
            'we_use_your_location_to_offer_you_profiles_of_potential_partners_in_your_region',
          )}
        </PrimaryText>
      </View>
      <StepButton loading={isLocating} onPress={locate} title="i_continue" type="primary" />
      <StepButton
        onPress={handleNoPermission}
        testID="do-not-activate-button"
        textColor={WHITE}
        title="do_not_activate"
        type="secondary"
      />
    </ScrollView>
  );
}

/**
 * flexGrow on the content fills a tall screen yet lets longer content scroll. The same on the
 * middle part takes up the spare height and keeps the buttons at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: NEUTRAL_BLUE_900 },
  content: { flexGrow: 1, gap: SPACING.SPACE_4 },
  back: {
    position: 'absolute',
    left: 24,
    zIndex: 1,
    width: 48,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: isNarrowScreen ? 'center' : 'flex-start',
    paddingHorizontal: SPACING.SPACE_24,
    paddingBottom: isNarrowScreen ? 0 : SPACING.SPACE_24,
  },
  title: {
    marginTop: 20,
    fontSize: 32,
    lineHeight: 38,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
    color: NEUTRAL_BLUE_050,
  },
  reason: {
    marginTop: 25,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_M,
    color: GREEN_100,
  },
});
