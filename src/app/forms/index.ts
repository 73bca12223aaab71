export { Field } from './Field';
export { Form } from './Form';
export type { FormConfig, FormErrors, FormFieldProps, FormProps, FormValues } from './types';
