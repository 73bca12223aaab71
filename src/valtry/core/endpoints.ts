/*
 * Builds the table of addresses that requests are made from; nothing is sent here. Each helper
 * call yields a plain object with a method, a `url` and, for some, options such as the page
 * `size`. Names in double braces stay in the text as they are until a request fills them in. The
 * depth varies: `MAINTENANCE` and `COUNTRY_CODE` are endpoints themselves, `PROFIL` holds groups
 * of its own and `DESTIN` also holds bare numbers, so code that walks the table can't count on two
 * levels. Some names share a method and address, such as `AROUND_ME` and `CRITERIA_FILTER`, so
 * these don't identify an entry.
 */
import { serverAddress } from '@/platform/server';
import { settings } from '@/platform/settings';

import { get, post, put, remove } from './endpoint';

/** Members on one page of the recommendation lists; the screens page by it too. */
export const LIST_SIZE_USER = 10;

/**
 * The numbers are written out and don't follow from the order, so an entry can be added or moved
 * without shifting the others. `as const` gives each its literal type, such as 4 instead of
 * `number`, and makes the members read-only to the compiler; at run time the object isn't frozen.
 */
export const WEBAPP_TYPE = { ANDROID: 2, IOS: 3, WEBAPP: 4, DESKTOP: 5, MOBILE: 6 } as const;

/** The version assumed until the server has named one. */
export const APP_VERSION = { RESPONSIVE: '2.0.32' } as const;

/**
 * Read once, when the module loads: a setting that changes later doesn't reach the addresses built
 * from it. Only null or undefined falls back to the app's own server. The `GIPHY` entries append a
 * path that begins with a slash, so a base `X` gives `X/v1/gifs/search`, and one that ended in a
 * slash would get two in a row. Unlike the bare paths in the table, these entries carry their base
 * with them.
 */
const gifService = settings.gifServiceUrl ?? serverAddress;

