import type { ComponentType } from 'react';

import type { RouteName, ScreenProps } from '@/app/navigation/routes';

import { features } from './features';
import { MyAccountStandIn, StandIn } from './StandIn';

type Screens = { [Name in RouteName]?: ComponentType<ScreenProps<Name>> };

const screens: Screens = {
  // Welcome and sign-in
  Home: features.welcome.component('Home'),
  Login: features.login.component('Login'),

  // Recovery and contact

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

  // Filters

  // Invitations and notifications

  // Messages and chat

  // Calls

  // My profile and photos
  MyAccount: MyAccountStandIn,

  // Editing my profile

  // Offers and payments

  // Settings

  // Status
  UpdateVersion: features.status.component('ForceUpdate'),
  Maintenance: features.status.component('Maintenance'),
  VPN: features.status.component('VPN'),
};

/** A screen that isn't built yet shows its name. */
export const getScreen = (name: RouteName) => (screens[name] ?? StandIn) as ComponentType;
