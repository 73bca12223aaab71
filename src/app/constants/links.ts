/*
 * Builds web addresses, store links and brand names. The addresses are worked out once on import
 * from the build's settings, with serverAddress standing in for an absent site or file address, so
 * choosing another environment on the device doesn't move these links.
 */
import { serverAddress } from '@/platform/server';
import { settings } from '@/platform/settings';

import { APP_BUNDLE_ID_SELVANE, APP_BUNDLE_ID_VINDARA, isSelvane } from './brand';

/** The brand's web sites. */
export const WEB_URL = {
  STAGE: settings.webUrlStage ?? serverAddress,
  PREPROD: settings.webUrlPreprod ?? serverAddress,
  PROD: settings.webUrl ?? serverAddress,
};

/**
 * The setting is a full address of its own; /help is added only to the fallback.
 */
export const HELP_CENTRE = settings.helpCentreUrl ?? `${WEB_URL.PROD}/help`;

export const SITE_NAMES = { selvane: settings.siteNameSelvane, vindara: settings.siteNameVindara };
export const SITE_NAME = isSelvane ? SITE_NAMES.selvane : SITE_NAMES.vindara;

/** The app's own scheme, by which a bank's page leads back to a card payment. */
export const SCHEMA_URL = settings.brand;

const staticFiles = settings.staticFilesUrl ?? serverAddress;
export const URL_BACKGROUND_HOME = `${staticFiles}/videos/m/intro.mp4`;
export const VIDEO_FILTER_TUTORIAL_1 = `${staticFiles}/tutorials/filter-tutorial-1.mp4`;
export const VIDEO_FILTER_TUTORIAL_2 = `${staticFiles}/tutorials/filter-tutorial-2.mp4`;
export const VIDEO_FILTER_TUTORIAL_3 = `${staticFiles}/tutorials/filter-tutorial-3.mp4`;

/**
 * Values of both brands stand side by side, and APP_BUNDLE_ID is the same in either build, so
 * picking by brand is left to the caller.
 */
export const CONSTANTS = {
  APP_BUNDLE_ID: APP_BUNDLE_ID_VINDARA,
  WEBAPP_TYPE_ANDROID: 2,
  WEBAPP_TYPE_IOS: 3,
  LINK_CGU: `${WEB_URL.PROD}/cgu`,
  LINK_CGU_SELVANE: `${WEB_URL.PROD}/terms-of-use`,
  LINK_PRIVACY: `${WEB_URL.PROD}/politique-de-confidentialite`,
  LINK_PRIVACY_SELVANE: `${WEB_URL.PROD}/privacy-policy`,
  VINDARA_IDENTIFIER_SERVICE_ID_SIGN_IN_APPLE: 'com.vindara.signin',
  SELVANE_IDENTIFIER_SERVICE_ID_SIGN_IN_APPLE: 'com.selvane.signin',
  VINDARA_REDIRECT_SIGN_IN_APPLE_FOR_ANDROID: `${WEB_URL.PROD}/`,
  SELVANE_REDIRECT_SIGN_IN_APPLE_FOR_ANDROID: `${WEB_URL.STAGE}/`,
} as const;

/** The brands' pages in the store's own app. */
export const appLink = `market://details?id=${APP_BUNDLE_ID_VINDARA}`;
export const selvaneAppLink = `market://details?id=${APP_BUNDLE_ID_SELVANE}`;

/**
 * An https page opens in any browser, whereas the market links above need a store app that answers
 * to their scheme.
 */
const storePage = (id: string) => `https://play.google.com/store/apps/details?id=${id}`;
export const REFERRAL_LINK_VDA = storePage(APP_BUNDLE_ID_VINDARA);
export const REFERRAL_LINK_SELV = storePage(APP_BUNDLE_ID_SELVANE);
export const getReferralLink = () => (isSelvane ? REFERRAL_LINK_SELV : REFERRAL_LINK_VDA);
