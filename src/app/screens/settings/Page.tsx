import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import {
  FullScreenModal,
  type FullScreenModalProps,
} from '@/app/components/modals/shells/FullScreenModal';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { STYLES } from '@/app/theme';
import { hideKeyboard } from '@/platform/keyboard';

interface PageProps {
  title?: string;
  isTitleLeft?: boolean;
  /** Without it the arrow leads to the screen before; null takes the arrow away. */
  onBack?: (() => void) | null;
  backTestID?: string;
  right?: ReactNode;
  children: ReactNode;
  testID?: string;
}

/** The frame of the settings and of all that they open. */
export function Page({
  title,
  isTitleLeft,
  onBack,
  backTestID,
  right,
  children,
  testID,
}: PageProps) {
  const { bottom } = useSafeAreaInsets();
  useOnForegroundBackground(undefined, hideKeyboard);
  const corner = <View style={styles.corner} />;
  return (
    <View style={[styles.page, { paddingBottom: bottom }]} testID={testID}>
      <DefaultHeader
        backTestID={backTestID}
        left={onBack === null ? corner : undefined}
        leftTitle={isTitleLeft}
        onBackPress={onBack ?? undefined}
        right={right ?? corner}
        title={title}
      />
      {children}
    </View>
  );
}

/** What the settings screen tells each of its dialogs. */
export interface DialogProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Holds a `Page`, which keeps clear of the system's bars itself. */
export const PageModal = (modal: FullScreenModalProps) => (
  <FullScreenModal animateFrom="left" style={styles.window} {...modal} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.SAPPHIRE_050 },
  corner: { width: 24 },
  window: { paddingTop: 0, paddingBottom: 0 },
});
