import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Coverable } from '@/platform/coverable';

import { useShownModal } from './ModalHost';

/** The screens; out of reach while a registered modal lies over them. */
export const Behind = ({ children }: { children: ReactNode }) => (
  <Coverable isCovered={Boolean(useShownModal())} style={styles.fill}>
    {children}
  </Coverable>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
