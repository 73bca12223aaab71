/*
 * Draws the member's stored profile with the ProfileView of the profile screen, in its view-only
 * form. The header is shown even when the profile is missing: in EditMyProfile it holds the
 * switch, and with it the way back to editing.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { usePhotoCacheBust } from '@/app/hooks/use-photo-cache-bust';
import { ProfileView } from '@/app/screens/profile/body/ProfileView';

/** The member's own profile, as others see it. */
export function Preview({ header }: { header: ReactNode }) {
  const { monprofil, photos, isFetching } = useSelector(
    (state: ApplicationState) => state.monprofil,
  );
  // Has to stand above the early return, because hooks must run in the same order on every render.
  const shownPhotos = usePhotoCacheBust(photos);
  if (!monprofil.uuid)
    return (
      <>
        {header}
        <MissingProfile />
      </>
    );
  return (
    <ProfileView
      headerComponent={header}
      hideAction
      isFetchingProfile={isFetching}
      isPreview
      photos={shownPhotos}
      profile={monprofil}
      uuid={monprofil.uuid}
      viewOnly
    />
  );
}
