import { useSyncExternalStore } from 'react';
import type { Store } from 'redux';

import { setActiveModal, setRNScreenState, type ApplicationState } from '@dmrdev/valtry';
import { hideKeyboard } from '@/platform/keyboard';
import { createSignal } from '@/platform/signal';

import type { ModalParams } from '../contracts';
import { getModalConfigs } from './registry';
import type { HideModal, ModalEvent, ModalList, ModalName } from './types';

type AppStore = Store<ApplicationState>;
type AnyParams = ModalParams[ModalName];

export interface Host {
  store: AppStore;
  list: ModalList;
}

export const ANIMATION_TIME = 300;
const AFTER_CLOSE = 100;

/** What belongs to the open modals and can't lie in the state tree, which holds plain data. */
interface Memory {
  params: Partial<Record<ModalName, AnyParams>>;
  /** On its way out. */
  leaving?: ModalName;
  /** One has gone at once, and a quick second tap must not reach what lay under it. */
  isSettling?: boolean;
  event: ModalEvent | null;
}

let memory: Memory = { params: {}, event: null };
const changes = createSignal();

function remember(change: Partial<Memory>) {
  memory = { ...memory, ...change };
  changes.emit();
}

const getMemory = () => memory;
export const useModalMemory = () => useSyncExternalStore(changes.on, getMemory);

const getStack = (store: AppStore) => store.getState().rnscreenState.modals as ModalName[];

export function openModal({ store, list }: Host, name: ModalName, params?: AnyParams) {
  const stack = getStack(store);
  if (__DEV__ && !list[name]) console.warn(`No modal is registered as "${name}"`);
  if (stack.at(-1) === name || !list[name]) return;
  hideKeyboard();
  const kept = stack.includes(name) ? memory.params[name] : undefined;
  remember({ params: { ...memory.params, [name]: params ?? kept } });
  store.dispatch(setRNScreenState({ modal: name }));
  store.dispatch(setActiveModal(name));
}

export function closeModal(host: Host, ...[name, next, afterFn]: Parameters<HideModal>) {
  if (memory.leaving) return;
  const { store, list } = host;
  const { animateIn, skipExitAnimate } = getModalConfigs(list, name);
  const isSeen = getStack(store).at(-1) === name;

  const remove = () => {
    store.dispatch(setRNScreenState({ modal: name, isHideModal: true }));
    remember({ params: { ...memory.params, [name]: undefined }, leaving: undefined });
    if (next) return openModal(host, next);
    store.dispatch(setActiveModal(getStack(store).at(-1) ?? ''));
    // As a press handler it gets the event.
    if (typeof afterFn === 'function') setTimeout(afterFn, AFTER_CLOSE);
  };

  if (!isSeen) return remove();
  if (animateIn === 'none' || skipExitAnimate) {
    remember({ isSettling: true });
    setTimeout(() => remember({ isSettling: false }), ANIMATION_TIME);
    return remove();
  }
  remember({ leaving: name });
  setTimeout(remove, ANIMATION_TIME);
}

let eventTimer: ReturnType<typeof setTimeout> | undefined;

/** Listeners see an event in one drawing and act on it in an effect. */
export function publishModalEvent(event: ModalEvent) {
  clearTimeout(eventTimer);
  remember({ event });
  eventTimer = setTimeout(() => remember({ event: null }), 0);
}
