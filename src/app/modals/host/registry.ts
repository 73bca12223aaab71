import { STYLES } from '@/app/theme';

import { ConfirmLogout } from '../ConfirmLogout';
import type { ModalConfigs, ModalEntry, ModalName } from './types';

export const defaultModalConfigs: ModalConfigs = {
  position: 'center',
  animateIn: 'slideUp',
  isFull: false,
  hasClose: true,
  closeIconColor: STYLES.BLACK,
  canPressBackdrop: true,
  hideBackDrop: false,
  readyInsetTop: false,
  readyInsetBot: false,
  skipExitAnimate: false,
};

export const ListModal: Partial<Record<ModalName, ModalEntry>> = {
  confirmLogout: { component: ConfirmLogout, configs: { animateIn: 'none' } },
};

export const isBuilt = (name: string) => Object.hasOwn(ListModal, name);

/** Tells the developer when it isn't. */
export function isRegistered(name: string) {
  if (isBuilt(name)) return true;
  if (__DEV__) console.warn(`No modal is registered as "${name}"`);
  return false;
}

export const getModalConfigs = (name: ModalName): ModalConfigs => ({
  ...defaultModalConfigs,
  ...ListModal[name]?.configs,
});
