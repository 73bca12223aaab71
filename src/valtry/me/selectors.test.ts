/*
 * Runs the selectors for units, access and invitations over tables of small states, chiefly to pin
 * down how null, undefined, zero and numbers sent as strings are told apart.
 */
import { buildSimpleProfileFromJson, Utilisateur } from '../members/records';
import type { ApplicationState } from '../vindara/root-reducer';
import {
  selectDistanceUnit,
  selectHasFullAccess,
  selectInvitationsLeft,
  selectLengthMetricUnit,
} from './selectors';

const systems = { both: ['GB'], imperial: ['US'] };

// A choice of 1 gives miles and 0 gives kilometres in whichever country. Null leaves it to the
// country, but undefined doesn't, so the last row gets kilometres. Heights ignore the choice.
it.each([
  ['GB', null, 'both', 'mi'],
  ['US', null, 'feet', 'mi'],
  ['US', 0, 'feet', 'km'],
  ['FR', 1, 'meter', 'mi'],
  ['FR', null, 'meter', 'km'],
  ['US', undefined, 'feet', 'km'],
] as const)('a member of %s who chose %p', (signupCountry, measurementSystem, length, distance) => {
  const monprofil = new Utilisateur({ signupCountry, measurementSystem });
  const state = { measurementSystem: { data: systems }, monprofil: { monprofil } };
  expect(selectLengthMetricUnit(state)).toBe(length);
  expect(selectDistanceUnit(state)).toBe(distance);
});

// Entity 2 goes by `isElite`, where a missing value grants access but null doesn't; entity 1 goes
// by the premium flag.
it.each([
  [{ entity: '2' }, true],
  [{ entity: 2, isElite: '1' }, true],
  [{ entity: 2, isElite: null, isPremium: true }, false],
  [{ entity: 2, isElite: '0', isPremium: true }, false],
  [{ entity: '1', isElite: null, isPremium: 1 }, true],
  [{ entity: 1, isElite: true, isPremium: '0' }, false],
])('the full access of %j: %p', (json, hasAccess) => {
  const monprofil = buildSimpleProfileFromJson(json);
  const state = { monprofil: { monprofil }, sharedInfo: {} } as ApplicationState;
  expect(selectHasFullAccess(state)).toBe(hasAccess);
});

// 1000 left is more than the 10 of a day and gives undefined. Without a daily number the limit is
// Infinity, so 7 stays 7.
it.each([
  [{ invitations_remain: 0, freeInvitation: 10 }, 0],
  [{ invitations_remain: '10', freeInvitation: '10' }, 10],
  [{ invitations_remain: 1000, freeInvitation: 10 }, undefined],
  [{ invitations_remain: 7 }, 7],
  [{}, undefined],
])('the free invitations left of %j: %p', (statistic, left) => {
  expect(selectInvitationsLeft({ statistic: { statistic } } as ApplicationState)).toBe(left);
});
