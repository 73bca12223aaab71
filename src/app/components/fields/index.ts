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
export { TextArea } from './TextArea';
export { TextInput } from './TextInput';
export { PickerBordered, PickerField } from './pickers/PickerBordered';

export { CheckList } from './choices/CheckList';
export { ChipList } from './choices/ChipList';
export { toIds, type Choice, type Option, type OptionId } from './choices/choosing';
export { SelectBox } from './choices/SelectBox';
export { SwitchAnimated } from './choices/SwitchAnimated';

export { RangeSliderNew } from './sliders/RangeSlider';
export { RangeSliderField } from './sliders/RangeSliderField';
export { SimpleRangeSlider } from './sliders/SimpleRangeSlider';

export { BioQuestionBox } from './bio/BioQuestionBox';
export { ListInputModal } from './bio/ListInputModal';
export { ProfileBioDisplay } from './bio/ProfileBioDisplay';
export { CheckBoxModal, CheckListModal, ChipListModal } from './editors/choice-editors';
export { EditorStep } from './editors/EditorStep';
export { FilterListItem } from './editors/FilterListItem';
export { FilterModal } from './editors/FilterModal';
export { ListRangeModal } from './editors/ListRangeModal';
export type { FieldEditorProps } from './editors/types';
export { UpdateFieldMyProfile } from './editors/UpdateFieldMyProfile';
