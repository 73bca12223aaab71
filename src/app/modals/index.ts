/** Modals: the shells that a screen opens itself, and those that it opens by name. */
export * from './countries/ChooseCountryPage';
export * from './dialogs/BottomOptionsModal';
export * from './dialogs/ConfirmModal';
export * from './dialogs/NewDesignModal';
export * from './dialogs/NonPremiumRestrictModal';
export * from './IconHelpModal';
export * from './layouts/InfoModalStyle';
export * from './shells';

export { AnimatedModalProvider } from './host/AnimatedModalProvider';
export type * from './host/types';
export { useAnimateModal } from './host/use-animate-modal';
export { MainContext, type MainContextValue } from './main/MainContext';
export { MainProvider } from './main/MainProvider';
export { withMainProps, type MainProps } from './main/with-main-props';
