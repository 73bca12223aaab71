import { useStore } from 'react-redux';

import { updateMyProfil, type ApplicationState } from '@dmrdev/valtry';
import { VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER } from '@/app/constants/tables';
import { VALUE_KEEP_ON_MYSELF_ORIGIN, VALUE_NO_MATTER_ORIGIN } from '@/app/helpers/origins';

import { toIds, type Choice } from '../choices/choosing';

const OF_PLACES = [VALUE_KEEP_ON_MYSELF_ORIGIN, VALUE_NO_MATTER_ORIGIN];

/** Among origins and languages, 88 and 99 are entries like any other. */
const specialIds = (name: string) =>
  name === 'languages' || name === 'origin'
    ? OF_PLACES
    : [...OF_PLACES, VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER];

/** A choice as the server takes it: "I don't tell" and "no matter" go alone, not as a list. */
export function shapeChoice(name: string, value: Choice) {
  const [first] = toIds(value);
  return specialIds(name).includes(Number(first)) ? first : value;
}

export const shapeRange = (value: number | number[]) =>
  Array.isArray(value) ? { min: value[0], max: value[1] } : value;

/** Saves one answer of the member's profile, without a toast unless one is asked for. */
export function useSaveAnswer(isYou = false) {
  const store = useStore<ApplicationState>();
  return (name: string, value: unknown, silent = true) => {
    const { uuid } = store.getState().monprofil.monprofil;
    const params = { [isYou ? 'you' : 'me']: { [name]: value } };
    if (uuid) store.dispatch(updateMyProfil(uuid, params, silent));
  };
}