/** The addresses to which the areas' requests and those of `request-configs.ts` go. */
export const ENDPOINTS = {
  AUTH: {
    SIGN_IN: post('/api/v4/gate/login'),
    SIGN_UP: post('/api/v4/signup'),
    RENEW_TOKEN: get('/api/v4/gate/resettoken'),
    RENEW_PASSWORD: post('/api/password/.json'),
    SIGN_OUT: get('/api/v4/gate/logout'),
    RESET_PASSWD: post('/api/v4/reset-password'),
    NOTIFIER: post('/api/v4/notififer'),
    VPN: get('/api/v4/checkvpn'),
  },
  DEEPLINK: {
    DEEPLINK: get('/api/v4/deeplink/{{userid}}/{{puk}}'),
    DEEPLINK_REMEMBER_ME: get('/api/v4/deeplink/{{userid}}/{{puk}}/quick-login/{{connectBy}}'),
    UNSUSCRIBE: get('/api/v4/deeplink/{{userid}}/{{puk}}/unsubscribe/{{aboid}}/{{cs}}'),
    UPDATE_EMAIL: get('/api/v4/deeplink/{{userid}}/{{puk}}/email/{{email}}'),
    APP_REFERRER: post('/api/v3/appInstallReferrer'),
    LOGIN_APPLE_GOOGLE: get('/api/v4/deeplink/{{userid}}/{{userPuk}}?authid={{authid}}'),
    // Not in use:
    EMAIL_TOKEN: get('/api/v4/deeplink/{{userid}}/{{puk}}/email'),
    ACCOUNTVERIF: get('/api/email/accountverif/{{userid}}/{{puk}}'),
    SUBSCRIPTION: get('/api/email/subscription/{{userid}}/{{puk}}'),
    UPDATE: get('/api/v4/deeplink/{{userid}}/{{puk}}/email/{{mail}}'),
    UNREGISTER: get('/api/v4/deeplink/{{userid}}/{{puk}}/unregister'),
  },
  DISCOVERY: {
    RECOMMEND: get('/api/v4/users/recommend', { size: LIST_SIZE_USER }),
    NEAR_ONLINE: get('/api/v4/users/online', { size: LIST_SIZE_USER }),
    AROUND_ME: get('/api/v4/users/criteria-filter', { size: LIST_SIZE_USER }),
    REVERSE_MATCH: get('/api/v4/users/reverse-match', { size: LIST_SIZE_USER }),
    RECENT_REGISTERED: get('/api/v4/users/just-registered', { size: LIST_SIZE_USER }),
    CRITERIA_FILTER: get('/api/v4/users/criteria-filter', { size: 10 }),
    PERFECT_MATCH: get('/api/v4/users/perfect-match', { size: 10 }),
    // Not in use:
    LIST_V4: get('/api/v4/users/poolnolimit', { size: 10 }),
    SAME_CAN_2024_SUPPORT: get('/api/v4/users/can2024', { size: 10 }),
  },
  USER_NOTIFICATIONS: {
    NOTIFICATIONS: get('/api/v4/notification', { size: 20, timelimit: 0 }),
    READ_NOTIFICATION: put('/api/v4/notification/{{id}}'),
    READ_ALL_NOTIFICATION: put('/api/v4/notification/all'),
  },
  PROFIL: {
    PROFIL_V4: get('/api/v4/profile/{{uuid}}'),
    UPDATE_PROFIL_V4: put('/api/v4/profile/{{uuid}}'),
    MEDIAS: get('/api/v4/photos/{{uuid}}'),
    MEDIAS_MAIN: put('/api/v4/photos/main/{{pictureId}}'),
    MEDIAS_DELETE: remove('/api/v4/photos/single/{{pictureId}}'),
    UPLOAD_PHOTO: post('/api/v4/photos/upload'),
    BAN: post('/api/v4/blacklist/ban/{{uuid}}'),
    GET_BAN: get('/api/v4/users/bans', { size: 100 }),
    DELETE_BAN: remove('/api/v4/users/bans'),
    STAR_TIME: get('/api/v4/account/statistic'),
    GET_TICKETS_CATEGORIES: get('/api/v4/tickets/categories'),
    POST_TICKETS: post('/api/v4/tickets'),
    OFFER_LIST: get('/api/v4/offers/list'),
    OFFER_LIST_PROMO: get('/api/v4/offers/list?type=promo'),
    DELETE_ACCOUNT: remove('/api/v4/account/unregister'),
    DELETE_PASS: post('/api/v4/account/unsub'),
    DELETE_CANCEL_PASS_REQUEST: post('/api/v4/account/cancel-unsub'),
    SEND_UNSUB_FEEDBACK: post('/api/v4/unsubscribe/feedback'),
    CHANGE_PASSWD: post('/api/v4/account/password'),
    SUBSCRIPTION: get('/api/v4/account/all'),
    UPDATE_FIRSTNAME: post('/api/v4/account/username'),
    EMAIL_VALIDATION: post('/api/v4/account/validate-email'),
    SUSPEND_ACCOUNT: post('/api/v4/account/suspend'),
    TRANSLATE_BIO: get('/api/v4/translate/bio/{{uuid}}'),
    UNSUB_PROMOTION: post('/api/v4/payment/unsub-promotion'),
    PROFILE_QUESTION_ANSWER: {
      LIST_PROFILE_QUESTION: get('/api/v4/profile-questions'),
      PROFILE_ANSWER: post('/api/v4/profile-questions/answer'),
    },
    REACTION: {
      SEND_REACTION: post('/api/v4/reaction/{{uuid}}/{{type}}'),
    },
    REPORT_CONTENT: post('/api/v4/profile/report/content'),
    VISIT: put('/api/v4/visit/{{uuid}}'),
    REVERT_PROFILE: post('/api/v4/profile/revert/{{uuid}}'),
    ALL_PRODUCTIONS: get('/api/v4/appstore/products'),
    // Not in use:
    REPORT: post('/api/link/report/0.json'),
    SMILE: post('/api/pond/{{pseudo}}/smile/{{uuid}}'),
    CHANGE_EMAIL: post('/api/v4/account/email?requirepwd=true'),
    LIKE_PROFILE: post('/api/v4/reaction/{{uuid}}/love_profile'),
    PROMO_PRODUCTION: post('/api/v4/appstore/product/{{product_id}}'),
  },
  DESTIN: {
    REQUESTS_MAN: get('/api/v4/invitation/list'),
    READ_HIGHLIGHTED_INVITATIONS: put('/api/v4/invitation/read'),
    REQUESTS_QUERY_SIZE: 20,
    REFUSED_QUERY_SIZE: 20,
    REFUSED_QUERY_STATUS: 2,
    // Not in use:
    REQUESTS_WOMAN: get('/api/v4/invitation/list'),
  },
  MESSAGE: {
    MESSAGES: get('/api/v4/thread/list', { size: 20 }),
    MESSAGE_DETAIL: get('/api/v4/thread/{{threadId}}/{{uuid}}'),
    VINDARA_MESSAGE_DETAIL: get('/api/v4/service-messages/{{type}}'),
    VINDARA_DELETE_MESSAGE: remove('/api/v4/service-messages/{{type}}/{{id}}'),
    READ_VINDARA_MESSAGE_DETAIL: put('/api/v4/service-messages/{{type}}/{{id}}'),
    SEND_MESSAGE: post('/api/v4/message/{{threadId}}/{{uuid}}'),
    DELETE_MESSAGES: remove('/api/v4/thread'),
    CAN_SEND: get('/api/v3/canXmpp/{{uuid}}'),
    SEND_VOICE_MESSAGE: post('/api/v3/voiceMessage'),
    GET_VOICE_MESSAGE: get('/api/v3/voiceMessage'),
    REVEAL_PHOTO: post('/api/v4/reveal-photo/{{uuid}}'),
    // Not in use:
    GET_INSPIRATION_MESSAGE: get('/api/v3/chatInspiration'),
    SET_INSPIRATION_MESSAGE: post('/api/v3/chatInspiration'),
    CREATE_VIRTUAL_DATE: post('/api/v3k8s/virtualDate'),
    GET_VIRTUAL_DATE: get('/api/v3k8s/virtualDate'),
    UPDATE_VIRTUAL_DATE: put('/api/v3k8s/updateVirtualDate'),
  },
  CONTACT: {
    CLASSIC_REQUEST: post('/api/v4/invitation/classic'),
    ACCEPT_REQUEST: put('/api/v4/invitation/state/{{id}}/{{status}}'),
    SEND_SUPER_INVITATION: post('/api/v4/invitation/super'),
  },
  REGION: {
    GET_REGION_BY_COUNTRY: get('/api/v4/atlas/{{country}}/regions'),
  },
  REPORTS: {
    PICTURE_MESSAGE: post('/api/v3/ephemeralPicReport'),
    VOICE_MESSAGE: post('/api/v3/reportVoiceMessage'),
    // Not in use:
    POST_MESSAGE_REPORT: post('/api/link/report/{{threadId}}.json'),
  },
  COUNTRY: {
    COUNTRY: get('/api/v4/atlas/countries'),
    ZIPCODECITIES: get('/api/v4/atlas/{{country}}/{{zipcode}}/zipcode/cities'),
    REGION_CITIES: get('/api/v4/atlas/{{country}}/{{region}}/cities'),
    GEOLOCATION: get('/api/v4/atlas/location'),
    SEARCH_CITY: get('/api/v4/atlas/{{country}}/cities?input={{search}}'),
    // Not in use:
    COUNTRY_AFRICANS: get('/api/v4/atlas/countries/africans'),
  },
  FILTERS: {
    GET_FILTERS: get('/api/v4/filters/{{pseudo}}'),
    UPDATE_FILTERS_BY_ID: put('/api/v4/filters/{{pseudo}}/{{time}}'),
    DELETE_FILTERS_BY_ID: remove('/api/v4/filters/{{pseudo}}/{{time}}'),
    GET_AGE_FILTER: get('/api/v3/ageFilter'),
    POST_AGE_FILTER: post('/api/v3/ageFilter'),
    COUNTRY_FILTER: post('/api/v4/pays-filter'),
    FILTERS_LIST: get('/api/v4/filter/list'),
    SAVE_FILTER: post('/api/v4/filter'),
    UPDATE_FILTER: put('/api/v4/filter/{{user_id}}/{{filter_id}}'),
    DELETE_FILTER: remove('/api/v4/filter/{{user_id}}/{{filter_id}}'),
    // Not in use:
    POST_FILTERS: post('/api/v4/filter'),
  },
  PAYMENT: {
    CHECK_PAYMENT: get('/api/v4/payment/can'),
    OFFER_FREE: post('/api/v4/offer-free/{{freetype}}'),
    // Not in use:
    MOBILE_PAYMENT: post('/mobile-payment/index.php'),
    MOBILE_PAYMENT_EXPRESS: post('/mobile-payment/index_express2.php'),
    GET_PAYMENT_INFO: get('/api/v3/payment-info'),
    PUT_PAYMENT_INFO: post('/api/v3/payment-info/{{value}}'),
  },
  PREF: {
    PUT_PREF: put('/api/v4/preferences'),
    GET_PREF: get('/api/v4/preferences'),
  },
  TESTIMONIES: {
    GET_TESTIMONIES: get('/api/v4/testimonials'),
    POST_TESTIMONY: post('/api/v4/testimonials'),
  },
  GIPHY: {
    GET_BY_SEARCH: get(`${gifService}/v1/gifs/search`),
    GET_BY_TRENDING: get(`${gifService}/v1/gifs/trending`),
    GET_BY_ID: get(`${gifService}/v1/gifs`),
  },
  EPHEMERAL: {
    GET_PICTURE: get('/api/v4/ephemeral/{{id}}'),
    CAN_SEND: get('/api/v3/ephemeralCanSend'),
    TAKE_SCREENSHOT: post('/api/v4/ephemeral/screenshot'),
    CONFIRM_SEND_PICTURE: put('/api/v4/message/confirm-photo/{{id_to}}/{{msg_uuid}}'),
    IGNORE_PICTURE: put('/api/v4/message/ignore-photo/{{uuid}}/{{msg_uuid}}'),
  },
  META: {
    GET_VERSION: get('/api/v3/appVersion'),
    RATING_REQUEST: post('/api/rating.json'),
  },
  EMAIL_CHECKER: {
    EMAIL: get('/api/v3/email-validator'),
  },
  FIREBASE_CLICK_EVENT: {
    SEND: post('/api/v3/firebaseClickEvent'),
  },
  ORIGINS: {
    ORIGINS_LIST: get('/api/v4/geonames/origins'),
  },
  LANGUAGES: {
    LANGUAGES_LIST: get('/api/v4/geonames/languages'),
  },
  MAINTENANCE: post('/api/v4/check-maintenance'),
  VERIFY_PHONE_NUMBER: {
    CHECK_PHONE: post('/api/v4/verify/request'),
    CHECK_SMS: post('/api/v4/verify/check'),
    RESEND_SMS_CODE: post('/api/v4/verify/next'),
  },
  USERNAME: {
    VERIFY_USERNAME: post('/api/v4/verify/username'),
  },
  COUNTRY_CODE: get('/api/v4/atlas/countryCodeByIP'),
  FORGOT_PASSWORD: {
    REQUEST_PHONE: post('/api/v4/verify/phone/request'),
    REQUEST_EMAIL: post('/api/v4/verify/email/request'),
    CHECK_PHONE: post('/api/v4/verify/phone/check'),
    CHECK_EMAIL: post('/api/v4/verify/email/check'),
    RESEND_CODE_EMAIL: post('/api/v4/verify/email/next'),
    RESEND_CODE_PHONE: post('/api/v4/verify/phone/next'),
  },
  STRIPE_PAYMENT: {
    CREATE_PAYMENT_INTENT: post('/api/v4/payment/create-intent'),
    UPDATE_PAYMENT_INTENT: post('/api/v4/payment/update'),
    CONFIRM_PAYMENT: post('/api/v4/payment/confirm'),
    CONFIRM_PAYMENT_PRODUCTION: post('/api/v4/product-payment/confirm'),
    CREATE_PAYMENT_PRODUCTION_INTENT: post('/api/v4/product-payment/create-intent'),
    UPDATE_PAYMENT_PRODUCTION_INTENT: post('/api/v4/product-payment/update-intent'),
  },
  MEASUREMENT_SYSTEM: {
    GET_MEASUREMENT_SYSTEM: get('/api/v4/atlas/measurement-systems'),
  },
  CHECK_LOCATION: {
    SIGNUP: post('/api/v4/atlas/check-localization'),
  },
  CHECK_AUTHENTICATE: {
    SOCIAL: post('/api/v4/authentication/{{type}}'),
  },
  INSULT_WORDS: {
    GET_WORDS: get('/api/v4/insult-words'),
  },
  LIVELESS: {
    FACE_VERIFY: post('/api/v3/face-verify'),
  },
  BATCH: {
    BATCH_EVENT_QUESTION: post('/api/v4/batch-survey'),
  },
  PROMO_CODE: {
    CHECK_PROMO_CODE: post('/api/v4/subscribe/check-code'),
    SETUP_INTENT: post('/api/v4/subscribe/setup-intent'),
    COMFIRM_SETUP_INTENT: get('/api/v4/subscribe/setup-intent'),
  },
  CALL: {
    VERIFY_REQUEST: post('/api/v4/call/verify/{{toUserId}}'),
    HIDDEN_NOTICE: put('/api/v4/call/hide-notice/{{toUserId}}'),
    ACTIVATE_DEACTIVATE_AUDIO_CALL: put('/api/v4/call/access/{{toUserId}}'),
    NEW_SESSION: post('/api/v3/calls'),
    ADD_TRACK: post('/api/v3/calls/{{callId}}/tracks'),
    END_CALL: put('/api/v3/calls/{{callId}}/end'),
    ACCEPT_CALL: put('/api/v3/calls/{{callId}}/accept'),
    FEEDBACK: post('/api/v4/call/feedback/{{toUserId}}'),
    RENEGOTIATE: put('/api/v3/calls/{{callId}}/renegotiate'),
  },
  PROFESSION: {
    GET_PROFESSIONS: get('/api/v4/professions'),
  },
  REACT_PROFILE: {
    POST_SEND_INVITATION: post('/api/v4/reaction/{{toUserId}}/{{kindReact}}/{{typeReact}}'),
  },
  APP_CONSENT: {
    POST_APP_CONSENT: post('/api/v4/gate/app-consent'),
  },

  // Not in use:
  INTERVIEWS: {
    GET_INTERVIEWS: get('/api/interviews.json'),
  },
  DICTIONARY: {
    GET_DICTIONARY: get(`${settings.webUrl ?? serverAddress}/i18n/fr.json`),
  },
  UNREGISTER: {
    GET_STATUS: get('/api/email/unregister/{{uuid}}/{{secret}}'),
  },
  ALLO_PASS: {
    CHECK_CODE: get('/api/allopass/{{code}}'),
    GET_TEXT: get('/api/allopass-text'),
  },
  CAMPAIGN_LOGS: {
    POST: post('/api/campaignlogs.json'),
  },
  API_ERROR: {
    PAYMENT_LOGS: post('/api/paymentlogs.json'),
    ERROR_TRACKING: post('/api/v3/error-tracking'),
  },
  CONTACT_PHONES: {
    GET_BLOCK_CONTACT_PHONES: get('/api/v4/contact-phones'),
    POST_BLOCK_CONTACT_PHONES: post('/api/v4/contact-phones'),
    DELETE_BLOCK_CONTACT_PHONES: remove('/api/v4/contact-phones'),
  },
  PRODUCT_PAYMENT: {
    APPLY_WINNER_OFFER: post('/api/v4/product-payment/apply-winner-offer'),
  },
};
