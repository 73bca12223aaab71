export { ChooseCountryFilterModal } from './contact/ChooseCountryFilterModal';
export { CriteriaFilterExplainModal } from './contact/CriteriaFilterExplainModal';
export { EditMyDesires } from './contact/EditMyDesires';
export { CriteriaFilterFieldModal } from './criteria/CriteriaFilterFieldModal';
export { AdvanceFilterPaymentRequireModal } from './fields/AdvanceFilterPaymentRequireModal';
export { DeleteSaveFilterModal } from './saved/DeleteSaveFilterModal';
export { SaveFilterFormModal } from './saved/SaveFilterFormModal';
export { SearchFilter } from './SearchFilter';
