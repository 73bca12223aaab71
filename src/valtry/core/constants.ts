import { settings } from '@/platform/settings';

export { APP_VERSION, ENDPOINTS, LIST_SIZE_USER, WEBAPP_TYPE } from './endpoints';

/** The version of the library's web edition. */
export const VERSION_WEBAPP = '2.0';

/** The widest page, in pixels, that counts as a small phone, a phone and a tablet. */
export const RES_MOBILE_SMALL = 374;
export const RES_MOBILE = 767;
export const RES_TABLET = 1023;

export const CAPTCHA_KEY = settings.turnstileSiteKey;

/** Key of the GIF service. */
export const GIF_API = settings.gifServiceKey;
export const GIF_LIMIT = 25;

/** Heights in centimetres. */
export const MIN_TALL = 140;
export const MAX_TALL = 250;

export const MIN_AGE = 18;
export const MAX_AGE = 99;

/** A profile completed to less than this percentage may visit only so many others a day. */
export const LOWEST_SCORE = 60;
export const MAXIMUM_VISITED = 10;
