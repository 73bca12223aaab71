import { MAX_AGE, MIN_AGE } from './constants';
import { get, post, put, type Endpoint } from './endpoint';
import { APP_VERSION, ENDPOINTS } from './endpoints';

// A row takes its address from `ENDPOINTS`, or has one of its own. Where `not` names a row there for
// the same purpose, the server knows both, and the difference is meant.
const rows = {
  renewPassword: ENDPOINTS.AUTH.RENEW_PASSWORD,
  signOut: ENDPOINTS.AUTH.SIGN_OUT,
  resetPassword: ENDPOINTS.AUTH.RESET_PASSWD,
  confirmUnsubscribe: ENDPOINTS.DEEPLINK.UNSUSCRIBE,
  unregistered: get('/api/email/unregister/{{userid}}/{{puk}}'), // not UNREGISTER.GET_STATUS
  appReferrer: ENDPOINTS.DEEPLINK.APP_REFERRER,
  notifications: ENDPOINTS.USER_NOTIFICATIONS.NOTIFICATIONS,
  readNotification: ENDPOINTS.USER_NOTIFICATIONS.READ_NOTIFICATION,
  readAllNotifications: ENDPOINTS.USER_NOTIFICATIONS.READ_ALL_NOTIFICATION,
  profilePhotos: ENDPOINTS.PROFIL.MEDIAS,
  blockPerson: ENDPOINTS.PROFIL.BAN,
  blacklist: ENDPOINTS.PROFIL.GET_BAN,
  unblockPerson: ENDPOINTS.PROFIL.DELETE_BAN,
  reportedUser: post('/api/v3/reports/{{threadId}}'), // not PROFIL.REPORT
  reportMessage: post('/api/v3/reports/{{threadId}}'), // not REPORTS.POST_MESSAGE_REPORT
  statistic: ENDPOINTS.PROFIL.STAR_TIME,
  ticketCategory: ENDPOINTS.PROFIL.GET_TICKETS_CATEGORIES,
  ticket: ENDPOINTS.PROFIL.POST_TICKETS,
  offers: ENDPOINTS.PROFIL.OFFER_LIST,
  promotion: ENDPOINTS.PROFIL.OFFER_LIST_PROMO,
  deletedAccount: ENDPOINTS.PROFIL.DELETE_ACCOUNT,
  cancelledSub: ENDPOINTS.PROFIL.DELETE_PASS,
  cancelledUnsub: ENDPOINTS.PROFIL.DELETE_CANCEL_PASS_REQUEST,
  updatedPasswd: ENDPOINTS.PROFIL.CHANGE_PASSWD,
  updatedEmail: post('/api/v4/account/email'), // not PROFIL.CHANGE_EMAIL
  subscription: ENDPOINTS.PROFIL.SUBSCRIPTION,
  suspendAccount: ENDPOINTS.PROFIL.SUSPEND_ACCOUNT,
  bioTranslation: ENDPOINTS.PROFIL.TRANSLATE_BIO,
  unsubPromotion: ENDPOINTS.PROFIL.UNSUB_PROMOTION,
  promotionProduction: ENDPOINTS.PROFIL.ALL_PRODUCTIONS,
  profileRevert: ENDPOINTS.PROFIL.REVERT_PROFILE,
  profileBack: put('/api/v4/profile/back/{{uuid}}'),
  ageFilter: {
    ...ENDPOINTS.FILTERS.GET_AGE_FILTER,
    initData: { enable: false, ageStart: MIN_AGE, ageEnd: MAX_AGE },
  },
  postAgeFilter: ENDPOINTS.FILTERS.POST_AGE_FILTER,
  countryFilter: ENDPOINTS.FILTERS.COUNTRY_FILTER,
  canExpressPay: ENDPOINTS.PAYMENT.CHECK_PAYMENT,
  preference: ENDPOINTS.PREF.GET_PREF,
  updatedReferences: ENDPOINTS.PREF.PUT_PREF,
  updateUserLanguage: ENDPOINTS.PREF.PUT_PREF,
  checkEmail: ENDPOINTS.EMAIL_CHECKER.EMAIL,
  checkPhoneNumberVerify: ENDPOINTS.VERIFY_PHONE_NUMBER.CHECK_PHONE,
  checkSmsCodeVerify: ENDPOINTS.VERIFY_PHONE_NUMBER.CHECK_SMS,
  resendSmsCodeVerify: ENDPOINTS.VERIFY_PHONE_NUMBER.RESEND_SMS_CODE,
  checkUsername: ENDPOINTS.USERNAME.VERIFY_USERNAME,
  highlightedInvitations: ENDPOINTS.DESTIN.REQUESTS_MAN,
  readHighlightedInvitations: ENDPOINTS.DESTIN.READ_HIGHLIGHTED_INVITATIONS,
  sentInvitations: ENDPOINTS.DESTIN.REQUESTS_MAN,
  receivedInvitations: ENDPOINTS.DESTIN.REQUESTS_MAN,
  sendReactionInvitation: post('/api/v4/invitation/{{like_type}}/{{section_kind}}'),
  canSend: ENDPOINTS.MESSAGE.CAN_SEND,
  insultWords: ENDPOINTS.INSULT_WORDS.GET_WORDS,
  regions: ENDPOINTS.REGION.GET_REGION_BY_COUNTRY,
  countries: ENDPOINTS.COUNTRY.COUNTRY,
  cities: ENDPOINTS.COUNTRY.ZIPCODECITIES,
  regionCities: ENDPOINTS.COUNTRY.REGION_CITIES,
  geoCities: ENDPOINTS.COUNTRY.GEOLOCATION,
  listLocations: get('/api/v4/atlas/locations'),
  origins: ENDPOINTS.ORIGINS.ORIGINS_LIST,
  languages: ENDPOINTS.LANGUAGES.LANGUAGES_LIST,
  countryCodeFromIP: ENDPOINTS.COUNTRY_CODE,
  measurementSystem: ENDPOINTS.MEASUREMENT_SYSTEM.GET_MEASUREMENT_SYSTEM,
  checkLocationSignup: ENDPOINTS.CHECK_LOCATION.SIGNUP,
  requestForgotPasswordPhone: ENDPOINTS.FORGOT_PASSWORD.REQUEST_PHONE,
  requestForgotPasswordEmail: ENDPOINTS.FORGOT_PASSWORD.REQUEST_EMAIL,
  checkForgotPasswordPhone: ENDPOINTS.FORGOT_PASSWORD.CHECK_PHONE,
  checkForgotPasswordEmail: ENDPOINTS.FORGOT_PASSWORD.CHECK_EMAIL,
  resendSmsForgotPasswordEmail: ENDPOINTS.FORGOT_PASSWORD.RESEND_CODE_EMAIL,
  resendSmsForgotPasswordPhone: ENDPOINTS.FORGOT_PASSWORD.RESEND_CODE_PHONE,
  checkGoogleApple: ENDPOINTS.CHECK_AUTHENTICATE.SOCIAL,
  getTestimony: ENDPOINTS.TESTIMONIES.GET_TESTIMONIES,
  postTestimony: ENDPOINTS.TESTIMONIES.POST_TESTIMONY,
  filter: ENDPOINTS.FILTERS.GET_FILTERS,
  saveFilter: post('/api/v4/filters/{{pseudo}}'), // not FILTERS.SAVE_FILTER
  updateFilter: ENDPOINTS.FILTERS.UPDATE_FILTERS_BY_ID,
  removeFilter: ENDPOINTS.FILTERS.DELETE_FILTERS_BY_ID,
  appVersion: {
    ...ENDPOINTS.META.GET_VERSION,
    initData: { version: APP_VERSION.RESPONSIVE, isSync: true },
  },
  appRating: ENDPOINTS.META.RATING_REQUEST,
  putAppRating: put(ENDPOINTS.META.RATING_REQUEST.url),
  firebaseClickEvent: { ...ENDPOINTS.FIREBASE_CLICK_EVENT.SEND, contentType: 'application/json' },
  errorTracking: post('/api/v4/error-tracking'), // not API_ERROR.ERROR_TRACKING
  checkMaintenance: ENDPOINTS.MAINTENANCE,
  confirmCardPayment: post('/api/v4/payment/confirm-card'),
  batchSurvey: ENDPOINTS.BATCH.BATCH_EVENT_QUESTION,
  batchRegisterEvent: post('/api/v4/batch-survey/register-event'),
  geolocation: get(''),
  checkForgotPasswordPhoneEmail: get(''),
  requestForgotPasswordPhoneEmail: get(''),
  resendSmsForgotPassword: get(''),
  pauseSubscription: put('/api/v4/subscribe/pause'),
  resumeSubscription: put('/api/v4/subscribe/resume'),
  skipProfile: put('/api/v4/profile/skip/{{uuid}}'),
  metaEvent: post('/api/v4/meta-event/publish'),
};

export type RequestKey = keyof typeof rows;

/**
 * The requests that an action alone can start. A key also names the slice of the
 * answer and its events. Rows without a path only name a slice that others fill.
 */
export const ApiRequestConfigs: Record<RequestKey, Endpoint> = rows;
