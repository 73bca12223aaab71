import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';

import type { Device, DeviceOS } from './types';

export type { Device, DeviceOS } from './types';

export const deviceOS: DeviceOS = Platform.OS === 'ios' ? 'ios' : 'android';

export const device: Device = {
  applicationId: Application.applicationId ?? '',
  applicationName: Application.applicationName ?? '',
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelName ?? '',
  deviceId: ExpoDevice.modelId ?? ExpoDevice.designName ?? '',
  name: ExpoDevice.deviceName ?? '',
  osVersion: ExpoDevice.osVersion ?? '',
  apiLevel: String(ExpoDevice.platformApiLevel ?? ExpoDevice.osVersion ?? ''),
  getUniqueId: async () =>
    deviceOS === 'ios'
      ? ((await Application.getIosIdForVendorAsync()) ?? '')
      : Application.getAndroidId(),
  getInstallTime: () => Application.getInstallationTimeAsync(),
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
  // Only the Play Store's own installs have one.
  getInstallReferrer: async () =>
    deviceOS === 'android' ? Application.getInstallReferrerAsync().catch(() => '') : '',
};
