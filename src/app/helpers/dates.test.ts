import dayjs from 'dayjs';

import { setLanguage } from '../i18n';

import {
  caculateAge,
  diffTimeFromNow,
  formatDateLocale,
  formatTimeCall,
  fromNow,
  fromNowAtTime,
} from './dates';
import { compareLastMessage, getMessageTimeMeta } from './messages';
import { versionCompare } from './versions';

// A Wednesday.
const NOW = '2026-06-17 15:00:00';

beforeAll(async () => {
  await setLanguage('fr');
  jest.useFakeTimers({ now: dayjs(NOW).toDate() });
});
afterAll(() => jest.useRealTimers());

test.each([
  ['2026-06-17 09:05:00', 'today, 09:05'],
  ['2026-06-16 09:05:00', 'yesterday, 09:05'],
  ['2026-06-14 09:05:00', 'Dimanche, 09:05'],
  ['2026-06-13 09:05:00', '13/06/2026, 09:05'],
])('%s reads "%s"', (time, text) => {
  expect(fromNowAtTime(time, (key) => key, false, Date.now())).toBe(text);
});

test('relative times follow the language', () => {
  expect(fromNowAtTime('2026-06-01 09:05:00', String, true, Date.now())).toBe('01/06/2026');
  expect(fromNow('20260617120000')).toBe('il y a 3 heures');
  expect(formatDateLocale('2026-06-17', 'DD MMMM', 'de')).toBe('17 Juni');
  expect(formatDateLocale('17/06/2026', 'DD MMMM', 'de', 'DD/MM/YYYY')).toBe('17 Juni');
});

test.each([
  ['en', '12/05/2026'],
  ['sv', '2026-05-12'],
])('the short date in %s is %s', async (language, day) => {
  await setLanguage(language);
  expect(fromNowAtTime('2026-05-12 09:05:00', String, true, Date.now())).toBe(day);
  expect(fromNowAtTime('2026-05-12 09:05:00', String, false, Date.now())).toBe(`${day}, 09:05`);
  await setLanguage('fr');
});

test.each([
  ['2000-6-17', 26],
  ['2000-06-18', 25],
])('born on %s makes %i', (birthday, age) => expect(caculateAge(birthday)).toBe(age));

test.each([
  [0, '00:00'],
  [59_999, '00:59'],
  [65_000, '01:05'],
  [3_725_000, '01:02:05'],
  [360_000_000, '100:00:00'],
])('a call of %i ms reads %s', (ms, text) => expect(formatTimeCall(ms)).toBe(text));

test('the time since a date counts both ways', () => {
  expect(diffTimeFromNow('2026-06-17T16:30:00').diffInMinutes).toBe(90);
  expect(() => diffTimeFromNow('soon')).toThrow('Invalid date string provided');
});

test.each([
  ['2026-06-17 14:59:00', '2026-06-17 14:58:30', ''],
  ['2026-06-17 14:59:00', '2026-06-17 14:57:30', 'time'],
  ['2026-06-17 14:59:00', '2026-06-16 14:00:00', 'today'],
  ['2026-06-16 14:59:00', '2026-06-15 14:00:00', 'yesterday'],
  ['2026-06-14 14:59:00', '2026-06-14 12:00:00', ''],
  ['2026-06-14 14:59:00', '2026-06-13 12:00:00', 'date'],
  ['2026-06-17 14:59:00', undefined, 'time'],
  ['2026-06-16 14:59:00', undefined, 'yesterday'],
  ['2026-05-16 14:59:00', undefined, 'date'],
])('a message of %s after one of %s gets the label "%s"', (datetime, older, label) => {
  const messages = [datetime, older].flatMap((time) => (time ? { datetime: time } : []));
  expect(getMessageTimeMeta(messages, messages[0], 0, Date.now())).toBe(label);
});

test.each([
  [{ subject: 'Salam, how...' }, { body: 'Salam, how are you?' }, true],
  [{ subject: 'Something else' }, { body: 'Salam' }, false],
  [{ options: { giphy: 'a' } }, { options: { giphy: 'b' } }, false],
  [{ options: { giphy: 'a' } }, { options: { uuid: 'b' } }, true],
  [{ subject: 'Reacted...' }, { body: 'x', from: 2, options: { feeling_onlast: true } }, true],
  [{ subject: 'Reacted...' }, { body: 'x', from: 1, options: { feeling_onlast: true } }, false],
])('the preview %j of the message %j: %s', (thread, message, isSame) => {
  expect(compareLastMessage(thread, message, 1, 'Reacted with a heart')).toBe(isSame);
});

test.each([
  ['2.0.32', '2.0.4', 1],
  ['2.0', '2.0.0', 0],
  ['2.1', '2.1.1', -1],
  [2, '2', false],
])('version %s against %s: %s', (a, b, result) => expect(versionCompare(a, b)).toBe(result));
