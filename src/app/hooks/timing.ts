import { useEffect, useRef, useState } from 'react';

import { useSyncedRef } from './use-synced-ref';

/** Follows the value once it has stayed the same for so many milliseconds. */
export function useDebounce<Value>(value: Value, delay: number): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}

/** Runs at once, then at most once in so many milliseconds; the last call is never lost. */
export function useThrottledCallback<Arguments extends unknown[]>(
  callback: (...values: Arguments) => void,
  wait: number,
) {
  const latest = useSyncedRef(callback);
  const lastRun = useRef(-Infinity);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (...values: Arguments) => {
    const run = () => {
      lastRun.current = Date.now();
      latest.current(...values);
    };
    clearTimeout(timer.current);
    const rest = lastRun.current + wait - Date.now();
    if (rest <= 0) run();
    else timer.current = setTimeout(run, rest);
  };
}

interface Countdown {
  isTimeout: boolean;
  remainingTime: number;
}

const startCountdown = (seconds?: number, isOver = false): Countdown => ({
  isTimeout: isOver,
  remainingTime: isOver ? 0 : (seconds ?? 0),
});

/** Counts seconds down; another `resetKey` starts again, `forceTimeout` ends it at once. */
export function useCountInterval(
  seconds?: number,
  resetKey?: string | number,
  forceTimeout = false,
): Countdown {
  const [countdown, setCountdown] = useState(() => startCountdown(seconds, forceTimeout));
  const inputs = JSON.stringify([seconds, resetKey, forceTimeout]);
  const [started, setStarted] = useState(inputs);
  if (started !== inputs) {
    setStarted(inputs);
    setCountdown(startCountdown(seconds, forceTimeout));
  }
  const isRunning = seconds !== undefined && !countdown.isTimeout;
  useEffect(() => {
    if (!isRunning) return;
    // By the clock: the timers of an app that is out of sight may stand still.
    const start = Date.now();
    const timer = setInterval(() => {
      const remainingTime = seconds - Math.round((Date.now() - start) / 1000);
      setCountdown({ remainingTime, isTimeout: remainingTime <= 0 });
    }, 1000);
    return () => clearInterval(timer);
  }, [isRunning, seconds, started]);
  return countdown;
}
