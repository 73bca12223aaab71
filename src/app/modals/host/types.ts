import type { ComponentType } from 'react';

/** Every modal that screens open by name; those that are built stand in `ListModal`. */
export type ModalName =
  | 'comeBack'
  | 'askEvolveProfile'
  | 'profileEvolve'
  | 'requirePhotoInfo'
  | 'highlightInvitation'
  | 'freeInvitation'
  | 'lastFreeInvitation'
  | 'limitVisitProfile'
  | 'reactionTour'
  | 'contactServices'
  | 'forceSelvane'
  | 'confirmLogout'
  | 'confirmUnblockQuestion'
  | 'icebreakerGating'
  | 'criteriaFilterField'
  | 'advanceFilterPaymentRequire'
  | 'sendInvitation'
  | 'nonPremiumReactModal'
  | 'criteriaFilterExplain'
  | 'chooseCountryFilter'
  | 'saveFilterForm'
  | 'deleteSaveFilter';

/** What a modal is told when it opens: values in memory, functions included. */
export type ModalParams = Readonly<Record<string, unknown>>;

/** What a modal reports to whoever listens. */
export interface ModalEvent {
  modal: ModalName;
  data: unknown;
}

export type ShowModal = (name: ModalName, params?: ModalParams) => void;
/** `next` opens in the place of the closed modal; otherwise `afterFn` runs once it has gone. */
export type HideModal = (name: ModalName, next?: ModalName, afterFn?: () => void) => void;

export interface ModalComponentProps {
  params: ModalParams;
  showModal: ShowModal;
  sendModalEvent: (data: unknown) => void;
  /** `afterFn` runs once the modal has gone. */
  onDismiss: (afterFn?: () => void) => void;
}

export interface ModalConfigs {
  /** A card in the middle, or a sheet on the bottom edge. */
  position: 'center' | 'bottom';
  animateIn: 'slideUp' | 'slideIn' | 'fadeIn' | 'none';
  isFull: boolean;
  hasClose: boolean;
  closeIconColor: string;
  canPressBackdrop: boolean;
  hideBackDrop: boolean;
  /** The component keeps clear of the system's bars itself. */
  readyInsetTop: boolean;
  readyInsetBot: boolean;
  /** Leaves at once. */
  skipExitAnimate: boolean;
}

export interface ModalEntry {
  component: ComponentType<ModalComponentProps>;
  configs?: Partial<ModalConfigs>;
}
