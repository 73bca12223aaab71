import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getCountries, getCountryCode, type ApplicationState } from '@dmrdev/valtry';

import { useOnValue } from './use-on-change';

const DEFAULT_COUNTRY = 'FR';

interface PhoneCountrySettings {
  /** That of the last login. */
  last?: string;
  isShown?: boolean;
  /** Where it isn't known in which country the member is, none is proposed. */
  mustKnow?: boolean;
}

/** The country of a phone field: the member's choice, that of the last login, or where they are. */
export function usePhoneCountry({ last, isShown = true, mustKnow }: PhoneCountrySettings = {}) {
  const dispatch = useDispatch();
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const here = useSelector((state: ApplicationState) => state.countryCodeFromIP.data?.countryCode);
  const [chosen, setChosen] = useState<string>();
  const find = (id?: string) => countries?.find((country) => country.id === id);
  // Without the list nobody could choose one.
  const proposed = mustKnow && countries?.length && !here ? '' : DEFAULT_COUNTRY;
  const code = [chosen, last, here].find((id) => (countries?.length ? find(id) : id)) ?? proposed;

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
