import { LOGIN_TYPES } from '@/app/constants/tables';

import type { RouteName, RouteParams } from '../routes';

/** By the target of `/deeplink/<member>/<key>/<target>/<id>`. */
export const DEEPLINK_TARGETS: Record<string, RouteName | 'OPEN_WEB' | 'offpromo'> = {
  desabo_confirm: 'OPEN_WEB',
  confemail: 'OPEN_WEB',
  phone: 'OPEN_WEB',
  msg: 'Messages',
  main: 'Discovery',
  discovery: 'Discovery',
  myProfile: 'MyAccount',
  mySettings: 'Settings',
  contactFilters: 'EditMyDesires',
  unsubEmail: 'SettingNotification',
  fiche: 'Profile',
  list: 'Notifications',
  invitations: 'Demandes',
  offpromo: 'offpromo',
  'boost-profile': 'MyAccount',
  'promo-code': 'EnterCode',
  EnterCode: 'EnterCode',
  'edit-my-profile': 'EditMyProfile',
  search: 'SearchTab',
};

/** A link with one of these in it is a page of the web site. */
export const OPEN_WEB_PATHS = [
  'unregister',
  'reset-password',
  'unsub',
  'unsubcribe',
  'charte-vie-privee',
  'privacy',
  'privacy-policy',
  'terms-of-use',
  'cgu',
  'politique-de-confidentialite',
  'donnees-personnelles',
  'personal-data',
];

export interface WebRoute {
  root: 'HomeStack' | 'Contact' | 'VPN' | 'Maintenance';
  params?: RouteParams['HomeStack'];
}

const recovery = (loginType: keyof typeof LOGIN_TYPES): WebRoute => ({
  root: 'HomeStack',
  params: { screen: 'ForgotPassword', params: { loginType }, pop: true },
});

/** By the first segment of a page's path. */
export const WEB_ROUTES: Record<string, WebRoute> = {
  login: { root: 'HomeStack', params: { screen: 'Login', pop: true } },
  'forget-password-phone': recovery(LOGIN_TYPES.PHONE_NUMBER),
  'forget-password-email': recovery(LOGIN_TYPES.EMAIL),
  contact: { root: 'Contact' },
  inscription: { root: 'HomeStack', params: { screen: 'EntityForm', pop: true } },
  vpn: { root: 'VPN' },
  maintenance: { root: 'Maintenance' },
};

/** By the segment after `/main`; these need a session. */
export const MAIN_WEB_ROUTES: Record<string, RouteName> = {
  notifications: 'Notifications',
  messages: 'Messages',
  discoveries: 'Discovery',
  'contact-requests': 'Demandes',
  subscriptions: 'Subscription',
  pass: 'Subscription',
  'my-account': 'MyAccount',
  profiles: 'SearchTab',
  profile: 'Profile',
};
