/*
 * Gathers what the question table must know about the member before it can choose questions and
 * options. useAsked first has failed reference lists asked for again, then reads member, lists,
 * locale and unit. A list that arrives later comes in through its selector and renders the caller
 * again, so nobody waits here.
 */
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getDataFromListOrObject,
  getLanguagesList,
  getOriginsList,
  selectIsMan,
  selectMe,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { useLengthUnit } from '@/app/hooks/use-length-unit';
import { getPreferredLocales } from '@/platform/locale';

import { tellsOtherThan } from './family';
import type { Asked } from './types';

/** The app's start brings these lists, unless the network failed it. */
function useMissingLists() {
  const store = useStore<ApplicationState>();
  useEffect(() => {
    // A single look at the state, not a selector: the effect runs on mounting, and a second
    // failure doesn't start another request.
    const { origins, languages } = store.getState();
    if (origins.error) store.dispatch(getOriginsList());
    if (languages.error) store.dispatch(getLanguagesList());
  }, [store]);
}

export function useAsked(): Asked {
  useMissingLists();
  const { countryCode, myProfilInfo } = useSelector(selectMe);
  const origins = useSelector((state: ApplicationState) => state.origins.data);
  const languages = useSelector((state: ApplicationState) => state.languages.data);
  const lengthUnit = useLengthUnit();
  const { getDico } = useDictionary();
  const locale = useLocale();
  const isMan = useSelector(selectIsMan);
  // Sides are opposite: 1 and 2 for a man, 2 and 1 otherwise. An empty country code also gives way
  // to the device's region.
  return {
    entity: isMan ? 1 : 2,
    partner: isMan ? 2 : 1,
    isMan,
    hasChildren: tellsOtherThan(0, getDataFromListOrObject(myProfilInfo?.hasChild)),
    isEnglish: locale === 'en',
    getDico,
    countryCode: countryCode || getPreferredLocales()[0]?.region,
    lengthUnit,
    origins: origins ?? [],
    languages: languages ?? [],
  };
}
