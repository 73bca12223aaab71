import { useFocusEffect } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';

import {
  displayError,
  LIST_USER,
  ListUserService,
  type ApplicationState,
  type ListUser,
  type Utilisateur,
} from '@dmrdev/valtry';
import { useRequestDone } from '@/app/hooks';
import type { SearchRouteParams } from '@/app/navigation/params';
import type { ScreenProps } from '@/app/navigation/routes';

import { selectEntries, selectFirstList } from './lists';

function beginWith(user: Utilisateur, list: ListUser) {
  ListUserService.setNavigateInfo({ index: 0, uuid: user.uuid, list, user });
  ListUserService.setLastBackFrom(null);
  return { uuid: user.uuid, guest: user, canBack: false };
}

/** Finds somebody to begin with: when the tab opens by itself, and after each new search. */
export function useFirstMember({ navigation, route }: ScreenProps<'Search'>, refetch: () => void) {
  const store = useStore<ApplicationState>();
  const shown = route.params?.uuid;
  const firstList = useSelector((state: ApplicationState) =>
    shown ? undefined : selectFirstList(state),
  );

  // Only in sight: whoever is shown counts as visited.
  useFocusEffect(() => {
    if (shown) return;
    // Not within this effect: a new navigator stores its first state after it, over the parameters.
    const show = (params: SearchRouteParams) =>
      void Promise.resolve(params).then(navigation.setParams);
    const { uuid, user } = ListUserService.getNavigateInfo();
    if (uuid && uuid === user?.uuid) {
      const canBack =
        Boolean(ListUserService.getLastRefusedInfo().user) && !ListUserService.getLastBackFrom();
      show({ uuid, guest: user, canBack });
    } else if (firstList) {
      show(beginWith(selectEntries(store.getState(), firstList)[0], firstList));
    }
  });

  useRequestDone('discovery', ({ criteria, profils: [first] }) => {
    if (criteria.start) return;
    if (!first?.uuid) return void store.dispatch(displayError('no_potential_matches'));
    const params = beginWith(first, LIST_USER.SEARCH);
    if (first.uuid === shown) refetch();
    // Not `navigate`: a late answer would close whatever the member has opened meanwhile.
    else navigation.replaceParams(params);
  });
}
