import { useState } from 'react';

import { useOnChange } from './use-on-change';

/** The props of a pull-to-refresh, which turns until the request that it began has ended. */
export function usePull(isFetching: boolean, load: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  useOnChange(isFetching, () => {
    if (!isFetching) setRefreshing(false);
  });
  return {
    refreshing,
    onRefresh() {
      setRefreshing(true);
      load();
    },
  };
}
