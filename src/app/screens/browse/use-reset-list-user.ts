import { useDispatch } from 'react-redux';

import { ListUserService } from '@dmrdev/valtry';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { LISTS } from '@/app/screens/discovery/recommendations/lists';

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
  const dispatch = useDispatch();
  useRequestDone(slice, ({ criteria, data, lastFetch }) => {
    if (!data.length) return;
    const { list, index } = ListUserService.getNavigateInfo();
    if (!criteria.start && list === type && index > 0) ListUserService.setCurrentIndex(-1);
    if (!criteria.start || lastFetch.length) return;
    if (list === type) ListUserService.forgetPassed();
    dispatch(load({ ...criteria, start: 0 }, true));
  });
}
