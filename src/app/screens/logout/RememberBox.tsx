/*
 * Draws a checkbox with a title and an explanation, and keeps no state of its own. The parent
 * holds the value, passes it as isChecked and gets the wanted one through onChange.
 */
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface RememberBoxProps {
  isChecked: boolean;
  /**
   * Gets the new value, not the old one: a press on an unchecked box calls it with true.
   */
  onChange: (isChecked: boolean) => void;
}

/** Offers to sign in again on this device without typing anything. */
export function RememberBox({ isChecked, onChange }: RememberBoxProps) {
  const { getDico } = useDictionary();
  // Used twice, as visible text and as the label a screen reader speaks, so the two can't drift
  // apart.
  const title = getDico('se_remember_me_on_this_device');
  // The whole card takes the press, not just the small square. aria-checked carries the state to
  // assistive technology, for which the drawn tick says nothing.
  return (
    <Touchable
      accessibilityLabel={title}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={() => onChange(!isChecked)}
      style={styles.box}
      testID="remember-device"
    >
      <View style={[styles.check, isChecked && styles.checked]}>
        {isChecked && <Glyph color={LIGHT_COLORS.WHITE} name="done" size={16} />}
      </View>
      <View style={styles.texts}>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={14}>
          {title}
        </PrimaryText>
        <PrimaryText color={STYLES.NEUTRAL_BLUE_700} size={14}>
          {getDico('allows_quick_reconnection_without_retyping_your_credentials')}
        </PrimaryText>
      </View>
    </Touchable>
  );
}

/**
 * Width includes the border in React Native, so dropping it in the checked style leaves the square
 * at 24 and nothing shifts.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.GREEN_050,
  },
  check: {
    width: 24,
    height: 24,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_400,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderWidth: 0, backgroundColor: STYLES.GREEN_400 },
  texts: { flex: 1, gap: SPACING.SPACE_4 },
});
