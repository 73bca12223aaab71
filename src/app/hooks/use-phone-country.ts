import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getCountries, getCountryCode, type ApplicationState } from '@dmrdev/valtry';

import { useOnValue } from './use-on-change';

const DEFAULT_COUNTRY = 'FR';

/** The country of a phone field: the member's choice, that of the last login, or where they are. */
export function usePhoneCountry(last?: string, isShown = true) {
  const dispatch = useDispatch();
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const here = useSelector((state: ApplicationState) => state.countryCodeFromIP.data?.countryCode);
  const [chosen, setChosen] = useState<string>();
  const find = (id?: string) => countries?.find((country) => country.id === id);
  const code =
    [chosen, last, here].find((id) => (countries?.length ? find(id) : id)) ?? DEFAULT_COUNTRY;

  function loadMissing() {
    if (!countries?.length) dispatch(getCountries());
    if (!here) dispatch(getCountryCode());
  }
  useOnValue(isShown, loadMissing);

  return {
    code,
    country: find(code),
    countryHere: find(here),
    // The list may be out of reach; the number can be typed all the same.
    prefix:
      find(code)?.phonePrefix ??
      (isSupportedCountry(code) ? getCountryCallingCode(code) : undefined),
    choose: setChosen,
  };
}

export type PhoneCountry = ReturnType<typeof usePhoneCountry>;
