/*
 * Lays out options as tiles, two to a row, each with an icon above its name. The chosen tile is
 * found by comparing ids with the value from the parent. A press passes the id straight to
 * onChange without the choosing rules that other lists use, so nothing is filtered out.
 */
import { StyleSheet } from 'react-native';

import { isIos, isNarrowScreen, widthPercentageToDP } from '@/app/helpers/screen';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { ChoiceGroup } from './ChoiceGroup';
import { holds, type Choice, type Option, type OptionId } from './choosing';

interface SelectBoxProps {
  data: readonly Option[];
  /**
   * A list is accepted too and marks each tile whose id it holds, but onChange still gets a single
   * id.
   */
  value?: Choice;
  /**
   * Also called for the tile that is already chosen.
   */
  onChange(id: OptionId): void;
}

/** A few answers as large tiles. A choice can be changed, not taken back. */
export function SelectBox({ data, value, onChange }: SelectBoxProps) {
  // An icon given as text, such as an emoji, has to be wrapped in a text component and gets its
  // size there. Any other icon is drawn as it is and brings its own size.
  const { getDico } = useDictionary();
  return (
    <ChoiceGroup style={styles.grid}>
      {data.map(({ id, name, icon }) => (
        <Touchable
          key={id}
          accessibilityRole="radio"
          aria-checked={holds(value, id)}
          onPress={() => onChange(id)}
          style={[styles.tile, holds(value, id) && styles.chosen]}
          testID={`select-item-${id}`}
        >
          {typeof icon === 'string' ? (
            <PrimaryText size={isIos ? 68 : 46}>{icon}</PrimaryText>
          ) : (
            icon
          )}
          <PrimaryText
            fontFamily={STYLES.FONT_WORKSANS_SB}
            size={isNarrowScreen ? 16 : 18}
            textAlign="center"
          >
            {capitalize(getDico(name))}
          </PrimaryText>
        </Touchable>
      ))}
    </ChoiceGroup>
  );
}

/**
 * Two tiles of 48% leave 4% of the width between them, and a third doesn't fit. An odd last tile
 * stands at the start of its row. The border is 2 wide in both states, so choosing a tile only
 * changes colours.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACING.SPACE_12,
  },
  tile: {
    width: '48%',
    // About square, and higher where a name needs it.
    minHeight: widthPercentageToDP(40),
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_8,
    borderWidth: 2,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_050,
  },
  chosen: { borderColor: STYLES.GREEN_400, backgroundColor: STYLES.SAPPHIRE_100 },
});
