/*
 * Wraps BuyProductModal in sheets for single paid features. Each sheet takes the member's own
 * state from the store, works out from it whether buying is disabled, and supplies the texts and
 * the product group and type. The caller's props are spread first, so whatever a sheet sets itself
 * wins over a prop of the same name.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import {
  hasBoost,
  MAN,
  selectIsMan,
  selectMe,
  toNumber,
  WOMAN,
  type ApplicationState,
} from '@dmrdev/valtry';

import { ContainerColor } from '@/app/components/ContainerColor';
import { getPortrait } from '@/app/components/portraits/portraits';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBackStar, IconIncognitoMode, IconRocket } from '@/app/icons/premium';
import { STYLES } from '@/app/theme';

import { BuyProductModal, type SheetProps } from './BuyProductModal';

// Nobody buys more of what they still have.

export function BoostModal(props: SheetProps) {
  // This sheet sets no btnText, so one given by the caller gets through, unlike in the sheets that
  // set their own.
  const { getDico } = useDictionary();
  const me = useSelector(selectMe);
  return (
    <BuyProductModal
      {...props}
      disabled={hasBoost(me)}
      group="boost_profile"
      headIcon={<IconRocket height={77} width={76} />}
      subtitle={`${getDico('your_profile_more_visible', { time: '24h' })}🚀`}
      title={getDico('boost_my_profile', { time: '24H' })}
      type="BOOST_PROFILE"
    />
  );
}

export function BuyBackModal(props: SheetProps) {
  const { getDico } = useDictionary();
  // The remaining count goes through toNumber before the comparison: 1 left disables buying, 0
  // enables it, and so does a value that ends up as NaN, since NaN > 0 is false.
  const { backProfileRemain } = useSelector(selectMe);
  // The portrait shows the other sex than the member's own: a man sees the WOMAN portrait,
  // everybody else the MAN one.
  const passedOver = useSelector(selectIsMan) ? WOMAN : MAN;
  return (
    <BuyProductModal
      {...props}
      btnText="description_3_back_button"
      disabled={toNumber(backProfileRemain) > 0}
      group="back_profile"
      headIcon={
        <View style={styles.passedOver}>
          <Image source={getPortrait(passedOver, true).source} style={styles.portrait} />
          <IconBackStar style={styles.sign} />
        </View>
      }
      subtitle={getDico('unlock_back_button_description')}
      title={getDico('title_1_back_button')}
      type="BACK_PROFILE"
    />
  );
}

export function BuySuperInvitationModal(props: SheetProps) {
  const { getDico } = useDictionary();
  const { superInvitationRemain } = useSelector(selectMe);
  // The name comes from the store and not from the props, so it has to be there by the time the
  // sheet is shown. Without one, the subtitle falls back to a text that needs no name.
  const user = useSelector((state: ApplicationState) => state.buySuperInvitationModal.name);
  return (
    <BuyProductModal
      {...props}
      btnText="description_3_back_button"
      disabled={toNumber(superInvitationRemain) > 0}
      group="super_invitation"
      subtitle={
        user ? getDico('des_10_super_invitation', { user }) : getDico('des_11_super_invitation')
      }
      title={getDico('title_6_super_invitation')}
      type="SUPER_INVITATION"
    />
  );
}

export function BuyIncognitoModeModal(props: SheetProps) {
  const { getDico } = useDictionary();
  // A flag and not a count: once it is truthy there is nothing left to buy. Boolean turns a
  // missing value into false, which leaves buying enabled.
  const { canEditIncognito } = useSelector(selectMe);
  return (
    <BuyProductModal
      {...props}
      btnText="description_3_incognito_mode"
      disabled={Boolean(canEditIncognito)}
      group="incognito"
      headIcon={
        <View style={styles.badge}>
          <ContainerColor customColor={[STYLES.WHITE, STYLES.GOLD_050]} style={styles.centred}>
            <IconIncognitoMode color={STYLES.NEUTRAL_BLUE_900} height={56} width={56} />
          </ContainerColor>
        </View>
      }
      showUnitPrice={false}
      subtitle={getDico('description_6_incognito_mode')}
      title={getDico('title_2_incognito_mode')}
      type="INCOGNITO_MODE"
    />
  );
}

/**
 * The 88 wide portrait is centred in a box of 120, so it ends 16 before the right edge, while the
 * sign reaches 16 beyond that edge. The box is 12 taller than the portrait, which lets the sign
 * hang lower. In the badge, overflow hidden cuts the coloured container to the circle.
 */
const styles = StyleSheet.create({
  passedOver: { width: 120, height: 100, alignItems: 'center' },
  portrait: { width: 88, height: 88, borderRadius: 44 },
  sign: { position: 'absolute', right: -16, bottom: 0 },
  badge: {
    overflow: 'hidden',
    width: 96,
    height: 96,
    borderWidth: 1,
    borderRadius: 48,
    borderColor: STYLES.GOLD_300,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
