import type { Country, PerfectMatchListBy, Utilisateur } from '@dmrdev/valtry';
import type { LOGIN_TYPES } from '@/app/constants/tables';

/** Why the member was led to the offers. */
export interface PaywallParams {
  fromTabDiscovery?: boolean;
  limitType?: string;
}

/** What each screen is told when it opens; one that isn't named here is told nothing. */
export interface ScreenParams {
  // Welcome and sign-in

  // Recovery and contact
  ForgotPassword:
    { loginType: keyof typeof LOGIN_TYPES; selectedCountryPhone?: Country } | undefined;

  // Legal texts

  // Sign-up

  // Verification

  // Profiles and browsing
  Profile: {
    uuid: number;
    guest?: Utilisateur;
    navigateFrom?: string;
    listUuid?: number[];
    listByArray?: (PerfectMatchListBy | undefined)[];
    hideSkip?: boolean;
    currentIndex?: number;
  };
  Search: { uuid?: number; guest?: Utilisateur } | undefined;

  // Filters

  // Invitations and notifications
  Notifications: { newNotif?: boolean } | undefined;

  // Messages and chat
  Chat: {
    uuid: number;
    threadId?: number;
    guest?: Partial<Utilisateur>;
    hasNewContactRequestAccept?: boolean;
  };
  ServiceMessage: { scrollToId?: number } | undefined;

  // Calls

  // My profile and photos
  MyAccount: { hash?: string } | undefined;
  BlurPhoto: { checkUploadPhoto?: boolean } | undefined;

  // Editing my profile

  // Offers and payments
  Subscription: PaywallParams | undefined;
  ChoosePlanSubscription: PaywallParams | undefined;

  // Settings
  Settings: { hash?: string } | undefined;

  // Status
  VPN: { referrer: 'signin' | 'signup' } | undefined;
}
