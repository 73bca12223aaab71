/** What the library asks of its device: plain Node has no settings of a build, and needs none here. */
export const settings = {};
export const serverAddress = 'http://localhost';
export const getTimeZone = () => 'Europe/Paris';
export const getPreferredLocales = () => [{ language: 'en', region: 'GB' }];
export const files = {};
export const syncStorage = { removeItem() {} };
export const hasSecureStore = false;
