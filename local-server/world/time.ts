export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Universal time, as the app reads it: "YYYY-MM-DD HH:mm:ss". */
export const utc = (date: Date) => date.toISOString().slice(0, 19).replace('T', ' ');
