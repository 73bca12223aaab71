import type { ComponentType } from 'react';

import type { RouteName, ScreenProps } from '@/app/navigation/routes';
// These come with the app: the first screen, and those for when the server is of no help.
import { ForceUpdate, Maintenance, VPN } from '@/app/screens/status';
import { Home } from '@/app/screens/welcome';

import { features } from './features';
import { MyAccountStandIn, StandIn } from './StandIn';

type Screens = { [Name in RouteName]?: ComponentType<ScreenProps<Name>> };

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

  // Verification

  // Discovery
  Discovery: features.discovery.component('Discovery'),

  // Profiles and browsing
  Profile: features.profile.component('Profile'),
  SendSuperInvitation: features.profile.component('SendSuperInvitation'),
  Search: features.browse.component('Search'),

  // Filters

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

  // My profile and photos
  MyAccount: MyAccountStandIn,

  // Editing my profile
  EditMyProfile: features.editProfile.component('EditMyProfile'),
  EditProfile: features.editProfile.component('EditProfile'),
  EditCriteria: features.editProfile.component('EditCriteria'),

  // Offers and payments
  Subscription: features.offers.component('Subscription'),
  ChoosePlanSubscription: features.offers.component('ChoosePlanSubscription'),

  // Settings

  // Status
  UpdateVersion: ForceUpdate,
  Maintenance,
  VPN,
};

/** A screen that isn't built yet shows its name. */
export const getScreen = (name: RouteName) => (screens[name] ?? StandIn) as ComponentType;
