/*
 * Works out from the profile how the member signs in, and draws the account they use as a pill.
 * getLoginMethod gives a description, an optional name and the pill's own props in one object, so
 * its result can be spread straight into AccountPill. The description and name are dictionary keys
 * and still have to be translated by the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Utilisateur } from '@dmrdev/valtry';
import { PrimaryText } from '@/app/components/text';
import { IconEmailMyAccount, IconPhoneMyAccount } from '@/app/icons/settings';
import { IconAppleSignup, IconFacebookSignup, IconGmail } from '@/app/icons/verification';
import { formatDisplaySmsCode } from '@/app/helpers/phone';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { canHaveServices } from '@/platform/service-link/address';

interface LoginMethod {
  /** Dictionary keys: the sentence, and the name that stands in it. */
  description: string;
  name?: string;
  /**
   * Empty where the profile lacks the value; the pill then shows its icon with no text.
   */
  account?: string;
  icon: ReactNode;
  isFacebook?: boolean;
  lines?: number;
}

/** How the member signs in; undefined where the app doesn't know. */
export function getLoginMethod(me: Utilisateur): LoginMethod | undefined {
  // An absent connectBy becomes an empty string, which matches no method. Where services can't be
  // had, connectBy google with an email gives the way email; without an email it gives an empty
  // way, and so undefined.
  const { connectBy = '', email, fbNickname, phoneNumber } = me;
  // Without outside services an account of theirs is entered by its address.
  const way = canHaveServices || connectBy === 'phone' ? connectBy : email ? 'email' : '';
  // Built anew on each call, because the entries hold this member's address, number or nickname.
  const methods: Readonly<Record<string, LoginMethod>> = {
    phone: {
      description: 'description_logout_4_login',
      account: phoneNumber && formatDisplaySmsCode(phoneNumber),
      icon: <IconPhoneMyAccount isLogout />,
    },
    apple: {
      description: 'description_logout_2_login',
      account: email,
      icon: <IconAppleSignup />,
    },
    email: {
      description: 'description_logout_3_login',
      name: 'email',
      account: email,
      icon: <IconEmailMyAccount isLogout />,
    },
    google: {
      description: 'description_logout_1_login',
      name: 'gmail',
      account: email,
      icon: <IconGmail height={23} width={23} />,
      lines: 1,
    },
    facebook: {
      description: 'description_logout_1_login',
      name: 'title_facebook',
      account: fbNickname,
      icon: <IconFacebookSignup isLogout />,
      isFacebook: true,
    },
  };
  // hasOwn keeps a word such as constructor, which every object inherits, from passing for a
  // method.
  return Object.hasOwn(methods, way) ? methods[way] : undefined;
}

/**
 * An account may take five lines unless its method says otherwise; Google's is held to one.
 */
export const AccountPill = ({ account, icon, isFacebook, lines = 5 }: LoginMethod) => (
  <View style={[styles.pill, isFacebook && styles.facebook]}>
    {icon}
    <PrimaryText
      color={isFacebook ? LIGHT_COLORS.WHITE : undefined}
      numberOfLines={lines}
      style={styles.account}
    >
      {account}
    </PrimaryText>
  </View>
);

/**
 * Without flexShrink a long address would keep its full width and run out of the row instead of
 * wrapping.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
    minHeight: 48,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
  facebook: { borderWidth: 0, backgroundColor: STYLES.BLUE_COLOR_6 },
  account: { flexShrink: 1 },
});
