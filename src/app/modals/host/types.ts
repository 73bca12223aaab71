import type { ComponentType } from 'react';

import type { ModalParams, ModalReports } from '../contracts';

export type ModalName = keyof ModalParams;

/** What a modal reports to whoever listens. */
export type ModalEvent = {
  [Name in keyof ModalReports]: { modal: Name; data: ModalReports[Name] };
}[keyof ModalReports];

export type ShowModal = <Name extends ModalName>(
  name: Name,
  ...params: undefined extends ModalParams[Name]
    ? [params?: ModalParams[Name]]
    : [params: ModalParams[Name]]
) => void;

/** The modals that can be opened without being told anything. */
export type PlainModalName = {
  [Name in ModalName]: undefined extends ModalParams[Name] ? Name : never;
}[ModalName];

/** `next` opens in the place of the closed modal; otherwise `afterFn` runs once it has gone. */
export type HideModal = (name: ModalName, next?: PlainModalName, afterFn?: () => void) => void;

export interface ModalComponentProps<Name extends ModalName = ModalName> {
  params: ModalParams[Name];
  showModal: ShowModal;
  sendModalEvent: (data: Name extends keyof ModalReports ? ModalReports[Name] : never) => void;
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
  /** What the card is painted with, under the system's bars too. */
  ground: string;
  /** The component keeps clear of the system's bars itself. */
  readyInsetTop: boolean;
  readyInsetBot: boolean;
  /** Leaves at once. */
  skipExitAnimate: boolean;
  /** No notification or link leads past it. */
  isFinal: boolean;
}

/** Its code comes when it is needed. */
export interface Fetchable {
  load: () => Promise<unknown>;
}

export interface ModalEntry<Name extends ModalName = ModalName> {
  component: ComponentType<ModalComponentProps<Name>> & Partial<Fetchable>;
  configs?: Partial<ModalConfigs>;
}

export type ModalList = { [Name in ModalName]?: ModalEntry<Name> };
