import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Country } from '@dmrdev/valtry';
import { PrimaryText } from '../../text';
import { ItemCountry } from '../../fields/countries/ItemCountry';
import { useFromTheTop } from '../../fields/choices/search';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';
import { FlashList } from '@/platform/list';

import { ChooserHeader } from './ChooserHeader';
import { findCountries, groupDataCountry, type CountryRow } from './sections';

interface CountryChooserProps {
  countries: Country[] | null;
  /** Stands where there are none. */
  missing: ReactElement;
  /** Where the member is. */
  here?: Country;
  onSelect: (country: Country) => void;
  onClose: () => void;
}

export function CountryChooser({
  countries,
  missing,
  here,
  onSelect,
  onClose,
}: CountryChooserProps) {
  const { getDico } = useDictionary();
  const [typed, setTyped] = useState('');
  const fromTheTop = useFromTheTop<CountryRow>(typed);
  // A text that finds nothing leaves the list as it was.
  const [found, setFound] = useState<Country[]>();

  function search(text: string) {
    setTyped(text);
    const matches = findCountries(countries ?? [], text);
    if (!text) setFound(undefined);
    else if (matches.length) setFound(matches);
  }

  function select(country: Country) {
    if (NavigationService.getCurrentScreen() === 'Home')
      void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_COUNTRYCODE_LOGIN, {
        country: country.id,
      });
    onSelect(country);
  }

  const renderRow = ({ item }: { item: CountryRow }) =>
    typeof item === 'string' ? (
      <PrimaryText accessibilityRole="header" style={styles.letter}>
        {item}
      </PrimaryText>
    ) : (
      <ItemCountry customStyle={styles.row} data={item} onSelectedCountry={select} />
    );

  return (
    <View style={styles.page}>
      <ChooserHeader onClose={onClose} onSearch={search} typed={typed} />
      <FlashList
        {...fromTheTop}
        contentContainerStyle={styles.list}
        data={groupDataCountry(found ?? countries ?? [])}
        getItemType={(row) => typeof row}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(row, i) => (typeof row === 'string' ? row : `${row.id}-${i}`)}
        ListEmptyComponent={missing}
        ListHeaderComponent={
          here && !typed ? (
            <>
              <PrimaryText style={styles.letter}>{getDico('current_location')}</PrimaryText>
              <ItemCountry
                customStyle={[styles.row, styles.here]}
                data={here}
                onSelectedCountry={select}
              />
            </>
          ) : null
        }
        renderItem={renderRow}
        showsVerticalScrollIndicator={false}
        testID="country-code-list"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: SPACING.SPACE_16, paddingBottom: SPACING.SPACE_32 },
  letter: { marginTop: SPACING.SPACE_16, marginBottom: SPACING.SPACE_8 },
  row: { marginBottom: SPACING.SPACE_8 },
  here: { backgroundColor: STYLES.SUCCESS_050 },
});
