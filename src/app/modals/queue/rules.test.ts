/*
 * Asks `isFreeInvitationDue` under a fixed clock, with a state made by the real reducer and a
 * registration put into storage. Its answer also depends on marks that earlier calls left in
 * storage, so these are removed before each test.
 */
import { rootReducer, type ApplicationState } from '@dmrdev/valtry';
import { statisticResults } from '@dmrdev/valtry/notifications/statistic-actions';
import { storage } from '@/platform/storage';

import { isFreeInvitationDue } from './rules';

const REGISTRATION = 'register_success_free_invitation';

/**
 * The offer needs the remaining number to equal the daily one: 10 of 10 passes, 9 of 10 doesn't.
 */
const stateWith = (remaining?: number, daily = 10) =>
  rootReducer(
    undefined,
    statisticResults.success({
      data: { invitations_remain: remaining, freeInvitation: daily },
    }),
  ) as ApplicationState;

beforeEach(async () => {
  await Promise.all(
    ([REGISTRATION, `${REGISTRATION}_show_popup`, 'noon_free_invitatiton'] as const).map(
      storage.removeItem,
    ),
  );
  // Stored as text, while the registrations hold a number: '7' and 7 must count as the same
  // member.
  await storage.setItem('uuid', '7');
});

/**
 * Without a zone the time is local, like the noon that the rule reckons with.
 */
const at = (time: string) => jest.useFakeTimers({ now: new Date(`2026-06-17T${time}`) });

const newMan = { dateCreate: '2026-06-17 09:00:00', uuid: 7, entity: 1 };

describe('the free invitations of the day are offered', () => {
  // Whole minutes count: 12:00:30 is 0 minutes past noon and too early, 12:01:00 is 1 and due.
  it.each([
    ['before a minute past noon', '12:00:30', 10, null, false],
    ['after noon', '12:01:00', 10, null, true],
    ['with one of them used', '13:00:00', 9, null, false],
    ['with none left', '13:00:00', undefined, null, false],
    ['to a man who signed up today', '09:30:00', 10, newMan, true],
    ['to a woman who signed up today', '09:30:00', 10, { ...newMan, entity: 2 }, false],
    ['to another member of this device', '09:30:00', 10, { ...newMan, uuid: 8 }, false],
    [
      'to a woman who signed up after noon',
      '15:00:00',
      10,
      { dateCreate: '2026-06-17 14:00:00', uuid: 7, entity: 2 },
      false,
    ],
  ])('%s', async (_case, time, remaining, registration, expected) => {
    if (registration) await storage.setItem(REGISTRATION, JSON.stringify(registration));
    at(time);
    expect(await isFreeInvitationDue(stateWith(remaining))).toBe(expected);
  });

  it('once only', async () => {
    at('13:00:00');
    expect(await isFreeInvitationDue(stateWith(10))).toBe(true);
    // The mark for noon is kept whatever its date, so the next day is refused as well.
    jest.setSystemTime(new Date('2026-06-18T13:00:00'));
    expect(await isFreeInvitationDue(stateWith(10))).toBe(false);
  });
});
