import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import {
  getContactRequestsRefused,
  limitVisitProfile,
  type ApplicationState,
  type ContactRequest,
} from '@dmrdev/valtry';
import { Failure } from '@/app/components/failure/Failure';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { EmptyItem } from '@/app/components/lists/EmptyItem';
import { isSelvane } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useSteadyList } from '@/app/hooks/use-steady-list';
import { useToday } from '@/app/hooks/use-today';
import { needsPass, useViewer } from '@/app/hooks/use-viewer';
import type { ScreenProps } from '@/app/navigation/routes';
import { openOffers } from '@/app/navigation/shortcuts';
import { SPACING, STYLES } from '@/app/theme';

import { InvitationCard } from './card/InvitationCard';
import { InvitationSectionHeader } from './InvitationSectionHeader';
import { FirstLoading } from './list-pieces';
import { groupRefused, INVITATION_RULES } from './rows';
import { useAnswering } from './use-answering';

/** A woman's last refusals, any of which she may still take back. */
export function RefusedInvitation({ navigation }: ScreenProps<'RefusedInvitation'>) {
  const { getDico } = useDictionary();
  const today = useToday();
  const store = useStore<ApplicationState>();
  const viewer = useViewer();
  const {
    data: refused,
    error,
    isFetching,
  } = useSelector((state: ApplicationState) => state.refusedContactRequests);
  const steady = useSteadyList(refused ?? [], INVITATION_RULES);
  const { dialogs, ...answering } = useAnswering();

  // The received list has loaded them, unless this screen was opened by its address.
  useEffect(() => {
    if (!store.getState().refusedContactRequests.data) store.dispatch(getContactRequestsRefused(0));
  }, [store]);

  function open(invitation: ContactRequest) {
    const guest = invitation.from;
    if (!guest?.uuid || !viewer) return;
    if (!isSelvane && needsPass(viewer)) return openOffers(store.getState());
    const params = {
      uuid: guest.uuid,
      guest,
      invitation,
      hideAction: true,
      showAnswerInvitation: true,
    };
    store.dispatch(limitVisitProfile(() => navigation.navigate('Profile', params)));
  }

  const actions = { ...answering, onOpen: open };
  return (
    <View style={styles.screen} testID="screen-refused">
      <DefaultHeader title={getDico('five_last_declines')} titleStyle={styles.title} />
      <ScrollView
        contentContainerStyle={styles.list}
        onScroll={steady.onScroll}
        scrollEventThrottle={16}
      >
        {!refused &&
          (error && !isFetching ? (
            <Failure onRetry={() => store.dispatch(getContactRequestsRefused(0))} />
          ) : (
            <FirstLoading />
          ))}
        {refused?.length === 0 && (
          <EmptyItem styleBox={styles.empty} title={getDico('no_data_found')} />
        )}
        {viewer &&
          groupRefused(steady.entries, today).map((row) =>
            'title' in row ? (
              <InvitationSectionHeader key={row.key} title={row.title} />
            ) : (
              <InvitationCard
                key={row.key}
                actions={actions}
                isGone={steady.isGone(row.invitation)}
                isMoving={steady.isMoving}
                isRefused
                item={row.invitation}
                viewer={viewer}
              />
            ),
          )}
      </ScrollView>
      {dialogs}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.SAPPHIRE_100 },
  title: { fontSize: 16, lineHeight: 22, fontFamily: STYLES.FONT_WORKSANS_SB },
  empty: { borderRadius: SPACING.SPACE_16 },
  list: { flexGrow: 1, padding: SPACING.SPACE_16 },
});
