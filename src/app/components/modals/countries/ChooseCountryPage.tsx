import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  getCountries,
  getCountryCode,
  type ApplicationState,
  type Country,
  type RequestApiState,
} from '@dmrdev/valtry';

import { Pending } from '../../failure/Pending';
import { FullScreenModal } from '../shells/FullScreenModal';
import { CountryChooser } from './CountryChooser';

interface ChooseCountryPageProps {
  open: boolean;
  /** Asks its owner to close the page. */
  onClickCountry: (isOpen: false) => void;
  onSelectedCountry: (country: Country) => void;
  /** Offered first, in place of the country of the member's connection. */
  highlightCountry?: Country;
}

/** Asks for something that isn't there yet; a request that failed isn't repeated. */
function useLoaded<Data>({ data, isFetching, error }: RequestApiState<Data>, load: () => void) {
  const isMissing = !data && !isFetching && !error;
  const request = useEffectEvent(load);
  useEffect(() => {
    if (isMissing) request();
  }, [isMissing]);
  return data;
}

/** A page on which a member finds a country, by its letter or by its name. */
export function ChooseCountryPage({
  open,
  onClickCountry,
  onSelectedCountry,
  highlightCountry,
}: ChooseCountryPageProps) {
  const dispatch = useDispatch();
  const request = useSelector((state: ApplicationState) => state.countries);
  const loadCountries = () => dispatch(getCountries());
  const countries = useLoaded(request, loadCountries);
  const place = useLoaded(
    useSelector((state: ApplicationState) => state.countryCodeFromIP),
    () => dispatch(getCountryCode()),
  );
  const code = place?.countryCode?.toLowerCase();
  const close = () => onClickCountry(false);
  return (
    // The back key leaves the page open: only the arrow and a choice close it.
    <FullScreenModal onBackButtonPress={() => {}} onDismiss={close} visible={open}>
      <CountryChooser
        countries={countries}
        here={highlightCountry ?? countries?.find(({ id }) => code && id.toLowerCase() === code)}
        missing={<Pending hasFailed={!request.isFetching} onRetry={loadCountries} />}
        onClose={close}
        onSelect={(country) => {
          onSelectedCountry(country);
          close();
        }}
      />
    </FullScreenModal>
  );
}
