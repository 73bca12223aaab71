import { ClientConfiguration } from '../core/config';
import { storageOver } from '../testing/device';
import { isLimitVisit, updateVisit } from './visits';

const HOUR = 3_600_000;
const stored = new Map<string, string>();

beforeEach(() => {
  stored.clear();
  jest.spyOn(ClientConfiguration.getInstance(), 'getStorage').mockReturnValue(storageOver(stored));
});

const start = (score: string, visits: number, hoursAgo = 1) => {
  stored.set('profileScore', score);
  stored.set('visitedProfiles', JSON.stringify(Array.from({ length: visits }, (_, id) => `${id}`)));
  stored.set('lastLogin24', String(Date.now() - hoursAgo * HOUR));
};
const visits = () => JSON.parse(stored.get('visitedProfiles') ?? 'null');

it('stops a member with a low score at the tenth profile', async () => {
  start('0.45', 9);
  await updateVisit('3');
  expect(await isLimitVisit()).toBe(false);
  await updateVisit(99);
  expect(await isLimitVisit()).toBe(true);
});

it('starts each 24 hours with an empty list', async () => {
  start('0.45', 10, 25);
  await updateVisit(99);
  expect(visits()).toEqual(['99']);

  start('0.45', 10, 25);
  expect(await isLimitVisit()).toBe(false);
});

it('counts nothing once the profile is complete enough', async () => {
  start('0.6', 10);
  expect(await isLimitVisit()).toBe(false);
  await updateVisit(99);
  expect(visits()).toEqual([]);
});
