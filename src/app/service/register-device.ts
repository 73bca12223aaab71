import type { Dispatch } from 'redux';

import { updateNotifier } from '@dmrdev/valtry';
import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { getNotifierPermission, notifierDevice } from '../helpers/permissions';

const keepToken = (token: string) => storage.setItem('fcmToken', token);

let isWaiting = false;

/** One listener for the whole app, however many sign-ins find no token. */
function waitForToken() {
  if (isWaiting) return;
  isWaiting = true;
  push.onTokenChange((token) => void keepToken(token));
}

async function readPushToken() {
  const token = await push.getToken().catch(() => null);
  if (token) await keepToken(token);
  else waitForToken();
  return token;
}

/** Tells the server about this device, and where its push messages go if it takes any. */
export async function registerDevice(dispatch: Dispatch) {
  const token = (await readPushToken()) ?? '';
  dispatch(
    updateNotifier({
      ...notifierDevice,
      token,
      pushAlert: true,
      pushBadge: true,
      pushSound: true,
      deviceUuid: await device.getUniqueId(),
      ...(await getNotifierPermission()),
    }),
  );
}
