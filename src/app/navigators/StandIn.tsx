import { useNavigation, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { BtnGreen } from '@/app/components/base-styles';
import { DefaultHeader } from '@/app/components/headers';
import { BtnTextWhite } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { MainContext } from '@/app/modals/main/MainContext';
import { SPACING, STYLES } from '@/app/theme';

/** Holds the place of a screen until it is built. */
export function StandIn({ children }: { children?: React.ReactNode }) {
  const { name } = useRoute();
  const state = useNavigation().getState();
  // The first screen of a tab has nothing behind it.
  const canGoBack = state?.type === 'stack' && state.index > 0;
  return (
    <View style={styles.page} testID={`screen-${name}`}>
      <DefaultHeader title={name} left={canGoBack ? undefined : null} right={null} />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

export function MyAccountStandIn() {
  const { showModal } = use(MainContext);
  const { getDico } = useDictionary();
  return (
    <StandIn>
      <BtnGreen onPress={() => showModal('confirmLogout')} testID="btn-logout">
        <BtnTextWhite>{getDico('logout')}</BtnTextWhite>
      </BtnGreen>
    </StandIn>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.SPACE_24 },
});
