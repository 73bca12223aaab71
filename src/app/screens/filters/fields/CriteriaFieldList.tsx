/*
 * Lays out the search form: a card that sums up the current search, the simple filters and, for
 * members who may see them, the advanced ones. Values and change come from the parent, so every
 * edit goes up and returns as new props. The criteria chips are rebuilt from the profile on each
 * render. In a new search an effect brings the chosen criteria in line with the profile, whereas a
 * saved search keeps its stored values.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';

import { selectMe, toNumber } from '@dmrdev/valtry';
import { Link } from '@/app/components/Link';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { SavedFilterCard } from '../card/SavedFilterCard';
import { buildCriteriaEntries } from '../criteria/entries';
import { followProfile, holds } from '../criteria/selection';
import { Location } from '../location/Location';
import { useReader } from '../member';
import { shared } from '../styles';
import { checkHasFilter, clearValue, isSame } from '../values';
import { AdvancedSection } from './AdvancedSection';
import { FilterSection, FilterSwitchField, type FormBinding } from './FilterSection';

interface CriteriaFieldListProps extends FormBinding {
  /** Of the card that sums the search up. */
  title: string;
  onReset: () => void;
  /** A saved search is being edited. */
  isEdit?: boolean;
  onDismiss?: () => void;
}

/** The body of both forms: the search so far, the simple filters, the advanced ones. */
export function CriteriaFieldList(props: CriteriaFieldListProps) {
  const { values, change, title, onReset, isEdit, onDismiss } = props;
  const form = { values, change };
  const { getDico } = useDictionary();
  const reader = useReader();
  const me = useSelector(selectMe);

  const isSaved = Boolean(isEdit || values.isEdit);
  // Only a saved search passes its values on, so its chips show what was stored; otherwise the
  // profile alone decides.
  const entries = buildCriteriaEntries(me, reader, isSaved ? values : undefined);
  const selection = values.criteria_fields;
  useEffect(() => {
    // Without entries there is nothing to compare with, and following the profile would empty the
    // selection, for example while the profile is still missing.
    if (isSaved || !selection || !entries.length) return;
    const current = followProfile(selection, entries);
    // The entries are a new array on each render, so the effect runs every time. This comparison
    // ends the cycle: once the values agree, change is no longer called.
    if (!isSame(current, selection)) change('criteria_fields', current);
  }, [isSaved, selection, entries, change]);

  const named = values.translation?.profession;
  // The translated profession is trusted only while its id is still selected. If the selection has
  // moved on to another one, the card takes the name from the profile's wish.
  const isNamed = named && holds(selection?.profession, toNumber(named.id));
  const profession = isNamed ? named : me.yourProfilInfo?.profession;

  return (
    <ScrollView
      contentContainerStyle={shared.column}
      // In its windows, too, a first tap would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      testID="search-filter-scroll"
    >
      {checkHasFilter(values) && (
        <SavedFilterCard
          id="current_search"
          onRemove={(key) => clearValue(key, values, change)}
          title={title}
          values={{ ...values, translation: { profession } }}
        />
      )}
      <FilterSection
        right={
          <Link
            hitSlop={5}
            onPress={onReset}
            testID="btn-reset-filters"
            text={getDico('my_account_reset')}
          />
        }
        testID="simple-filters-section"
        title={getDico('simple_filters')}
      >
        <FilterSwitchField {...form} name="online" />
        <FilterSwitchField {...form} name="birthDay" />
        <FilterSwitchField {...form} name="recentProfil" />
        <Location {...form} />
      </FilterSection>
      {Boolean(me.canAdvanceSearch) && (
        <AdvancedSection {...form} entries={entries} onDismiss={onDismiss} />
      )}
    </ScrollView>
  );
}
