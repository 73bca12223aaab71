import { useState } from 'react';

import { useLater } from './use-later';
import { useOnChange } from './use-on-change';

/** The props of a pull-to-refresh, which turns until the request that it began has ended, or for `longest` milliseconds. */
export function usePull(isFetching: boolean, load: () => void, longest?: number) {
  const later = useLater();
  const [refreshing, setRefreshing] = useState(false);
  useOnChange(isFetching, () => {
    if (!isFetching) setRefreshing(false);
  });
  return {
    refreshing,
    onRefresh() {
      setRefreshing(true);
      if (longest) later(() => setRefreshing(false), longest);
      load();
    },
  };
}
