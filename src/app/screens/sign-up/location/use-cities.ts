import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { searchCity } from '@dmrdev/valtry/places/requests';
import { normalize } from '@/app/helpers';
import { useDebounce } from '@/app/hooks';

const TYPING_PAUSE = 500;

/** The cities that match a text: those of a country, or without one those near the member. */
export function useCities(typed: string, countryCode = '') {
  const nearby = useSelector((state: ApplicationState) => state.cities);
  const search = useDebounce(typed, TYPING_PAUSE).toLowerCase();
  const found = useQuery({
    queryKey: ['fetchSearchCity', { countryCode, search }],
    queryFn: () => searchCity({ countryCode, search }),
    enabled: Boolean(countryCode),
  });

  if (countryCode) return { cities: found.data ?? [], isLoading: found.isLoading };
  const cities = nearby.data?.filter(({ name }) => normalize(name).includes(normalize(typed)));
  return { cities: cities ?? [], isLoading: nearby.isFetching };
}
