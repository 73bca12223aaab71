/*
 * Builds a carousel of the paid extras that concern this member. listExtras decides which cards
 * appear and in what order, CARDS turns each name into its component, and each component gets the
 * same profile. The cards for super invitations and for going back read their count from it and
 * show either that count or an offer, while the boost card relies on its own hook.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';

import {
  selectIsWoman,
  showBuyBackModal,
  showBuyIncognitoModeModal,
  showBuySuperInvitationModal,
  toNumber,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';
import { AutoPlayCarousel } from '@/app/components/lists/AutoPlayCarousel';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBackStar, IconIncognitoStar, IconStarSuperInvitation } from '@/app/icons/premium';
import { useScreenSize } from '@/platform/screen';

import { Section } from '../Section';
import { Held, Offer, ProductCard } from './cards';
import { listExtras, type Extra } from './extras';
import { ProfileBoost } from './ProfileBoost';

/**
 * What the carousel passes to each card; a card that has no use for the profile may leave it out.
 */
interface CardProps {
  profile: Utilisateur;
}

/**
 * Needs no state for an extra in hand, since listExtras drops this card once the member can edit
 * incognito.
 */
const IncognitoMode = () => (
  <ProductCard icon={<IconIncognitoStar />} name="incognito">
    <Offer
      buy={showBuyIncognitoModeModal}
      text="description_2_incognito_mode"
      title="title_1_incognito_mode"
    />
  </ProductCard>
);

function SuperInvitation({ profile }: CardProps) {
  const { getDico } = useDictionary();
  const count = toNumber(profile.superInvitationRemain);
  // The three keys change together. The unit is only a stem: a count of 1 adds "_one" and a higher
  // one "_other", as in "unit_super_like_one".
  const [title, text, unit] = useSelector(selectIsWoman)
    ? ['title_4_super_invitation', 'des_8_super_invitation', 'unit_super_like']
    : ['title_3_super_invitation', 'des_6_super_invitation', 'unit_super_invitation'];
  return (
    <ProductCard icon={<IconStarSuperInvitation isGreenStar />} name="super-invitation">
      {count > 0 ? (
        <Held count={count} unit={getDico(`${unit}_${count === 1 ? 'one' : 'other'}`)} />
      ) : (
        <Offer buy={showBuySuperInvitationModal} text={text} title={title} />
      )}
    </ProductCard>
  );
}

function BackProfile({ profile }: CardProps) {
  const { getDico } = useDictionary();
  // Stays below 1,000,000 here, because listExtras leaves the card out from that number on.
  const count = toNumber(profile.backProfileRemain);
  return (
    <ProductCard icon={<IconBackStar />} name="back-profile">
      {count > 0 ? (
        <Held count={count} unit={getDico('title_1_back_button')} />
      ) : (
        <Offer
          buy={showBuyBackModal}
          text="description_2_back_button"
          title="title_1_back_button"
        />
      )}
    </ProductCard>
  );
}

/**
 * The Record type demands an entry for each Extra, so a new name in the union fails type checking
 * until it has a card.
 */
const CARDS: Record<Extra, ComponentType<CardProps>> = {
  incognito: IncognitoMode,
  'profile-boost': ProfileBoost,
  'super-invitation': SuperInvitation,
  'back-profile': BackProfile,
};

/**
 * Space kept free on each side of the carousel.
 */
const INSET = 36;
/** On a small phone a square would cut the longest texts. */
const LOWEST_CARD = 264;

/** One card for each paid extra: how many the member holds, or an offer. */
export function SlideProduct({ profile }: CardProps) {
  const isPremium = useSelector((state: ApplicationState) => Boolean(state.sharedInfo.premium));
  const isFocused = useIsFocused();
  // The card is a square unless that is too low: a screen of 360 gives 288 by 288, one of 320
  // gives 248 wide and 264 high.
  const width = useScreenSize().width - 2 * INSET;
  return (
    <Section title="description_edit_17_my_profile">
      <AutoPlayCarousel
        autoPlay={isFocused}
        data={listExtras(profile, isPremium)}
        height={Math.max(width, LOWEST_CARD)}
        renderItem={({ item }) => {
          // The capital letter matters: JSX would take a lower-case name for a built-in element.
          const Card = CARDS[item];
          return <Card profile={profile} />;
        }}
        width={width}
      />
    </Section>
  );
}
