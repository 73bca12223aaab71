import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { getGifList, GIF_LIMIT } from '@dmrdev/valtry';

const SEARCH_AFTER = 1000;

/** The composer's other mode, in which its field looks for GIFs. */
export function useGifSearch() {
  const dispatch = useDispatch();
  /** Absent while the mode is off. */
  const [search, setSearch] = useState<string>();
  const [selected, select] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    isOpen: search !== undefined,
    search: search ?? '',
    selected,
    select,
    open() {
      dispatch(getGifList(GIF_LIMIT, 0));
      setSearch('');
    },
    close() {
      clearTimeout(timer.current);
      setSearch(undefined);
      select('');
    },
    type(text: string) {
      setSearch(text);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        dispatch(getGifList(GIF_LIMIT, 0, text));
        select('');
      }, SEARCH_AFTER);
    },
  };
}
