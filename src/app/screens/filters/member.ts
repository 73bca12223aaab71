import { useSelector } from 'react-redux';

import {
  DistanceUnit,
  selectDistanceUnit,
  selectHasFullAccess,
  selectIsWoman,
  type ApplicationState,
} from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useLengthUnit } from '@/app/hooks/use-length-unit';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { PaywallParams } from '@/app/navigation/params';
import { openOffers } from '@/app/navigation/shortcuts';

import type { Reader } from './criteria/rows';

/** Women have only one kind of pass to choose from. */
export function offerPass(state: ApplicationState, params?: PaywallParams) {
  if (selectIsWoman(state)) NavigationService.navigate('ChoosePlanSubscription', params);
  else openOffers(state, params);
}

/** Saved searches come with a pass; without one the member is led to the offers. */
export function withSavedSearches(state: ApplicationState, proceed: () => void) {
  if (state.monprofil.isFetching) return;
  if (selectHasFullAccess(state)) proceed();
  else offerPass(state);
}

export const selectIsAdvancedAllowed = (state: ApplicationState) =>
  !state.monprofil.isFetching && selectHasFullAccess(state);

export const useDistanceUnit = () =>
  useSelector((state: ApplicationState) =>
    isSelvane ? selectDistanceUnit(state) : DistanceUnit.Kilometer,
  );

/** All that the wording of a criterion depends on. */
export function useReader(): Reader {
  const { getDico } = useDictionary();
  const isWoman = useSelector(selectIsWoman);
  const origins = useSelector((state: ApplicationState) => state.origins.data);
  const languages = useSelector((state: ApplicationState) => state.languages.data);
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const distanceUnit = useDistanceUnit();
  const lengthUnit = useLengthUnit();
  return { getDico, isWoman, origins, languages, countries, distanceUnit, lengthUnit };
}
