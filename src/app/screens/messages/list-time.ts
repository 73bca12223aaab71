import dayjs from 'dayjs';

import { getRecentWeekday } from '@/app/helpers/messages';

/** The clock for today, the weekday for the days before, else day and month. */
export function formatListTime(time: string, clock: string, today: number) {
  const date = dayjs(time);
  if (date.isSame(today, 'day')) return date.format(clock);
  return getRecentWeekday(time, today) || date.format('DD/MM');
}
