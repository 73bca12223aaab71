import { use, type ReactNode } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { HelpContext } from '@/app/components/modals/help-context';
import { openModal } from '@/app/modals/host/open-modals';
import { ModalListContext } from '@/app/modals/host/registry';

import { features } from './features';

const ContactPage = features.contact.component('Contact');

/** Leads every help button to customer service. */
export function HelpProvider({ children }: { children: ReactNode }) {
  const host = { store: useStore<ApplicationState>(), list: use(ModalListContext) };
  const openContactServices = () => openModal(host, 'contactServices');
  return <HelpContext value={{ ContactPage, openContactServices }}>{children}</HelpContext>;
}
