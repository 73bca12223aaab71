import { useEffectEvent, useLayoutEffect } from 'react';

import { useReduxStoreEventListener } from '@dmrdev/valtry';
import { useForm } from '@/app/forms/use-form';

import type { Answers, Whom } from '../fields/types';

const FORMS = { me: { form: 'EditProfileForm' }, you: { form: 'EditCriteriaForm' } };

/** The stored answers, and over them those that are on their way until the server has spoken. */
export function useAnswers(whom: Whom, stored: Answers) {
  const { values, change, initialize } = useForm(FORMS[whom], {}).bound;
  const showStored = useEffectEvent(() => initialize(stored));
  useLayoutEffect(() => showStored(), [stored]);
  useReduxStoreEventListener('updatedProfilFail', () => initialize(stored));
  return { values: values as Answers, change };
}
