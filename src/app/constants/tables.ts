import { isSelvane } from './brand';

/** Storage name of the account that may sign in again without a password. */
export const REMEMBER_DEVICE_KEY = 'rememberDevice';

/** Each "9" stands for one digit. */
export const FORMAT_PHONE = '9 99 99 99 99 99 99';

/** Ids of the answers "I keep it for myself" and "no matter", in every attribute of a profile. */
export const VALUE_KEEP_ON_MYSELF = 99;
export const VALUE_NO_MATTER = 88;

/** Seconds before a like unlocks. */
export const LOVE_DELAY = 10;

export const TYPE_FILTER = {
  AGE_FILTER: 'AGE_FILTER',
  PHOTO_FILTER: 'PHOTO_FILTER',
  COUNTRY_FILTER: 'COUNTRY_FILTER',
} as const;

export const NAME_PRODUCTONS = {
  INCOGNITO_MODE: 'INCOGNITO_MODE',
  SUPER_INVITATION: 'SUPER_INVITATION',
  BOOST_PROFILE: 'BOOST_PROFILE',
  BACK_PROFILE: 'BACK_PROFILE',
} as const;

export const LOGIN_TYPES = { EMAIL: 'EMAIL', PHONE_NUMBER: 'PHONE_NUMBER' } as const;

/** Why an account came back, in the server's words. */
export const REACTIVATION_TYPE = {
  SUSPENDED: 'suspended',
  DELETED: 'deleted',
  EXISTED: 'existed',
} as const;

/** Shown when the member's own number isn't known. */
export const FREE_INVITATION_VDA = 15;
export const FREE_INVITATION_SELV = 10;

/** The reactions of the chat, in the order of the picker. */
export const FeelingIcons = [
  { name: 'heart_eyes', emoji: '😍' },
  { name: 'joy', emoji: '😂' },
  { name: 'wink', emoji: '😉' },
  { name: 'disappointed_relieved', emoji: '😞' },
  { name: 'angry', emoji: '😠' },
  { name: 'thumbsup', emoji: '👍' },
  { name: 'thumbsdown', emoji: '👎' },
] as const;

// No screen uses this at the moment.

/** The free offer of three days. */
export const OFFER_3D_FREE = isSelvane ? '1330' : '330';
