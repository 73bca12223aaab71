import 'tsx/cjs';

import type { ExpoConfig } from 'expo/config';

import { readSettings } from './build-settings';

const settings = readSettings(process.env);

const brands = {
  selvane: { name: 'Selvane', id: 'com.dunmere.selvane', iconColour: '#488450', lang: 'en' },
  vindara: { name: 'Vindara', id: 'com.dunmere.vindara', iconColour: '#192D33', lang: 'fr' },
};
const { name, id, iconColour, lang } = brands[settings.brand];

const config: ExpoConfig = {
  name,
  slug: settings.brand,
  scheme: settings.brand,
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `./assets/${settings.brand}/icon.png`,
  android: {
    package: id,
    versionCode: 1,
    adaptiveIcon: {
      foregroundImage: `./assets/${settings.brand}/icon-foreground.png`,
      backgroundColor: iconColour,
    },
  },
  ios: { bundleIdentifier: id, buildNumber: '1', supportsTablet: false },
  web: {
    bundler: 'metro',
    output: 'single',
    favicon: `./assets/${settings.brand}/icon.png`,
    themeColor: iconColour,
    lang,
  },
  plugins: [
    // The face detector needs this much.
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    'expo-font',
    'expo-secure-store',
    'expo-localization',
    ['expo-camera', { cameraPermission: `${name} takes your profile photo with the camera.` }],
    [
      'expo-image-picker',
      { photosPermission: `${name} shows your photos so that you can choose.` },
    ],
    ['expo-location', { locationWhenInUsePermission: `${name} finds members who live near you.` }],
    [
      'expo-audio',
      {
        microphonePermission: `${name} needs the microphone for voice messages and calls.`,
        enableBackgroundPlayback: false,
      },
    ],
    '@config-plugins/react-native-webrtc',
    // The tones of a call, which the in-call manager finds by their names.
    ['expo-asset', { assets: ['./assets/sounds'] }],
    'expo-notifications',
    ['expo-splash-screen', { image: `./assets/${settings.brand}/icon.png`, imageWidth: 120 }],
  ],
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default config;
