import { useStore } from 'react-redux';

import { clearStateUpdateMyProfil, displaySuccess, type ApplicationState } from '@dmrdev/valtry';
import { useUnmountEffect } from '@/app/hooks/use-unmount-effect';

const AFTER_LEAVING = 500;

/** Many saves get one confirmation: when the caller asks for it, or over the screen that follows. */
export function useSavedMessage() {
  const store = useStore<ApplicationState>();
  function show() {
    const { messageSuccess } = store.getState().updatedProfil;
    if (!messageSuccess) return;
    store.dispatch(displaySuccess(messageSuccess));
    store.dispatch(clearStateUpdateMyProfil());
  }
  useUnmountEffect(() => void setTimeout(show, AFTER_LEAVING));
  return show;
}
