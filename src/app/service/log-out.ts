import type { Dispatch } from 'redux';

import {
  clearAuthInfo,
  clearRNScreenModals,
  clearUserData,
  closeXmpp,
  deliverFarewells,
  destroyForm,
  keepFarewell,
  ListUserService,
  onClearDataSignIn,
  requestLogout,
  setActiveModal,
} from '@dmrdev/valtry';
import { deleteOwnCopies } from '@/app/helpers/picture-copies';
import { NavigationService } from '@/app/navigation/navigation-service';
import { queryClient } from './query-client';
import { onAppStatusChange } from '@/platform/app-state';
import { device } from '@/platform/device';
import { leaveScreen } from '@/platform/dialogs/screens';
import { engagement } from '@/platform/engagement';
import { whenIdle } from '@/platform/idle';
import { onNetworkChange } from '@/platform/network';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

const describeDevice = async (force: boolean) => ({
  force,
  deviceId: device.deviceId,
  deviceModel: device.model,
  deviceName: device.name,
  deviceUuid: await device.getUniqueId(),
});

/**
 * Every way out of a session. `clearAuth` off leaves the signed-in screens to the caller, who has
 * something to show there yet and calls again then; `force` tells the server that the member didn't ask for it.
 */
export async function asyncLogout(dispatch: Dispatch, clearAuth = true, force = false) {
  const steps = [
    // A session can end beneath a picker. Who asks for the end has none open.
    () => force && leaveScreen(),
    () => dispatch(onClearDataSignIn()),
    closeXmpp,
    () => push.clearNotifications(),
    // Nobody waits for an outside service.
    () => void engagement.saveProfile('', {}),
    () => dispatch(setActiveModal('')),
    () => dispatch(clearRNScreenModals()),
    () => dispatch(destroyForm('SearchFilterForm')),
    () => ListUserService.reset(),
    () => void deleteOwnCopies(),
    async () => requestLogout(clearAuth ? dispatch : undefined, await describeDevice(force)),
    () => clearAuth && dispatch(clearAuthInfo()),
    // Not earlier: screens that still stand would ask again, without a session.
    () => clearAuth && queryClient.clear(),
    // Once more: the screens may have stored something while they closed.
    () => clearAuth && dispatch(clearUserData()),
    () => NavigationService.changePageTracking('Home'),
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      // The member gets out, whatever fails on the way.
      console.warn('A step of the logout failed', (error as Error).name);
    }
  }
}

/** Who signed out without a network is signed out at the server as soon as there is one. */
export function followFarewells() {
  const deliver = async () => deliverFarewells(await describeDevice(false));
  // To describe a browser takes a while, and the first screen isn't painted yet.
  whenIdle(() => void deliver());
  const subscriptions = [
    onNetworkChange(({ isConnected }) => isConnected && void deliver()),
    onAppStatusChange((status) => status === 'active' && void deliver()),
  ];
  return () => subscriptions.forEach((end) => end());
}

const SESSION_KEYS = ['login', 'email', 'uuid', 'premium', 'puk', 'token', 'entity'] as const;

/** What a member who never signed out has left behind must not mix with a new session. */
export async function cleanLocalStorageBeforeLoginSignup() {
  await keepFarewell();
  await Promise.allSettled(SESSION_KEYS.map(storage.removeItem));
}
