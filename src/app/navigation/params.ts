import type { ContactRequest, Country, Id, PerfectMatchListBy, Utilisateur } from '@dmrdev/valtry';
import type { LOGIN_TYPES } from '@/app/constants/tables';
import type { ParamPhotos } from '@/app/screens/sign-up/photos/slots';

/** Why the member was led to the offers. */
export interface PaywallParams {
  fromTabDiscovery?: boolean;
  fromTabSearch?: boolean;
  fromSortInvitationOption?: boolean;
  fromClickMyCriteria?: boolean;
  limitType?: string;
}

export interface CardPaymentParams {
  paymentInfo: {
    id: string;
    /** "subs" or "subscription"; any other is a single product. */
    type: string;
    /** At 0 the card is only saved. */
    price: number;
    currency: string;
    localizedPrice: string;
    periodNumber?: number;
    periodicity?: string;
  };
  promoInfo?: { title?: string; subtitle?: string; benefits?: string[] };
  offerDiscountPercent?: string;
  /** The offer was presented on the screen before; the button names its price. */
  isPromoEmptyInfor?: boolean;
}

/** The offer that a promo code opens. */
export interface AppliedCode {
  promoCode: string;
  offerId?: Id;
  heading?: string;
  subHeading?: string;
  benefits?: string[];
  policy?: string;
  /** The server's word is enough: nothing is paid. */
  confirm?: unknown;
  requirePayment?: boolean;
  /** Such as "7D". */
  freeTrial?: string | null;
}

export interface ProfileRouteParams {
  uuid?: Id;
  /** What the opener knows of the member; shown until the profile has come. */
  guest?: Utilisateur;
  /** The invitation that is answered here. */
  invitation?: ContactRequest | null;
  showInvitationInfo?: boolean;
  showAnswerInvitation?: boolean;
  hideAction?: boolean;
  /** True unless told otherwise. */
  hideSkip?: boolean;
  isHideSentInvitation?: boolean;
  isFromBlacklist?: boolean;
  isBlocked?: boolean;
  /** "PerfectMatch" leads through `listUuid`, one member after the other. */
  navigateFrom?: string;
  listUuid?: Id[];
  listByArray?: (PerfectMatchListBy | undefined)[];
  currentIndex?: number;
}

export interface SearchRouteParams {
  uuid?: Id;
  guest?: Utilisateur;
  /** The header offers the way back to the member who was passed over. */
  canBack?: boolean;
  /** The member on display was reached that way. */
  isBack?: boolean;
  /** The product whose card stands in the place of a member. */
  feedPromoType?: 'boost' | 'incognito' | 'superInvitation' | '';
  hideAction?: boolean;
}

export interface SendSuperInvitationParams {
  uuid?: Id;
  profile?: Utilisateur;
  thumbnail?: string;
  entity?: number | string;
  isHijab?: boolean;
  source?: string;
  /** Called once the invitation has gone out. */
  onNext?: () => void;
  /** The screen stays; `onNext` decides what follows. */
  isPerfectMatch?: boolean;
}

/** A code for a new password, and where it went: one of the two is empty. */
export interface SentCode {
  request_id: string;
  email: string;
  phone: string;
}

/** The editor that opens at once. */
export interface EditProfileParams {
  openIcebreaker?: boolean;
  showEditProfession?: boolean;
}

/** What each screen is told when it opens; one that isn't named here is told nothing. */
export interface ScreenParams {
  // Welcome and sign-in

  // Welcome and sign-in
  /** Told by a remembered device, whose welcome screen offers no sign-up. */
  Login: { clickAnotherLoginMethod?: boolean } | undefined;

  // Recovery and contact
  ForgotPassword:
    { loginType: keyof typeof LOGIN_TYPES; selectedCountryPhone?: Country } | undefined;
  CheckSmsCodeForgotPassword: { data: SentCode } | undefined;
  ChangeNewPassword: { resetToken: string; email: string; phone: string } | undefined;

  // Legal texts
  TermOfUsePauseSubscription:
    | {
        /** The survey's question on which the member asked to learn more. */
        question?: number;
        fromLearnMore?: boolean;
        onReturn?: (wish: { reopenSuspendModal: true; question: number }) => void;
      }
    | undefined;

  // Sign-up
  /** Without a country the cities near the member are offered. */
  CityForm: { country: string; isSearch: true } | undefined;
  /** `paramPhotos` is what the photos become if this one is accepted. */
  PreviewPhoto: { photo: { uri: string }; paramPhotos: ParamPhotos };
  UploadPhotos: { paramPhotos: ParamPhotos };

  // Verification
  VerificationLiveness: { fromRegister?: boolean } | undefined;

  // Profiles and browsing
  Profile: ProfileRouteParams | undefined;
  Search: SearchRouteParams | undefined;
  SendSuperInvitation: SendSuperInvitationParams | undefined;

  // Filters

  // Invitations and notifications
  /** Another `_ts` makes a second wish for the same side count. */
  Demandes: { initialTab?: 'received' | 'sent'; _ts?: number } | undefined;
  Notifications: { newNotif?: boolean; filter?: string } | undefined;

  // Messages and chat
  Chat: {
    uuid: Id;
    threadId?: Id;
    guest?: Partial<Utilisateur>;
    hasNewContactRequestAccept?: boolean;
    /** How a tapped notification has opened it. */
    fromPush?: 'replace' | 'navigate' | 'nestedNavigate';
    /** Its address was opened in a browser, which lets in whom the list of conversations would. */
    isAddressed?: boolean;
  };
  /** A view-once photo; a reload of the page leaves nothing of it. */
  EphemeralPicture:
    | {
        threadId: number;
        /** Its sender. */
        uuid: number;
        ephemeral: number | string;
        picId: string;
        /** Seconds. */
        delay: number;
        /** Such as "5 minutes ago". */
        sendAt: string;
        profile: Partial<Utilisateur>;
      }
    | undefined;
  ServiceMessage: { scrollToId?: Id } | undefined;

  // Calls
  /** Without `toId` it shows the call that rings. */
  Call: { name?: string; photo?: string; toId?: number } | undefined;
  CallFeedback:
    { callId: string; callTime: string; name: string; photo: string; youId: number } | undefined;

  // My profile and photos
  MyAccount: { hash?: string; showBoost?: boolean } | undefined;
  BlurPhoto: { checkUploadPhoto?: boolean } | undefined;

  // Editing my profile
  EditMyProfile: (EditProfileParams & { editCriteria?: boolean }) | undefined;
  EditProfile: EditProfileParams | undefined;

  // Offers and payments
  Subscription: (PaywallParams & { showSwitchPlan?: boolean }) | undefined;
  ChoosePlanSubscription: PaywallParams | undefined;
  CardPayment: CardPaymentParams;
  CongratulationPayment: { isPromo?: boolean } | undefined;
  ApplyCodeSuccess: AppliedCode;
  EnterCode: { param?: string } | undefined;
  PromoSubscription: { code?: string } | undefined;

  // Settings
  /** `hash` names what opens on arrival; the terms of the pause return with `reopenSuspendModal`. */
  Settings: { hash?: string; reopenSuspendModal?: boolean } | undefined;
  EmailDuplicated: { email?: string } | undefined;

  // Status
  VPN: { referrer: 'signin' | 'signup' } | undefined;
}
