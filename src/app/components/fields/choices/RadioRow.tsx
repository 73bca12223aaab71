/*
 * Draws one radio answer with a mark, a label and an optional smaller second line. The parent
 * decides which row is chosen and handles the press; the row only shows that state in its mark,
 * its background and its aria state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../../Glyph';
import { PrimaryText } from '../../text';

/**
 * A mark of null or undefined leaves the usual radio glyph in place. One that is given is drawn as
 * it is, so it has to show the chosen state itself.
 */
interface RadioRowProps {
  label: string;
  /**
   * An empty text counts as none, so it leaves no gap below the label.
   */
  secondLine?: string;
  isChosen: boolean;
  onPress: () => void;
  /**
   * Goes to the button along with onPress and testID. The role, the checked state and the style
   * are set after these, so they can't be overridden by them.
   */
  disabled?: boolean;
  /** In place of the usual one. */
  mark?: ReactNode;
  testID?: string;
}

/** One of several answers, of which one can be chosen. */
export const RadioRow = ({ label, secondLine, isChosen, mark, ...button }: RadioRowProps) => (
  <Touchable
    {...button}
    accessibilityRole="radio"
    aria-checked={isChosen}
    style={[styles.row, isChosen && styles.chosen]}
  >
    {mark ?? (
      <Glyph
        color={isChosen ? STYLES.GREEN_600 : STYLES.NEUTRAL_BLUE_400}
        name={isChosen ? 'radio-button-on' : 'radio-button-unchecked'}
        size={24}
      />
    )}
    <View style={styles.texts}>
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} size={15}>
        {label}
      </PrimaryText>
      {secondLine ? (
        <PrimaryText color={STYLES.NEUTRAL_BLUE_700} size={12}>
          {secondLine}
        </PrimaryText>
      ) : null}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_12,
  },
  chosen: { backgroundColor: STYLES.GREEN_050 },
  texts: { flex: 1, gap: 2 },
});
