import { useQuery } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { TYPING_PAUSE } from '@/app/components/fields/choices/search';
import { normalize } from '@/app/helpers/text';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { useDebounce } from '@/app/hooks/timing';
import { useLater } from '@/app/hooks/use-later';

import type { NearbyCity, Place } from '../values';
import { isCity } from './draft';
import { locate, selectPosition } from './position';

/** A hyphen is often typed as a blank, or not at all. */
const toLetters = (text: string) => normalize(text).replace(/[^\p{L}]/gu, '');

/** The cities, then the countries, that the server finds for what is being typed. */
export function usePlaces(typed: string) {
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const input = useDebounce(typed, TYPING_PAUSE);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['listLocations', input],
    queryFn: () => VindaraClient.getInstance().findPlaces(input),
    enabled: input !== '',
    retry: false,
  });
  const isAnswered = typed !== '' && typed === input && !isFetching;
  // Towns are called Morocco, too.
  const isNamedCountry = (place: Place) =>
    !isCity(place) && toLetters(place.name) === toLetters(input);
  const places = ((typed && data) || [])
    .map((place) => ({ ...countries?.find(({ id }) => id === place.id), ...place }))
    .sort((a, b) => Number(isNamedCountry(b)) - Number(isNamedCountry(a)));
  return {
    places,
    isNoneFound: isAnswered && data?.length === 0,
    retry: isAnswered && isError && !data ? () => void refetch() : undefined,
  };
}

const AFTER_A_FIX = 500;

/** The cities around the device, and the one in which it stands, with the device's own position. */
export function useNearbyCities() {
  const dispatch = useDispatch();
  const later = useLater();
  const { latitude, longitude } = useSelector(selectPosition);
  const { data: cities = [], refetch } = useQuery({
    queryKey: ['geoCities'],
    queryFn: () => VindaraClient.getInstance().findNearbyCities({ latitude, longitude }),
    enabled: Boolean(latitude && longitude),
    staleTime: 30 * 60_000,
    retry: false,
  });

  // The member may come back from the system's settings, or from somewhere else altogether.
  useOnForegroundBackground(async () => {
    if (await locate(dispatch)) later(() => void refetch(), AFTER_A_FIX);
  });

  const [first] = cities;
  const detected: NearbyCity | undefined =
    first && latitude ? { id: first.id, name: first.name, latitude, longitude } : first;
  return { cities, detected };
}
