/*
 * Provides the bar of buttons below a form and the buttons that fill it. The panel keeps its
 * content clear of the screen's lower edge, and each button takes an equal share of a row. Main
 * and secondary buttons differ in shell, label and the way they look when disabled.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BtnDefault, BtnGreen, inkOnBtnGreen } from '@/app/components/button-shells';
import { BtnText, BtnTextWhite } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

/** Stays under a form while that scrolls. */
export function BottomPanel({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // At least 16 is kept below the buttons: an inset of 34 gives 34, an inset of 0 gives 16.
  return <View style={[styles.panel, { paddingBottom: Math.max(bottom, 16) }]}>{children}</View>;
}

interface PanelButtonProps {
  /** A dictionary key. */
  text: string;
  isMain?: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/** Shares the width of a row with the others. */
export function PanelButton({ text, isMain, disabled, ...button }: PanelButtonProps) {
  const { getDico } = useDictionary();
  // Shell and label are picked as a pair so that the text colour fits its background.
  const [Button, Label] = isMain ? [BtnGreen, BtnTextWhite] : [BtnDefault, BtnText];
  // Only the secondary button is faded when disabled; the main one shows it through the ink
  // colour, which depends on the same flag.
  return (
    <Button
      {...button}
      disabled={disabled}
      style={[styles.button, !isMain && styles.outlined, disabled && !isMain && styles.faded]}
    >
      <Label color={isMain ? inkOnBtnGreen(disabled) : undefined} size={16}>
        {capitalize(getDico(text))}
      </Label>
    </Button>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: SPACING.SPACE_16,
    paddingTop: SPACING.SPACE_18,
    paddingHorizontal: SPACING.SPACE_24,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 -4px 12px rgba(59, 105, 119, 0.08)',
  },
  button: { flex: 1, paddingHorizontal: SPACING.SPACE_8 },
  outlined: { borderColor: STYLES.NEUTRAL_BLUE_300 },
  faded: { opacity: 0.5 },
});
