import dayjs from 'dayjs';

import { getDayOfWeek } from './dictionary';

interface Options {
  uuid?: unknown;
  giphy?: unknown;
  ephemeral_uuid?: unknown;
  voice_uuid?: unknown;
  feeling_onlast?: unknown;
}

interface Message {
  datetime?: string;
  body?: string | null;
  from?: unknown;
  options?: Options | null;
}

export type MessageTimeMeta = '' | 'time' | 'today' | 'yesterday' | 'date';

const toDay = (datetime = '') => datetime.slice(0, 'YYYY-MM-DD'.length);

/** Which label stands above a message; the list begins with the newest one. */
export function getMessageTimeMeta(
  messages: Pick<Message, 'datetime'>[],
  message: Pick<Message, 'datetime'>,
  index: number,
  today: number,
): MessageTimeMeta {
  const day = toDay(message.datetime);
  const isToday = day === dayjs(today).format('YYYY-MM-DD');
  const isYesterday = day === dayjs(today).subtract(1, 'day').format('YYYY-MM-DD');
  const older = messages[index + 1];

  if (!older) return isYesterday ? 'yesterday' : isToday ? 'time' : 'date';
  if (dayjs(message.datetime).diff(older.datetime, 'second') <= 60) return '';
  if (toDay(older.datetime) === day) return isToday ? 'time' : '';
  return isToday ? 'today' : isYesterday ? 'yesterday' : 'date';
}

const IDS = ['uuid', 'giphy', 'ephemeral_uuid', 'voice_uuid'] as const;

/** Whether the preview of a thread stands for the message. */
export function compareLastMessage(
  thread: { subject?: string; options?: Options | null } | undefined,
  message: Message | undefined,
  myUuid: string | number | undefined,
  text = '',
) {
  if (!thread || !message || !myUuid) return true;
  const { options } = message;
  const differs = IDS.some((id) => {
    const [a, b] = [thread.options?.[id], options?.[id]];
    return a && b && a !== b;
  });
  if (differs) return false;
  if (!thread.subject || !message.body) return true;
  const preview = thread.subject.replace('...', '');
  const isReaction = options?.feeling_onlast && String(message.from) !== String(myUuid);
  return (isReaction ? text : message.body).startsWith(preview);
}

/** The weekday of a time within the six days before today, else nothing. */
export function getRecentWeekday(time: string | undefined, today: number) {
  const date = dayjs(time);
  const daysAgo = dayjs(today).startOf('day').diff(date.startOf('day'), 'day');
  return daysAgo >= 1 && daysAgo <= 6 ? getDayOfWeek(date.day() || 7) : '';
}
