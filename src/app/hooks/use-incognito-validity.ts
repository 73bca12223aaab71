import { useSelector } from 'react-redux';

import { selectMe, type ApplicationState } from '@dmrdev/valtry';

import { useDictionary } from './use-dictionary';

/** The sentence on how long the incognito mode lasts; a weekly pass counts it in weeks. */
export function useIncognitoValidity() {
  const { getDico } = useDictionary();
  const { isElite, incognitoUse: number, incognitoExpiredDate: date } = useSelector(selectMe);
  const isWeekly = useSelector((state: ApplicationState) => state.subscription.data?.unit === 'W');
  const key =
    isElite && isWeekly ? 'description_5_incognito_mode' : 'description_5_incognito_mode_month';
  return getDico(key, { number, date });
}
