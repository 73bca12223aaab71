/*
 * Holds what the promo card needs to know of each product: its texts, its drawings, the action
 * that opens its offer and a test for whether the member has it. It is plain data, looked up by
 * the promo type that the rotation picks.
 */
import type { ReactNode } from 'react';
import type { Action } from 'redux';

import {
  showBuyBoostModal,
  showBuyIncognitoModeModal,
  showBuySuperInvitationModal,
  toNumber,
  type Utilisateur,
} from '@dmrdev/valtry';
import { PrimaryText } from '@/app/components/text';
import { widthPercentageToDP } from '@/app/helpers/screen';
import {
  IconDoubleStars,
  IconIncognito,
  IconIncognitoMode,
  IconRocketSkew,
  IconStar,
} from '@/app/icons/premium';
import { LIGHT_COLORS } from '@/app/theme';

import type { FeedPromo } from './rotation';

interface Product {
  picture: ReactNode;
  /** Dictionary keys. */
  title: string;
  /**
   * Joined with line breaks into one paragraph.
   */
  lines: string[];
  /**
   * Set apart below the lines; the card adds the full stop itself.
   */
  lastWord?: string;
  /** On the button that opens the offer. */
  icon: ReactNode;
  /**
   * An action creator, not an action: the card calls it on the press and dispatches the result.
   */
  offer: () => Action;
  isHeld: (me: Utilisateur) => boolean;
}

/**
 * Worked out once, when the module loads: a fifth of the screen's width for both sides.
 */
const square = { width: widthPercentageToDP(20), height: widthPercentageToDP(20) };

/** What the texts say of a boost. */
export const BOOST = { time: '24h' };

/**
 * The Record type demands an entry for each promo, so a new one in the rotation's cycle won't
 * compile until it is described here.
 */
export const PRODUCTS: Record<FeedPromo, Product> = {
  boost: {
    picture: <PrimaryText size={64}>🚀</PrimaryText>,
    title: 'boost_my_profile',
    lines: ['your_profile_more_visible'],
    icon: <IconRocketSkew color={LIGHT_COLORS.WHITE} />,
    offer: showBuyBoostModal,
    // Looks at the boost alone, whereas the rotation also counts boosts still in stock.
    isHeld: (me) => Boolean(me.boost),
  },
  incognito: {
    picture: <IconIncognito {...square} />,
    title: 'title_1_incognito_mode',
    lines: ['incognnito_suggestion_des_1', 'incognnito_suggestion_des_2'],
    lastWord: 'incognnito_suggestion_des_3',
    icon: <IconIncognitoMode color={LIGHT_COLORS.WHITE} height={30} width={29} />,
    offer: showBuyIncognitoModeModal,
    isHeld: (me) => Boolean(me.canEditIncognito),
  },
  superInvitation: {
    // Drawn at one size: a smaller box would cut it.
    picture: <IconDoubleStars />,
    title: 'title_3_super_invitation',
    lines: ['des_6_super_invitation'],
    icon: <IconStar />,
    offer: showBuySuperInvitationModal,
    isHeld: (me) => toNumber(me.superInvitationRemain) > 0,
  },
};
