import { useStore } from 'react-redux';

import { displayError, updateMyProfil, type ApplicationState } from '@dmrdev/valtry';
import { VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER } from '@/app/constants/tables';
import { VALUE_KEEP_ON_MYSELF_ORIGIN, VALUE_NO_MATTER_ORIGIN } from '@/app/helpers/origins';
import { useOwnRequest } from '@/app/hooks/use-own-request';

import { toIds, type Choice } from '../choices/choosing';
import type { FieldEditorProps } from './types';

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

type SavedInput = Pick<FieldEditorProps<never>['input'], 'name' | 'onAnswered'>;

/**
 * Saves answers to one question of the member's profile, without a confirmation unless one is asked
 * for. `save` tells of a refusal, also when the editor has gone, and gives its text.
 */
export function useSaveAnswer({ name, onAnswered }: SavedInput, isYou = false) {
  const store = useStore<ApplicationState>();
  const { send, isBusy } = useOwnRequest('updatedProfil');

  async function save(value: unknown, silent = true): Promise<string> {
    const readUuid = () => store.getState().monprofil.monprofil.uuid;
    const uuid = readUuid();
    const params = { [isYou ? 'you' : 'me']: { [name]: value } };
    const { error } = await send(updateMyProfil(uuid, params, silent));
    onAnswered?.();
    // Whoever has signed out meanwhile isn't told.
    if (error && silent && uuid === readUuid()) store.dispatch(displayError(error));
    return error;
  }

  return { save, isSaving: isBusy };
}
