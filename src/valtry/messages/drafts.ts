import { onChangeInOtherTab } from '@/platform/other-tabs';
import type { UnsentKey } from '@/platform/storage/keys';
import { syncStorage } from '@/platform/sync-storage';

import type { Id } from '../core/state/ids';
import type { MessageDetail } from './records';

/** What the member is writing to a partner, whichever tab shows it. */
export interface Draft {
  body?: string;
  /** The message that it answers. */
  answered?: MessageDetail;
}

const nameOf = (member: Id, partner: Id): UnsentKey => `unsent_${member}_${partner}`;

export function readDraft(member: Id, partner: Id): Draft {
  try {
    return JSON.parse(syncStorage.getItem(nameOf(member, partner)) ?? '{}');
  } catch {
    return {};
  }
}

export function changeDraft(member: Id, partner: Id, changes: Draft): Draft {
  const draft = { ...readDraft(member, partner), ...changes };
  const name = nameOf(member, partner);
  if (draft.body || draft.answered) syncStorage.setItem(name, JSON.stringify(draft));
  else syncStorage.removeItem(name);
  return draft;
}

export const followDraft = (member: Id, partner: Id, listener: (draft: Draft) => void) =>
  onChangeInOtherTab(nameOf(member, partner), () => listener(readDraft(member, partner)));
