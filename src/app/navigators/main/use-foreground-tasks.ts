import { useDispatch, useStore } from 'react-redux';

import {
  checkServiceClientOpen,
  getMyProfile,
  report,
  selectIsInCall,
  type ApplicationState,
} from '@dmrdev/valtry';
import { HeadlessJsService } from '@/platform/keep-alive';
import { push } from '@/platform/push';
import { storage, type StoredKey } from '@/platform/storage';

import { isIos } from '@/app/helpers/screen';
import { useOnForegroundBackground, useReloadApp } from '@/app/hooks/app-state';

/** Reads a mark that a push message left while the app was out of sight, and removes it. */
async function takeMark(key: StoredKey) {
  const isSet = (await storage.getItem(key)) === 'true';
  if (isSet) await storage.removeItem(key);
  return isSet;
}

/** What waits for the member's return to the app. */
export function useForegroundTasks(openPromotion: () => void) {
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const { reloadApp } = useReloadApp();

  async function followMarks() {
    const { uuid } = store.getState().auth;
    if (uuid && (await takeMark('shouldFetchMyProfile'))) dispatch(getMyProfile(uuid));
    if (await takeMark('shouldReloadApp')) reloadApp(10_000);
  }

  useOnForegroundBackground(() => {
    if (isIos) push.setBadge(0).catch(report('clearing the badge'));
    followMarks().catch(report('following a push message'));
    openPromotion();
    if (!selectIsInCall(store.getState())) HeadlessJsService.stop();
    // The camera and the photo library hand over what they have before this ends.
    if (store.getState().checkServiceClientOpen.open)
      setTimeout(() => dispatch(checkServiceClientOpen(false)), 1000);
  });
}
