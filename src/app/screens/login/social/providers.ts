/*
 * Holds what the social sign-in buttons and requests differ in: the client identifiers of the
 * running brand, and for each identity provider its look and the shape of the account sent for it.
 * The brand is settled once, when the module loads. The platform is read when toAccount turns a
 * platform identity into a SocialAccount, so the flags in the account tell where the token came
 * from.
 */
import type { SocialAccount } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { CONSTANTS } from '@/app/constants/links';
import {
  CLIENT_ID_GOOGLE_SIGN_IN_SELVANE,
  CLIENT_ID_GOOGLE_SIGN_IN_VINDARA,
} from '@/app/constants/service-keys';
import { isIos } from '@/app/helpers/screen';
import { IconAppleSignup, IconFacebookSignup, IconGmail } from '@/app/icons/verification';
import type { IconProps } from '@/app/icons/engine';
import { ANALYTIC_EVENTS } from '@/app/service/log-service';
import { LIGHT_COLORS } from '@/app/theme';
import type { Identity, IdentityProvider, SignInClients } from '@/platform/social-sign-in';

/** How the screens call a provider while its sign-in runs. */
export type SocialService = 'gmail' | 'apple' | 'facebook';

interface Provider {
  /**
   * Not the same word as the key in PROVIDERS: the entry under google has the service gmail.
   */
  service: SocialService;
  /** A name, or the dictionary key of one. */
  name: string;
  icon: React.ComponentType<IconProps>;
  background: string;
  color: string;
  /**
   * Facebook's entry has none, so a caller must reckon with undefined.
   */
  signUpEvent?: string;
  /**
   * Passes register on as it comes, undefined included, except for Apple off iOS, where it is
   * dropped.
   */
  toAccount: (identity: Identity, register?: boolean) => SocialAccount;
}

export const SIGN_IN_CLIENTS: SignInClients = isSelvane
  ? {
      googleClientId: CLIENT_ID_GOOGLE_SIGN_IN_SELVANE,
      appleServiceId: CONSTANTS.SELVANE_IDENTIFIER_SERVICE_ID_SIGN_IN_APPLE,
      appleRedirect: CONSTANTS.SELVANE_REDIRECT_SIGN_IN_APPLE_FOR_ANDROID,
    }
  : {
      googleClientId: CLIENT_ID_GOOGLE_SIGN_IN_VINDARA,
      appleServiceId: CONSTANTS.VINDARA_IDENTIFIER_SERVICE_ID_SIGN_IN_APPLE,
      appleRedirect: CONSTANTS.VINDARA_REDIRECT_SIGN_IN_APPLE_FOR_ANDROID,
    };

/** A limited sign-in names no permissions. */
export const showsProfile = ({ isLimited, permissions }: Identity) =>
  isLimited || permissions.includes('public_profile');

const { BLUE_COLOR_6, NEUTRAL_BLUE_900, WHITE } = LIGHT_COLORS;

/**
 * The Record type demands an entry for every IdentityProvider, so a new one fails to compile until
 * it is described here.
 */
export const PROVIDERS: Record<IdentityProvider, Provider> = {
  google: {
    service: 'gmail',
    name: 'Google',
    icon: IconGmail,
    background: WHITE,
    color: NEUTRAL_BLUE_900,
    signUpEvent: ANALYTIC_EVENTS.CLICK_GMAIL_SIGNUP,
    // Google's account carries no type, and its platform flag is isIos where the other two write
    // ios.
    toAccount: ({ token }, register) => ({ token, register, android: !isIos, isIos }),
  },
  apple: {
    service: 'apple',
    name: 'apple',
    icon: IconAppleSignup,
    background: WHITE,
    color: NEUTRAL_BLUE_900,
    signUpEvent: ANALYTIC_EVENTS.CLICK_APPLE_SIGNUP,
    // The server knows a token of Apple's web sign-in by what is missing beside it.
    toAccount: ({ token }, register) =>
      isIos
        ? { token, type: 'apple', register, android: false, ios: true }
        : { token, type: 'apple' },
  },
  facebook: {
    service: 'facebook',
    name: 'Facebook',
    icon: IconFacebookSignup,
    background: BLUE_COLOR_6,
    color: WHITE,
    // Spreading false adds nothing, so iOSLimited is absent, not false, for a full sign-in: on iOS
    // a limited one gives android false, ios true and iOSLimited true.
    toAccount: ({ token, isLimited }, register) => ({
      token,
      type: 'facebook',
      register,
      android: !isIos,
      ios: isIos,
      ...(isLimited && { iOSLimited: true }),
    }),
  },
};
