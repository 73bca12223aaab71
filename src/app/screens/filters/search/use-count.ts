/*
 * Turns filter values into a count from the server without asking at every change. Values pass
 * through a debounce, become a request, and are sent unless that request is the latest one
 * already. The ref to the latest request also decides whose answer may touch the state, so late
 * replies are ignored.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { countSearch } from '@dmrdev/valtry/services';
import { useDebounce } from '@/app/hooks/timing';

import {
  checkHasFilter,
  isSame,
  toCountRequest,
  type Coordinates,
  type FilterValues,
} from '../values';

const SETTLED_AFTER = 600;

/** How many members the values would find, asked once they have come to rest; null until known. */
export function useCount(values: FilterValues, device: Coordinates) {
  const [count, setCount] = useState<number | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef<object>(undefined);
  const hasFilter = checkHasFilter(values);
  // Compares identity, not content: a new object has to rest for 600 ms even if it holds the same
  // values.
  const isSettled = useDebounce(values, SETTLED_AFTER) === values;
  // Set while rendering, so the old count isn't shown beside an empty filter. The check on `count`
  // keeps this from looping.
  if (!hasFilter && count) setCount(null);
  if (!hasFilter && hasFailed) setHasFailed(false);

  function ask() {
    const request = toCountRequest(values, device);
    if (isSame(request, latest.current)) return;
    latest.current = request;
    setHasFailed(false);
    countSearch(request).then(
      (found) => latest.current === request && setCount(found),
      () => {
        if (latest.current !== request) return;
        // Forgotten, so that the same search can be counted again.
        latest.current = undefined;
        setHasFailed(true);
      },
    );
  }
  // Reads the current values when called, so they needn't be a dependency of the effect.
  const onSettled = useEffectEvent(ask);
  useEffect(() => {
    if (!hasFilter) latest.current = undefined;
    else if (isSettled) onSettled();
  }, [hasFilter, isSettled, device]);

  // A retry skips the wait and exists only after a failure.
  return { count, retry: hasFailed ? ask : undefined, forget: () => setCount(null) };
}
