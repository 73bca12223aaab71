import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { ScreenParams } from './params';

/** Screens of signed-in members, above the tab bar. */
export const otherScreens = [
  'Chat',
  'Notifications',
  'ChangeEmail',
  'EmailDuplicated',
  'ChangeFirstname',
  'SettingNotification',
  'CGU',
  'Privacy',
  'DataPrivacy',
  'LegalNotice',
  'BlurPhoto',
  'SalePromo',
  'Settings',
  'EditMyProfile',
  'EditCriteria',
  'ServiceMessage',
  'EditProfile',
  'RefusedInvitation',
  'EditMyDesires',
  'Subscription',
  'Profile',
  'SearchFilter',
  'SendSuperInvitation',
  'PromoSubscription',
  'VerificationLiveness',
  'ChoosePlanSubscription',
  'EnterCode',
  'ApplyCodeSuccess',
  'CardPayment',
  'Call',
  'CongratulationPayment',
  'CallFeedback',
  'TutorChaperone',
  'EphemeralPicture',
  'TermOfUsePauseSubscription',
  'DarkMode',
] as const;

/** What counts as a tab: while browsing, the current screen reads "Search". */
export const tabbarScreens = [
  'Discovery',
  'Demandes',
  'Messages',
  'Search',
  'MyAccount',
  'SearchTab',
] as const;

/** Before the account exists, or without signing in. */
export const homeScreens = [
  'Home',
  'EntityForm',
  'AddFirstnameSpecial',
  'BirthdayForm',
  'OriginForm',
  'FromForm',
  'CountryForm',
  'CityForm',
  'GoogleApplePage',
  'Login',
  'ForgotPassword',
  'CheckSmsCodeForgotPassword',
  'ChangeNewPassword',
  'ChangeNewPasswordSuccess',
  'CGU',
  'Privacy',
  'LegalNotice',
  'VPN',
] as const;

/** The rest of the sign-up, once the account exists. */
export const registerScreens = [
  'AddPhoto',
  'UploadPhotoRules',
  'UploadPhotos',
  'PreviewPhoto',
  'BlurPhotoDescription',
  'WelcomeScreen',
  'Wedding',
  'MaritalForm',
  'EnfantsForm',
  'ChildrenAge',
  'FeelPartnerHasChildren',
  'HasChildWithPartner',
  'TallForm',
  'DegreeForm',
  'ConvertReligionForm',
  'SectForm',
  'ReligiousPracticeForm',
  'PartnerPracticeSalatForm',
  'PilgrimageForm',
  'FirstDateFantasyForm',
  'VeilForm',
  'FamilyNonMarriageForm',
  'FamilyEconomicForm',
  'Summary',
  'SuccessSummary',
  'VerificationLiveness',
  'FinishRegistration',
  'CongratulationPromo',
  'EnterCode',
  'ApplyCodeSuccess',
  'CardPayment',
  'CongratulationPayment',
  'CGU',
  'Privacy',
] as const;

type RootScreen =
  | 'UpdateVersion'
  | 'Main'
  | 'HomeStack'
  | 'RegisterInfo'
  | 'Contact'
  | 'Secret'
  | 'Maintenance'
  | 'VPN';

export type RouteName =
  | RootScreen
  | 'MainTab'
  | (typeof otherScreens)[number]
  | (typeof tabbarScreens)[number]
  | (typeof homeScreens)[number]
  | (typeof registerScreens)[number];

/** A screen inside another navigator, with its own parameters. */
type NestedRoute<Inside extends RouteName> = {
  [Name in Inside]: { screen: Name; pop?: boolean } & (undefined extends RouteParams[Name]
    ? { params?: RouteParams[Name] }
    : { params: RouteParams[Name] });
}[Inside];

interface NavigatorParams {
  Main: NestedRoute<'MainTab' | (typeof otherScreens)[number]> | undefined;
  MainTab: NestedRoute<Exclude<(typeof tabbarScreens)[number], 'Search'>> | undefined;
  SearchTab: NestedRoute<'Search'> | undefined;
  HomeStack: NestedRoute<(typeof homeScreens)[number]> | undefined;
  RegisterInfo: NestedRoute<(typeof registerScreens)[number]> | undefined;
}

/** The routes that draw a screen, not a navigator. */
export type ScreenName = Exclude<RouteName, keyof NavigatorParams>;

type KnownParams = NavigatorParams & ScreenParams;

export type RouteParams = {
  [Name in RouteName]: Name extends keyof KnownParams ? KnownParams[Name] : undefined;
};

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;
export type Navigation = ScreenProps<RouteName>['navigation'];

declare global {
  // The library looks for the app's routes under these names.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}

const signedInScreens: readonly string[] = [...otherScreens, ...tabbarScreens];

export const isSignedInScreen = (name: string) => signedInScreens.includes(name);
