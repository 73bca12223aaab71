import { use } from 'react';

import { MainContext } from '@/app/modals';

/** Does something, unless the member has to add a photo first and is asked for it. */
export function useWithPhoto() {
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  return (act: () => void) => (isShowForcePhoto ? onCheckPhotoUser() : act());
}
