export type IdentityProvider = 'google' | 'apple' | 'facebook';

export interface Identity {
  /** Tells our server who the member is. */
  token: string;
  /** What the member allowed, such as "public_profile". */
  permissions: string[];
  /** Facebook's sign-in without tracking, whose token tells no permissions. */
  isLimited?: boolean;
}

/** How the providers know the brand. */
export interface SignInClients {
  googleClientId: string;
  appleServiceId: string;
  appleRedirect: string;
}

export type OwnSignIn = (clients: SignInClients) => Promise<Identity | null>;
export type AskStandIn = (provider: IdentityProvider) => Promise<Identity | null>;

export interface SocialSignIn {
  isAvailable(provider: IdentityProvider): boolean;
  /** Null when the member gave up. */
  signIn(provider: IdentityProvider, clients: SignInClients): Promise<Identity | null>;
}
