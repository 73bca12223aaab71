/*
 * Draws the arrow that returns to the last refused member. A press passes several guards, then
 * moves the shared cursor in ListUserService and rewrites the route's params, which makes the
 * screen show that member. The arrow is gold while chances remain and blue when a press would
 * offer more of them.
 */
import { use } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  ListUserService,
  sameId,
  showBuyBackModal,
  toNumber,
  type ApplicationState,
} from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { MainContext } from '@/app/modals/main/MainContext';
import type { ScreenProps } from '@/app/navigation/routes';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

/** Brings back the member who was passed over last, and is gone with that. */
export function SecondChanceButton({ navigation, route }: ScreenProps<'Search'>) {
  const { getDico } = useDictionary();
  // The store is read at the moment of the press, so the fetching flag needs no subscription and
  // can't be stale.
  const store = useStore<ApplicationState>();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const hasChances = useSelector(
    ({ monprofil }: ApplicationState) => toNumber(monprofil.monprofil.backProfileRemain) > 0,
  );

  // The order of the guards counts: the photo comes before all else, and the offer to buy is made
  // only once the profile isn't being fetched. Without a refused member, or when that one is
  // already on display, nothing happens.
  function goBack() {
    if (isShowForcePhoto) return onCheckPhotoUser();
    if (store.getState().monprofil.isFetching) return;
    if (!hasChances) return void store.dispatch(showBuyBackModal());
    const { uuid, user, list, index = -1 } = ListUserService.getLastRefusedInfo();
    if (!uuid || sameId(uuid, ListUserService.getUuid())) return;
    if (route.params?.feedPromoType) ListUserService.setLastBackFrom(null);
    else {
      // The cursor has to be saved before the next line overwrites it. beginBrowsing gives no
      // canBack while a saved one exists.
      ListUserService.setLastBackFrom(ListUserService.getNavigateInfo());
      ListUserService.setNavigateInfo({ index, uuid, list, user });
    }
    navigation.setParams({ uuid, guest: user, canBack: false, isBack: true, feedPromoType: '' });
  }

  return (
    <Touchable
      accessibilityLabel={getDico('title_1_back_button')}
      disabled={!route.params?.canBack}
      hitSlop={{ top: 20, bottom: 20, left: 26, right: 12 }}
      onPress={goBack}
      testID="second-chance"
    >
      <Glyph
        color={hasChances ? STYLES.GOLD_300 : STYLES.NEUTRAL_BLUE_300}
        name="arrow-u-left-top"
        size={24}
      />
    </Touchable>
  );
}
