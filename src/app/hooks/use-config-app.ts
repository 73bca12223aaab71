import { useDispatch } from 'react-redux';

import {
  ClientConfiguration,
  getCountries,
  getLanguagesList,
  getOriginsList,
} from '@dmrdev/valtry';
import { storage } from '@/platform/storage';

import { setLanguage } from '../i18n';
import { NavigationService } from '../navigation/navigation-service';

/** Switches the app's language. */
export function useConfigApp() {
  const dispatch = useDispatch();
  async function onChangeLanguageConfig(language: string) {
    if ((await storage.getItem('language')) === language) return;
    await storage.setItem('language', language);
    await setLanguage(language);
    ClientConfiguration.getInstance().setConfigs({ language });
    // These lists come in the language of the request; signed in, they are loaded when needed.
    if (NavigationService.getCurrentScreen() !== 'Home') return;
    for (const load of [getCountries, getOriginsList, getLanguagesList]) dispatch(load());
  }
  return { onChangeLanguageConfig };
}
