import { getCitiesForGeoLocation, report } from '@dmrdev/valtry';
import { permissions } from '@/platform/permissions';
import { getPosition, type Position } from '@/platform/position';
import { storage } from '@/platform/storage';

/** "refused" when the member was asked just now and no position came of it. */
export async function locate(): Promise<Position | 'refused' | 'unknown'> {
  try {
    const known = await permissions.check('location');
    if (known === 'granted') return (await getPosition()) ?? 'unknown';
    if (known !== 'denied' && known !== 'blocked') return 'unknown';
    const answer = await permissions.request('location');
    if (answer === 'blocked') await storage.setItem('locationBlocked', 'true');
    return (answer === 'granted' && (await getPosition())) || 'refused';
  } catch (error) {
    return report('locating a newcomer', 'unknown' as const)(error);
  }
}

/** The slice that gets the cities also tells that they are on their way, or have failed. */
export const getCitiesAround = ({ coords: { latitude, longitude } }: Position) => ({
  ...getCitiesForGeoLocation({ latitude: String(latitude), longitude: String(longitude) }),
  replaceReduxKey: 'cities',
});
