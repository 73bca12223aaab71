import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import {
  getSentInvitations,
  selectLocation,
  type ApplicationState,
  type ContactRequest,
} from '@dmrdev/valtry';
import { Failure } from '@/app/components/failure/Failure';
import { Name } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePull } from '@/app/hooks/use-pull';
import { useSteadyList } from '@/app/hooks/use-steady-list';
import type { Viewer } from '@/app/hooks/use-viewer';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import type { Navigation } from '@/app/navigation/routes';
import { ProfileUnavailableModal } from '@/app/screens/profile/notices/ProfileUnavailableModal';
import { SPACING, STYLES } from '@/app/theme';
import { PullToRefresh } from '@/platform/scroll';

import { FirstLoading, LIST_EDGES, NoInvitations } from '../list-pieces';
import { loadFreeInvitations } from '../requests';
import { INVITATION_RULES } from '../rows';
import { SentInvitationCard } from './SentInvitationCard';

/** The last members who were invited, two in a row. There is one page only. */
export function SentInvitationTab({ viewer }: { viewer: Viewer }) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const navigation = useNavigation<Navigation>();
  const withPhoto = usePhotoRule();
  const { data, isFetching, error } = useSelector(
    (state: ApplicationState) => state.sentInvitations,
  );
  const sent = useSteadyList(data ?? [], INVITATION_RULES);
  const [isGone, setIsGone] = useState(false);

  function load() {
    store.dispatch(getSentInvitations({ start: 0, location: selectLocation(store.getState()) }));
    loadFreeInvitations(store, viewer);
  }
  const pull = usePull(isFetching, load);
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  function open(invitation: ContactRequest) {
    const guest = invitation.from;
    if (invitation.invisible) return setIsGone(true);
    if (!guest?.uuid) return;
    navigation.navigate('Profile', {
      uuid: guest.uuid,
      guest,
      invitation,
      showInvitationInfo: false,
      isHideSentInvitation: true,
    });
  }

  if (!data && (isFetching || !error)) return <FirstLoading />;
  return (
    <View style={styles.tab}>
      <ScrollView
        contentContainerStyle={[LIST_EDGES, styles.page]}
        onScroll={sent.onScroll}
        refreshControl={<PullToRefresh {...pull} />}
        scrollEventThrottle={16}
      >
        {!data && <Failure onRetry={load} />}
        {data?.length === 0 && <NoInvitations testID="empty-sent-invitations" />}
        {data && data.length > 0 && (
          <View style={styles.sheet} testID="list-sent-invitations">
            <Name accessibilityRole="header" style={styles.heading}>
              {getDico('description_3_invitation')}
            </Name>
            {sent.entries.map((item) => (
              <SentInvitationCard
                key={item.id}
                item={item}
                onPress={() => withPhoto(() => open(item))}
              />
            ))}
          </View>
        )}
      </ScrollView>
      <ProfileUnavailableModal onDismiss={() => setIsGone(false)} visible={isGone} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  page: { flexGrow: 1 },
  sheet: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
  heading: { width: '100%' },
});
