import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { getTier, TierIcon } from '@/app/components/portraits/tier';
import { IconDemandes, IconHome, IconMessages, IconSearch, IconUser } from '@/app/icons/navigation';
import { STYLES } from '@/app/theme';
import type { TabKey } from '@/app/navigation/navigation-service';

const ICONS = {
  Discovery: IconHome,
  Search: IconSearch,
  Demandes: IconDemandes,
  Messages: IconMessages,
  MyAccount: IconUser,
};

interface TapBarIconProps {
  routerKey: TabKey;
  focused: boolean;
  /** With one, a red dot shows. */
  dotID?: string;
}

/** A tab's icon, on a green pill while its screen is shown. */
export function TapBarIcon({ routerKey, focused, dotID }: TapBarIconProps) {
  const Icon = ICONS[routerKey];
  return (
    <View
      style={[styles.pill, focused && styles.focused]}
      testID={`tab-${routerKey.toLowerCase()}`}
    >
      <View>
        <Icon color={STYLES.NEUTRAL_BLUE_900} />
        {dotID && <View style={styles.dot} testID={dotID} />}
        {routerKey === 'MyAccount' && <TierBadge />}
      </View>
    </View>
  );
}

function TierBadge() {
  const tier = useSelector((state: ApplicationState) => getTier(state.monprofil.monprofil));
  if (!tier) return null;
  return (
    <View style={styles.badge}>
      <TierIcon size={14} tier={tier} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    height: 48,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  focused: { backgroundColor: STYLES.GREEN_300 },
  dot: {
    position: 'absolute',
    top: -4,
    right: -6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: STYLES.GRENADE_500,
  },
  badge: { position: 'absolute', right: -1, bottom: -4 },
});
