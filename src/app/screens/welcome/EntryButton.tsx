import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BtnGreen } from '@/app/components/button-shells';
import { BtnTextWhite } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { LIGHT_COLORS, SPACING } from '@/app/theme';

interface EntryButtonProps {
  testID: string;
  text: string;
  icon?: ReactNode;
  look?: 'filled' | 'outlined' | 'plain';
  size?: number;
  /** Shows that it is at work. */
  isBusy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One of the ways into the app, on the dark ground of the screens before it. */
export const EntryButton = ({
  testID,
  text,
  icon,
  look = 'filled',
  size,
  isBusy = false,
  disabled = isBusy,
  onPress,
}: EntryButtonProps) => (
  <BtnGreen
    accessibilityLabel={text}
    aria-busy={isBusy}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={[
      styles.button,
      disabled && !isBusy && styles.waiting,
      look !== 'filled' && styles.clear,
      look === 'plain' && styles.plain,
    ]}
    testID={testID}
  >
    {isBusy ? (
      <LoadingMaterialIndicator />
    ) : (
      <>
        {icon}
        <BtnTextWhite
          color={look === 'outlined' ? LIGHT_COLORS.GREEN_500 : LIGHT_COLORS.WHITE}
          size={size}
          style={styles.text}
          textAlign="center"
        >
          {text}
        </BtnTextWhite>
      </>
    )}
  </BtnGreen>
);

const styles = StyleSheet.create({
  // A long text takes a second line.
  button: {
    gap: SPACING.SPACE_12,
    height: 'auto',
    minHeight: 48,
    paddingVertical: SPACING.SPACE_8,
  },
  waiting: { opacity: 0.5, backgroundColor: LIGHT_COLORS.GREEN_500 },
  clear: { backgroundColor: LIGHT_COLORS.TRANSPARENT },
  plain: { borderColor: LIGHT_COLORS.TRANSPARENT },
  text: { flexShrink: 1 },
});
