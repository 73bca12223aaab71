import { run } from '@/platform/other-tabs';
import type { UnsentKey } from '@/platform/storage/keys';
import { syncStorage } from '@/platform/sync-storage';

import type { Id } from '../core/state/ids';
import { nextRowId } from './row-ids';
import type { PendingMessage } from './thread-update';

/**
 * What the server hasn't taken yet lies on the device, each message under a name of its own that
 * also tells its member and the run of the app that has it: two tabs never change the same one.
 */
export interface Unsent extends PendingMessage {
  /** In the order of its run; no time, since a device's clock may jump. */
  place: number;
  /** Milliseconds since 1970. */
  writtenAt: number;
  /** It isn't on its way, but stands in the field. */
  isDraft?: boolean;
}

const listNames = (beginning: string) =>
  syncStorage.listNames().filter((name) => name.startsWith(`unsent_${beginning}`)) as UnsentKey[];

const findName = (uuid: string | undefined) =>
  listNames('').find((name) => name.endsWith(`_${uuid}`));

function read(name: UnsentKey): Unsent | undefined {
  try {
    const kept: Unsent = JSON.parse(syncStorage.getItem(name) ?? '');
    return kept.uuid && kept.options.uuid && typeof kept.body === 'string' ? kept : undefined;
  } catch {
    // A damaged one is of no use to anybody.
    return undefined;
  }
}

export function keepUnsent(member: Id, message: PendingMessage & Partial<Unsent>) {
  const place = nextRowId();
  const kept: Unsent = { writtenAt: Date.now(), ...message, user: undefined, place };
  syncStorage.setItem(`unsent_${member}_${run}_${message.options.uuid}`, JSON.stringify(kept));
}

export function forgetUnsent(uuid: string | undefined) {
  const name = findName(uuid);
  if (name) syncStorage.removeItem(name);
}

/** The server refused it: its text goes back to the field. */
export function returnUnsent(uuid: string | undefined) {
  const name = findName(uuid);
  const kept = name && read(name);
  if (kept) syncStorage.setItem(name, JSON.stringify({ ...kept, isDraft: true }));
}

/** Whatever this member left, in every tab. */
export const forgetAllUnsent = (member: Id) =>
  listNames(`${member}_`).forEach(syncStorage.removeItem);

/** The runs of the app that have a message of this member. */
export function listRuns(member: Id) {
  const names = listNames(`${member}_`).map((name) => name.split('_'));
  return [...new Set(names.flatMap(([, , run, uuid]) => (uuid ? run : [])))];
}

/** Makes what a run has left this one's own, and gives it in its order. */
export function takeOver(member: Id, ended: string) {
  const left = listNames(`${member}_${ended}_`).flatMap((name) => {
    const kept = read(name) ?? [];
    syncStorage.removeItem(name);
    return kept;
  });
  left.sort((one, other) => one.place - other.place);
  left.forEach((message) => keepUnsent(member, message));
  return left;
}
