import { useSyncExternalStore } from 'react';

import { onReturn } from '@/platform/app-state';

const MINUTE = 60_000;

const followers = new Set<() => void>();
let timer: ReturnType<typeof setTimeout>;
let endReturns = () => {};

const report = () => followers.forEach((follower) => follower());

/** No long wait for midnight: timers sleep when the computer does. */
function tick() {
  timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
  report();
}

/** One timer for all, as each row of a long list follows the day. */
function follow(follower: () => void) {
  followers.add(follower);
  if (followers.size === 1) {
    endReturns = onReturn(report);
    tick();
  }
  return () => {
    followers.delete(follower);
    if (followers.size) return;
    endReturns();
    clearTimeout(timer);
  };
}

const getToday = () => new Date().setHours(0, 0, 0, 0);
const getMinute = () => new Date().setSeconds(0, 0);

/**
 * The present day, as the time of its beginning. What is drawn from a date has to be given it: the
 * compiler keeps an old text as long as all that went into it is the same.
 */
export const useToday = () => useSyncExternalStore(follow, getToday);

/** The present minute, for what depends on hours. */
export const useNow = () => useSyncExternalStore(follow, getMinute);
