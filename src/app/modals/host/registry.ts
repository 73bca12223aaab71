import { createContext } from 'react';

import { STYLES } from '@/app/theme';

import type { ModalConfigs, ModalList, ModalName } from './types';

export const defaultModalConfigs: ModalConfigs = {
  position: 'center',
  animateIn: 'slideUp',
  isFull: false,
  hasClose: true,
  closeIconColor: STYLES.BLACK,
  canPressBackdrop: true,
  hideBackDrop: false,
  ground: STYLES.WHITE,
  readyInsetTop: false,
  readyInsetBot: false,
  skipExitAnimate: false,
  isFinal: false,
};

/** The host knows no modal: whoever stands above all features hands it the list. */
export const ModalListContext = createContext<ModalList>({});

export const getModalConfigs = (list: ModalList, name: ModalName): ModalConfigs => ({
  ...defaultModalConfigs,
  ...list[name]?.configs,
});
