/*
 * Reads, settles and writes each wished date against 15 June 2026, covering short months, a leap
 * year and dates too late.
 */
import { readDay, settle, writeDay } from './calendar';

test.each([
  ['1990-01-31', '1990-01-31'],
  ['1990-02-31', '1990-02-28'],
  ['2000-02-30', '2000-02-29'],
  ['2026-02-31', '2026-02-28'],
  ['2026-06-16', '2026-06-15'],
  ['2026-12-03', '2026-06-03'],
  ['2025-12-31', '2025-12-31'],
])('on 15 June 2026 the wheels at %s settle on %s', (wished, settled) =>
  expect(writeDay(settle(readDay(wished), readDay('2026-06-15')))).toBe(settled),
);
