/*
 * Binds the store and the registered list to the operations on modals. Stack and memory are
 * shared, so a modal opened by one caller appears wherever another renders `AnimateModal`; a
 * caller that doesn't render it can still open, close and listen.
 */
import { use } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { ModalHost } from './ModalHost';
import { closeModal, openModal, publishModalEvent, useModalMemory } from './open-modals';
import { ModalListContext } from './registry';
import type { HideModal, ShowModal } from './types';

/** Opens registered modals from anywhere; whoever owns the place draws `AnimateModal` in it. */
export function useAnimateModal() {
  const host = { store: useStore<ApplicationState>(), list: use(ModalListContext) };
  const showModal: ShowModal = (name, ...[params]) => openModal(host, name, params);
  const hideModal: HideModal = (name, next, afterFn) => closeModal(host, name, next, afterFn);
  return {
    modalData: useModalMemory().event,
    sendModalEvent: publishModalEvent,
    AnimateModal: <ModalHost showModal={showModal} hideModal={hideModal} />,
    showModal,
    hideModal,
  };
}
