/*
 * Supplies CityStep with cities from two sources. CityOfCountry asks the server for each typed
 * name through a query; NearbyCity asks once for a position, hears of the outcome through store
 * events and then filters that list on the device.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';

import {
  getCitiesForGeoLocation,
  searchCity,
  useReduxStoreEventListener,
  type ApplicationState,
  type City,
} from '@dmrdev/valtry';
import { TYPING_PAUSE } from '@/app/components/fields/choices/search';
import { normalize } from '@/app/helpers/text';
import { useDebounce } from '@/app/hooks/timing';
import type { Position } from '@/platform/position';

import { CityStep, type CityStepExits } from './CityStep';

/** Lists what the server finds for the typed name. */
export function CityOfCountry({ country, ...exits }: CityStepExits & { country: string }) {
  const [text, setText] = useState('');
  // Trimmed and in lower case before it becomes part of the query's key, so " Paris" and "paris"
  // share one result. An empty text asks for nothing.
  const search = useDebounce(text.trim().toLowerCase(), TYPING_PAUSE);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['fetchSearchCity', country, search],
    queryFn: () => searchCity({ countryCode: country, search }),
    enabled: search !== '',
    retry: false,
  });
  // While a retry runs, isError alone could still show the old failure; with isFetching it counts
  // as waiting.
  return (
    <CityStep
      {...exits}
      cities={search ? data : []}
      hasFailed={isError && !isFetching}
      isAnswered={search !== ''}
      onRetry={() => refetch()}
      onType={setText}
      text={text}
    />
  );
}

/** Proposes the nearest city; the others are listed once the member writes over it. */
export function NearbyCity({ position, ...exits }: CityStepExits & { position: Position }) {
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  // Undefined until the member types, which is not the same as empty: clearing the field ends the
  // guess and leaves the field empty, instead of bringing the city's name back.
  const [typed, setTyped] = useState<string>();
  // Not from the store before the answer: it may still hold the cities of another place.
  const [cities, setCities] = useState<City[]>();
  // An answer without a list becomes an empty one, so the screen says that nothing was found
  // instead of waiting on.
  useReduxStoreEventListener('geoCitiesSuccess', () =>
    setCities(store.getState().cities.data ?? []),
  );
  const [hasFailed, setHasFailed] = useState(false);
  useReduxStoreEventListener('geoCitiesFail', () => setHasFailed(true));
  const { latitude, longitude } = position.coords;
  // Depends on the two numbers and not on the position object: a new object for the same place
  // doesn't ask again.
  useEffect(() => {
    dispatch(getCitiesForGeoLocation({ latitude, longitude }));
  }, [latitude, longitude, dispatch]);

  function retry() {
    setHasFailed(false);
    dispatch(getCitiesForGeoLocation({ latitude, longitude }));
  }

  // The first city counts as the nearest. It is taken before the filter, so typing doesn't change
  // it.
  const nearest = cities?.[0];
  return (
    <CityStep
      {...exits}
      cities={cities?.filter(({ name }) => normalize(name).includes(normalize(typed)))}
      hasFailed={hasFailed}
      isAnswered
      isGuess={typed === undefined}
      nearest={nearest}
      onRetry={retry}
      onType={setTyped}
      text={typed ?? nearest?.name ?? ''}
    />
  );
}
