/*
 * Ties each route name to the component that draws it, so that navigators can ask for a screen by
 * name through getScreen. The directly imported screens are at hand as soon as this module is,
 * while the others are asked of their feature by a component name. The table is built once, when
 * the module loads, and a name therefore gives the same component at each lookup. React depends on
 * that: a new component type at each render would unmount the screen and lose its state.
 */
import type { ComponentType } from 'react';

import type { ScreenName, ScreenProps } from '@/app/navigation/routes';
// These come with the app: the first screen, and those for when the server is of no help.
import { ForceUpdate } from '@/app/screens/status/ForceUpdate';
import { Maintenance } from '@/app/screens/status/Maintenance';
import { VPN } from '@/app/screens/status/VPN';
import { Home } from '@/app/screens/welcome/Home';

import { features } from './features';

/**
 * Runs through the union of route names, so a name without an entry, or an entry under an unknown
 * name, fails to compile. It also ties the two sides together: under Chat it asks for a component
 * that takes the props of Chat, with that route's params, and not for just any screen.
 */
type Screens = { [Name in ScreenName]: ComponentType<ScreenProps<Name>> };

/**
 * The key is the route name, which navigation calls and checks of the current route use; the
 * string on the right is only the feature's name for the component. The two often differ:
 * EntityForm shows GenderForm, MyAccount shows MyProfile and UpdateVersion shows ForceUpdate.
 * Changing a string therefore concerns one feature, while changing a key concerns whoever
 * navigates there. Home, Maintenance and VPN are written in shorthand, so their import has to bear
 * the route's name. SearchTab has no entry, because BottomTab hands over that component itself and
 * the Search entry is drawn inside it.
 */
