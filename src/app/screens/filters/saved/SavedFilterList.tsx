/*
 * Shows the saved searches and carries out what the rows and the two modals ask for. Choosing a
 * row loads its values into the search form and hands them to `onSearch`; editing swaps the whole
 * list for EditFilter until it calls back. Renames and deletions arrive as modal events and go to
 * the actions, which change the cached list that this component reads.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';

import type { SavedFilter } from '@dmrdev/valtry';
import { initializeForm } from '@dmrdev/valtry/core/state/form';
import { Centered } from '@/app/components/containers';
import { Failure } from '@/app/components/failure/Failure';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useModalEvent } from '@/app/modals/main/use-modal-event';
import { SPACING, STYLES } from '@/app/theme';
import { PullToRefresh } from '@/platform/scroll';

import { shared } from '../styles';
import { SEARCH_FORM, toFormValues, type FilterValues } from '../values';
import { EditFilter } from './EditFilter';
import { useSavedSearchActions, useSavedSearches } from './saved-searches';
import { SavedFilterRow } from './SavedFilterRow';

export function SavedFilterList({ onSearch }: { onSearch: (values: FilterValues) => void }) {
  const { getDico } = useDictionary();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useDispatch();
  // The default keeps `data.map` and the empty text working while the query has no data.
  const { data = [], isFetching, isError, refetch } = useSavedSearches();
  const { update, remove } = useSavedSearchActions();
  // The search as it was when editing began. A reload of the list doesn't replace it, so the
  // editor keeps comparing with the same starting point.
  const [edited, setEdited] = useState<SavedFilter>();

  // The same modal also answers `saveFilter` for a new search, which the search form handles.
  // Without the check on the action that answer would be taken for a rename.
  useModalEvent('saveFilterForm', ({ action, filterId, title }) => {
    if (action === 'editFilterName') void update(filterId, { title });
  });
  useModalEvent('deleteSaveFilter', ({ filterId }) => void remove(filterId));

  // Fills the search form as well as starting the search, so the form shows the criteria behind
  // the results. The `isEdit` mark goes into the form only; `onSearch` gets the plain values.
  function search(filter: SavedFilter) {
    const values = toFormValues(filter);
    dispatch(initializeForm(SEARCH_FORM, { ...values, isEdit: true }));
    onSearch(values);
  }

  // Before the spinner: a reload, such as after a save, must not take away what is being changed.
  if (edited)
    return (
      <EditFilter
        filter={edited}
        initialValues={toFormValues(edited)}
        onCancel={() => setEdited(undefined)}
      />
    );
  // True during every load and not just the first, so a pull to refresh or the reload after a save
  // replaces the list with the spinner.
  if (isFetching)
    return (
      <Centered style={shared.grow}>
        <LoadingMaterialIndicator color={STYLES.NEUTRAL_BLUE_900} />
      </Centered>
    );
  // A failed reload ends here too, even if an earlier list is still in the cache.
  if (isError) return <Failure onRetry={() => void refetch()} />;
  return (
    <ScrollView
      contentContainerStyle={[
        shared.column,
        styles.list,
        { paddingBottom: bottom + SPACING.SPACE_16 },
      ]}
      // The spinner above takes over at once.
      refreshControl={<PullToRefresh onRefresh={() => void refetch()} refreshing={false} />}
      testID="saved-filter-list"
    >
      {data.map((filter) => (
        <SavedFilterRow
          key={filter.id}
          filter={filter}
          onEdit={() => setEdited(filter)}
          onSelect={() => search(filter)}
        />
      ))}
      {!data.length && (
        <PrimaryText style={styles.empty} textAlign="center">
          {getDico('you_have_x_saved_search', { count: 0 })}
        </PrimaryText>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  empty: { marginTop: heightPercentageToDP(13.3), marginHorizontal: SPACING.SPACE_64 },
});
