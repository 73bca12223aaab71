/*
 * Shows options as chips that wrap over several lines, with a search box above them on demand. The
 * search narrows the data to the found options, and each of these becomes a chip. A tap goes
 * through the shared choosing rules, which work out the next value from the current one and call
 * onChange only if something changes. The value itself stays with the parent.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPlus } from '@/app/icons/navigation';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { ChoiceGroup } from './ChoiceGroup';
import { holds, tapping, type ChooserProps } from './choosing';
import { SearchBox, useSearch } from './search';

/** Many short answers, side by side. */
export function ChipList(props: ChooserProps & { canSearch?: boolean }) {
  const { getDico } = useDictionary();
  const { typed, setTyped, found } = useSearch(props.data);
  // Made anew on each render, so a tap always starts from the value that is on the screen. With
  // the default rules, a tap on the only chosen chip reports nothing.
  const tap = tapping(props);
  return (
    <View style={styles.page}>
      {props.canSearch && <SearchBox onChangeText={setTyped} value={typed} />}
      <ScrollView keyboardShouldPersistTaps="handled">
        <ChoiceGroup multiple={props.multiple} style={styles.chips}>
          {found.map(({ id, name, icon }) => {
            // Ids are compared as texts, so a stored "3" marks the option with id 3.
            const isChosen = holds(props.value, id);
            // Undefined leaves the text and the icon to their own default colours.
            const color = isChosen ? LIGHT_COLORS.WHITE : undefined;
            return (
              <Touchable
                key={id}
                accessibilityRole={props.multiple ? 'checkbox' : 'radio'}
                aria-checked={isChosen}
                onPress={() => tap(id)}
                style={[styles.chip, isChosen && styles.chosen]}
                testID={`chip-item-${id}`}
              >
                {icon ? <PrimaryText size={14}>{icon}</PrimaryText> : null}
                <PrimaryText color={color} size={14} style={styles.name}>
                  {capitalize(getDico(name))}
                </PrimaryText>
                <View style={isChosen && styles.cross}>
                  <IconPlus color={color} height={12} width={12} />
                </View>
              </Touchable>
            );
          })}
        </ChoiceGroup>
      </ScrollView>
    </View>
  );
}

/**
 * A chip is at most as wide as its line, and its name may shrink, so a long name wraps and the
 * chip grows beyond its 40 points. Turned by 45 degrees, the plus becomes a cross, so one icon
 * serves both states.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: SPACING.SPACE_16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SPACING.SPACE_8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: STYLES.NEUTRAL_BLUE_100,
  },
  chosen: { borderColor: LIGHT_COLORS.GREEN_500, backgroundColor: LIGHT_COLORS.GREEN_500 },
  name: { flexShrink: 1, fontFamily: STYLES.FONT_WORKSANS_M },
  cross: { transform: [{ rotate: '45deg' }] },
});
