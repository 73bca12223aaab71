/*
 * Shows the chosen options as small chips in a bar that scrolls once they need too much height.
 * The parent passes the options and gets back the id of a pressed chip; the chip goes away only
 * when the parent passes a shorter list.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../../Glyph';
import { PrimaryText } from '../../text';
import type { Option, OptionId } from './choosing';

/**
 * Each option given is drawn, in the order given, so the parent has to filter beforehand. Ids
 * serve as keys and must differ.
 */
interface ChosenChipsProps {
  options: Option[];
  onRemove: (id: OptionId) => void;
}

/** What is chosen in a list too long to see whole. */
export function ChosenChips({ options, onRemove }: ChosenChipsProps) {
  // The spoken label puts the word for removing before the name, as the visible text is the name
  // alone.
  const { getDico } = useDictionary();
  return (
    <ScrollView
      contentContainerStyle={styles.chips}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
    >
      {options.map(({ id, name }) => (
        <Touchable
          key={id}
          accessibilityLabel={`${getDico('remove')}: ${getDico(name)}`}
          onPress={() => onRemove(id)}
          style={styles.chip}
        >
          <PrimaryText color={STYLES.GREEN_700} fontFamily={STYLES.FONT_WORKSANS_SB} size={12}>
            {getDico(name)}
          </PrimaryText>
          <Glyph color={STYLES.GREEN_700} name="closecircle" size={14} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * Shared by the chip and the bar's least height. Half of it, 16, is the corner radius, which makes
 * the ends of a chip half circles.
 */
const CHIP_HEIGHT = 32;

const styles = StyleSheet.create({
  // One line is kept free, so that the list stays under the finger at the first choice.
  bar: { flexGrow: 0, minHeight: CHIP_HEIGHT, maxHeight: heightPercentageToDP(12) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACE_8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_4,
    height: CHIP_HEIGHT,
    paddingLeft: SPACING.SPACE_12,
    paddingRight: SPACING.SPACE_8,
    borderWidth: 1,
    borderRadius: CHIP_HEIGHT / 2,
    borderColor: STYLES.GREEN_700,
    backgroundColor: STYLES.NEUTRAL_BLUE_050,
  },
});
