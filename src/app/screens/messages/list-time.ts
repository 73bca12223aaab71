import dayjs from 'dayjs';

import { getRecentWeekday } from '@/app/helpers/messages';

/** The clock for today, the weekday for the days before, else day and month. */
export function formatListTime(time: string, clock: string) {
  const date = dayjs(time);
  if (date.isSame(dayjs(), 'day')) return date.format(clock);
  return getRecentWeekday(time) || date.format('DD/MM');
}
