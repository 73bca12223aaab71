import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getCountries, getCountryCode, type ApplicationState } from '@dmrdev/valtry';

const DEFAULT_COUNTRY = 'FR';

/** The country of a phone field: the member's choice, that of the last login, or where they are. */
export function usePhoneCountry(last?: string) {
  const dispatch = useDispatch();
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const here = useSelector((state: ApplicationState) => state.countryCodeFromIP.data?.countryCode);
  const [chosen, setChosen] = useState<string>();
  const code = chosen || last || here || DEFAULT_COUNTRY;

  useEffect(() => {
    if (!countries) dispatch(getCountries());
    if (!here) dispatch(getCountryCode());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once; a failure isn't repeated
  }, []);

  const find = (id?: string) => countries?.find((country) => country.id === id);
  return { code, country: find(code), countryHere: find(here), choose: setChosen };
}

export type PhoneCountry = ReturnType<typeof usePhoneCountry>;
