import { useEffectEvent, useLayoutEffect, useRef } from 'react';

import { useReduxStoreEventListener } from '@dmrdev/valtry';
import { useForm } from '@/app/forms/use-form';

import type { Answers, Whom } from '../fields/types';

const FORMS = { me: { form: 'EditProfileForm' }, you: { form: 'EditCriteriaForm' } };

/** The stored answers, and over them those that are on their way until the server has spoken. */
export function useAnswers(whom: Whom, stored: Answers) {
  const { values, change, initialize } = useForm(FORMS[whom], {}).bound;
  // Saves are answered in their order; one answer mustn't take back what was changed after it.
  const unanswered = useRef<[string, unknown][]>([]);
  const show = () => initialize({ ...stored, ...Object.fromEntries(unanswered.current) });
  const showStored = useEffectEvent(show);
  useLayoutEffect(() => showStored(), [stored]);
  useReduxStoreEventListener('updatedProfilSuccess', () => void unanswered.current.shift());
  useReduxStoreEventListener('updatedProfilFail', () => {
    unanswered.current.shift();
    show();
  });
  return {
    values: values as Answers,
    change(name: string, value: unknown) {
      unanswered.current.push([name, value]);
      change(name, value);
    },
  };
}
