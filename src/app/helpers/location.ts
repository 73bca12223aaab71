// No screen uses this at the moment.

import { permissions } from '@/platform/permissions';
import { getPosition, type Position } from '@/platform/position';
import { storage } from '@/platform/storage';

/** Nothing while the member hasn't allowed it; never asks. */
export async function myLocation(): Promise<Position | null | undefined> {
  if ((await permissions.check('location')) !== 'granted') return undefined;
  void storage.removeItem('locationBlocked');
  return getPosition();
}
