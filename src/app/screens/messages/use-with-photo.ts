import { useContext } from 'react';

import { MainContext } from '@/app/modals';

/** Does something, unless the member has to add a photo first and is asked for it. */
export function useWithPhoto() {
  // Not `use`: the compiler would take this for no hook, and every row would get a new function.
  const { isShowForcePhoto, onCheckPhotoUser } = useContext(MainContext);
  return (act: () => void) => (isShowForcePhoto ? onCheckPhotoUser() : act());
}
