import { hasServices } from '../service-link';
import { signIn as apple } from './apple';
import { signIn as facebook } from './facebook';
import { signIn as google } from './google';
import { askStandIn } from './stand-in';
import type { SocialSignIn } from './types';

export type { Identity, IdentityProvider, SignInClients } from './types';

const ownModules = { apple, facebook, google };

export const socialSignIn: SocialSignIn = {
  isAvailable: (provider) => ownModules[provider] !== null || hasServices,
  signIn: (provider, clients) => ownModules[provider]?.(clients) ?? askStandIn(provider),
};
