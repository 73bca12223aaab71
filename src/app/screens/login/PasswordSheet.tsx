/*
 * Puts the password form into a modal that is visible as long as loginType is not null. The other
 * props go on to the form unchanged, and the key on it makes React mount a new form when the kind
 * of login changes.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { CenterModal } from '@/app/components/modals/shells/CenterModal';
import { isNarrowScreen } from '@/app/helpers/screen';
import { SPACING, STYLES } from '@/app/theme';

import type { LoginType } from './credentials';
import { PasswordForm } from './PasswordForm';

type PasswordSheetProps = Omit<ComponentProps<typeof PasswordForm>, 'loginType'> & {
  /** Null closes it. */
  loginType: LoginType | null;
  onDismiss: () => void;
};

export function PasswordSheet({ loginType, onDismiss, ...form }: PasswordSheetProps) {
  // The form stays as it is while the sheet fades away.
  const [shownType, setShownType] = useState(loginType);
  // Setting state while rendering makes React render again before the children, so a new kind
  // appears at once. Null is passed over, which leaves the last kind in place.
  if (loginType && loginType !== shownType) setShownType(loginType);
  return (
    <CenterModal
      childStyle={styles.sheet}
      closeIconColor={STYLES.NEUTRAL_BLUE_900}
      isCustomKeyboard
      onDismiss={onDismiss}
      showCloseIcon
      visible={loginType !== null}
    >
      {shownType && <PasswordForm {...form} key={shownType} loginType={shownType} />}
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingTop: SPACING.SPACE_24,
    paddingHorizontal: isNarrowScreen ? SPACING.SPACE_12 : SPACING.SPACE_24,
    paddingBottom: SPACING.SPACE_24,
    borderRadius: SPACING.SPACE_24,
    backgroundColor: STYLES.WHITE,
  },
});
