import type { StoredKey, SyncKey } from '../storage/keys';

/** A phone has the app open once. */
export const onChangeInOtherTab = (_name: StoredKey | SyncKey, _listener: () => void) => () => {};

export const inTurnOfTabs = <Result>(_name: string, task: () => Promise<Result>) => task();

export const run = String(Date.now());

export function followEndedRuns(list: () => string[], tell: (ended: string) => void) {
  list().forEach(tell);
  return () => {};
}
