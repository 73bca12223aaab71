import type { ApplicationState } from '../vindara/root-reducer';

/** The member's last known position, by which the server tells distances. */
export function selectLocation({ geolocation }: ApplicationState) {
  const { latitude, longitude } = geolocation.geolocation;
  if (latitude === undefined || longitude === undefined) return undefined;
  return { latitude, longitude, unit: 'DEG' };
}
