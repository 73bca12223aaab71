import Constants from 'expo-constants';

/** Such as "Firefox". In a file of its own: who imports a package's default reads it at once. */
export const getBrowserName = () => Constants.deviceName ?? '';
