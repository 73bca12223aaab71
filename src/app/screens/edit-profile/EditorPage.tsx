import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import type { Store } from 'redux';

import { displayError, useReduxStoreEventListener, type ApplicationState } from '@dmrdev/valtry';
import { DefaultHeader } from '@/app/components';
import { useDictionary, useUnmountEffect } from '@/app/hooks';
import { nextEnd } from '@/app/hooks/use-own-request';
import { SPACING, STYLES } from '@/app/theme';

interface EditorPageProps {
  /** A dictionary key. */
  title: string;
  onBack: () => void;
  children: ReactNode;
}

/** Of the saves that were still on their way when the member left. */
async function tellLateRefusals(store: Store<ApplicationState>) {
  while (store.getState().updatedProfil.isFetching) {
    const { error } = await nextEnd(store, 'updatedProfil');
    if (error) store.dispatch(displayError(error));
  }
}

/** The frame of the screens whose rows save themselves. They do so silently, so it tells of refusals. */
export function EditorPage({ title, onBack, children }: EditorPageProps) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  useReduxStoreEventListener<{ message: string }>('updatedProfilFail', ({ message }) =>
    store.dispatch(displayError(message || 'error_try_again')),
  );
  useUnmountEffect(() => void tellLateRefusals(store));
  return (
    <View style={styles.page}>
      <DefaultHeader
        onBackPress={onBack}
        right={<View style={styles.balance} />}
        title={getDico(title)}
      />
      {children}
    </View>
  );
}

export function EditorScroll({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingBottom: bottom + SPACING.SPACE_32 }]}
      // Also for the editors' pages, whose taps pass through here.
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      testID="scroll-edit-profile"
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  balance: { width: 18, height: 18 },
  content: { padding: SPACING.SPACE_16 },
});
