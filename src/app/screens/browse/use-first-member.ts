import { useFocusEffect } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';

import { LIST_USER, ListUserService, sameId, type ApplicationState } from '@dmrdev/valtry';
import { initialDiscoveryPageState } from '@dmrdev/valtry/discovery/slices';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import type { ScreenProps } from '@/app/navigation/routes';

import { beginBrowsing, beginWith } from './first-member';
import { selectFirstList } from './lists';

interface Outcomes {
  /** The search found whoever is on display. */
  onSame: () => void;
  onNobody: () => void;
}

const hasSearched = ({ discovery }: ApplicationState) => discovery !== initialDiscoveryPageState;

const hasFoundNobody = (state: ApplicationState) => {
  const { isFetching, error, profils } = state.discovery;
  return hasSearched(state) && !isFetching && !error && !profils.length;
};

/** Finds somebody to begin with: when the tab opens by itself, and after each new search. */
export function useFirstMember(
  { navigation, route }: ScreenProps<'Search'>,
  { onSame, onNobody }: Outcomes,
) {
  const store = useStore<ApplicationState>();
  const shown = route.params?.uuid;
  const firstList = useSelector((state: ApplicationState) =>
    shown ? undefined : selectFirstList(state),
  );

  // Only in sight: whoever is shown counts as visited.
  useFocusEffect(() => {
    const first = shown ? undefined : beginBrowsing(store.getState(), firstList);
    // A search may end before there was anybody over whom to say so.
    if (first && hasFoundNobody(store.getState())) onNobody();
    // Not within this effect: a new navigator stores its first state after it, over the parameters.
    if (first) void Promise.resolve(first).then(navigation.setParams);
  });

  useRequestDone('discovery', ({ criteria, profils: [first] }) => {
    if (criteria.start) return;
    if (!first?.uuid) return onNobody();
    const params = beginWith(first, LIST_USER.SEARCH);
    if (sameId(first.uuid, shown)) onSame();
    // Not `navigate`: a late answer would close whatever the member has opened meanwhile.
    else navigation.replaceParams(params);
  });

  // A reset of the filters leads back to the recommendations.
  const isSearch = useSelector(hasSearched);
  useOnChange(isSearch, () => {
    if (isSearch || ListUserService.getCurrentList() !== LIST_USER.SEARCH) return;
    ListUserService.reset();
    navigation.replaceParams({});
  });
}
