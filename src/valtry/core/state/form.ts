import { actionsOf, nameTable } from './action';
import { slice } from './slice';

export type FormValues = Record<string, unknown>;

export interface FormState<Values = FormValues> {
  values: Values;
  /** What a reset brings back. */
  initial: Values;
  /** The fields that the member has left, or that were sent. */
  touched: Record<string, boolean>;
  /** A dictionary key or a text of the server, by field. */
  errors: Record<string, string>;
}

/** The sign-up steps fill this form one after another; workers read it. */
export interface SignupValues extends FormValues {
  signUpLogin?: string;
  signUpEmail?: string;
  signUpPassword?: string;
  birthday?: string;
  entity?: number | string;
  origin?: number[];
  geoname_id?: number | string;
  city?: number | string;
}

export interface Forms {
  signup?: FormState<SignupValues>;
  [form: string]: FormState | undefined;
}

export const FormTypes = nameTable(
  'INITIALIZE_FORM',
  'CHANGE_FORM_FIELD',
  'TOUCH_FORM_FIELDS',
  'SET_FORM_ERRORS',
  'RESET_FORM',
  'DESTROY_FORM',
);

const action = actionsOf(FormTypes);

export const initializeForm = action('INITIALIZE_FORM', (form: string, values: FormValues) => ({
  form,
  values,
}));
export const changeFormField = action(
  'CHANGE_FORM_FIELD',
  (form: string, field: string, value: unknown) => ({ form, field, value }),
);
export const touchFormFields = action('TOUCH_FORM_FIELDS', (form: string, fields: string[]) => ({
  form,
  fields,
}));
export const setFormErrors = action(
  'SET_FORM_ERRORS',
  (form: string, errors: Record<string, string>) => ({ form, errors }),
);
/** Brings back the values that the form started with. */
export const resetForm = action('RESET_FORM', (form: string) => ({ form }));
export const destroyForm = action('DESTROY_FORM', (form: string) => ({ form }));

const startWith = (values: FormValues): FormState => ({
  values,
  initial: values,
  touched: {},
  errors: {},
});

const noForms: Forms = {};
const emptyForm = startWith({});

function omit<Fields extends object>(fields: Fields, name: string) {
  const { [name as keyof Fields]: _omitted, ...rest } = fields;
  return rest;
}

/** Every named form of the screens: its values, the fields left, and their errors. */
export const formSlice = slice(noForms)
  .on(initializeForm, ({ form, values }) => ({ [form]: startWith(values) }))
  .become(changeFormField, (forms, { form, field, value }) => {
    const current = forms[form] ?? emptyForm;
    if (field in current.values && Object.is(current.values[field], value)) return forms;
    // An error of the server concerns the value it was sent.
    const errors = field in current.errors ? omit(current.errors, field) : current.errors;
    return {
      ...forms,
      [form]: { ...current, errors, values: { ...current.values, [field]: value } },
    };
  })
  .on(touchFormFields, ({ form, fields }, forms) => {
    const current = forms[form] ?? emptyForm;
    const touched = Object.fromEntries(fields.map((field) => [field, true]));
    return { [form]: { ...current, touched: { ...current.touched, ...touched } } };
  })
  .on(setFormErrors, ({ form, errors }, forms) => ({
    [form]: { ...(forms[form] ?? emptyForm), errors },
  }))
  .on(resetForm, ({ form }, forms) => ({ [form]: startWith(forms[form]?.initial ?? {}) }))
  .become(destroyForm, (forms, { form }) => (form in forms ? omit(forms, form) : forms));
