/*
 * Shows the sign-in buttons of the outside services above a dividing line, or a hint to download
 * the application where such services cannot be had. The screen supplies the state and handlers of
 * each button through propsFor.
 */
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING } from '@/app/theme';
import { canHaveServices } from '@/platform/service-link/address';
import { socialSignIn } from '@/platform/social-sign-in';

import { AppleButtonSignin, FacebookButtonSignin, GoogleButtonSignin } from './buttons';
import type { SocialService } from './providers';
import type { SocialButtonProps } from './SocialButton';

interface SocialButtonsProps {
  /**
   * Asked by service, not by provider: the Google button goes by 'gmail' here, but by 'google' in
   * the check of what is available.
   */
  propsFor: (service: SocialService) => SocialButtonProps;
}

/** The ways in without a password, or where to find them; apart from those that follow. */
export function SocialButtons({ propsFor }: SocialButtonsProps) {
  const { getDico } = useDictionary();
  // The method is handed over without its object, so isAvailable must not depend on this.
  const hasButtons = (['google', 'apple', 'facebook'] as const).some(socialSignIn.isAvailable);
  // Without a single button the dividing line would divide nothing, so all of it is left out.
  // Where services cannot be had at all, the hint still needs its place.
  if (canHaveServices && !hasButtons) return null;
  return (
    <>
      {!canHaveServices && (
        <PrimaryText color={LIGHT_COLORS.WHITE} textAlign="center">
          {getDico('download_our_application')}
        </PrimaryText>
      )}
      <GoogleButtonSignin {...propsFor('gmail')} />
      <AppleButtonSignin {...propsFor('apple')} />
      <FacebookButtonSignin {...propsFor('facebook')} />
      <View style={styles.separator}>
        <View style={styles.line} />
        <PrimaryText color={LIGHT_COLORS.NEUTRAL_BLUE_200} size={14}>
          {getDico('or_login_with')}
        </PrimaryText>
        <View style={styles.line} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  separator: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    marginVertical: SPACING.SPACE_8,
  },
  line: { flex: 1, height: 1, backgroundColor: LIGHT_COLORS.SEA_400 },
});
