import { nameRun } from '@/platform/other-tabs';
import type { UnsentKey } from '@/platform/storage/keys';
import { syncStorage } from '@/platform/sync-storage';

import type { Id } from '../core/state/ids';
import { nextRowId } from './row-ids';
import type { PendingMessage } from './thread-update';

/**
 * What the server hasn't taken yet lies on the device, each message under a name of its own that
 * also tells its member and the run of the app that wrote it: two tabs never change the same one.
 */
export interface Unsent extends PendingMessage {
  /** Milliseconds since 1970, and their order. */
  writtenAt: number;
  /** It isn't on its way, but stands in the field. */
  isDraft?: boolean;
}

const LONGEST_KEPT_MS = 30 * 24 * 60 * 60_000;

const listNames = (beginning: string) =>
  syncStorage.listNames().filter((name) => name.startsWith(`unsent_${beginning}`)) as UnsentKey[];

const findName = (uuid: string | undefined) =>
  listNames('').find((name) => name.endsWith(`_${uuid}`));

function read(name: UnsentKey): Unsent | undefined {
  try {
    const kept: Unsent = JSON.parse(syncStorage.getItem(name) ?? '');
    const isWhole = kept.uuid && kept.options.uuid && typeof kept.body === 'string';
    if (isWhole && kept.writtenAt > Date.now() - LONGEST_KEPT_MS) return kept;
  } catch {
    // A damaged one is of no use to anybody.
  }
  syncStorage.removeItem(name);
  return undefined;
}

export function keepUnsent(member: Id, message: PendingMessage, isDraft?: boolean) {
  const name: UnsentKey = `unsent_${member}_${nameRun()}_${message.options.uuid}`;
  const kept: Unsent = { ...message, user: undefined, writtenAt: nextRowId(), isDraft };
  syncStorage.setItem(name, JSON.stringify(kept));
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

/** The runs of the app that left something of this member, the oldest first. */
export function listRuns(member: Id) {
  // What is damaged or too old goes, whose ever it is.
  const whole = listNames('').filter(read);
  const own = whole.filter((name) => name.startsWith(`unsent_${member}_`));
  return [...new Set(own.map((name) => name.split('_')[2]))].sort();
}

const draftOf = (partner: Id) => `${nameRun()}.${partner}`;

/** In their order. The drafts of this very run are where the composer looks for them. */
export const readUnsent = (member: Id, run: string) =>
  listNames(`${member}_${run}_`)
    .flatMap((name) => read(name) ?? [])
    .filter(({ uuid, options }) => options.uuid !== draftOf(uuid))
    .sort((one, other) => one.writtenAt - other.writtenAt);

export const readDraft = (member: Id, partner: Id) =>
  read(`unsent_${member}_${nameRun()}_${draftOf(partner)}`)?.body ?? '';

export function keepDraft(member: Id, partner: Id, body: string) {
  const uuid = draftOf(partner);
  const options = { uuid, temp_uuid: uuid };
  if (body) keepUnsent(member, { uuid: partner, threadId: 0, body, options }, true);
  else forgetUnsent(uuid);
}
