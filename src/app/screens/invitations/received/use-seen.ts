import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';

import { seeInvitations, selectHasNewInvitations, type ApplicationState } from '@dmrdev/valtry';
import { useOnValue } from '@/app/hooks/use-on-change';
import type { RouteParams } from '@/app/navigation/routes';
import { getAppStatus, onReturn } from '@/platform/app-state';

const hasNews = (state: ApplicationState) =>
  Boolean(state.receivedInvitations.data) && selectHasNewInvitations(state);

/** Whoever is at the top of the list sees who is new. */
export function useSeen(isAtTop: boolean, goToTop: () => void) {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation<BottomTabNavigationProp<RouteParams, 'Demandes'>>();
  const isNews = useSelector(hasNews);
  function noteSeen() {
    const isLooking = isAtTop && navigation.isFocused() && getAppStatus() === 'active';
    if (isLooking && hasNews(store.getState())) store.dispatch(seeInvitations());
  }
  useOnValue(isNews && isAtTop, noteSeen);
  const noteOnFocus = useEffectEvent(noteSeen);
  useEffect(() => navigation.addListener('focus', () => noteOnFocus()), [navigation]);
  useEffect(() => onReturn(() => noteOnFocus()), []);
  // Whoever comes for the badge comes for what is new.
  const followBadge = useEffectEvent(() => {
    if (isNews && !navigation.isFocused()) goToTop();
  });
  useEffect(() => navigation.addListener('tabPress', () => followBadge()), [navigation]);
}
