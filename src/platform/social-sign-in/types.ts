export type IdentityProvider = 'google' | 'apple' | 'facebook';

export interface Identity {
  /** Tells our server who the member is. */
  token: string;
  /** What the member allowed, such as "public_profile". */
  permissions: string[];
  /** Facebook's sign-in without tracking, whose token tells no permissions. */
  isLimited?: boolean;
}

export interface SocialSignIn {
  isAvailable(provider: IdentityProvider): boolean;
  /** Null when the member gave up. */
  signIn(provider: IdentityProvider): Promise<Identity | null>;
}
