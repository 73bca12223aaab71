/*
 * Works out from the profile whether a photo is still owed and leads the member to `BlurPhoto`. An
 * empty list counts only once `arePhotosKnown` is set, so nobody is sent there while photos are
 * still loading.
 */
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { NavigationService } from '@/app/navigation/navigation-service';
import { isSignedInScreen } from '@/app/navigation/routes';
import { hasSession } from '@/app/helpers/session';

/** A photo is required, and the member has none. */
export const lacksPhoto = ({
  monprofil: { monprofil, photos, arePhotosKnown },
}: ApplicationState) => Boolean(monprofil.mandatoryPhoto) && arePhotosKnown && !photos.length;

/** Leads a signed-in member to where photos are added. */
export async function openPhotoScreen() {
  // The current screen is read after this wait, since the member may have moved on meanwhile.
  if (!(await hasSession()) || !NavigationService.getCurrentNavigator()) return;
  const screen = NavigationService.getCurrentScreen();
  if (!isSignedInScreen(screen)) return;
  const params = { checkUploadPhoto: true };
  // Already there, the screen only gets the new params instead of being navigated to again.
  if (screen === 'BlurPhoto')
    NavigationService.setParams(params, NavigationService.getRouteKeyActiveScreen());
  else NavigationService.navigate('BlurPhoto', params);
}

export function usePhotoCheck() {
  const isShowForcePhoto = useSelector(lacksPhoto);
  const onCheckPhotoUser = () => {
    if (isShowForcePhoto) void openPhotoScreen();
  };
  return { isShowForcePhoto, onCheckPhotoUser };
}
