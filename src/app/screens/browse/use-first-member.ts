import { useFocusEffect } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';

import { displayError, LIST_USER, type ApplicationState } from '@dmrdev/valtry';
import { useRequestDone } from '@/app/hooks';
import type { ScreenProps } from '@/app/navigation/routes';

import { beginBrowsing, beginWith } from './first-member';
import { selectFirstList } from './lists';

/** Finds somebody to begin with: when the tab opens by itself, and after each new search. */
export function useFirstMember({ navigation, route }: ScreenProps<'Search'>, refetch: () => void) {
  const store = useStore<ApplicationState>();
  const shown = route.params?.uuid;
  const firstList = useSelector((state: ApplicationState) =>
    shown ? undefined : selectFirstList(state),
  );

  // Only in sight: whoever is shown counts as visited.
  useFocusEffect(() => {
    const first = shown ? undefined : beginBrowsing(store.getState(), firstList);
    // Not within this effect: a new navigator stores its first state after it, over the parameters.
    if (first) void Promise.resolve(first).then(navigation.setParams);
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
