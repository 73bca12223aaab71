/*
 * Shows a card with a saving, a carousel of benefits and two buttons, one to the paywall and one
 * to the promo code screen. The slides are built once, when the module loads, and hold dictionary
 * keys that are translated only as each slide is drawn. The prop chooses between the two sets of
 * slides, while the paywall is chosen from the store. Both buttons hand their navigation to
 * unlessPaused as a function, so nothing opens unless that calls it.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsWoman, type ApplicationState } from '@dmrdev/valtry';
import { BtnDefault } from '@/app/components/button-shells';
import { AutoPlayCarousel } from '@/app/components/lists/AutoPlayCarousel';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { BtnText, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import {
  IconIncognitoPayment,
  IconLoveChat,
  IconLoveMobile,
  IconLovePlus,
  IconPeopleInLove,
  IconSearchLove,
} from '@/app/icons/illustrations/benefits';
import { IconRightEditMyProfile } from '@/app/icons/navigation';
import { NavigationService } from '@/app/navigation/navigation-service';
import { getOffersScreen } from '@/app/navigation/shortcuts';
import { useUnlessPaused } from '@/app/screens/offers/use-paywall';
import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { Section } from './Section';

/**
 * Space on each side of the card. It sets the card's margin and also enters the carousel's width,
 * so both follow when it changes.
 */
const CARD_INSET = 34;

/**
 * The text is a dictionary key; renderItem translates it.
 */
const slide = (icon: ReactNode, text: string) => ({ icon, text });

/**
 * Both lists use this text, each with its own icon.
 */
const UNLIMITED = 'send_invitations_chat_unlimited';
/**
 * This slide and the next two are in both lists, so a change here shows for everyone.
 */
const search = slide(
  <IconSearchLove size={40} />,
  'target_precisely_profiles_with_advanced_search',
);
const sharing = slide(<IconLoveChat size={40} />, 'share_photos_instantly_make_new_connections');
const priority = slide(
  <IconLoveMobile size={40} />,
  'enjoy_priority_access_new_profiles_exclusive_filters',
);

/**
 * The order here is the order of the slides.
 */
const FOR_WOMEN = [
  search,
  slide(<IconIncognitoPayment size={40} />, 'explore_discreetly_with_incognito_mode'),
  priority,
  sharing,
  slide(<IconPeopleInLove size={40} />, UNLIMITED),
];
const FOR_OTHERS = [
  search,
  slide(<IconPeopleInLove isMale size={40} />, UNLIMITED),
  slide(<IconLovePlus size={40} />, 'use_second_chance_see_profile_again'),
  sharing,
  priority,
];

/**
 * Goes into the sentence as its value and is then the mark at which the sentence is split, so that
 * it can have its own colour.
 */
const SAVING = '50%';

/**
 * Must return a route name, as it goes straight to navigate. Being a plain selector, it gives the
 * same string until the state calls for another screen, so the card isn't drawn again for
 * unrelated changes.
 */
const selectPaywall = (state: ApplicationState) =>
  selectIsWoman(state) ? 'ChoosePlanSubscription' : getOffersScreen(state);

/** Praises the pass to a member who hasn't got it. */
export function ProfileSubscription({ isFreeAccountForWomen }: { isFreeAccountForWomen: boolean }) {
  const { getDico } = useDictionary();
  const unlessPaused = useUnlessPaused();
  const paywall = useSelector(selectPaywall);
  // The carousel plays only while this screen is in front.
  const isFocused = useIsFocused();
  // What is left inside the card: the screen without the card's margin and padding on both sides.
  // If SPACE_16 is 16, a screen of 360 leaves 360 - 2 * 50 = 260, which is under 280, so the
  // carousel takes the greater height of 136 for texts that wrap more.
  const width = useScreenSize().width - 2 * (CARD_INSET + SPACING.SPACE_16);
  // "Save 50% today" would give "Save " and " today". The translation has to hold the value once:
  // text after a second one would be dropped.
  const [before, after] = getDico('economize', { value: SAVING }).split(SAVING);

  return (
    <Section style={styles.section} title="description_edit_18_my_profile">
      <View style={styles.card} testID="subscription-card">
        <PrimaryText style={styles.headline}>
          {before}
          <PrimaryText style={[styles.headline, styles.saving]}>{SAVING}</PrimaryText>
          {after}
        </PrimaryText>
        <AutoPlayCarousel
          activeDotStyle={styles.activeDot}
          autoPlay={isFocused}
          data={isFreeAccountForWomen ? FOR_WOMEN : FOR_OTHERS}
          dot
          dotContainerStyle={styles.dots}
          dotStyle={styles.dot}
          height={width < 280 ? 136 : 116}
          renderItem={({ item: { icon, text } }) => (
            <View style={styles.slide}>
              {icon}
              <PrimaryText
                fontFamily={STYLES.FONT_WORKSANS_M}
                lineHeight={20}
                size={14}
                textAlign="center"
              >
                {getDico(text)}
              </PrimaryText>
            </View>
          )}
          width={width}
        />
        <CardButton
          onPress={() => unlessPaused(() => NavigationService.navigate(paywall))}
          testID="btn-subscribe"
          text="description_edit_66_my_profile"
        />
        <BtnDefault
          onPress={() => unlessPaused(() => NavigationService.navigate('EnterCode'))}
          style={styles.promo}
          testID="btn-promo-code"
        >
          <BtnText style={styles.promoText}>{getDico('i_have_promo_code')}</BtnText>
          <IconRightEditMyProfile isRightIconPromo />
        </BtnDefault>
      </View>
    </Section>
  );
}

/**
 * The card's marginHorizontal and padding are the same two values that the carousel's width
 * subtracts; change them together, or the slides no longer fit the card.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 22 },
  card: {
    gap: SPACING.SPACE_12,
    marginHorizontal: CARD_INSET,
    padding: SPACING.SPACE_16,
    borderRadius: 16,
    backgroundColor: STYLES.GREEN_050,
  },
  headline: { fontSize: 20, textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_SB },
  saving: { color: STYLES.CIDER_500 },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.SPACE_16 },
  dots: { paddingVertical: SPACING.SPACE_8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: STYLES.WHITE },
  activeDot: { backgroundColor: STYLES.GREEN_400 },
  promo: {
    gap: SPACING.SPACE_4,
    paddingHorizontal: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_900,
    backgroundColor: STYLES.TRANSPARENT,
  },
  promoText: { flexShrink: 1, textAlign: 'center' },
});
