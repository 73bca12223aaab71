/*
 * Holds the parts from which the cards of the extras are put together. ProductCard is the frame
 * with the icon, and its content is either an Offer, with texts and a button to buy, or Held, with
 * the number in hand. Offer translates its own texts and dispatches the action that buy creates,
 * so a caller passes only keys and an action creator.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import { SPACING, STYLES } from '@/app/theme';

import type { Extra } from './extras';

interface ProductCardProps {
  /**
   * Ends up in the testID, as in "card-incognito"; renaming an Extra therefore changes what tests
   * look for.
   */
  name: Extra;
  icon: ReactNode;
  children: ReactNode;
}

export const ProductCard = ({ name, icon, children }: ProductCardProps) => (
  <View style={styles.card} testID={`card-${name}`}>
    {icon}
    {children}
  </View>
);

interface OfferProps {
  /** Dictionary keys. */
  title: string;
  /**
   * Goes through getDico like the title, unlike the unit of Held.
   */
  text: string;
  /** Opens the product's own offer. */
  buy: () => UnknownAction;
}

export function Offer({ title, text, buy }: OfferProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  // Takes the purchase as a function, so the action is created and dispatched only when the rule
  // runs it, not when the button is drawn.
  const withPhoto = usePhotoRule();
  return (
    <>
      <View style={styles.texts}>
        <PrimaryText style={styles.title}>{getDico(title)}</PrimaryText>
        <PrimaryText style={styles.small}>{getDico(text)}</PrimaryText>
      </View>
      <CardButton
        onPress={() => withPhoto(() => dispatch(buy()))}
        text="description_edit_67_my_profile"
      />
    </>
  );
}

/** "You have 3 super invitations." */
export function Held({ count, unit }: { count: number; unit: string }) {
  // Translates just the opening line. The unit is shown as it comes, so the caller has to
  // translate it and match it to the count.
  const { getDico } = useDictionary();
  return (
    <View style={styles.texts}>
      <PrimaryText style={styles.small}>{getDico('description_edit_70_my_profile')}</PrimaryText>
      <PrimaryText style={styles.title}>
        <PrimaryText style={styles.count}>{count}</PrimaryText> {unit}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    marginHorizontal: SPACING.SPACE_16,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.SAPPHIRE_200,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
  texts: { gap: SPACING.SPACE_4 },
  title: { fontSize: 18, textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_SB },
  small: { fontSize: 14, textAlign: 'center', color: STYLES.NEUTRAL_BLUE_700 },
  count: { fontSize: 32, color: STYLES.GREEN_500, fontFamily: STYLES.FONT_WORKSANS_B },
});
