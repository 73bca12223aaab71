import { lazyFeature } from './lazy-feature';

/**
 * The only way from the roof to a feature's code, so that a browser fetches each by itself. What a
 * member's start shows is `first`; scripts/split-scripts.mjs knows these by the names of their files.
 */
export const features = {
  // What a signed-in member has on every screen
  main: lazyFeature(() => import('./main/MainStack'), 'first'),

  // Welcome and sign-in
  login: lazyFeature(() => import('@/app/screens/login')),
  logout: lazyFeature(() => import('@/app/screens/logout')),

  // Recovery and contact
  recovery: lazyFeature(() => import('@/app/screens/recovery')),
  contact: lazyFeature(() => import('@/app/screens/contact')),

  // Legal texts
  legal: lazyFeature(() => import('@/app/screens/legal')),

  // Sign-up
  signUp: lazyFeature(() => import('@/app/screens/sign-up')),

  // Verification
  verification: lazyFeature(() => import('@/app/screens/verification')),
  verifyAccount: lazyFeature(() => import('@/app/screens/verify-account')),

  // Discovery
  discovery: lazyFeature(() => import('@/app/screens/discovery/Discovery'), 'first'),

  // Profiles and browsing
  profile: lazyFeature(() => import('@/app/screens/profile')),
  browse: lazyFeature(() => import('@/app/screens/browse/Search'), 'first'),

  // Filters
  filters: lazyFeature(() => import('@/app/screens/filters')),

  // Invitations and notifications
  inviting: lazyFeature(() => import('@/app/screens/inviting')),
  invitations: lazyFeature(() => import('@/app/screens/invitations')),
  notifications: lazyFeature(() => import('@/app/screens/notifications')),

  // Messages and chat
  messages: lazyFeature(() => import('@/app/screens/messages')),
  chat: lazyFeature(() => import('@/app/screens/chat')),

  // Calls
  calls: lazyFeature(() => import('@/app/screens/calls')),

  // My profile and photos
  myAccount: lazyFeature(() => import('@/app/screens/my-account')),
  photos: lazyFeature(() => import('@/app/screens/photos')),

  // Editing my profile
  editProfile: lazyFeature(() => import('@/app/screens/edit-profile')),
  profilePrompts: lazyFeature(() => import('@/app/screens/profile-prompts')),

  // Offers and payments
  offers: lazyFeature(() => import('@/app/screens/offers')),
  payment: lazyFeature(() => import('@/app/screens/payment')),
  products: lazyFeature(() => import('@/app/screens/products')),
  promotions: lazyFeature(() => import('@/app/screens/promotions')),

  // Settings
  settings: lazyFeature(() => import('@/app/screens/settings')),

  // Status
  developer: lazyFeature(() => import('@/app/screens/developer')),
  survey: lazyFeature(() => import('@/app/screens/survey')),
  brandChange: lazyFeature(() => import('@/app/screens/brand-change')),
};
