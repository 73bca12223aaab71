/*
 * Lays out the discovery page and decides when its lists are loaded. Each time the screen gains
 * focus, leaveBrowsing deals with the browsing position at once, and reloadQuietly runs half a
 * second later and chooses between loadLists, reloadNearby and doing nothing. Pulling down and the
 * retry of PerfectMatch call the same two loaders by hand. The loaders take the store itself,
 * while the page follows the loading state through a selector.
 */
import { useIsFocused, useNavigation, useScrollToTop } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import {
  LIST_USER,
  ListUserService,
  selectIsMan,
  selectIsWoman,
  type ApplicationState,
} from '@dmrdev/valtry';
import { usePerfectMatchQuery } from '@/app/hooks/use-perfect-match-query';
import { usePreventScreenShot } from '@/app/hooks/use-prevent-screen-shot';
import { usePull } from '@/app/hooks/use-pull';
import type { Navigation } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';
import { PullToRefresh } from '@/platform/scroll';

import { BoostSuperInvitationPager } from './boost/BoostSuperInvitationPager';
import { DiscoveryHeader } from './DiscoveryHeader';
import { HighlightedInvitation } from './invitations/HighlightedInvitation';
import { loadLists, reloadNearby } from './load-lists';
import { BlogHelpCenterAndServiceMessage } from './messages/BlogHelpCenterAndServiceMessage';
import { PerfectMatch } from './perfect-match/PerfectMatch';
import { areListsFresh, hasListedMembers, isLoadingLists } from './recommendations/lists';
import { RecommendationLists } from './recommendations/RecommendationLists';

/**
 * Milliseconds of focus before a reload; a shorter visit loads nothing.
 */
const RELOAD_AFTER = 500;

/** Browsing starts anew from here; in search results it goes on where it was. */
function leaveBrowsing() {
  if (ListUserService.getCurrentList() !== LIST_USER.SEARCH) ListUserService.setCurrentIndex(-1);
}

/** The member's home: the day's perfect match, and people to discover. */
export function Discovery() {
  const store = useStore<ApplicationState>();
  const isFocused = useIsFocused();
  const isMan = useSelector(selectIsMan);
  const isWoman = useSelector(selectIsWoman);
  const isLoading = useSelector(isLoadingLists);
  const perfectMatch = usePerfectMatchQuery({ enabled: false });
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  usePreventScreenShot(useNavigation<Navigation>());

  const isFirstVisit = useRef(true);
  // An effect event sees current values without being a dependency, so the effect below runs on
  // changes of focus alone.
  const reloadQuietly = useEffectEvent(() => {
    // Read when the timer fires, not when it was set. With fresh lists that hold members, the
    // first visit loads nothing and the second calls reloadNearby; without members either visit
    // calls loadLists.
    const state = store.getState();
    const isFirst = isFirstVisit.current;
    // Cleared before the early return, so a first visit that finds a load under way is not counted
    // as first again.
    isFirstVisit.current = false;
    if (isLoadingLists(state)) return;
    // The member is still being asked for their position; people are there without it, too.
    if (!hasListedMembers(state)) loadLists(store);
    // Signing in or the start of the app may just have loaded them.
    else if (!isFirst || !areListsFresh(state)) reloadNearby(store);
  });
  useEffect(() => {
    if (!isFocused) return;
    leaveBrowsing();
    const timer = setTimeout(reloadQuietly, RELOAD_AFTER);
    // Losing focus within the delay cancels the reload and leaves isFirstVisit untouched.
    return () => clearTimeout(timer);
  }, [isFocused]);

  const pull = usePull(isLoading, () => reloadNearby(store));
  // The pager stands above the match unless the member is a woman. The invitation needs isMan, so
  // it is absent while neither selector holds.
  return (
    <View style={styles.screen} testID="screen-discovery">
      <DiscoveryHeader />
      <ScrollView
        ref={page}
        contentContainerStyle={styles.page}
        refreshControl={<PullToRefresh {...pull} />}
      >
        {!isWoman && <BoostSuperInvitationPager />}
        <PerfectMatch onRetry={() => loadLists(store)} query={perfectMatch} />
        {isWoman && <BoostSuperInvitationPager />}
        <RecommendationLists />
        {isMan && <HighlightedInvitation />}
        <BlogHelpCenterAndServiceMessage />
        <BlogHelpCenterAndServiceMessage isBlogHelpCenter />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.SAPPHIRE_100 },
  page: {
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_16,
    // The tab bar's round corners lie over the end of the page.
    paddingBottom: SPACING.SPACE_48 + SPACING.SPACE_16,
  },
});
