/*
 * Holds the named forms of the app in one slice, keyed by form name. Each action carries the name
 * of its form, and the cases replace that one entry by a copy, so the other forms keep their
 * objects. A form that was never initialized counts as empty, which lets fields be changed or
 * touched before any initialization.
 */
import { actionsOf, nameTable } from './action';
import { slice } from './slice';

export type FormValues = Record<string, unknown>;

export interface FormState<Values = FormValues> {
  values: Values;
  /** What a reset brings back. */
  initial: Values;
  /** The fields that the member has left, or that were sent. */
  touched: Record<string, boolean>;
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
  /**
   * `signup` must stay assignable to this signature, which is why `SignupValues` extends
   * `FormValues`.
   */
  [form: string]: FormState | undefined;
}

const FormTypes = nameTable(
  'INITIALIZE_FORM',
  'CHANGE_FORM_FIELD',
  'TOUCH_FORM_FIELDS',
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
/** Brings back the values that the form started with. */
export const resetForm = action('RESET_FORM', (form: string) => ({ form }));
export const destroyForm = action('DESTROY_FORM', (form: string) => ({ form }));

/**
 * `values` and `initial` are one and the same object at first. That works only as long as changes
 * copy `values` and never write into it; otherwise a reset would bring back the edited values.
 */
const startWith = (values: FormValues): FormState => ({ values, initial: values, touched: {} });

const noForms: Forms = {};
const emptyForm = startWith({});

/** Every named form of the screens: its values and the fields left. */
export const formSlice = slice(noForms)
  .on(initializeForm, ({ form, values }) => ({ [form]: startWith(values) }))
  .become(changeFormField, (forms, { form, field, value }) => {
    const current = forms[form] ?? emptyForm;
    // The `in` test lets an absent field be set to undefined, which still creates its key.
    // `Object.is` also finds NaN equal to NaN, so repeating it changes nothing.
    if (field in current.values && Object.is(current.values[field], value)) return forms;
    return { ...forms, [form]: { ...current, values: { ...current.values, [field]: value } } };
  })
  .on(touchFormFields, ({ form, fields }, forms) => {
    const current = forms[form] ?? emptyForm;
    // Marks only add up: touching `email` and later `city` leaves both true, until the form is
    // reset or initialized again.
    const touched = Object.fromEntries(fields.map((field) => [field, true]));
    return { [form]: { ...current, touched: { ...current.touched, ...touched } } };
  })
  .on(resetForm, ({ form }, forms) => ({ [form]: startWith(forms[form]?.initial ?? {}) }))
  .become(destroyForm, (forms, { form }) => {
    if (!(form in forms)) return forms;
    const { [form]: _destroyed, ...others } = forms;
    return others;
  });
