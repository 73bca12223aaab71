import { StyleSheet, View } from 'react-native';

import { EmptyItem } from '@/app/components/lists/EmptyItem';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { br2nl } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { openTab } from '@/app/navigation/shortcuts';
import { SPACING, STYLES } from '@/app/theme';

import { UNDER_SWITCHER } from './InvitationTabSwitcher';

export const FirstLoading = () => (
  <View style={styles.loading}>
    <LoadingMaterialIndicator color={STYLES.GREEN_400} size={40} />
  </View>
);

interface NoInvitationsProps {
  /** A filter emptied the list, so the way on is another filter. */
  isFiltered?: boolean;
  onShowRefuse?: () => void;
  testID: string;
}

export function NoInvitations({ isFiltered, ...empty }: NoInvitationsProps) {
  const { getDico } = useDictionary();
  return (
    <EmptyItem
      {...empty}
      onGoDiscovery={isFiltered ? undefined : () => openTab('Discovery')}
      styleBox={styles.empty}
      title={br2nl(getDico('title_empty_invitation_list'))}
    />
  );
}

/** Of a list between the switcher and the tab bar, whose round corners lie over it. */
export const LIST_EDGES = {
  paddingTop: UNDER_SWITCHER + SPACING.SPACE_16,
  paddingBottom: SPACING.SPACE_48,
  paddingHorizontal: SPACING.SPACE_16,
};

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  empty: { minHeight: 400, borderRadius: SPACING.SPACE_16 },
});
