import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';

import type { ApplicationState } from '../vindara/root-reducer';
import { pauseAfter } from './pauses';
import { report } from './report';
import { walkPages, type Pages } from './walk-pages';

export interface Look<Entry> {
  data: Entry[];
  /** The server has somebody behind the last one that was held. */
  hasMore: boolean;
}

interface HeldList<Entry> {
  /** Nothing where there is no list yet, or its first page is on the way. */
  select: (state: ApplicationState) => readonly Entry[] | null;
  pagesOf: (state: ApplicationState) => Pages<Entry>;
  /** Tells what makes a look worthless: above all a page that somebody has asked for. */
  overtakes: (action: { type: string }) => boolean;
  store: (look: Look<Entry>) => { type: string };
}

/** Several reasons often come at once, such as the network and a return to the app. */
const TOGETHER_MS = 100;

/** So many may have come in a night, above all that is held. */
const MOST_NEW = 100;

/** The list down to the last entry held. Who isn't found among as many as were held has left it. */
export async function loadHeld<Entry>(
  held: readonly Entry[],
  pages: Pages<Entry>,
): Promise<Look<Entry>> {
  const keys = new Set(held.map(pages.keyOf));
  const missing = new Set(keys);
  let isFull = false;
  const entries = await walkPages(pages, (page, count) => {
    isFull = page.length >= pages.size;
    const before = missing.size;
    for (const entry of page) missing.delete(pages.keyOf(entry));
    const most = held.length + (missing.size === keys.size ? MOST_NEW : 0);
    return !missing.size || (count > most && missing.size === before);
  });
  const last = entries.findLastIndex((entry) => keys.has(pages.keyOf(entry)));
  return {
    data: entries.slice(0, Math.max(last + 1, pages.size)),
    hasMore: isFull || last + 1 < entries.length,
  };
}

/** What came, went or changed on this device while the list was on its way stays so. */
function withChangesSince<Entry>(
  before: readonly Entry[],
  now: readonly Entry[],
  loaded: readonly Entry[],
  keyOf: (entry: Entry) => string,
) {
  const [earlier, held, listed] = [before, now, loaded].map(
    (list) => new Map(list.map((entry) => [keyOf(entry), entry])),
  );
  const came = now.filter((entry) => !earlier.has(keyOf(entry)) && !listed.has(keyOf(entry)));
  const others = loaded.flatMap((entry) => {
    const [then, here] = [earlier, held].map((list) => list.get(keyOf(entry)));
    return !then || then === here ? entry : (here ?? []);
  });
  return [...came, ...others];
}

/** Looks again and again until a look succeeds. What overtakes one has it begin anew at once. */
export function* untilDone(
  look: () => SagaIterator<boolean>,
  overtakes: (action: { type: string }) => boolean,
): SagaIterator {
  for (let failures = 0; ;) {
    const [isDone, change] = yield race([call(look), take(overtakes)]);
    if (isDone) return;
    if (!change) yield delay(pauseAfter(failures++));
  }
}

/**
 * Makes the worker that brings a list up to date behind the member's back: as far down as it is
 * held, without a sign of loading, again and again until it succeeds.
 */
export function catchUpWorker<Entry>({ select: read, pagesOf, overtakes, store }: HeldList<Entry>) {
  function* look(): SagaIterator<boolean> {
    const state: ApplicationState = yield select();
    const before = read(state);
    if (!before) return true;
    const pages = pagesOf(state);
    const loaded: Look<Entry> | null = yield call(() =>
      loadHeld(before, pages).catch(report('renewing a list', null)),
    );
    if (!loaded) return false;
    const now: ReturnType<typeof read> = yield select(read);
    const data = withChangesSince(before, now ?? [], loaded.data, pages.keyOf);
    yield put(store({ ...loaded, data }));
    return true;
  }

  return function* renew(): SagaIterator {
    yield delay(TOGETHER_MS);
    yield* untilDone(look, overtakes);
  };
}
