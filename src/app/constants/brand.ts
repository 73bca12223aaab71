import { device, deviceOS } from '@/platform/device';
import { canHaveServices } from '@/platform/service-link/address';

export const APP_BUNDLE_ID_SELVANE = 'com.dunmere.selvane';
export const APP_BUNDLE_ID_VINDARA = 'com.dunmere.vindara';

/** The international brand; every other build is the French one. */
export const isSelvane = device.applicationId === APP_BUNDLE_ID_SELVANE;

/**
 * The only build whose members are asked about measurement. A browser passes for Android, but
 * measures nothing without the local server.
 */
export const IS_SELVANE_ANDROID = isSelvane && deviceOS === 'android' && canHaveServices;

export const getAppname = () => device.applicationName || 'Vindara';
