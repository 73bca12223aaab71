/** The shells and dialogs that a screen opens itself. */
export * from './countries/ChooseCountryPage';
export * from './dialogs/BottomOptionsModal';
export * from './dialogs/ChoiceSheet';
export * from './dialogs/ConfirmEndConnection';
export * from './dialogs/ConfirmModal';
export * from './dialogs/NewDesignModal';
export * from './dialogs/NonPremiumRestrictModal';
export * from './IconHelpModal';
export * from './layouts/BottomModalStyle';
export * from './layouts/CardButton';
export * from './layouts/InfoModalStyle';
export * from './layouts/PlainButton';
export * from './shells';
