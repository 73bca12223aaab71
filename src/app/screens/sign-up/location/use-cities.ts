import { useQuery } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { searchCity } from '@dmrdev/valtry/places/requests';
import { TYPING_PAUSE } from '@/app/components/fields/choices/search';
import { normalize } from '@/app/helpers/text';
import { useDebounce } from '@/app/hooks/timing';

import { getCitiesAround, locate } from './locate';

/**
 * The cities that match a text: those of a country, or without one those near the member. There
 * are none to give while they load, or when that has failed.
 */
export function useCities(typed: string, countryCode = '') {
  const dispatch = useDispatch();
  const nearby = useSelector((state: ApplicationState) => state.cities);
  const search = useDebounce(typed, TYPING_PAUSE).toLowerCase();
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['fetchSearchCity', { countryCode, search }],
    queryFn: () => searchCity({ countryCode, search }),
    enabled: Boolean(countryCode),
    retry: false,
  });
  if (countryCode) return { cities: data, isLoading: isFetching, retry: () => void refetch() };

  async function locateAgain() {
    const found = await locate();
    if (typeof found !== 'string') dispatch(getCitiesAround(found));
  }
  const known = nearby.isFetching || nearby.error ? undefined : nearby.data;
  return {
    cities: known?.filter(({ name }) => normalize(name).includes(normalize(typed))),
    isLoading: nearby.isFetching,
    retry: () => void locateAgain(),
  };
}
