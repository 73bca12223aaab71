import type { Dispatch } from 'redux';

import { report, updateNotifier } from '@dmrdev/valtry';
import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { hasSession } from '@/app/helpers/session';

import {
  checkUpdatePermission,
  describeDevice,
  getNotifierPermission,
} from '../helpers/permissions';

const readPushToken = () => push.getToken().catch(report('reading the push token', null));

export interface Registration {
  knownToken?: string;
  /** Only a device that takes push messages is worth the request. */
  needsToken?: boolean;
}

/** Tells the server about this device, and where its push messages go if it takes any. */
export async function registerDevice(
  dispatch: Dispatch,
  { knownToken, needsToken }: Registration = {},
) {
  const token = knownToken ?? (await readPushToken()) ?? (await storage.getItem('fcmToken')) ?? '';
  if (needsToken && !token) return;
  if (token) await storage.setItem('fcmToken', token);
  dispatch(
    updateNotifier({
      ...describeDevice(),
      token,
      pushAlert: true,
      pushBadge: true,
      pushSound: true,
      deviceUuid: await device.getUniqueId(),
      ...(await getNotifierPermission()),
    }),
  );
}

/** Sends the whole record for a token that the server lacks, else only changed permissions. */
export async function checkPushToken(dispatch: Dispatch, newToken?: string) {
  if (!(await hasSession())) return;
  const token = newToken ?? (await readPushToken());
  if (!token) return;
  if (token === (await storage.getItem('fcmToken'))) await checkUpdatePermission();
  else await registerDevice(dispatch, { knownToken: token });
}
