import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useViewer } from '@/app/hooks/use-viewer';
import type { ScreenProps } from '@/app/navigation/routes';
import { STYLES } from '@/app/theme';

import { InvitationTabSwitcher, type Side } from './InvitationTabSwitcher';
import { ReceivedInvitationTab } from './received/ReceivedInvitationTab';
import { SentInvitationTab } from './sent/SentInvitationTab';

/** The tab of invitations: those received, and those sent. */
export function Demandes({ route }: ScreenProps<'Demandes'>) {
  const { initialTab, _ts } = route.params ?? {};
  const { getDico } = useDictionary();
  const viewer = useViewer();
  const [side, setSide] = useState<Side>(initialTab ?? 'received');
  useOnChange(`${initialTab} ${_ts}`, () => {
    if (initialTab) setSide(initialTab);
  });

  const List = side === 'sent' ? SentInvitationTab : ReceivedInvitationTab;
  return (
    <View style={styles.screen} testID="screen-invitations">
      <DefaultHeader
        containerStyle={styles.header}
        left={null}
        leftTitle
        title={getDico('requests')}
        titleStyle={styles.title}
      />
      <InvitationTabSwitcher activeTab={side} onTabChange={setSide} />
      {viewer && <List viewer={viewer} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.SAPPHIRE_100 },
  header: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, boxShadow: 'none' },
  title: { marginLeft: 0 },
});
