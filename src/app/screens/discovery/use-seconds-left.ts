import { useSyncExternalStore } from 'react';

function everySecond(onTick: () => void) {
  const timer = setInterval(onTick, 1000);
  return () => clearInterval(timer);
}

/** Until a time in milliseconds, by the clock: an app that slept comes back with what is left. */
export const useSecondsLeft = (end: number) =>
  useSyncExternalStore(everySecond, () => Math.max(0, Math.ceil((end - Date.now()) / 1000)));

/** Hours and minutes, such as 01:05. */
export const toClock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');
