import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconFlyStar } from '@/app/icons/attributes';
import { IconMessageFill } from '@/app/icons/chat';
import IconHeart from '@/app/icons/IconHeart';
import { IconFilter } from '@/app/icons/navigation';
import { Page } from '@/app/screens/payment/Page';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import type { OfferChoice } from '../cards/OfferList';
import { LegalLinks } from '../legal/LegalLinks';
import { YoungOfferCard } from './YoungOfferCard';

const SELLING_POINTS = [
  { Icon: IconFlyStar, name: 'x4_more_matches', description: 'be_seen_first' },
  { Icon: IconMessageFill, name: 'unlimited_conversations', description: 'unlimited_exchange' },
  { Icon: IconFilter, name: 'access_advanced_filters', description: 'find_right_profile' },
];

interface YoungOfferProps extends OfferChoice {
  onPurchase: () => void;
  disabled: boolean;
}

/** The paywall where there are only two offers. */
export function YoungOffer(props: YoungOfferProps) {
  const { getDico } = useDictionary();
  return (
    <Page testID="youngOfferScreen">
      <DefaultHeader right={null} title={getDico('description_dialog_4_search')} />
      <ScrollView bounces={false} contentContainerStyle={styles.content} overScrollMode="never">
        {SELLING_POINTS.map(({ Icon, name, description }) => (
          <Point key={name} description={getDico(description)} name={getDico(name)}>
            <Icon color={LIGHT_COLORS.WHITE} />
          </Point>
        ))}
        <ChoiceGroup question={getDico('select_offer')} style={styles.cards}>
          {props.offers.map((offer) => (
            <YoungOfferCard
              key={offer.id}
              isSelected={offer.id === props.offerSelected?.id}
              offer={offer}
              onPress={() => props.handleSelectOffer(offer)}
            />
          ))}
        </ChoiceGroup>
        <CardButton
          disabled={props.disabled}
          onPress={props.onPurchase}
          style={props.disabled && styles.resting}
          testID="btn-purchase"
          text="try_premium"
        />
        <PrimaryText style={[styles.italic, styles.note]}>{getDico('cancel_anytime')}</PrimaryText>
        <Point
          description={getDico('subscribers_receive_more_responses')}
          name={getDico('number_active_premium_monthly', { count: '9 000' })}
        >
          <IconHeart color={LIGHT_COLORS.WHITE} height={16} isFull width={16} />
        </Point>
        <PrimaryText style={styles.note}>{getDico('auto_renewal_instructions')}</PrimaryText>
        <LegalLinks privacy="privacy_policy" terms="cgu_title" />
      </ScrollView>
    </Page>
  );
}

const Point = (props: { name: string; description: string; children: ReactNode }) => (
  <View style={styles.point}>
    <View style={styles.disc}>{props.children}</View>
    <View style={styles.words}>
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={14}>
        {props.name}
      </PrimaryText>
      <PrimaryText size={12} style={styles.italic}>
        {props.description}
      </PrimaryText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: SPACING.SPACE_8, padding: SPACING.SPACE_16, paddingBottom: 34 },
  point: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_12,
    borderRadius: 16,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  words: { flex: 1, gap: 2 },
  italic: { fontFamily: STYLES.FONT_WORKSANS_I },
  cards: { flexDirection: 'row', gap: SPACING.SPACE_8, marginVertical: SPACING.SPACE_16 },
  resting: { borderColor: LIGHT_COLORS.SEA_100, backgroundColor: LIGHT_COLORS.SEA_100 },
  note: { marginVertical: SPACING.SPACE_4, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
