import { askService, onServiceMessage } from '../service-link';
import { storage } from '../storage';

export type RemoteValues = Record<string, string>;

const STORED = 'remoteConfig';

let fetched: RemoteValues | null = null;
let fetchedAt = -Infinity;
let minimumInterval = 12 * 60 * 60 * 1000;

/** Puts the values that were fetched last into force. */
async function activate() {
  if (fetched) await storage.setItem(STORED, JSON.stringify(fetched));
  fetched = null;
}

/** Values that are set from outside while the app is out in the world. */
export const remoteConfig = {
  async getAll(): Promise<RemoteValues> {
    return JSON.parse((await storage.getItem(STORED)) ?? '{}') as RemoteValues;
  },
  /** In milliseconds; a fetch within it keeps the values at hand. */
  setMinimumInterval(interval: number) {
    minimumInterval = interval;
  },
  async fetchAndActivate() {
    if (Date.now() - fetchedAt >= minimumInterval) {
      fetched = await askService<RemoteValues>('remote-config');
      if (fetched) fetchedAt = Date.now();
    }
    await activate();
  },
  activate,
  /** New values have arrived and wait for `activate`. */
  onUpdate: (listener: () => void) =>
    onServiceMessage<{ values: RemoteValues }>('remote-config', ({ values }) => {
      fetched = values;
      listener();
    }),
};