const screens: Screens = {
  // Welcome and sign-in
  Home,
  Login: features.login.component('Login'),

  // Recovery and contact
  ForgotPassword: features.recovery.component('ForgotPassword'),
  CheckSmsCodeForgotPassword: features.recovery.component('CheckSmsCodeForgotPasswordPage'),
  ChangeNewPassword: features.recovery.component('ChangeNewPassword'),
  ChangeNewPasswordSuccess: features.recovery.component('ChangeNewPasswordSuccess'),
  Contact: features.contact.component('Contact'),

  // Legal texts
  CGU: features.legal.component('CGUPage'),
  Privacy: features.legal.component('PrivacyPage'),
  DataPrivacy: features.legal.component('DataPrivacyPage'),
  LegalNotice: features.legal.component('LegalNotice'),
  TermOfUsePauseSubscription: features.legal.component('TermOfUsePauseSubscription'),

  // Sign-up
  EntityForm: features.signUp.component('GenderForm'),
  AddFirstnameSpecial: features.signUp.component('UsernameForm'),
  BirthdayForm: features.signUp.component('BirthdayForm'),
  OriginForm: features.signUp.component('OriginForm'),
  FromForm: features.signUp.component('LocationForm'),
  CountryForm: features.signUp.component('CountryForm'),
  CityForm: features.signUp.component('CityForm'),
  GoogleApplePage: features.signUp.component('SocialAuth'),
  AddPhoto: features.signUp.component('AddPhoto'),
  UploadPhotoRules: features.signUp.component('UploadPhotoRules'),
  UploadPhotos: features.signUp.component('UploadPhotos'),
  PreviewPhoto: features.signUp.component('PreviewPhoto'),
  BlurPhotoDescription: features.signUp.component('BlurPhotoDescription'),
  WelcomeScreen: features.signUp.component('WelcomeScreen'),
  Wedding: features.signUp.component('Wedding'),
  MaritalForm: features.signUp.component('Marital'),
  EnfantsForm: features.signUp.component('HasChild'),
  ChildrenAge: features.signUp.component('ChildrenAge'),
  FeelPartnerHasChildren: features.signUp.component('FeelPartnerHasChildren'),
  HasChildWithPartner: features.signUp.component('HasChildWithPartner'),
  TallForm: features.signUp.component('Tall'),
  DegreeForm: features.signUp.component('Degree'),
  ConvertReligionForm: features.signUp.component('ConvertReligionForm'),
  SectForm: features.signUp.component('SectForm'),
  ReligiousPracticeForm: features.signUp.component('ReligiousPracticeForm'),
  PartnerPracticeSalatForm: features.signUp.component('PartnerPracticeSalatForm'),
  PilgrimageForm: features.signUp.component('PilgrimageForm'),
  FirstDateFantasyForm: features.signUp.component('FirstDateFantasyForm'),
  VeilForm: features.signUp.component('VeilForm'),
  FamilyEconomicForm: features.signUp.component('FamilyEconomicForm'),
  FamilyNonMarriageForm: features.signUp.component('FamilyNonMarriageForm'),
  Summary: features.signUp.component('Summary'),
  SuccessSummary: features.signUp.component('SuccessSummary'),
  FinishRegistration: features.signUp.component('FinishRegistration'),
  CongratulationPromo: features.signUp.component('CongratulationPromo'),

  // Verification
  VerificationLiveness: features.verification.component('VerificationLiveness'),

  // Discovery
  Discovery: features.discovery.component('Discovery'),

  // Profiles and browsing
  Profile: features.profile.component('Profile'),
  SendSuperInvitation: features.profile.component('SendSuperInvitation'),
  Search: features.browse.component('Search'),

  // Filters
  SearchFilter: features.filters.component('SearchFilter'),
  EditMyDesires: features.filters.component('EditMyDesires'),

  // Invitations and notifications
  Demandes: features.invitations.component('Demandes'),
  RefusedInvitation: features.invitations.component('RefusedInvitation'),
  Notifications: features.notifications.component('Notifications'),

  // Messages and chat
  Messages: features.messages.component('Messages'),
  ServiceMessage: features.messages.component('ServiceMessage'),
  Chat: features.chat.component('Chat'),
  EphemeralPicture: features.chat.component('EphemeralPicture'),

  // Calls
  Call: features.calls.component('Call'),
  CallFeedback: features.calls.component('CallFeedback'),

  // My profile and photos
  MyAccount: features.myAccount.component('MyProfile'),
  BlurPhoto: features.photos.component('BlurPhoto'),

  // Editing my profile
  EditMyProfile: features.editProfile.component('EditMyProfile'),
  EditProfile: features.editProfile.component('EditProfile'),
  EditCriteria: features.editProfile.component('EditCriteria'),

  // Offers and payments
  Subscription: features.offers.component('Subscription'),
  ChoosePlanSubscription: features.offers.component('ChoosePlanSubscription'),
  CardPayment: features.payment.component('CardPayment'),
  CongratulationPayment: features.payment.component('CongratulationPayment'),
  EnterCode: features.promotions.component('EnterCode'),
  ApplyCodeSuccess: features.promotions.component('ApplyCodeSuccess'),
  SalePromo: features.promotions.component('SalePromo'),
  PromoSubscription: features.promotions.component('PromoSubscription'),

  // Settings
  Settings: features.settings.component('Settings'),
  ChangeEmail: features.settings.component('ChangeEmail'),
  EmailDuplicated: features.settings.component('EmailDuplicated'),
  ChangeFirstname: features.settings.component('ChangeFirstname'),
  SettingNotification: features.settings.component('SettingNotification'),
  TutorChaperone: features.settings.component('TutorChaperone'),
  DarkMode: features.settings.component('DarkMode'),

  // Status
  UpdateVersion: ForceUpdate,
  Maintenance,
  VPN,
  Secret: features.developer.component('Secret'),
};

/**
 * A name known only at run time gives a union of component types, each with props of its own,
 * which a navigator's component prop would not take; the cast drops those props. The compiler then
 * no longer notices when they are missing, so the result belongs in a navigator, which passes
 * route and navigation itself.
 */
export const getScreen = (name: ScreenName) => screens[name] as ComponentType;
