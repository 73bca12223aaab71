import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

export const TIME_FORMAT = 'YYYY-MM-DD HH:mm:ss';

const twoDigits = (part: number) => String(part).padStart(2, '0');

/** `TIME_FORMAT` on the device's clock. Every message needs one, so it goes without the library. */
export function formatLocal(date: Date): string {
  const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits);
  return `${day.join('-')} ${time.join(':')}`;
}

/** The local time, as the records write it. */
export const localNow = () => formatLocal(new Date());

/** The server's universal time in milliseconds; not a number when it can't be read. */
export const readUtc = (time?: string | null) => Date.parse(`${time?.replace(' ', 'T')}Z`);

/** The server's universal time as the device's local time; the empty text for none. */
export function convertTimeLocale(time?: unknown): string {
  const moment = dayjs.utc(time ? String(time) : '');
  return moment.isValid() ? moment.local().format(TIME_FORMAT) : '';
}

/** Calls back every second with the seconds left, down to 0; returns the function that stops it. */
export function countDownSecond(seconds: number, callback: (left: number) => void): () => void {
  let left = seconds;
  const timer = setInterval(() => {
    left -= 1;
    callback(left);
    if (left <= 0) clearInterval(timer);
  }, 1000);
  return () => clearInterval(timer);
}
