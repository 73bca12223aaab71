import type { OwnSignIn } from '../types';

/** A phone build with the provider's key takes its own file in place of this one. */
export const signIn: OwnSignIn | null = null;
