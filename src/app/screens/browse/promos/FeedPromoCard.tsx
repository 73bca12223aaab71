/*
 * Fills a member's place in the feed with an offer for one product, whose texts, picture and
 * action come from PRODUCTS. The card ends in one of two ways, by the cross or by a finished
 * purchase, and both report through onSkip; the parent then decides what follows. The gold button
 * only dispatches the action that opens the offer, so the card stays until one of the two happens.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { RowSpace } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { useThrottledCallback } from '@/app/hooks/timing';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { BTN_SHADOW, CrossButton } from '@/app/screens/profile/contact/buttons';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { BOOST, PRODUCTS } from './products';
import type { FeedPromo } from './rotation';

interface FeedPromoCardProps {
  type: FeedPromo;
  /**
   * Disables both buttons and lays a veil over the card.
   */
  isFetching: boolean;
  /**
   * Both calls in this component pass true for canBack.
   */
  onSkip: (canBack: boolean) => void;
}

/** Offers one product in the place of a member. */
export function FeedPromoCard({ type, isFetching, onSkip }: FeedPromoCardProps) {
  const { picture, title, lines, lastWord, icon, offer, isHeld } = PRODUCTS[type];
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  // Read from the store on each change, so the offer is disabled as soon as the product is held.
  // The cross isn't affected: a member who has the product can still move on.
  const hasProduct = useSelector(({ monprofil }: ApplicationState) => isHeld(monprofil.monprofil));
  // Swallows further presses within half a second, so that a double tap doesn't skip what comes
  // after the card as well.
  const skip = useThrottledCallback(() => onSkip(true), 500);
  // A purchase ends with a new token.
  useRequestDone('renewToken', ({ data }) => data?.token && onSkip(true));

  // BOOST is handed to getDico for every product's title and lines, not just the boost's. The
  // picture is decoration and hidden from screen readers, while tabIndex lets a keyboard reach the
  // scrolling text. The veil comes last in the tree, which puts it above the buttons.
  return (
    <View style={styles.card} testID={`feed-promo-${type}`}>
      <ScrollView contentContainerStyle={styles.middle} tabIndex={0}>
        <View aria-hidden style={lastWord && styles.apart}>
          {picture}
        </View>
        <PrimaryText accessibilityRole="header" style={styles.title}>
          {getDico(title, BOOST)}
        </PrimaryText>
        <PrimaryText style={styles.text}>
          {lines.map((line) => getDico(line, BOOST)).join('\n')}
        </PrimaryText>
        {lastWord && (
          <PrimaryText style={[styles.text, styles.last]}>{`${getDico(lastWord)}.`}</PrimaryText>
        )}
      </ScrollView>
      <RowSpace style={styles.buttons}>
        <CrossButton disabled={isFetching} onPress={skip} testID="skip" />
        <Touchable
          accessibilityLabel={getDico(title, BOOST)}
          disabled={isFetching || hasProduct}
          onPress={() => dispatch(offer())}
          testID="boost"
        >
          <LinearGradient
            colors={[LIGHT_COLORS.GOLD_200, LIGHT_COLORS.GOLD_400]}
            style={styles.buy}
          >
            {icon}
          </LinearGradient>
        </Touchable>
      </RowSpace>
      {isFetching && <View style={styles.veil} />}
    </View>
  );
}

/**
 * In the card, the negative margin pulls the background up and the equal padding pushes the
 * content back down, so the two must change together. The button's radius of 32 is half its 64,
 * which makes it round.
 */
const styles = StyleSheet.create({
  // Reaches under the header's round corners.
  card: {
    flex: 1,
    marginTop: -SPACING.SPACE_32,
    paddingTop: SPACING.SPACE_32,
    backgroundColor: STYLES.GOLD_050,
  },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_32,
  },
  title: {
    fontSize: 32,
    lineHeight: 40,
    textAlign: 'center',
    textTransform: 'uppercase',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
    color: STYLES.GOLD_500,
  },
  apart: { marginBottom: 20 },
  text: { lineHeight: 24, textAlign: 'center' },
  last: { marginTop: SPACING.SPACE_8 },
  buttons: { marginHorizontal: '12%', marginBottom: SPACING.SPACE_64 },
  buy: {
    ...BTN_SHADOW,
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: STYLES.SEA_ALPHA_A200 },
});
