/*
 * Keeps an editable copy of the stored age and country filters and sends it on request. Stored
 * values come from Redux into `useEdited`; the screen and the modal answers change only these
 * copies. `validate` posts each filter that differs, `reset` posts filters as off, and both go
 * through `send`, which marks the hook busy until the requests and the profile reload have ended.
 * Then cached profile queries are invalidated. A stored value that changes overwrites its copy.
 */
import { useQueryClient } from '@tanstack/react-query';
import { use, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  clearPostAgeFilter,
  isOn,
  MAX_AGE,
  MIN_AGE,
  postAgeFilter,
  postCountryFilter,
  putMyProfilePreferences,
  selectAgeFilter,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { MainContext } from '@/app/modals/main/MainContext';
import { useModalEvent } from '@/app/modals/main/use-modal-event';

import { isSame } from '../values';

/** A value that the member may change here, and that follows the stored one when that changes. */
function useEdited<Value>(stored: Value) {
  const [value, set] = useState(stored);
  // Compared as JSON, by content: `land?.pays ?? []` can make a new array on each render, and
  // comparing references would then wipe the member's edits.
  useOnChange(JSON.stringify(stored), () => set(stored));
  return { value, set, isChanged: !isSame(value, stored) };
}

/**
 * A request sent through `send` has to set `isFetching` in one of these slices, or the busy state
 * would have no end to notice.
 */
const selectIsInFlight = (state: ApplicationState) =>
  [state.updatedReferences, state.postAgeFilter, state.countryFilter, state.monprofil].some(
    ({ isFetching }) => isFetching,
  );

/** Busy from a press until all that it set off has ended, the reloaded profile included. */
function useBusy() {
  const { dispatch } = useStore<ApplicationState>();
  const queries = useQueryClient();
  const isInFlight = useSelector(selectIsInFlight);
  const [isBusy, setIsBusy] = useState(false);
  useOnChange(isInFlight, () => {
    // Only the fall from in flight to idle after a `send` counts; a load that ends while nothing
    // was sent has no effect here.
    if (isInFlight || !isBusy) return;
    setIsBusy(false);
    // Whom the member browses to next was loaded under the old filters. The one on show loads itself.
    void queries.invalidateQueries({ queryKey: ['profile'] }, { cancelRefetch: false });
  });
  function send(request: Parameters<typeof dispatch>[0]) {
    setIsBusy(true);
    dispatch(request);
  }
  return { isBusy, send };
}

/** Who may contact the member: changed here, and sent only by `validate` and `reset`. */
export function useContactFilters() {
  const { dispatch, getState } = useStore<ApplicationState>();
  const { showModal } = use(MainContext);
  const { isBusy, send } = useBusy();
  const age = useSelector(selectAgeFilter);
  const land = useSelector(({ monprofil }: ApplicationState) => monprofil.monprofil.countryFilter);

  const byAge = useEdited(Boolean(age?.enable));
  // A bound counts only while the filter is on: stored 25 to 40 but switched off gives MIN_AGE to
  // MAX_AGE. A zero or absent bound falls back likewise.
  const minAge = useEdited((age?.enable && age.ageStart) || MIN_AGE);
  const maxAge = useEdited((age?.enable && age.ageEnd) || MAX_AGE);
  const byCountry = useEdited(isOn(land?.enable));
  const countries = useEdited(land?.pays ?? []);

  const chooseCountries = () =>
    showModal('chooseCountryFilter', { selectedCountries: countries.value });
  useModalEvent('criteriaFilterExplain', chooseCountries);
  useModalEvent('chooseCountryFilter', ({ data }) => {
    byCountry.set(true);
    countries.set(data);
  });
  useRequestDone('postAgeFilter', () => dispatch(clearPostAgeFilter()));

  /** Without a country the filter would keep everybody out. */
  function withCountries(proceed: () => void) {
    if (countries.value.length) return proceed();
    byCountry.set(false);
    showModal('criteriaFilterExplain', {
      isDisplayInfor: false,
      typeDescription: 'COUNTRY_FILTER',
    });
  }

  function validate() {
    // One changed field sends all three: raising only the minimum from 20 to 25, with the filter
    // on and a maximum of 40, posts 1, 25, 40.
    if (byAge.isChanged || minAge.isChanged || maxAge.isChanged)
      send(postAgeFilter(byAge.value ? 1 : 0, minAge.value, maxAge.value));
    if (byCountry.isChanged || countries.isChanged)
      withCountries(() => send(postCountryFilter(byCountry.value ? 1 : 0, countries.value)));
  }

  function reset() {
    const preferences = getState().preference.data;
    // The whole preferences object goes back with just `onlyPict` altered.
    if (preferences?.onlyPict) send(putMyProfilePreferences({ ...preferences, onlyPict: false }));
    if (byAge.value || !age) send(postAgeFilter(0, MIN_AGE, MAX_AGE));
    if (byCountry.value) send(postCountryFilter(0, []));
    byAge.set(false);
    byCountry.set(false);
  }

  return {
    isAgeKnown: Boolean(age),
    ...{ byAge, minAge, maxAge, byCountry, countries, isBusy, chooseCountries, validate, reset },
    switchCountries: () => withCountries(() => byCountry.set(!byCountry.value)),
  };
}
