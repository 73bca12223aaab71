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

let run: string | undefined;
/** Those that are this tab's own, or that it waits for. */
const runs = new Map<string, Promise<void>>();

/** Pages without encryption have no locks: there a tab knows itself alone, also after a reload. */
function nameTab(fresh: string): string {
  try {
    const known = sessionStorage.getItem('run') ?? fresh;
    sessionStorage.setItem('run', known);
    return known;
  } catch {
    return fresh;
  }
}

/** Names what this tab does until it is closed or loaded anew. */
export function nameRun(): string {
  if (!run) {
    const fresh = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
    run = navigator.locks ? fresh : nameTab(fresh);
    void takeOverRun(run);
  }
  return run;
}

/**
 * Resolves once that run is over and nobody else has taken over what it left; from then on this tab
 * has it. A browser ends a lock with its page, whatever became of that.
 */
export function takeOverRun(name: string): Promise<void> {
  const turn =
    runs.get(name) ??
    new Promise<void>((resolve) => {
      const hold = () => (resolve(), new Promise(() => {}));
      if (navigator.locks) navigator.locks.request(`run ${name}`, hold).catch(() => {});
      else if (name === nameRun()) resolve();
    });
  runs.set(name, turn);
  return turn;
}
