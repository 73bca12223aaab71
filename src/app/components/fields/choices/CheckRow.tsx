/*
 * Draws one answer of a list as a pressable row with an optional flag, its name and a check mark.
 * It keeps no state of its own: the parent says whether the row is chosen, and a press only calls
 * back, so the look changes once the parent renders again.
 */
import { StyleSheet } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../../Glyph';
import { PrimaryText } from '../../text';
import { Flag } from '../countries/Flag';
import { flagOf, type Option } from './choosing';

interface CheckRowProps {
  option: Option;
  isChosen: boolean;
  /**
   * Also picks the denser look, with no visible border and a mark of 24 instead of 28, even where
   * the option turns out to have no flag.
   */
  hasFlag?: boolean;
  role: 'checkbox' | 'radio';
  onPress: () => void;
}

export function CheckRow({ option, isChosen, hasFlag, role, onPress }: CheckRowProps) {
  const { getDico } = useDictionary();
  // May be false, undefined or an empty text, so the markup tests it and draws null instead; React
  // Native can't show a bare text outside a text component.
  const flag = hasFlag && flagOf(option);
  return (
    <Touchable
      accessibilityRole={role}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, hasFlag && styles.plain, isChosen && styles.chosen]}
      testID={`checklist-item-${option.countryCode || option.id}`}
    >
      {flag ? <Flag url={flag} /> : null}
      <PrimaryText
        fontFamily={isChosen ? STYLES.FONT_WORKSANS_SB : STYLES.FONT_WORKSANS_M}
        style={styles.name}
      >
        {capitalize(getDico(option.name))}
      </PrimaryText>
      {/* Keeps its room, so that a long answer doesn't break anew when it is chosen. */}
      <Glyph
        color={isChosen ? (hasFlag ? STYLES.GREEN_400 : STYLES.GREEN_500) : STYLES.TRANSPARENT}
        name="checkcircle"
        size={hasFlag ? 24 : 28}
      />
    </Touchable>
  );
}

/**
 * In the row's style list "chosen" comes after "plain", so its green border wins over the
 * transparent one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    marginBottom: SPACING.SPACE_8,
    paddingVertical: 10,
    paddingLeft: SPACING.SPACE_18,
    paddingRight: SPACING.SPACE_12,
    borderWidth: 1,
    borderRadius: 26,
    borderColor: STYLES.NEUTRAL_BLUE_100,
  },
  plain: { marginBottom: 2, paddingLeft: SPACING.SPACE_12, borderColor: STYLES.TRANSPARENT },
  chosen: { borderColor: STYLES.GREEN_400, backgroundColor: STYLES.GREEN_050 },
  name: { flex: 1 },
});
