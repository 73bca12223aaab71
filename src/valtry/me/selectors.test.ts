import { Utilisateur } from '../members/records';
import { selectDistanceUnit, selectLengthMetricUnit } from './selectors';

const systems = { both: ['GB'], imperial: ['US'] };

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
