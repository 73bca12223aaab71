import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  ENDPOINTS,
  getContactRequestsRefused,
  getReceivedInvitations,
  toNumber,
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

import { getLocation, loadFreeInvitations } from '../requests';
import { FILTERS, SORTS } from './choices';

const PAGE = ENDPOINTS.DESTIN.REQUESTS_QUERY_SIZE;

/** Loads, pages, filters and sorts the received invitations, and clears their badge. */
export function useReceivedList(viewer: Viewer) {
  const store = useStore<ApplicationState>();
  const { data, isFetching, error, hasMore, filter, sort } = useSelector(
    (state: ApplicationState) => state.receivedInvitations,
  );
  const { isMan } = viewer;
  const choices = isMan ? FILTERS : SORTS;
  const choice = choices.find(({ value }) => value === (isMan ? filter : sort)) ?? choices[0];

  function loadPage(start: number, value = choice.value) {
    const location = getLocation(store.getState());
    store.dispatch(getReceivedInvitations({ start, location, [isMan ? 'filter' : 'sort']: value }));
  }

  function load() {
    loadPage(0);
    if (!isMan) store.dispatch(getContactRequestsRefused(0));
    loadFreeInvitations(store, viewer);
  }

  // The chat server doesn't tell again who came or left while it was out of reach.
  const isOnline = useSelector(({ signin }: ApplicationState) => signin.isConnectedInRealTime);
  const hadCut = useRef(false);

  // A badge means that the server has more than is held, or doesn't know that it was seen.
  function catchUp() {
    const { statistic, receivedInvitations, refusedContactRequests: refused } = store.getState();
    // Of a longer list the reload would take what the member has scrolled to.
    const mayHoldGone = hadCut.current && (data?.length ?? 0) <= PAGE;
    const isBehind = !data || mayHoldGone || toNumber(statistic.statistic.contactRequest) > 0;
    if (isBehind && !receivedInvitations.isFetching) load();
    else if (!isMan && !refused.data && !refused.isFetching)
      store.dispatch(getContactRequestsRefused(0));
  }
  const navigation = useNavigation();
  const catchUpOnFocus = useEffectEvent(catchUp);
  // Not `useIsFocused`: that would draw and measure the whole list at each change of tab.
  useEffect(() => {
    if (navigation.isFocused()) catchUpOnFocus();
    return navigation.addListener('focus', () => catchUpOnFocus());
  }, [navigation]);
  useOnChange(isOnline, (wasOnline) => {
    if (wasOnline) hadCut.current = true;
    else if (isOnline && hadCut.current && navigation.isFocused()) catchUp();
  });
  // Only a list that goes: one that has just come would be loaded again for the badge it clears.
  useOnChange(!data, () => {
    if (!data && !isFetching && navigation.isFocused()) load();
  });

  const clearBadge = () => store.dispatch(updateStatistic('contactRequest'));
  // A list that loads behind another screen, as after a block, is news to nobody yet.
  useOnChange(isFetching, () => {
    if (isFetching || error) return;
    if (isOnline) hadCut.current = false;
    if (data?.length && navigation.isFocused()) clearBadge();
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
    invitations: data,
    isFetching,
    hasFailed: Boolean(error) && !isFetching,
    choices,
    choice,
    choose,
    load,
    pull: usePull(isFetching, load),
    loadMore() {
      if (!isFetching && hasMore && data?.length) loadPage(getNextStart(data.length, PAGE));
    },
    /** With the last invitation answered there is nothing left to be new. */
    noteAnswer() {
      if (data?.length === 1) clearBadge();
    },
  };
}
