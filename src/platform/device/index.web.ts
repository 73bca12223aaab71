import { manufacturer, modelName, osVersion } from 'expo-device';

import { settings } from '../settings';
import { manifest } from '../settings/manifest';
import { storage } from '../storage';
import { getBrowserName } from './browser-name';
import type { Device, DeviceOS } from './types';

export type { Device, DeviceOS } from './types';

/** The servers serve a browser as they serve an Android phone. */
export const deviceOS: DeviceOS = 'android';

const UNIQUE_ID = 'deviceUniqueId';
const FIRST_VISIT = 'deviceFirstVisit';

async function getUniqueId() {
  const known = await storage.getItem(UNIQUE_ID);
  if (known) return known;
  // `crypto.randomUUID` is missing on pages without https.
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  await storage.setItem(UNIQUE_ID, id);
  await storage.setItem(FIRST_VISIT, String(Date.now()));
  return id;
}

const { version } = manifest;

export const device: Device = {
  applicationId: `com.dunmere.${settings.brand}`,
  applicationName: manifest.name,
  version,
  build: version,
  // The packages take the browser's name apart as soon as they are read: not at each start.
  get brand() {
    return manufacturer ?? 'browser';
  },
  get model() {
    return modelName ?? getBrowserName();
  },
  deviceId: 'browser',
  get name() {
    return getBrowserName();
  },
  get osVersion() {
    return osVersion ?? '';
  },
  get apiLevel() {
    return device.osVersion;
  },
  getUniqueId,
  getInstallTime: async () => new Date(Number(await storage.getItem(FIRST_VISIT)) || Date.now()),
  getUserAgent: async () => navigator.userAgent,
  getInstallReferrer: async () => '',
};
