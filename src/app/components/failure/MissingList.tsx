import { useLayoutEffect } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getAgeFilter,
  getCountries,
  getLanguagesList,
  getOriginsList,
  type ApplicationState,
} from '@dmrdev/valtry';

import { Pending } from './Pending';

const LOAD = {
  ageFilter: getAgeFilter,
  countries: getCountries,
  languages: getLanguagesList,
  origins: getOriginsList,
};

/** In place of a list, or a filter, that the app's start didn't bring: asks for it again. */
export function MissingList({ name }: { name: keyof typeof LOAD }) {
  const store = useStore<ApplicationState>();
  const { isFetching } = useSelector((state: ApplicationState) => state[name]);
  // Before the first picture, which would tell of a failure.
  useLayoutEffect(() => {
    if (!store.getState()[name].isFetching) store.dispatch(LOAD[name]());
  }, [name, store]);
  return <Pending hasFailed={!isFetching} onRetry={() => store.dispatch(LOAD[name]())} />;
}
