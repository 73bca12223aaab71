import { device, deviceOS } from '@/platform/device';

export const APP_BUNDLE_ID_SELVANE = 'com.dunmere.selvane';
export const APP_BUNDLE_ID_VINDARA = 'com.dunmere.vindara';

/** The international brand; every other build is the French one. */
export const isSelvane = device.applicationId === APP_BUNDLE_ID_SELVANE;

/** The only build whose members are asked about measurement. */
export const IS_SELVANE_ANDROID = isSelvane && deviceOS === 'android';

export const getAppname = () => device.applicationName || 'Vindara';
