import { useStore } from 'react-redux';

import { ListUserService, type ApplicationState } from '@dmrdev/valtry';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { LISTS } from '@/app/screens/discovery/recommendations/lists';

import { dropPassedOver } from './lists';

/** Recommendations never run out: a list that has ended is loaded, and walked, from its start. */
export function useResetListUser() {
  const [first, second, third, fourth, fifth] = LISTS;
  useRestart(first);
  useRestart(second);
  useRestart(third);
  useRestart(fourth);
  useRestart(fifth);
}

function useRestart({ slice, load, type }: (typeof LISTS)[number]) {
  const store = useStore<ApplicationState>();
  useRequestDone(slice, ({ criteria, data, lastFetch }) => {
    if (!data.length) return;
    const { list, index } = ListUserService.getNavigateInfo();
    if (criteria.start && !lastFetch.length) store.dispatch(load({ ...criteria, start: 0 }, true));
    if (criteria.start || list !== type || index <= 0) return;
    ListUserService.setCurrentIndex(-1);
    dropPassedOver(store);
  });
}
