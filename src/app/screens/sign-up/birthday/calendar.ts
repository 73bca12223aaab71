/** A day of the calendar. It has no time, so no time zone can shift it. Months count from 1. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

export function readDay(text: string): CalendarDay {
  const [year, month, day] = text.split('-').map(Number);
  return { year, month, day };
}

/** As "1990-01-31". */
export const writeDay = ({ year, month, day }: CalendarDay) =>
  [year, month, day].map((part) => String(part).padStart(2, '0')).join('-');

export const getToday = (now = new Date()): CalendarDay => ({
  year: now.getFullYear(),
  month: now.getMonth() + 1,
  day: now.getDate(),
});

/** The highest value that each part can take, given the greater parts, up to the latest day. */
export function getLimits({ year, month }: CalendarDay, latest: CalendarDay): CalendarDay {
  const isLastYear = year >= latest.year;
  const monthLength = new Date(Date.UTC(year, month, 0)).getUTCDate();
  return {
    year: latest.year,
    month: isLastYear ? latest.month : 12,
    day: isLastYear && month >= latest.month ? latest.day : monthLength,
  };
}

/** The nearest day that exists and isn't after the latest. */
export function settle(wished: CalendarDay, latest: CalendarDay): CalendarDay {
  const limits = getLimits(wished, latest);
  return {
    year: Math.min(wished.year, limits.year),
    month: Math.min(wished.month, limits.month),
    day: Math.min(wished.day, limits.day),
  };
}
