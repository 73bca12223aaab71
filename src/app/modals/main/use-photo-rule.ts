import { use } from 'react';

import { MainContext } from './MainContext';

/** Runs an action, unless the member must add a photo first: then they are led there. */
export function usePhotoRule() {
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  return (action: () => void) => (isShowForcePhoto ? onCheckPhotoUser() : action());
}
