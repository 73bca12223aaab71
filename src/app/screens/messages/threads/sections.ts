import dayjs from 'dayjs';

import type { Message } from '@dmrdev/valtry';
import type { GetDico } from '@/app/hooks/use-dictionary';

import { isWaitingSuper } from './thread-rules';

export interface SectionLabel {
  label: string;
  key: string;
  isSuper?: boolean;
}

export type ListEntry = SectionLabel | Message;

export const isLabel = (entry: ListEntry): entry is SectionLabel => 'label' in entry;

/** Days are periods of 24 hours here, not those of the calendar. */
function getDayLabel(days: number, getDico: GetDico) {
  if (days === 0) return getDico('today');
  if (days === 1) return getDico('yesterday');
  if (days > 7) return `${getDico('ago')} ${getDico('last_connection_more_than_week_ago')}`;
  return days > 1 ? getDico(`last_connection_+${days}_day_ago`) : '';
}

/** The conversations in their order under day labels, unanswered super invitations first. */
export function buildThreadSections(
  threads: readonly Message[],
  getDico: GetDico,
  now: number,
): ListEntry[] {
  const supers: Message[] = [];
  const entries: ListEntry[] = [];
  const labels: Record<number, string> = {};
  let previous = '';

  for (const thread of threads) {
    if (!thread.update) continue;
    if (isWaitingSuper(thread)) {
      supers.push(thread);
      continue;
    }
    const days = dayjs(now).diff(thread.update, 'day');
    const label = (labels[days] ??= getDayLabel(days, getDico));
    // A label may come twice: the order is the server's.
    if (label && label !== previous) entries.push({ label, key: `above-${thread.user.uuid}` });
    previous = label;
    entries.push(thread);
  }

  if (!supers.length) return entries;
  const label = getDico('super_invitation_request_title_on_chat_tab');
  return [{ label, key: 'super', isSuper: true }, ...supers, ...entries];
}
