import { inTurnOfTabs } from '@/platform/other-tabs';
import type { StoredKey } from '@/platform/storage';

import { ClientConfiguration } from './config';

/** Rises with each sign-in that begins or succeeds, and with each logout. */
let session = 0;

export type Question = (signal: AbortSignal) => Promise<object | undefined>;

/** By the names of requests that nobody has answered: what asks the server about them. */
export const unanswered = new Map<string, Question>();

/** Whatever was asked for until now comes too late to be stored. Logout calls this first. */
export function closeSession() {
  session += 1;
  unanswered.clear();
}

/** Gives a function that throws once the present session is over. */
export function watchSession() {
  const opened = session;
  return () => {
    if (opened !== session) throw new Error('The session was over before the answer came');
  };
}

let renewal: Promise<unknown> = Promise.resolve();

/** From here on the server may refuse the old token, while the device doesn't hold the new one yet. */
export function followRenewal<Answer>(running: Promise<Answer>) {
  renewal = running.catch(() => {});
  return running;
}

/** Another tab may renew the session that all of them share. */
export const renewInTurn = <Answer>(renew: () => Promise<Answer>) => inTurnOfTabs('renewal', renew);

export const waitForRenewal = () => renewal.then(() => renewInTurn(async () => {}));

export const readStored = (key: StoredKey) =>
  ClientConfiguration.getInstance().getStorage().getItem(key);

export interface StoredSession {
  token: string;
  puk: string;
  uuid: number;
}

const TOKEN_LENGTH = 40;
const PUK_LENGTH = 21;

/** The session that a device keeps; null when there is none, or only remains of one. */
export async function readSession(
  storage = ClientConfiguration.getInstance().getStorage(),
): Promise<StoredSession | null> {
  const [token, puk, uuid] = await Promise.all(
    (['token', 'puk', 'uuid'] as const).map(storage.getItem),
  );
  if (!token || token.length < TOKEN_LENGTH || !puk || puk.length < PUK_LENGTH) return null;
  return Number(uuid) ? { token, puk, uuid: Number(uuid) } : null;
}

/** Null removes a key, undefined leaves it as it is. */
export type StoredValues = Partial<Record<StoredKey, string | number | boolean | null | undefined>>;

/**
 * Gives a function that writes keys to the device, all at once. Take it before asking the server:
 * it refuses to write an answer that comes after the session is over.
 */
export function openSessionStore() {
  const checkSession = watchSession();
  return (values: StoredValues): Promise<void> => {
    checkSession();
    return write(values);
  };
}

/** The same for the keys of a new session: only the last sign-in that began gets to write. */
export function beginSession() {
  closeSession();
  const store = openSessionStore();
  return (values: StoredValues): Promise<void> => {
    const stored = store(values);
    closeSession();
    return stored;
  };
}

async function write(values: StoredValues) {
  const storage = ClientConfiguration.getInstance().getStorage();
  await Promise.all(
    (Object.keys(values) as StoredKey[]).map((key) => {
      const value = values[key];
      if (value === undefined) return undefined;
      return value === null ? storage.removeItem(key) : storage.setItem(key, String(value));
    }),
  );
}
