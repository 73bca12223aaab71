/*
 * Shows the notifications with a filter, a pull to refresh and further pages at the end. Entries,
 * filter, error and paging state live in the store; the screen dispatches requests and draws what
 * comes back. The entries pass through a steady list on their way to the rows, which also learn
 * from it whether things are moving. The list itself waits until the viewer is known.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  getNotifications,
  notificationKey,
  type ApplicationState,
  type Notification,
} from '@dmrdev/valtry';
import { Centered } from '@/app/components/containers';
import { Failure } from '@/app/components/failure/Failure';
import { ChoiceSheet } from '@/app/components/modals/dialogs/ChoiceSheet';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { getAppname } from '@/app/constants/brand';
import { getNextStart } from '@/app/helpers/paging';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePull } from '@/app/hooks/use-pull';
import { useSteadyList } from '@/app/hooks/use-steady-list';
import { useViewer } from '@/app/hooks/use-viewer';
import type { ScreenProps } from '@/app/navigation/routes';
import { BoostCard } from '@/app/screens/discovery/boost/BoostCard';
import { SPACING, STYLES } from '@/app/theme';
import { FlashList } from '@/platform/list';
import { keepSize, PullToRefresh } from '@/platform/scroll';

import { NotificationRow } from './NotificationRow';
import { NotificationsHeader } from './NotificationsHeader';
import { isBannerPlace } from './row-rules';
import { SubscriptionBanner } from './SubscriptionBanner';

/**
 * The values are sent with the request as they stand, and the labels are translated when the sheet
 * is drawn.
 */
const FILTERS = [
  { value: '', label: 'sort_2_notification' },
  { value: 'reaction', label: 'reaction' },
  { value: 'profile_updated', label: 'sort_3_notification' },
  { value: 'system', label: 'sort_4_notification' },
];

/**
 * Kept outside the component, so the hook receives the same object at each render.
 */
const NOTIFICATION_RULES = {
  keyOf: notificationKey,
  memberOf: ({ from }: Notification) => from?.uuid,
};

// Runs once, as the module loads, with the same string that the list carries as its testID.
keepSize('list-notifications');

/** What has happened meanwhile. The list and its filter outlast the screen. */
export function Notifications({ route }: ScreenProps<'Notifications'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const viewer = useViewer();
  const { data, isFetching, error, filter, hasMore } = useSelector(
    (state: ApplicationState) => state.notifications,
  );
  const steady = useSteadyList(data, NOTIFICATION_RULES);
  const [isChoosing, setIsChoosing] = useState(false);
  // Stops a loop: an empty answer makes the list count as missing again once fetching ends, and
  // without this mark the effect would ask again and again. As a ref it causes no redraw.
  const hasAsked = useRef(false);

  // Starts at 0, so a pull or a new filter begins again with the first page. Without an argument
  // the current filter stays.
  function load(wanted = filter) {
    hasAsked.current = true;
    dispatch(getNotifications(0, wanted, true));
  }
  // Wrapped, so that nothing the hook may pass is taken for a filter.
  const pull = usePull(isFetching, () => load());

  // Signing in has usually brought the first page.
  const isMissing = !isFetching && !data.length && !filter;
  // As an effect event it reads the latest route filter, yet a change of the params does not run
  // the effect again.
  const loadFirst = useEffectEvent(() => {
    if (!hasAsked.current) load(route.params?.filter ?? '');
  });
  useEffect(() => {
    if (isMissing) loadFirst();
  }, [isMissing]);

  function loadMore() {
    // The end can be reached repeatedly during one request, so a running fetch blocks another. An
    // empty list is left to the first load.
    if (!isFetching && hasMore && data.length)
      dispatch(getNotifications(getNextStart(data.length), filter, true));
  }

  // A failure shows in one of two places. With no entries, the empty view offers a retry from the
  // start; with entries and more to come, the footer retries the next page. The footer's spinner
  // gives way during a pull, which has its own indicator.
  return (
    <View style={styles.screen} testID="screen-notifications">
      <NotificationsHeader hasFilter={filter !== ''} onFilterPress={() => setIsChoosing(true)} />
      {viewer && (
        <FlashList
          data={steady.entries}
          keyExtractor={notificationKey}
          ListEmptyComponent={
            isFetching ? null : error ? <Failure onRetry={() => load()} /> : <Nothing />
          }
          ListFooterComponent={
            isFetching && !pull.refreshing ? (
              <View style={styles.footer}>
                <LoadingMaterialIndicator color={STYLES.GREEN_400} size={16} />
              </View>
            ) : data.length && hasMore && error ? (
              <Failure onRetry={loadMore} />
            ) : null
          }
          ListHeaderComponent={<BoostCard isShowActiveBoost />}
          ListHeaderComponentStyle={styles.head}
          maintainVisibleContentPosition={{ disabled: true }}
          onEndReached={loadMore}
          onEndReachedThreshold={0.9}
          onScroll={steady.onScroll}
          refreshControl={<PullToRefresh {...pull} />}
          renderItem={({ item, index }) => (
            <>
              {!viewer.isPremium && isBannerPlace(index, data.length) && <SubscriptionBanner />}
              <NotificationRow isMoving={steady.isMoving} item={item} viewer={viewer} />
            </>
          )}
          testID="list-notifications"
        />
      )}
      <ChoiceSheet
        choices={FILTERS.map(({ value, label }) => ({
          value,
          label: getDico(label, { app_name: getAppname() }),
        }))}
        chosen={filter}
        onChoose={load}
        onDismiss={() => setIsChoosing(false)}
        title={getDico('sort_1_notification')}
        visible={isChoosing}
      />
    </View>
  );
}

/**
 * Appears when the list is empty with no request running and no error. The bell is hidden from
 * screen readers, as the text below carries the message.
 */
function Nothing() {
  const { getDico } = useDictionary();
  return (
    <Centered style={styles.nothing} testID="empty-notifications">
      <PrimaryText aria-hidden size={48}>
        🔔
      </PrimaryText>
      <PrimaryText textAlign="center">{getDico('sort_5_notification')}</PrimaryText>
    </Centered>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.WHITE },
  head: { paddingVertical: SPACING.SPACE_8, paddingHorizontal: SPACING.SPACE_16 },
  footer: { paddingVertical: SPACING.SPACE_12 },
  nothing: { minHeight: 520, gap: SPACING.SPACE_16, padding: SPACING.SPACE_24 },
});
