/*
 * Checks which time buildThreadUpdate gives an incoming message, from the time that the message
 * claims and the last update of its conversation. The clock stands still, so the present can be
 * compared as an exact text.
 */
import { Utilisateur } from '../members/records';
import type { ApplicationState } from '../vindara/root-reducer';
import { buildThreadUpdate } from './build-update';

const NOW = '2030-01-02 12:00:00';

// Month 0 is January. The date is built in local time, as NOW is written, so the time zone doesn't
// matter.
beforeAll(() => jest.useFakeTimers({ now: new Date(2030, 0, 2, 12) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['its own time', '2030-01-02 11:00:00', '2030-01-02 10:00:00', '2030-01-02 11:00:00'],
  ['the present, where it claims more', '2099-01-01 00:00:00', '2030-01-02 10:00:00', NOW],
  ['the present, where it claims nothing', undefined, undefined, NOW],
  [
    'no time before the last one',
    '2001-01-01 00:00:00',
    '2030-01-02 10:00:00',
    '2030-01-02 10:00:00',
  ],
  // This device's clock is a day behind the server's.
  ['the time of the last one', '2030-01-03 12:05:00', '2030-01-03 12:00:00', '2030-01-03 12:00:00'],
])('a message is given %s', (_case, datetime, update, shown) => {
  const partner = new Utilisateur({ uuid: 20 });
  const state = { sharedInfo: {}, monprofil: {}, messages: { data: [{ user: partner, update }] } };
  const origin = { partner, threadId: 1 };
  const built = buildThreadUpdate({ datetime }, origin, state as unknown as ApplicationState);
  expect(built.update).toBe(shown);
});
