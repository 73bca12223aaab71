import type { Dispatch } from 'redux';

import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { displayError, report } from '@dmrdev/valtry';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { permissions, type Permission, type PermissionStatus } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { displayXmppMessage } from './dictionary';
import { hasSession } from './session';

const STORED_FLAGS = 'devicePermissions';

/** Access to a part, such as some photos or a rough position, counts too. */
export const isGranted = (status: PermissionStatus) => status === 'granted' || status === 'limited';

const isAllowed = async (permission: Permission) => isGranted(await permissions.check(permission));

export async function getNotifierPermission() {
  const [enableLocalization, enableCamera, enableMicro] = await Promise.all([
    isAllowed('location'),
    isAllowed('camera'),
    isAllowed('microphone'),
  ]).catch(report('reading the permissions', [false, false, false]));
  return { enableLocalization, enableCamera, enableMicro };
}

/** The device as the server's record for push messages has it. */
export const describeDevice = () => ({
  deviceOs: 'android',
  appVersion: device.version,
  appName: device.applicationName,
  deviceModel: `${device.brand} ${device.model} ${device.deviceId}`,
  deviceOsVersion: device.osVersion,
});

/** Tells the server what the member allows, when that has changed since it last heard. */
export async function checkUpdatePermission() {
  try {
    if (!(await hasSession())) return;
    const allowed = await getNotifierPermission();
    const flags = JSON.stringify(allowed);
    if ((await storage.getItem(STORED_FLAGS)) === flags) return;
    const reply = await VindaraClient.getInstance().updateNotifier({
      ...describeDevice(),
      ...allowed,
    });
    if (!reply?.errors) await storage.setItem(STORED_FLAGS, flags);
  } catch {
    // The next check tries again.
  }
}

/**
 * Leads to where the member can allow what is blocked; of a browser we can only say where that is.
 * `reason` is the dictionary key of what it is needed for.
 */
export async function openPermissions(dispatch: Dispatch, reason = '') {
  if (reason) dispatch(displayError(reason));
  if (await links.openSettings()) return;
  const sentences = [reason, 'allow_in_browser'].filter(Boolean);
  dispatch(displayError(sentences.map((key) => displayXmppMessage(key)).join('. ')));
}

/** Does what needs a permission, after asking for it when the system still lets us ask. */
export async function tryWithPermission(
  permission: Permission,
  onGranted: () => unknown,
  onDenied: () => unknown,
  wait = 0,
) {
  try {
    let status = await permissions.check(permission);
    const isAsked = status === 'denied';
    if (isAsked) status = await permissions.request(permission);
    if (!isGranted(status)) onDenied();
    else if (isAsked && wait) setTimeout(onGranted, wait);
    else onGranted();
    if (isAsked) void checkUpdatePermission();
  } catch (error) {
    report('asking for a permission')(error);
    onDenied();
  }
}
