import { useContext } from 'react';

import { MainContext } from './MainContext';

/** Runs an action, unless the member must add a photo first: then they are led there. */
export function usePhotoRule() {
  // Not `use`: the compiler would take this for no hook, and every row would get a new function.
  const { isShowForcePhoto, onCheckPhotoUser } = useContext(MainContext);
  return (action: () => void) => (isShowForcePhoto ? onCheckPhotoUser() : action());
}
