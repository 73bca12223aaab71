/*
 * Ties SocialButton to one provider per component; provider comes after the spread, so the props
 * passed in cannot change it.
 */
import { SocialButton, type SocialButtonProps } from './SocialButton';

export const GoogleButtonSignin = (props: SocialButtonProps) => (
  <SocialButton {...props} provider="google" />
);
export const AppleButtonSignin = (props: SocialButtonProps) => (
  <SocialButton {...props} provider="apple" />
);
export const FacebookButtonSignin = (props: SocialButtonProps) => (
  <SocialButton {...props} provider="facebook" />
);
