/*
 * Checks locate against mocked permissions and positions, with the storage module left unmocked,
 * so that each row covers both the outcome and the stored flag.
 */
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { getPosition } from '@/platform/position';
import { storage } from '@/platform/storage';

import { locate } from './locate';

jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn() },
}));
jest.mock('@/platform/position', () => ({ getPosition: jest.fn() }));

const here = { coords: { latitude: 1, longitude: 2, accuracy: 0 }, timestamp: 0 };

// Columns: the status known beforehand, the answer to a request, the position and the outcome. A
// missing position gives "unknown" if permission stood already, but "refused" if it was granted
// just now.
test.each<[PermissionStatus, PermissionStatus, typeof here | null, unknown]>([
  ['granted', 'granted', here, here],
  ['granted', 'granted', null, 'unknown'],
  ['unavailable', 'granted', here, 'unknown'],
  ['denied', 'granted', here, here],
  ['denied', 'granted', null, 'refused'],
  ['denied', 'denied', here, 'refused'],
  ['blocked', 'blocked', here, 'refused'],
])(
  'a permission that was %s and is %s when asked for (%#)',
  async (known, answer, position, outcome) => {
    // The flag would otherwise carry over from one row to the next.
    await storage.removeItem('locationBlocked');
    jest.mocked(permissions.check).mockResolvedValue(known);
    jest.mocked(permissions.request).mockResolvedValue(answer);
    jest.mocked(getPosition).mockResolvedValue(position);
    expect(await locate()).toEqual(outcome);
    expect(await storage.getItem('locationBlocked')).toBe(answer === 'blocked' ? 'true' : null);
  },
);
