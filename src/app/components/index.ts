/** Where screens take their building blocks; inside this folder modules import each other directly. */
export * from './base-styles';
export * from './buttons';
export { ButtonGradient } from './buttons/ButtonGradient';
export * from './buttons/pressables';
export { CheckBox } from './CheckBox';
export { ContainerColor } from './ContainerColor';
export { CountDownTime } from './CountDownTime';
export { CustomStatusBar } from './CustomStatusBar';
export * from './fields';
export { KeyboardAware } from './frames/KeyboardAware';
export { Step } from './frames/Step';
export { StepForm } from './frames/StepForm';
export * from './headers';
export { HelpHeader } from './headers/HelpHeader';
export { CustomScrollBar } from './lists/CustomScrollBar';
export { Flatlist } from './lists/Flatlist';
export { HorizontalCategorySelector } from './lists/HorizontalCategorySelector';
export { PopupMenu } from './menus/PopupMenu';
export { PopupOptions } from './menus/PopupOptions';
export * from './portraits';
export { LinksInText } from './rich-text/LinksInText';
export { TextRenderer } from './rich-text/TextRenderer';
export { SuccessSkipModal } from './success-skip/SuccessSkipModal';
export * from './switches';
export { TabViewCustom } from './TabViewCustom';
export * from './waiting';

export { ChooseCountryPage } from '../modals/countries/ChooseCountryPage';
export { BottomOptionsModal } from '../modals/dialogs/BottomOptionsModal';
export { ConfirmModal } from '../modals/dialogs/ConfirmModal';
export { NewDesignModal } from '../modals/dialogs/NewDesignModal';
export { NonPremiumRestrictModal } from '../modals/dialogs/NonPremiumRestrictModal';
export { IconHelpModal } from '../modals/IconHelpModal';
export * from '../modals/shells';
export {
  AppleButtonSignin,
  FacebookButtonSignin,
  GoogleButtonSignin,
} from '../screens/login/social/buttons';
