import { useSyncExternalStore } from 'react';
import type { Store } from 'redux';

import { setActiveModal, setRNScreenState, type ApplicationState } from '@dmrdev/valtry';
import { hideKeyboard } from '@/platform/keyboard';
import { createSignal } from '@/platform/signal';

import { getModalConfigs, isRegistered } from './registry';
import type { HideModal, ModalEvent, ModalName, ModalParams, ShowModal } from './types';

type AppStore = Store<ApplicationState>;

export const ANIMATION_TIME = 300;
const AFTER_CLOSE = 100;

/** What belongs to the open modals and can't lie in the state tree, which holds plain data. */
interface Memory {
  params: Partial<Record<ModalName, ModalParams>>;
  /** On its way out. */
  leaving?: ModalName;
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

export function openModal(store: AppStore, ...[name, params]: Parameters<ShowModal>) {
  const stack = getStack(store);
  if (stack.at(-1) === name || !isRegistered(name)) return;
  hideKeyboard();
  const kept = stack.includes(name) ? memory.params[name] : undefined;
  remember({ params: { ...memory.params, [name]: params ?? kept } });
  store.dispatch(setRNScreenState({ modal: name }));
  store.dispatch(setActiveModal(name));
}

export function closeModal(store: AppStore, ...[name, next, afterFn]: Parameters<HideModal>) {
  if (memory.leaving) return;
  const { animateIn, skipExitAnimate } = getModalConfigs(name);
  const isSeen = getStack(store).at(-1) === name;

  const remove = () => {
    store.dispatch(setRNScreenState({ modal: name, isHideModal: true }));
    remember({ params: { ...memory.params, [name]: undefined }, leaving: undefined });
    if (next) return openModal(store, next);
    store.dispatch(setActiveModal(getStack(store).at(-1) ?? ''));
    if (afterFn) setTimeout(afterFn, AFTER_CLOSE);
  };

  if (!isSeen || animateIn === 'none' || skipExitAnimate) return remove();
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
