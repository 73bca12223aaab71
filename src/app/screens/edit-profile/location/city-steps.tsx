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
import { useDebounce } from '@/app/hooks';
import type { Position } from '@/platform/position';

import { CityStep, type CityStepExits } from './CityStep';

/** Lists what the server finds for the typed name. */
export function CityOfCountry({ country, ...exits }: CityStepExits & { country: string }) {
  const [text, setText] = useState('');
  const search = useDebounce(text.trim().toLowerCase(), TYPING_PAUSE);
  const { data = [], isLoading } = useQuery({
    queryKey: ['fetchSearchCity', country, search],
    queryFn: () => searchCity({ countryCode: country, search }),
    enabled: search !== '',
    retry: false,
  });
  return <CityStep {...exits} cities={data} isLoading={isLoading} onType={setText} text={text} />;
}

/** Proposes the nearest city; the others are listed once the member writes over it. */
export function NearbyCity({ position, ...exits }: CityStepExits & { position: Position }) {
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const [typed, setTyped] = useState<string>();
  // Not from the store before the answer: it may still hold the cities of another place.
  const [cities, setCities] = useState<City[]>();
  useReduxStoreEventListener('geoCitiesSuccess', () =>
    setCities(store.getState().cities.data ?? []),
  );
  useReduxStoreEventListener('geoCitiesFail', () => setCities([]));
  const { latitude, longitude } = position.coords;
  useEffect(() => {
    dispatch(getCitiesForGeoLocation({ latitude, longitude }));
  }, [latitude, longitude, dispatch]);

  const nearest = cities?.[0];
  return (
    <CityStep
      {...exits}
      cities={cities?.filter(({ name }) => normalize(name).includes(normalize(typed))) ?? []}
      isGuess={typed === undefined}
      isLoading={!cities}
      nearest={nearest}
      onType={setTyped}
      text={typed ?? nearest?.name ?? ''}
    />
  );
}
