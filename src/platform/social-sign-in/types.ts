export type IdentityProvider = 'google' | 'apple' | 'facebook';

export interface Identity {
  /** Tells our server who the member is. */
  token: string;
  /** What the member allowed, such as "public_profile". */
  permissions: string[];
}

export interface SocialSignIn {
  isAvailable(provider: IdentityProvider): boolean;
  /** Null when the member gave up. */
  signIn(provider: IdentityProvider): Promise<Identity | null>;
}
