/** The modals that screens open by name. */
export { AnimatedModalProvider } from './host/AnimatedModalProvider';
export { ModalListContext } from './host/registry';
export type * from './contracts';
export type * from './host/types';
export { useAnimateModal } from './host/use-animate-modal';
export { MainContext, type MainContextValue } from './main/MainContext';
export { MainProvider } from './main/MainProvider';
export { useModalEvent } from './main/use-modal-event';
export { usePhotoRule } from './main/use-photo-rule';
export { withMainProps, type MainProps } from './main/with-main-props';
