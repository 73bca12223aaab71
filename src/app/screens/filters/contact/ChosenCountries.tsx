/*
 * Shows the countries chosen for the contact filter as pills that can be removed one by one, under
 * a title that is given their number. It holds no state: the parent owns the list, the count and
 * whether the box is collapsed, and learns of presses through callbacks. With a zero count a hint
 * replaces the pills, and past four countries a link folds or unfolds the box.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Flag } from '@/app/components/fields/countries/Flag';
import { Glyph } from '@/app/components/Glyph';
import { Link } from '@/app/components/Link';
import { PrimaryText, Span } from '@/app/components/text';
import type { PickerItem } from '@/app/helpers/origins';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { shared } from '../styles';

interface ChosenCountriesProps {
  /** Of the chosen codes, those without an entry in the list included. */
  count: number;
  /**
   * The entries that can be drawn. It may be shorter than `count`, since a code without an entry
   * gets no pill.
   */
  countries: PickerItem[];
  onRemove: (country: PickerItem) => void;
  isCollapsed: boolean;
  /**
   * Gets the state to switch to, not the present one.
   */
  onCollapse: (isCollapsed: boolean) => void;
}

/**
 * The pills kept when collapsed, and the limit for the link: 4 countries give no link, 5 give one,
 * and collapsing then hides the fifth. Below 4 the box keeps its low height even when open.
 */
const FIRST = 4;
/** So many don't fit into the open box. */
const MANY = 8;

export function ChosenCountries(props: ChosenCountriesProps) {
  const { count, countries, onRemove, isCollapsed, onCollapse } = props;
  const { getDico } = useDictionary();
  return (
    <>
      <PrimaryText accessibilityRole="header" style={shared.title}>
        {getDico(count ? 'you_selected_country' : 'selected_country', { number: count })}
      </PrimaryText>
      {count ? (
        <ScrollView
          contentContainerStyle={shared.chips}
          showsVerticalScrollIndicator={!isCollapsed && count >= MANY}
          style={[styles.box, { maxHeight: isCollapsed || count < FIRST ? 68 : 140 }]}
        >
          {(isCollapsed ? countries.slice(0, FIRST) : countries).map((country) => (
            <Touchable
              key={country.id}
              accessibilityLabel={`${getDico('remove')}: ${getDico(country.name)}`}
              onPress={() => onRemove(country)}
              style={styles.pill}
            >
              {country.flag ? <Flag size={16} url={country.flag} /> : null}
              <Span>{getDico(country.name)}</Span>
              <Glyph color={STYLES.NEUTRAL_BLUE_700} name="close" size={14} />
            </Touchable>
          ))}
        </ScrollView>
      ) : (
        <Span color={STYLES.CIDER_500} lineHeight={30}>{`${getDico('no_country_select')}.`}</Span>
      )}
      {count > FIRST && (
        <Link
          hitSlop={6}
          onPress={() => onCollapse(!isCollapsed)}
          text={getDico(isCollapsed ? 'see_more' : 'show_less')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 0, flexShrink: 0 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 30,
    paddingHorizontal: SPACING.SPACE_8,
    borderRadius: 15,
    backgroundColor: STYLES.WHITE,
  },
});
