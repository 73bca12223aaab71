import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getContactRequestsRefused,
  getReceivedInvitations,
  selectLocation,
  selectReceivedInvitations,
  updateStatistic,
  type ApplicationState,
} from '@dmrdev/valtry';
import { getNextStart } from '@/app/helpers/paging';
import { useOnChange } from '@/app/hooks/use-on-change';
import { usePull } from '@/app/hooks/use-pull';
import type { Viewer } from '@/app/hooks/use-viewer';
import { NavigationService } from '@/app/navigation/navigation-service';
import { getOffersScreen } from '@/app/navigation/shortcuts';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import { loadFreeInvitations } from '../requests';
import { FILTERS, SORTS } from './choices';

/** Loads, pages, filters and sorts the received invitations, and clears their badge. */
export function useReceivedList(viewer: Viewer) {
  const store = useStore<ApplicationState>();
  const { data, isFetching, error, hasMore, filter, sort } = useSelector(
    (state: ApplicationState) => state.receivedInvitations,
  );
  const invitations = useSelector(selectReceivedInvitations);
  const { isMan } = viewer;
  const choices = isMan ? FILTERS : SORTS;
  const choice = choices.find(({ value }) => value === (isMan ? filter : sort)) ?? choices[0];

  function loadPage(start: number, value = choice.value) {
    const location = selectLocation(store.getState());
    store.dispatch(getReceivedInvitations({ start, location, [isMan ? 'filter' : 'sort']: value }));
  }

  function load() {
    loadPage(0);
    if (!isMan) store.dispatch(getContactRequestsRefused(0));
    loadFreeInvitations(store, viewer);
  }

  function loadMissing() {
    const { receivedInvitations, refusedContactRequests: refused } = store.getState();
    if (!receivedInvitations.data && !receivedInvitations.isFetching) load();
    else if (!isMan && !refused.data && !refused.isFetching)
      store.dispatch(getContactRequestsRefused(0));
  }
  const navigation = useNavigation();
  const loadOnFocus = useEffectEvent(loadMissing);
  // Not `useIsFocused`: that would draw and measure the whole list at each change of tab.
  useEffect(() => {
    if (navigation.isFocused()) loadOnFocus();
    return navigation.addListener('focus', () => loadOnFocus());
  }, [navigation]);
  // Only a list that goes: one that has just come would be loaded again for the badge it clears.
  useOnChange(!data, () => {
    if (!data && !isFetching && navigation.isFocused()) load();
  });

  const clearBadge = () => store.dispatch(updateStatistic('contactRequest'));
  // A list that loads behind another screen, as after a block, is news to nobody yet.
  useOnChange(isFetching, () => {
    if (!isFetching && !error && data?.length && navigation.isFocused()) clearBadge();
  });

  /** Tells whether the member's pass allows it; if not, they are led to the offers. */
  function choose(value: string) {
    const state = store.getState();
    const isAllowed = isMan ? viewer.isPremium : state.monprofil.monprofil.isElite !== false;
    if (value && !isAllowed) {
      void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_INVITATION_SORTING);
      const offers = isMan ? getOffersScreen(state) : 'ChoosePlanSubscription';
      NavigationService.navigate(offers, { fromSortInvitationOption: true });
      return false;
    }
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_INVITATION_SORTING_PREMIUM, {
      sort_invitation: JSON.stringify(value || 'default'),
    });
    loadPage(0, value);
    return true;
  }

  return {
    invitations,
    hasMore,
    hasFailed: Boolean(error) && !isFetching,
    choices,
    choice,
    choose,
    load,
    pull: usePull(isFetching, load),
    loadMore() {
      if (!isFetching && hasMore && data?.length) loadPage(getNextStart(data.length));
    },
    /** With the last invitation answered there is nothing left to be new. */
    noteAnswer() {
      if (invitations?.length === 1) clearBadge();
    },
  };
}
