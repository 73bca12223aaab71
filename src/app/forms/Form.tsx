/*
 * Makes a function that wraps a component: the wrapper runs `useForm` and passes the result down
 * twice, as props to the component and as context to the fields inside it.
 */
import type { ComponentType } from 'react';

import { FormContext } from './FormContext';
import type { FormConfig, FormProps, FormValues } from './types';
import { useForm } from './use-form';

/** Gives a component a named form of the state tree; its fields are `Field`s. */
export const Form =
  <Values extends FormValues = FormValues, Own extends object = object>(
    config: FormConfig<Values, Own>,
  ) =>
  (Component: ComponentType<Own & FormProps<Values>>) => {
    // `bound` is spread last, so it wins over a prop of the same name. `show` goes into the
    // context only.
    function BoundForm(props: Own) {
      const { bound, show } = useForm(config, props);
      const { values, errors, touched, change, touch } = bound;
      return (
        <FormContext.Provider value={{ values, errors, touched, change, touch, show }}>
          <Component {...props} {...bound} />
        </FormContext.Provider>
      );
    }
    // A new component type for each call, so calling this while rendering would remount the form.
    return BoundForm;
  };
