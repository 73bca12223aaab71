/*
 * Turns values and labels into the rows of a bottom sheet, with a different radio mark on the row
 * whose value equals `chosen`. It keeps no state: a press reports the value, and the mark moves
 * when the owner passes a new `chosen`.
 */
import { StyleSheet } from 'react-native';

import { STYLES } from '@/app/theme';

import { Glyph } from '../../Glyph';
import { TopRoundBottomOptionsModal } from '../shells/TopRoundBottomOptionsModal';

interface ChoiceSheetProps {
  visible: boolean;
  title: string;
  choices: readonly { value: string; label: string }[];
  /**
   * A value found in no choice leaves all rows unmarked.
   */
  chosen: string;
  onChoose: (value: string) => void;
  onDismiss: () => void;
  isBtnCancel?: boolean;
}

/** One out of a few, with a mark on the present one. A choice closes it. */
export const ChoiceSheet = ({ choices, chosen, onChoose, ...sheet }: ChoiceSheetProps) => (
  <TopRoundBottomOptionsModal
    {...sheet}
    iconPosition="end"
    itemTextStyle={styles.label}
    options={choices.map(({ value, label }) => ({
      label,
      isChosen: value === chosen,
      iconComponent:
        value === chosen ? (
          <Glyph color={STYLES.GREEN_500} name="radio-button-on" size={24} />
        ) : (
          <Glyph color={STYLES.NEUTRAL_BLUE_700} name="radio-button-unchecked" size={24} />
        ),
      onAction() {
        // The owner is told to close before it hears the value, so anything `onChoose` opens comes
        // after the dismissal.
        sheet.onDismiss();
        onChoose(value);
      },
    }))}
  />
);

const styles = StyleSheet.create({ label: { flexGrow: 1, textAlign: 'left' } });
