/*
 * The form for composing a new search, with a live count of its matches. Every change of the
 * values goes to `useCount`, whose result feeds the gauge and unlocks the search button. From
 * there the values either go to `onSearch` or, by way of the name modal, to the saved searches.
 * The form state sits in the store under `SEARCH_FORM`, which is also how SavedFilterList can fill
 * it from outside.
 */
import { use } from 'react';
import { useSelector, useStore } from 'react-redux';

import { resetDiscovery, toNumber, type ApplicationState } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnValue } from '@/app/hooks/use-on-change';
import { MainContext } from '@/app/modals/main/MainContext';
import { useModalEvent } from '@/app/modals/main/use-modal-event';
import { windowsGone } from '@/app/navigation/open-windows';
import { openOffers } from '@/app/navigation/shortcuts';
import { VISIT_PAYWALL } from '@/app/screens/browse/limits';

import { BottomPanel, PanelButton } from '../fields/BottomPanel';
import { CriteriaFieldList } from '../fields/CriteriaFieldList';
import { locate, selectPosition } from '../location/position';
import { withSavedSearches } from '../member';
import { useSavedSearchActions } from '../saved/saved-searches';
import { shared } from '../styles';
import { checkHasFilter, SEARCH_FORM, type FilterValues } from '../values';
import { CountSearch } from './CountSearch';
import { useCount } from './use-count';

interface SearchFilterFormProps {
  onSearch: (values: FilterValues) => void;
  onDismiss: () => void;
}

function NewSearch(props: SearchFilterFormProps & FormProps<FilterValues>) {
  const { onSearch, onDismiss, values, change, destroy } = props;
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const { showModal } = use(MainContext);
  const { save } = useSavedSearchActions();
  // The position is an input of the count as well, so a location that comes in later can lead to a
  // new count.
  const { count, retry, forget } = useCount(values, useSelector(selectPosition));
  const hasFilter = checkHasFilter(values);

  // The modal's answer carries only the title; the criteria come from this form. Renames use the
  // same modal and are left to the saved list.
  useModalEvent('saveFilterForm', ({ action, title }) => {
    if (action === 'saveFilter') void windowsGone().then(() => save(values, title));
  });
  // A distance needs a point to measure from, so the device is located when one is chosen and the
  // store has no latitude yet. The store is read directly, as the position matters only at that
  // moment.
  useOnValue(values.distance, () => {
    if (values.distance && !selectPosition(store.getState()).latitude) void locate(store.dispatch);
  });

  function search() {
    const { premium, visitProfileRemain } = store.getState().monprofil.monprofil;
    // A missing number doesn't count as used up. Without premium, 0 visits left opens the offers,
    // while 3 or no number at all lets the search run; with premium the number is ignored.
    const hasNoVisitLeft = visitProfileRemain != null && toNumber(visitProfileRemain) <= 0;
    if (!premium && hasNoVisitLeft) openOffers(store.getState(), VISIT_PAYWALL);
    else onSearch(values);
  }

  // The form isn't destroyed on unmount, so it has to be emptied by hand. `forget` clears the
  // gauge in the same step, and the discovery state is reset along with them.
  function reset() {
    destroy();
    forget();
    store.dispatch(resetDiscovery());
  }

  // Saving needs just a criterion, searching also a count above zero. `!count` covers both null,
  // not known yet, and 0, nobody to show.
  return (
    <>
      <CriteriaFieldList
        change={change}
        onDismiss={onDismiss}
        onReset={reset}
        title={getDico('my_selection')}
        values={values}
      />
      <BottomPanel>
        <CountSearch count={count} onRetry={retry} />
        <Row style={shared.stack}>
          <PanelButton
            disabled={!hasFilter}
            onPress={() => withSavedSearches(store.getState(), () => showModal('saveFilterForm'))}
            testID="btn-save-filter"
            text="to_safeguard"
          />
          <PanelButton
            disabled={!hasFilter || !count}
            isMain
            onPress={search}
            testID="btn-search"
            text="search"
          />
        </Row>
      </BottomPanel>
    </>
  );
}

/** Its values outlive the screen: the next visit goes on with the same search. */
export const SearchFilterForm = Form<FilterValues, SearchFilterFormProps>({
  form: SEARCH_FORM,
  destroyOnUnmount: false,
})(NewSearch);
