/*
 * Hands out the keys of outside services from the build's settings. The constants are fixed on
 * import, while the card key is looked up on each call because it depends on the environment in
 * use.
 */
import { settings } from '@/platform/settings';

import { readEnvironment } from './environment';
import { isSelvane } from './brand';

export const CLIENT_ID_GOOGLE_SIGN_IN_VINDARA = settings.googleClientIdVindara;
export const CLIENT_ID_GOOGLE_SIGN_IN_SELVANE = settings.googleClientIdSelvane;
export const TURNSTILE_SITE_KEY = settings.turnstileSiteKey;
export const APP_CONSENT_KEY = isSelvane ? settings.consentKeySelvane : settings.consentKeyVindara;

/** Real cards pay only where real members are. */
export async function getStripeAPIPublishableKey() {
  const { mode } = await readEnvironment();
  // The modes local, dev and stage fall through to the test key.
  if (mode === 'prod' || mode === 'preprod')
    return isSelvane ? settings.cardKeyLiveSelvane : settings.cardKeyLiveVindara;
  return isSelvane ? settings.cardKeyTestSelvane : settings.cardKeyTestVindara;
}
