import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { getListLanguage, mapLanguageFlag, type ApplicationState } from '@dmrdev/valtry';
import type { LanguageOption } from '@/app/components/fields/countries/ItemLanguageApp';
import { hasSession } from '@/app/helpers/session';
import { checkLocale } from '@/app/i18n';

/** After a logout the visitor's language counts, no longer the member's. */
export function useVisitorLanguage() {
  useEffect(() => {
    void hasSession().then((isSignedIn) => (isSignedIn ? undefined : checkLocale()));
  }, []);
}

/** French comes first. Flags are there once the countries are loaded. */
export function useLanguageOptions(): LanguageOption[] {
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const options = getListLanguage().map(({ id, name, franceName }) => {
    const country = countries?.find((one) => one.id && mapLanguageFlag(id, one.id));
    return { id, name, franceName, flag_url: country?.flag_url_circle };
  });
  return options.sort((a, b) => Number(b.id === 'fr') - Number(a.id === 'fr'));
}
