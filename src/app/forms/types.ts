import type { Dispatch } from 'redux';

import type { FormValues } from '@dmrdev/valtry/core/state/form';

export type { FormValues };

/** A dictionary key or a sentence, by field; the empty text is no error. */
export type FormErrors = Partial<Record<string, string>>;

export interface FormConfig<Values extends FormValues, Own> {
  /** The form's name in the state tree. */
  form: string;
  initialValues?: Partial<Values>;
  validate?: (values: Partial<Values>, props: Own) => FormErrors;
  shouldValidate?: (props: Own) => boolean;
  /** Other initial values replace what the member has typed. */
  enableReinitialize?: boolean;
  /** Unless it is false, the values go when the screen goes. */
  destroyOnUnmount?: boolean;
  onChange?: (
    values: Partial<Values>,
    dispatch: Dispatch,
    props: Own,
    previous: Partial<Values>,
  ) => void;
}

/** What a component bound to a form receives. */
export interface FormProps<Values extends FormValues = FormValues> {
  form: string;
  values: Partial<Values>;
  errors: FormErrors;
  /** The fields that the member has left, or tried to send. */
  touched: Partial<Record<string, boolean>>;
  /** Whether the form was given its first values. */
  initialized: boolean;
  /**
   * Makes a press handler. It sends the values when no field on show has an error, else it brings
   * the errors to light.
   */
  handleSubmit: (
    onSubmit: (values: Partial<Values>) => void,
    onInvalid?: (errors: FormErrors) => void,
  ) => () => void;
  change: (field: string, value: unknown) => void;
  touch: (...fields: string[]) => void;
  initialize: (values: Partial<Values>) => void;
  reset: () => void;
  destroy: () => void;
}

/** What a field hands to its renderer, beside the props of its own. */
export interface FormFieldProps<Value = unknown> {
  input: {
    name: string;
    /** The empty text until it is set. */
    value: Value | '';
    onChange: (value: Value) => void;
    onBlur: () => void;
    onFocus: () => void;
  };
  meta: { touched: boolean; error?: string };
}
