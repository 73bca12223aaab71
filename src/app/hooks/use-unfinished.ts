import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { areCutShort } from '@/app/navigation/open-windows';

import { useUnmountEffect } from './use-unmount-effect';

const unfinished = new Map<string, unknown>();

export const hasUnfinished = () => unfinished.size > 0;

/**
 * For a window in which members write: what it held when the app led elsewhere is there again the
 * next time, once, and only for its author. Nothing is kept where there is no word. The function that it gives
 * keeps what was refused after the member had left.
 */
export function useUnfinished<Value>(
  what: string,
  value: Value | undefined,
  restore: (left: Value) => void,
) {
  const author = useSelector((state: ApplicationState) => state.sharedInfo.uuid);
  const place = `${author} ${what}`;
  const bringBack = useEffectEvent(restore);
  useEffect(() => {
    const left = unfinished.get(place);
    unfinished.delete(place);
    if (left !== undefined) bringBack(left as Value);
  }, [place]);
  const keep = () => void (value && unfinished.set(place, value));
  useUnmountEffect(() => {
    if (areCutShort()) keep();
  });
  return keep;
}
