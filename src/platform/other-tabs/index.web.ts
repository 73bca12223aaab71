import type { StoredKey } from '../storage';

/** The tabs of a browser share what is stored, and each hears only what the others change. */
export function onChangeInOtherTab(name: StoredKey, listener: () => void) {
  // Without a name everything was removed.
  const hear = ({ key }: StorageEvent) => {
    if (key === name || key === null) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}

/**
 * As long as a request takes at most. A tab that the browser has put to sleep mustn't hold up the
 * others for ever.
 */
const LONGEST_WAIT = 60_000;

/** What another tab has stored reaches this one a moment later than its turn. */
const DELIVERY = 200;

/** Runs a task that only one tab may do at a time. */
export function inTurnOfTabs<Result>(name: string, task: () => Promise<Result>): Promise<Result> {
  // Pages without encryption have no locks.
  if (!navigator.locks) return task();
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST_WAIT);
  let running: Promise<Result> | undefined;
  const start = () => {
    clearTimeout(timer);
    return (running = new Promise((resolve) => setTimeout(resolve, DELIVERY)).then(task));
  };
  return navigator.locks
    .request(name, { signal: patience.signal }, start)
    .catch(() => running ?? task());
}
