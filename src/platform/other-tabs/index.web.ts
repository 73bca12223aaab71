import type { StoredKey, SyncKey } from '../storage/keys';
import { PREFIX } from '../sync-storage/index.web';
import { withMemory } from '../sync-storage/with-memory';

/** The tabs of a browser share what is stored, and each hears only what the others change. */
export function onChangeInOtherTab(name: StoredKey | SyncKey, listener: () => void) {
  // Without a name everything was removed.
  const hear = ({ key }: StorageEvent) => {
    if (key === null || key === name || key === PREFIX + name) listener();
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

/** How long a lock is waited for; who has got it by then keeps it. */
function endAfter(milliseconds: number) {
  const patience = new AbortController();
  setTimeout(() => patience.abort(), milliseconds);
  return patience.signal;
}

/** Runs a task that only one tab may do at a time. */
export function inTurnOfTabs<Result>(name: string, task: () => Promise<Result>): Promise<Result> {
  // Pages without encryption have no locks.
  if (!navigator.locks) return task();
  let running: Promise<Result> | undefined;
  const start = () =>
    (running = new Promise((resolve) => setTimeout(resolve, DELIVERY)).then(task));
  return navigator.locks
    .request(name, { signal: endAfter(LONGEST_WAIT) }, start)
    .catch(() => running ?? task());
}

/** What this page does until it is closed or loaded anew. A browser ends a lock with its page. */
export const run = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
const lockOf = (name: string) => `run ${name}`;
navigator.locks?.request(lockOf(run), () => new Promise(() => {})).catch(() => {});

/** Outlasts a reload, and is copied with its tab. */
const tab = withMemory<'run'>({
  getItem: (name) => sessionStorage.getItem(name),
  setItem: (name, value) => sessionStorage.setItem(name, value),
  removeItem: (name) => sessionStorage.removeItem(name),
  listNames: () => [],
});

/** Enough for the page before to go. Where the tab was copied, it stays. */
const HANDOVER = 5_000;

/** On a bad line a tab may be without its page for so long. */
const LONGEST_RELOAD = 60_000;

/**
 * Tells of the runs that are over and left to this page: the tab's own at once, of those listed what
 * no tab has had for a while. Pages without encryption have no locks, and know only their own tab.
 */
export function followEndedRuns(list: () => string[], tell: (ended: string) => void) {
  const { locks } = navigator;
  const inherit = async (name: string, options: LockOptions) =>
    locks && name !== run
      ? locks.request(lockOf(name), options, (lock) => lock && tell(name))
      : tell(name);
  void inherit(tab.getItem('run') ?? run, { signal: endAfter(HANDOVER) })
    .catch(() => {})
    .then(() => tab.setItem('run', run));

  let ended: string[] = [];
  async function look() {
    const { held = [] } = await locks.query();
    const before = ended;
    ended = list().filter((name) => !held.some((lock) => lock.name === lockOf(name)));
    for (const name of ended) if (before.includes(name)) await inherit(name, { ifAvailable: true });
  }
  const watch = () => void (locks && look().catch(() => {}));
  watch();
  const timer = setInterval(watch, LONGEST_RELOAD);
  return () => clearInterval(timer);
}
