/*
 * Makes a tap handler that runs its checks in order: both members known, then the photo, then the
 * visits left. The first that fails ends the tap, and `open` is handed on, inside
 * limitVisitProfile, only when all have passed.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useStore } from 'react-redux';

import {
  limitVisitProfile,
  toNumber,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';
import { MainContext } from '@/app/modals/main/MainContext';
import type { Navigation } from '@/app/navigation/routes';
import { getOffersScreen } from '@/app/navigation/shortcuts';

/** Opens another member's profile, unless a photo or a pass is needed first. */
export function useOpenProfile() {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation<Navigation>();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);

  return (member: Utilisateur, open: () => void) => {
    // Read at the moment of the tap, so the remaining visits are current and the calling screen
    // need not render when they change.
    const { monprofil, offers } = store.getState();
    const { uuid, premium, visitProfileRemain } = monprofil.monprofil;
    if (!uuid || !member.uuid) return;
    if (isShowForcePhoto) return onCheckPhotoUser();
    // Premium members pass whatever their count. With no visits left the offers are shown, but a
    // tap while they are still being fetched does nothing.
    if (premium || toNumber(visitProfileRemain) > 0) store.dispatch(limitVisitProfile(open));
    else if (!offers.isFetching)
      navigation.navigate(getOffersScreen({ offers }), {
        fromTabDiscovery: true,
        limitType: 'visit',
      });
  };
}
