import { syncStorage } from '../sync-storage';

const MARK = 'isRestarting';

let isRestart: boolean | undefined;

export const markRestart = () => syncStorage.setItem(MARK, 'true');

/** Whether this run began with a restart by the app itself. */
export function wasRestarted() {
  if (isRestart === undefined) {
    isRestart = syncStorage.getItem(MARK) === 'true';
    syncStorage.removeItem(MARK);
  }
  return isRestart;
}
