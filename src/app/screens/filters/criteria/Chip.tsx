/*
 * Draws one search criterion as a pill-shaped checkbox. The parent owns the selection: the chip
 * shows `isSelected` and reports a press, and itself holds only whether its explanation is open. A
 * criterion with a `type` gets a tint and, until it is selected, an info button that opens
 * `InforGroupCriteria` for the names it covers. That button is a sibling of the checkbox, laid
 * over it on screen, so pressing it doesn't toggle the criterion.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconInfo, IconPlus } from '@/app/icons/navigation';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { InforGroupCriteria } from './InforGroupCriteria';
import type { CriteriaEntry } from './selection';

interface ChipProps {
  entry: CriteriaEntry;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * Backgrounds per `type`. The selected style comes later in the style array, so its green wins
 * over the tint.
 */
const TINTS = { child: STYLES.SAPPHIRE_100, practicing: STYLES.SEA_050 };

/** One criterion: a press anywhere on it adds it to the search, or takes it out. */
export function Chip({ entry, isSelected, onPress, testID }: ChipProps) {
  const { getDico } = useDictionary();
  const [isExplained, setIsExplained] = useState(false);
  const { name, icon, label, type } = entry;
  // Must stay below the hooks: React needs them called in the same order on each render, even for
  // an entry without a label.
  if (!label) return null;
  // Also drives the label's right margin: `beforeInfo` keeps 28 free for the absolutely placed
  // button, which would otherwise cover the end of the text. Once selected, both go.
  const hasInfo = type && !isSelected;
  return (
    <View style={styles.place}>
      <Touchable
        accessibilityLabel={getDico(label)}
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        onPress={onPress}
        style={[
          styles.chip,
          type && { backgroundColor: TINTS[type] },
          isSelected && styles.selected,
        ]}
        testID={testID}
      >
        <Span
          color={isSelected ? LIGHT_COLORS.WHITE : undefined}
          style={[styles.label, hasInfo && styles.beforeInfo]}
        >
          {`${icon} ${getDico(label)}`}
        </Span>
        {isSelected ? (
          <Glyph color={LIGHT_COLORS.WHITE} name="close" size={14} />
        ) : (
          <IconPlus height={14} width={14} />
        )}
      </Touchable>
      {hasInfo && (
        <Touchable
          accessibilityLabel={getDico('description_advanced_20_search')}
          hitSlop={10}
          onPress={() => setIsExplained(true)}
          style={styles.info}
          testID="btn-group-criteria-info"
        >
          <IconInfo />
        </Touchable>
      )}
      {type && (
        <InforGroupCriteria
          keys={[name].flat()}
          onDismiss={() => setIsExplained(false)}
          type={type}
          visible={isExplained}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { maxWidth: '100%', justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    backgroundColor: STYLES.WHITE,
  },
  selected: { borderColor: LIGHT_COLORS.GREEN_500, backgroundColor: LIGHT_COLORS.GREEN_500 },
  label: { flexShrink: 1, lineHeight: 20 },
  beforeInfo: { marginRight: 28 },
  info: { position: 'absolute', right: 40 },
});
