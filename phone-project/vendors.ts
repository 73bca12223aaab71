import type { ExpoConfig } from 'expo/config';

import type { ProjectSettings } from '../build-settings';

export type VendorName = 'firebase' | 'google' | 'apple' | 'facebook' | 'adjust';

interface Vendor {
  key: string;
  packages: string[];
  plugins?: ExpoConfig['plugins'];
}

const firebase = (...parts: string[]) => parts.map((part) => `@react-native-firebase/${part}`);

const listVendors = (settings: ProjectSettings, appName: string): Record<VendorName, Vendor> => ({
  // What it may collect before the app allows it stands in firebase.json: nothing.
  firebase: {
    key: settings.googleServicesJson || settings.googleServicesPlist,
    packages: firebase('app', 'analytics', 'crashlytics', 'messaging', 'remote-config'),
    plugins: [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ...firebase('messaging', 'crashlytics'),
    ],
  },
  google: {
    key: settings.googleServicesJson || settings.googleServicesPlist,
    packages: ['@react-native-google-signin/google-signin'],
    plugins: ['@react-native-google-signin/google-signin'],
  },
  apple: {
    key: settings.appleTeamId,
    packages: ['expo-apple-authentication', '@invertase/react-native-apple-authentication'],
    plugins: ['expo-apple-authentication'],
  },
  facebook: {
    key: settings.facebookAppId && settings.facebookClientToken,
    packages: ['react-native-fbsdk-next'],
    plugins: [
      [
        'react-native-fbsdk-next',
        {
          appID: settings.facebookAppId,
          clientToken: settings.facebookClientToken,
          displayName: appName,
          // It is here to sign members in, and measures nothing.
          isAutoInitEnabled: false,
          autoLogAppEventsEnabled: false,
          advertiserIDCollectionEnabled: false,
          iosUserTrackingPermission: false,
        },
      ],
    ],
  },
  adjust: { key: settings.adjustAppToken, packages: ['react-native-adjust'] },
});

/** A service's own module without its key would keep the app from starting: it stays out. */
export function chooseVendors(settings: ProjectSettings, appName = '') {
  const vendors = listVendors(settings, appName);
  const names = Object.keys(vendors) as VendorName[];
  const chosen = names.filter((name) => vendors[name].key);
  return {
    chosen,
    plugins: chosen.flatMap((name) => vendors[name].plugins ?? []),
    leftOut: names.flatMap((name) => (vendors[name].key ? [] : vendors[name].packages)),
  };
}
