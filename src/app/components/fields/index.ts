/** Form fields: what shows and changes one value of a form. */
export { CheckboxField } from './choices/CheckboxField';
export { ItemSelectBorder, type SelectOption } from './choices/ItemSelectBorder';
export { ListItemSelectCustom } from './choices/ListItemSelectCustom';
export { RadioGroupField } from './choices/RadioGroupField';
export { Switcher } from './choices/Switcher';
export { InputCode, type CodeInputValue } from './InputCode';
export { Flag } from './countries/Flag';
export { ItemCountry } from './countries/ItemCountry';
export { ItemLanguageApp, type LanguageOption } from './countries/ItemLanguageApp';
export { InputBordered } from './InputBordered';
export { InputTextUnderline } from './InputTextUnderline';
export { InputPhone, type PhoneInputValue } from './phone/InputPhone';
