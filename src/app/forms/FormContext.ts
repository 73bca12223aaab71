import { createContext, useContext } from 'react';

import type { FormProps } from './types';

interface BoundForm extends Pick<FormProps, 'values' | 'errors' | 'touched' | 'change' | 'touch'> {
  /** Notes a field as on show. Returns the function that takes the note back. */
  show: (field: string) => () => void;
}

export const FormContext = createContext<BoundForm | null>(null);

export function useBoundForm() {
  const form = useContext(FormContext);
  if (!form) throw new Error('A field must be used within a form');
  return form;
}
