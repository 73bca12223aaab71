/*
 * Shows options in a window of its own, next to the row that opened it and as wide as that row. It
 * holds no choice itself: a press hands the option to the owner, while the backdrop and going back
 * only ask to close.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize, type Frame } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { Backdrop } from '../../modals/Backdrop';
import { Window } from '../../modals/Window';
import { useHasModalFlag } from '../../modals/windows';
import { PrimaryText } from '../../text';
import { ChoiceGroup } from '../choices/ChoiceGroup';
import type { Option } from '../choices/choosing';

interface DropListProps {
  /** The row that it drops from. */
  anchor: Frame;
  options: Option[];
  /** For screen readers. */
  question?: string;
  /**
   * Must be the very object that is in options, since rows are compared by identity; an equal copy
   * would leave no row marked.
   */
  chosen?: Option;
  /**
   * The list doesn't call onClose after a choice, so the owner takes it away.
   */
  onChoose: (option: Option) => void;
  onClose: () => void;
  itemsTestID?: string;
}

const GAP = 5;

export function DropList({
  anchor,
  options,
  question,
  chosen,
  onChoose,
  onClose,
  itemsTestID,
}: DropListProps) {
  const screen = useScreenSize();
  useHasModalFlag(true);
  const maxHeight = screen.height * 0.28;
  const below = anchor.y + anchor.height + GAP;
  // The room is judged by the greatest height, even for a short list. On a screen 800 high that is
  // 224: a row at 100 and 54 high gets its list at 159, while one at 600 would need 883, so its
  // list ends at 595, above the row.
  const place =
    below + maxHeight < screen.height ? { top: below } : { bottom: screen.height - anchor.y + GAP };
  return (
    <Window animationType="fade" aria-label={question} onBack={onClose}>
      <Backdrop onPress={onClose} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.list, place, { left: anchor.x, width: anchor.width, maxHeight }]}
      >
        <ChoiceGroup closes question={question}>
          {options.map((option, index) => (
            <Touchable
              key={option.id}
              accessibilityRole="radio"
              aria-checked={option === chosen}
              onPress={() => onChoose(option)}
              style={[styles.row, index > 0 && styles.divided, option === chosen && styles.chosen]}
              testID={itemsTestID}
            >
              <PrimaryText size={14}>{option.name}</PrimaryText>
            </Touchable>
          ))}
        </ChoiceGroup>
      </ScrollView>
    </Window>
  );
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    borderWidth: 1,
    borderRadius: SPACING.SPACE_8,
    borderColor: STYLES.NEUTRAL_BLUE_500,
    backgroundColor: STYLES.WHITE,
  },
  row: { paddingVertical: 14, paddingHorizontal: SPACING.SPACE_16 },
  divided: { borderTopWidth: 1, borderColor: STYLES.NEUTRAL_BLUE_050 },
  chosen: { backgroundColor: STYLES.GREEN_050 },
});
