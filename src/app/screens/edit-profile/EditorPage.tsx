/*
 * Gives the editing screens their frame: EditorPage sets a header with a translated title above
 * its children, and EditorScroll is a scrolling body for the fields. The two are separate so that
 * a page can also hold content that does not go into this scroll view, as EditMyProfile does with
 * its preview.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

interface EditorPageProps {
  /** A dictionary key. */
  title: string;
  onBack: () => void;
  children: ReactNode;
}

/** The frame of the screens whose rows save themselves. */
export function EditorPage({ title, onBack, children }: EditorPageProps) {
  const { getDico } = useDictionary();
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
  // The device's bottom inset is added to the spacing, so the last row can be scrolled clear of
  // it: with an inset of 34 the padding is 34 plus SPACE_32. It overrides the bottom part of the
  // general padding in `content`.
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
